"""The interconnect modules' side of SSH: a shell, SFTP and SCP on port 22 of a bay's address.

In a bay's description:
    password      of the user "wlmadm_"; "users" (name: password) adds others or stands alone
    properties    those of the command-line interface that differ from the ones below, without their paths
    files         path: text, each character one byte
    hostKeys      the kinds of host key that the module offers, as SSH names them
    window        bytes that a client may send ahead; a small one makes its writes short
A module's files lie below NUMBER in a directory of the enclosure's own, or in the one that "modules" names. There
a module also puts its public host keys, in NUMBER.known_hosts, with the first connection.

Faults as in device.py. "at" is "connect", "login", "exec" or a command's whole text, or an operation on files:
open, read, write, fstat, remove, rename, listdir, mkdir, rmdir. SCP writes its files by the same operations.

do: drop, silence, wait, half   as there, all of them for commands; the others but "half" for everything else
    answer    a command prints "body" and ends with "status"
    signal    a command prints half of its output, or of "body", and dies
    refuse    the password is wrong
    error     an operation on files fails with this "errno": "ENOSPC" for a full disk
    short     a read gives half of what there is
    busy      the module asks twenty times whether the client is there still, then does nothing for these "seconds":
              it reads nothing that comes
"""
import asyncio
import errno
import os
import re
import shlex
import time
import warnings

from device import Device

with warnings.catch_warnings():
    warnings.simplefilter("ignore")  # about old ciphers, which it still has
    import asyncssh

PROPERTIES = {
    "update_state": "idle", "update_progress": "0",
    "wlm_mode": "slave", "config_wlm_mode": "auto", "wlm_checkpoint_valid": "yes", "wlm_failover_force": "no",
    "wlm_create_domain": "no", "model_generation": "2", "discovery_generation": "1",
    "maintenance_mode": "no", "dip_switches": "0", "security_mode": "1",
}
FOLDERS = "tmp/update.firmware", "tmp/queued.firmware", "images/archives"


class Shell:
    """The commands. Each takes its words and returns its output and exit status."""

    def __init__(self, bay, root):
        self.root = root
        version = f'{bay["version"]} {bay.get("build", "")}'
        self.properties = {"composite_fw_version": version, "composite_alt_fw_version": version,
                           "intended_version": version, **PROPERTIES, **bay.get("properties", {})}
        self.ftp = False

    def run(self, text):
        """Runs commands that ";" or a line feed separates, as a shell does."""
        output, status = "", 0
        for command in re.findall(r"""(?:'[^']*'|"[^"]*"|[^;\n'"])+""", text):
            words = shlex.split(command)
            if words:
                name = os.path.basename(words[0]).replace(".", "_")
                method = getattr(self, "do_" + name, None)
                more, status = method(*words[1:]) if method else (f"{words[0]}: not found\n", 127)
                output += more
        return output, status

    def do_cli(self, line):
        """show [PATH] PROPERTY, set PATH PROPERTY=VALUE"""
        words = shlex.split(line)
        name, _, value = words[-1].partition("=")
        if words[0] == "set":
            self.properties[name] = value
            return "", 0
        if name not in self.properties:
            return f"ERROR: no property {name}\n", 1
        return f"{name}={self.properties[name]}\n", 0

    def do_show(self, *what):
        return f"-- {' '.join(what)}\nStatus : OK\n", 0

    def do_restart_system(self):
        return "Restarting\n", 0

    def do_apply_update(self, image):
        staged = (self.root / "tmp/update.firmware" / image, self.root / "tmp/queued.firmware/PackageDesc.xml")
        if not all(path.is_file() for path in staged):
            return "Nothing is staged\n", 1
        self.properties["update_progress"] = "100"
        return "", 0

    def do_ftpctl(self, option, *_):
        if option == "-s":
            return "", 2 if self.ftp else 0
        self.ftp = option == "-e"
        return "", 0


class Module(Device):
    def __init__(self, number, description, record, folder):
        self.name = "bay" + number
        super().__init__(description, record)
        bay = description["bays"][number]
        self.users = {**({"wlmadm_": bay["password"]} if "password" in bay else {}), **bay.get("users", {})}
        self.root = folder / number
        for name in FOLDERS:
            (self.root / name).mkdir(parents=True, exist_ok=True)
        for path, text in bay.get("files", {}).items():
            (self.root / path.strip("/")).parent.mkdir(parents=True, exist_ok=True)
            (self.root / path.strip("/")).write_bytes(text.encode("latin-1"))
        self.shell = Shell(bay, self.root)

        module = self

        class Login(asyncssh.SSHServer):
            def connection_made(self, connection):
                self.connection = connection

            def password_auth_supported(self):
                return True

            async def validate_password(self, user, password):
                module.record.write(module.name, "ssh", user, "login")
                fault = await module.delay(self.connection, "login")
                return fault["do"] != "refuse" and module.users.get(user) == password

        kinds = bay.get("hostKeys", ["ssh-ed25519"])
        # One RSA key has all the kinds with "rsa", which differ in their signatures.
        keys = [asyncssh.generate_private_key(kind)
                for kind in {"ssh-rsa" if "rsa" in kind else kind for kind in kinds}]
        self.options = asyncssh.SSHServerConnectionOptions(
            server_factory=Login, server_host_keys=keys, gss_host=None, encoding="latin-1",
            process_factory=self.execute, sftp_factory=lambda channel: Files(self, channel), allow_scp=True,
            window=bay.get("window", 2 ** 21))
        for kind in set(self.options.server_host_keys) - {kind.encode() for kind in kinds}:
            del self.options.server_host_keys[kind]
        (folder / f"{number}.known_hosts").write_text("".join(
            f"{bay['address']} {key.export_public_key().decode()}" for key in keys))

    async def delay(self, connection, *operations):
        """The fault that is due, once what it does to the connection or the time is done."""
        fault = self.take_fault(*operations)
        if fault["do"] == "drop":
            connection.abort()
        if fault["do"] in ("drop", "silence"):
            await asyncio.sleep(600)
        if fault["do"] == "wait":
            await asyncio.sleep(fault["seconds"])
        if fault["do"] == "busy":
            for _ in range(20):
                asyncio.ensure_future(connection._make_global_request(b"keepalive@openssh.com"))
            await asyncio.sleep(0)
            time.sleep(fault["seconds"])
        return fault

    async def execute(self, process):
        command = process.command or ""
        connection = process.channel.get_connection()
        self.record.write(self.name, "ssh", connection.get_extra_info("username"), "exec", command)
        fault = await self.delay(connection, "exec", command.strip())
        output, status = (fault.get("body", ""), fault.get("status", 0)) \
            if fault["do"] == "answer" or "body" in fault else self.shell.run(command)
        if fault["do"] in ("half", "signal"):
            process.stdout.write(output[:len(output) // 2])
            await process.stdout.drain()
            if fault["do"] == "half":
                await asyncio.sleep(0.05)  # closing at once could take the output back
                connection.abort()
            else:
                process.exit_with_signal("KILL")
            return
        process.stdout.write(output)
        process.exit(status)

    async def accept(self, listener):
        loop = asyncio.get_running_loop()
        silent = []  # held, since a forgotten connection closes
        while True:
            client, _ = await loop.sock_accept(listener)
            fault = self.take_fault("connect")
            if fault["do"] == "drop":
                client.close()
            elif fault["do"] == "silence":
                silent.append(client)
            else:
                await asyncio.sleep(fault.get("seconds", 0))
                await loop.connect_accepted_socket(
                    lambda: asyncssh.SSHServerConnection(loop, self.options), client)


class Files(asyncssh.SFTPServer):
    """The module's file system, for SFTP and SCP."""

    def __init__(self, module, channel):
        super().__init__(channel, chroot=os.fsencode(module.root))
        self.module = module


def with_faults(operation):
    own = getattr(asyncssh.SFTPServer, operation)

    async def method(self, *arguments):
        if isinstance(arguments[0], bytes):
            paths = [argument.decode(errors="replace") for argument in arguments if isinstance(argument, bytes)]
            self.module.record.write(self.module.name, "sftp", self.connection.get_extra_info("username"),
                                     operation, *paths)
        fault = await self.module.delay(self.connection, operation)
        if fault["do"] == "error":
            code = getattr(errno, fault["errno"])
            raise OSError(code, os.strerror(code))
        result = own(self, *arguments)
        return result[:(len(result) + 1) // 2] if fault["do"] == "short" else result

    return method


for name in ("open", "read", "write", "fstat", "remove", "rename", "listdir", "mkdir", "rmdir"):
    setattr(Files, name, with_faults(name))


def serve(listeners, description, record, folder):
    """Serves all modules, for good."""
    async def run():
        for listener in listeners.values():
            listener.setblocking(False)
        await asyncio.gather(*(Module(number, description, record, folder).accept(listener)
                               for number, listener in listeners.items()))

    asyncio.run(run())

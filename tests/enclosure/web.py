"""A web server for firmware packages: HTTP on port 80, HTTPS on port 443 and FTP on port 21.

It runs when the description has "web", with its "address" and, if not the current one, the "folder" whose files it
serves. Any FTP login is good, and "anonymous" needs no password.

It is as strict as common servers are. A client that shuts its sending side down has left and gets no answer. FTP
commands end with CR LF and need a login, and the reply after the data comes once the client has closed that
connection.

Faults as in device.py. "at" is the path for HTTP and HTTPS, and for FTP "greeting", a command's name or "end" (the
reply after the data); "data" is the file's own connection.

do: drop, silence   as there
    answer          these bytes in "body", in place of the server's own: a whole HTTP answer, or replies with their
                    line ends. "pieces" sends that many bytes at a time, "then" goes on with "drop" or "silence".

A dropped HTTPS connection closes without TLS's closing message.
"""
import contextlib
import pathlib
import select
import socket
import ssl
import threading
import time

from device import Device

BLOCK = 1 << 18


class Dropped(Exception):
    """The connection shall close."""


def misbehave(connection, fault):
    """Does what the fault says. False when there is none and the server's own answer is due."""
    if fault["do"] == "answer":
        body = fault["body"].encode("latin-1")
        pieces = fault.get("pieces", len(body) or 1)
        for start in range(0, len(body), pieces):
            connection.sendall(body[start:start + pieces])
            time.sleep(0.001)  # so that each arrives alone
    doing = fault.get("then") if fault["do"] == "answer" else fault["do"]
    if doing == "silence":
        time.sleep(600)
    if doing in ("silence", "drop"):
        raise Dropped
    return fault["do"] is not None


class WebServer(Device):
    name = "web"

    def __init__(self, description, record):
        super().__init__(description, record)
        self.address = description["web"]["address"]
        self.family = socket.AF_INET6 if ":" in self.address else socket.AF_INET
        self.folder = pathlib.Path(description["web"].get("folder", ".")).resolve()

    def record_rest(self):
        pass

    def serve(self, folder):
        self.context = ssl.SSLContext(ssl.PROTOCOL_TLS_SERVER)
        self.context.load_cert_chain(folder / "certificate.pem", folder / "key.pem")
        for port, talk in (80, self.http), (443, self.https), (21, self.ftp):
            listener = socket.create_server((self.address, port), family=self.family, backlog=20)
            threading.Thread(target=self.accept, args=(listener, talk), daemon=True).start()

    def accept(self, listener, talk):
        def run(connection):
            with connection, contextlib.suppress(Dropped, OSError):  # a client that goes away is nothing to report
                connection.setsockopt(socket.IPPROTO_TCP, socket.TCP_NODELAY, 1)
                talk(connection)

        while True:
            threading.Thread(target=run, args=(listener.accept()[0],), daemon=True).start()

    def write(self, protocol, request):
        """Records the exact request, its line ends as \\r and \\n."""
        self.record.write(self.name, protocol, request.decode("latin-1").encode("unicode_escape").decode())

    def send_file(self, connection, path):
        with open(path, "rb") as file:
            while block := file.read(BLOCK):
                connection.sendall(block)

    def find(self, path):
        """The file of this path, if there is one in the folder."""
        file = (self.folder / path.strip("/")).resolve()
        return file if file.is_file() and self.folder in file.parents else None

    def https(self, connection):
        with self.context.wrap_socket(connection, server_side=True) as encrypted:
            self.http(encrypted, "https")
            encrypted.unwrap()

    def http(self, connection, protocol="http"):
        request = b""
        while b"\r\n\r\n" not in request:
            if not (piece := connection.recv(4096)):
                return
            request += piece
        self.write(protocol, request)
        if select.select([connection], [], [], 0.002)[0]:
            return  # nothing more is due, so this is the end: the client has left
        path = request.decode("latin-1").split(" ")[1]
        if misbehave(connection, self.take_fault(path)):
            return
        file = self.find(path)
        if not file:
            connection.sendall(b"HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\nConnection: close\r\n\r\n")
            return
        connection.sendall(b"HTTP/1.1 200 OK\r\nContent-Type: application/octet-stream\r\n"
                           b"Content-Length: %d\r\nConnection: close\r\n\r\n" % file.stat().st_size)
        self.send_file(connection, file)

    def ftp(self, control):
        def reply(operation, text):
            if not misbehave(control, self.take_fault(operation)):
                control.sendall(text.encode() + b"\r\n")

        listener = socket.create_server((self.address, 0), family=self.family)
        port = listener.getsockname()[1]
        replies = {"TYPE": "200 Binary",
                   "PASV": f"227 Entering passive mode (10,0,0,5,{port // 256},{port % 256})",  # not our address
                   "EPSV": f"229 Entering extended passive mode (|||{port}|)"}
        with listener, control.makefile("rb") as commands:
            reply("greeting", "220 Ready")
            logged_in = False
            for line in commands:
                self.write("ftp", line)
                if not line.endswith(b"\r\n"):
                    continue  # the command may go on
                command, _, argument = line.decode("latin-1").rstrip("\r\n").partition(" ")
                if command in ("USER", "PASS"):
                    logged_in = command == "PASS" or argument == "anonymous"
                    reply(command, "230 Logged in" if logged_in else "331 Password, please")
                elif not logged_in:
                    reply(command, "530 Please log in")
                elif command != "RETR":
                    reply(command, replies.get(command, "502 Not implemented"))
                elif file := self.find(argument):
                    reply(command, "150 Here it comes")
                    with listener.accept()[0] as data, contextlib.suppress(Dropped):
                        if not misbehave(data, self.take_fault("data")):
                            self.send_file(data, file)
                            data.shutdown(socket.SHUT_WR)
                            data.recv(1)
                    reply("end", "226 Done")
                else:
                    reply(command, "550 No such file")

"""A simulated blade enclosure, so that nobody needs a real one to build, test or try the program.

    /usr/bin/python3 tests/enclosure [DESCRIPTION]

The description is JSON; what it leaves out stands as in enclosure.json beside this file. Lists are replaced
whole, objects member by member. Each device listens on a loopback address of its own, so this runs in a
network namespace (tests/isolated). When all of them listen it prints "ready"; it ends with its standard input.

Every request is appended to the file that "record" names, one line each: the device, the path, the user, the
operation and the values it carries. At the end each device adds what was left behind: open sessions and users.
"""
import json
import pathlib
import select
import socket
import subprocess
import sys
import tempfile
import threading

import controller
import domain
import web
from device import Record


def merge(base, change):
    if isinstance(base, dict) and isinstance(change, dict):
        return {key: merge(base.get(key), change[key]) if key in change else base[key]
                for key in {**base, **change}}
    return change


def make_certificate(folder, addresses):
    """A self-signed certificate for all devices, as factories ship them: certificate.pem, key.pem."""
    names = ",".join("IP:" + address for address in addresses)
    subprocess.run(["openssl", "req", "-x509", "-newkey", "ec", "-pkeyopt", "ec_paramgen_curve:prime256v1",
                    "-nodes", "-days", "30", "-subj", "/CN=enclosure", "-addext", "subjectAltName=" + names,
                    "-keyout", folder / "key.pem", "-out", folder / "certificate.pem"],
                   check=True, capture_output=True)


def serve_modules(description, record, scratch):
    """Opens port 22 of every module that has a login. What speaks SSH takes long to load, so that waits for the
    first connection."""
    listeners = {}
    for number, bay in description["bays"].items():
        if "password" in bay or "users" in bay:
            family = socket.AF_INET6 if ":" in bay["address"] else socket.AF_INET
            listeners[number] = socket.create_server((bay["address"], 22), family=family, backlog=20)

    def serve():
        select.select(listeners.values(), [], [])
        import modules
        modules.serve(listeners, description, record, pathlib.Path(description.get("modules") or scratch))

    if listeners:
        threading.Thread(target=serve, daemon=True).start()


def main():
    here = pathlib.Path(__file__).parent
    description = json.loads((here / "enclosure.json").read_text())
    if len(sys.argv) > 1:
        description = merge(description, json.loads(sys.argv[1]))

    with tempfile.TemporaryDirectory() as scratch:
        folder = pathlib.Path(description.get("certificates") or scratch)
        record = Record(description.get("record"))
        devices = [controller.Controller(description, record), domain.DomainManager(description, record)]
        if "standby" in description:  # a second domain manager, with what differs from the first
            second = merge(description["domain"], {"mode": "MODE-STANDBY", **description["standby"]})
            devices.append(domain.DomainManager({**description, "domain": second}, record))
        if "web" in description:
            devices.append(web.WebServer(description, record))
        make_certificate(folder, [device.address for device in devices])
        for device in devices:
            device.serve(folder)
        serve_modules(description, record, scratch)
        print("ready", flush=True)
        sys.stdin.read()
        for device in devices:
            device.record_rest()


main()

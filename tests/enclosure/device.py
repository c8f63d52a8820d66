"""What the enclosure's devices have in common, and its two SOAP peers: HTTPS, envelopes, sessions; faults on
demand.

"faults" in the description is a list of what goes wrong, each entry for one operation ("*" for all of them):

    {"at": "getFkInfo", "do": "fault", "text": "...", "subcode": "...", "skip": 1, "times": 1}

do: fault     a SOAP fault with this reason and subcode
    expired   the fault of a session that has ended
    drop      the connection closes without an answer
    lose      the same, after the operation was carried out
    silence   nothing is answered
    status    nothing more than the status line of HTTP
    headers   the HTTP headers never end
    wait      the answer comes after these "seconds"
    half      the answer breaks off in its middle
    http      an HTTP error without SOAP, with this "status"
    answer    this "body" in place of the operation's own response element
    flood     80 MB of blanks come with the answer, "gzip" or "chunked" as its "encoding" says
It starts after "skip" calls and then lasts for "times" calls, or for good. Each device counts on its own;
"device" limits a fault to the one of that name. modules.py tells what else can go wrong there.

A device's "tls" sets its only "version" ("1.0" to "1.3") and whether sessions can be resumed ("tickets"). With it
each handshake is in the record, as "whole" or "resumed".
"""
import gzip
import http.server
import secrets
import socket
import ssl
import threading
import time
import xml.etree.ElementTree as ElementTree
from xml.sax.saxutils import escape

ENVELOPE = "http://www.w3.org/2003/05/soap-envelope"
WSSE = "http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-secext-1.0.xsd"


class Record:
    def __init__(self, path):
        self.file = open(path, "a", buffering=1) if path else None
        self.lock = threading.Lock()

    def write(self, *words):
        with self.lock:
            if self.file:
                self.file.write(" ".join(words).replace("\n", "\\n") + "\n")


class Fault(Exception):
    """The operation ends with a SOAP fault."""

    def __init__(self, text, subcode=None):
        super().__init__(text)
        self.subcode = subcode


def local_name(element):
    return element.tag.rpartition("}")[2]


def leaves(element):
    """The element's values: (name, text) of every element without children."""
    if len(element):
        return [leaf for child in element for leaf in leaves(child)]
    return [(local_name(element), element.text or "")]


class Device:
    """A device's name, its record and its faults."""
    name = ""

    def __init__(self, description, record):
        self.record = record
        self.faults = [dict(fault) for fault in description.get("faults", [])
                       if fault.get("device", self.name) == self.name]

    def take_fault(self, *operations):
        """The fault that is due, for an operation that goes by any of these names."""
        for fault in self.faults:
            if fault["at"] not in (*operations, "*"):
                continue
            if fault.get("skip", 0) > 0:
                fault["skip"] -= 1
            elif fault.get("times", 1) > 0:
                if "times" in fault:
                    fault["times"] -= 1
                return fault
        return {"do": None}


class SoapDevice(Device):
    """A subclass names itself, its namespaces and its paths, and has a method for each operation.

    The method takes the request's values and returns the content of the response element as XML text, in the
    request's own namespace.
    """
    paths = ()
    prefixes = {}          # prefix: namespace
    without_session = ()   # operations that need no login

    def __init__(self, description, record):
        super().__init__(description, record)
        self.description = description[self.name]
        self.address = self.description["address"]
        self.sessions = {}  # session key: user name

    def record_rest(self):
        self.record.write(self.name, "sessions:", *self.sessions.values(), "users:", *self.users)

    def open_session(self, user):
        key = secrets.token_hex(8)
        self.sessions[key] = user
        return key

    def answer(self, operation, request, key, fault):
        """The response element, or a Fault."""
        if fault["do"] == "fault":
            raise Fault(fault.get("text", "Something went wrong"), fault.get("subcode"))
        if fault["do"] == "expired" or (operation not in self.without_session and key not in self.sessions):
            self.sessions.pop(key, None)
            raise Fault("The session is not valid", "wsse:FailedAuthentication")
        if fault["do"] == "answer":
            content = fault["body"]
        else:
            method = getattr(self, operation, None)
            if not method:
                raise Fault("UNIMPLEMENTED")
            values = dict(leaves(request))
            content = method(values, key)
        return f'<{operation}Response xmlns="{request.tag[1:].partition("}")[0]}">{content}</{operation}Response>'

    def serve(self, folder):
        context = ssl.SSLContext(ssl.PROTOCOL_TLS_SERVER)
        context.load_cert_chain(folder / "certificate.pem", folder / "key.pem")
        tls = self.description.get("tls")
        if tls:
            context.set_ciphers("DEFAULT:@SECLEVEL=0")  # else there are no older versions
            context.minimum_version = context.maximum_version = ssl.TLSVersion[
                "TLSv" + tls["version"].replace(".0", "").replace(".", "_")]
            if not tls.get("tickets", True):
                context.options |= ssl.OP_NO_TICKET
                context.num_tickets = 0
        device = self

        class Handler(http.server.BaseHTTPRequestHandler):
            def setup(self):
                self.request.settimeout(600)
                self.request = context.wrap_socket(self.request, server_side=True)
                if tls:
                    device.record.write(device.name, "handshake",
                                        "resumed" if self.request.session_reused else "whole")
                super().setup()

            def do_POST(self):
                device.handle(self)

            def log_message(self, *_):
                pass

        class Server(http.server.ThreadingHTTPServer):
            address_family = socket.AF_INET6 if ":" in self.address else socket.AF_INET
            daemon_threads = True

            def handle_error(self, *_):
                pass  # a client that goes away is nothing to report

        server = Server((self.address, 443), Handler)
        threading.Thread(target=server.serve_forever, daemon=True).start()

    def handle(self, http_request):
        text = http_request.rfile.read(int(http_request.headers.get("Content-Length", 0)))
        envelope = ElementTree.fromstring(text)
        request = envelope.find(f"{{{ENVELOPE}}}Body")[0]
        key = next((leaf[1] for header in envelope.iter(f"{{{WSSE}}}Security") for leaf in leaves(header)), "")
        operation = local_name(request)
        user = self.sessions.get(key, "-")
        values = [f"{name}={value}" for name, value in leaves(request) if name != operation]
        self.record.write(self.name, http_request.path, user, operation, *values)

        fault = self.take_fault(operation)
        if fault["do"] == "drop":
            http_request.close_connection = True
            return
        if fault["do"] == "silence":
            time.sleep(600)
            return
        if fault["do"] in ("status", "headers"):
            http_request.wfile.write(b"HTTP/1.1 200 OK\r\n")
            while fault["do"] == "headers":
                http_request.wfile.write(b"X-More: to come\r\n" * 100)
            time.sleep(600)
            return
        if fault["do"] == "wait":
            time.sleep(fault["seconds"])
        if fault["do"] == "http" or http_request.path not in self.paths:
            http_request.send_error(fault.get("status", 404))
            return

        status = 200
        try:
            body = self.answer(operation, request, key, fault)
        except Fault as error:
            status = 500
            subcode = error.subcode and f"<e:Subcode><e:Value>{error.subcode}</e:Value></e:Subcode>"
            body = (f"<e:Fault><e:Code><e:Value>e:Sender</e:Value>{subcode or ''}</e:Code>"
                    f'<e:Reason><e:Text xml:lang="en">{escape(str(error))}</e:Text>'
                    f'<e:Text xml:lang="de">Das ging nicht</e:Text></e:Reason></e:Fault>')
        http_request.close_connection = True
        if fault["do"] == "lose":
            return
        if fault["do"] == "flood":
            body = " " * 80_000_000 + body
        declared = "".join(f' xmlns:{prefix}="{uri}"' for prefix, uri in self.prefixes.items())
        answer = (f'<?xml version="1.0" encoding="UTF-8"?><e:Envelope xmlns:e="{ENVELOPE}" xmlns:wsse="{WSSE}"'
                  f"{declared}><e:Body>{body}</e:Body></e:Envelope>").encode()
        http_request.send_response(status)
        http_request.send_header("Content-Type", "application/soap+xml; charset=utf-8")
        if fault.get("encoding") == "gzip":
            answer = gzip.compress(answer)
            http_request.send_header("Content-Encoding", "gzip")
        if fault.get("encoding") == "chunked":
            pieces = [answer[start:start + 2 ** 20] for start in range(0, len(answer), 2 ** 20)]
            answer = b"".join(b"%x\r\n%b\r\n" % (len(piece), piece) for piece in [*pieces, b""])
            http_request.send_header("Transfer-Encoding", "chunked")
        else:
            http_request.send_header("Content-Length", str(len(answer)))
        http_request.end_headers()
        http_request.wfile.write(answer[:len(answer) // 2] if fault["do"] == "half" else answer)


def elements(**values):
    """Simple elements in the order given; None leaves one out."""
    def text(value):
        return str(value).lower() if isinstance(value, bool) else escape(str(value))
    return "".join(f"<{name}>{text(value)}</{name}>" for name, value in values.items() if value is not None)

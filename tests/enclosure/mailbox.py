"""A bay's vendor-information blocks, and the WL-FC modules that take commands through them.

In a bay's description:
    blocks        block number: what it holds at first, in hexadecimal digits
    damaged       block number: the text that is sent in its place, whatever it is and however short
    mailbox       makes the module take commands. Its "generation" is 1 for WL-FC, 2 for WL-FC2 and WL-FC3:
        silent    it takes up none after all
        late      it takes up a command only when the response block has been read this many times,
        running   and ends it this many reads later; only then is done what the command asks for
        status    command code: the statuses with which these commands end, one after the other; the last one
                  stays. 0 when not given
        progress  the same for the percentages of an update
        login     user name, password and folder for copying an image into the module

What a module is told to do goes to the record, in the module's words.
"""
import ipaddress

COMMAND, RESPONSE, DATA, SERVICES, LOCATION, CREDENTIALS = 14, 15, 17, 18, 24, 25


def take_next(values):
    return values.pop(0) if len(values) > 1 else values[0]


def text(field):
    """A text ends at its first zero byte, which must be there."""
    return field[:field.index(0)].decode()


def with_field(block, place, value):
    """The block, 45 bytes, with other bytes at this place."""
    block = block.ljust(45, b"\0")
    return block[:place] + value + block[place + len(value):]


class Blocks:
    """Blocks that only lie there."""

    def __init__(self, number, bay, record):
        self.name = "module " + number
        self.bay = bay
        self.record = record
        self.damaged = bay.get("damaged", {})
        self.blocks = {16: b"\0" + bay.get("build", "").encode(), 27: bay.get("version", "").encode()}
        if "password" in bay:
            # from byte 1 the password of the management account, from byte 29 the IPv4 address
            self.blocks[16] = (b"\0" + bay["password"].encode().ljust(28, b"\0") +
                               ipaddress.IPv4Address(bay["address"]).packed)
        self.blocks.update((int(block), bytes.fromhex(digits)) for block, digits in bay.get("blocks", {}).items())

    def read(self, block, count):
        """The text that the controller sends."""
        if str(block) in self.damaged:
            return self.damaged[str(block)]
        return self.blocks.get(block, b"")[:count].ljust(count, b"\0").hex().upper()

    def write(self, block, data):
        self.blocks[block] = data


class Module(Blocks):
    """A module behind the mailbox. A subclass tells how its generation frames commands and what they do."""

    def __init__(self, number, bay, record):
        super().__init__(number, bay, record)
        self.options = bay["mailbox"]
        self.status = self.options.get("status", {})
        self.progress = self.options.get("progress", [100])
        self.login = [value.encode() for value in self.options.get("login", ["copyuser", "copy-secret", "tmp/fw"])]
        self.coming = []  # what tells the response block for each of the next reads

    def read(self, block, count):
        if block == RESPONSE and self.coming:
            self.blocks[RESPONSE] = self.coming.pop(0)()
        return super().read(block, count)

    def write(self, block, data):
        super().write(block, data)
        if block != COMMAND or len(data) != self.command_size or self.options.get("silent"):
            return
        identity, code = self.parse(data)
        self.record.write(self.name, "command", str(code), "id", identity.hex())
        status = take_next(self.status.get(str(code), [0]))
        before = self.blocks.get(RESPONSE, b"")
        self.coming = ([lambda: before] * self.options.get("late", 0) +
                       [lambda: self.response(identity, self.running)] * self.options.get("running", 0) +
                       [lambda: self.response(identity, status, self.act(code) if status == 0 else b"")])

    def fetch(self, with_port):
        """Tells whence the image would come."""
        place, login = self.blocks[LOCATION], self.blocks[CREDENTIALS]
        port = int.from_bytes(place[43:45], "big") if with_port else 21
        path = text(place[4:42] if with_port else place[4:45])
        self.record.write(self.name, f"fetches {path} from {ipaddress.IPv4Address(place[:4])}:{port} as",
                          text(login[:12]), text(login[12:45]))


class FirstGeneration(Module):
    command_size = 8
    running = 22

    def parse(self, data):
        assert data[1:3] == b"\1\0" and data[4:] == bytes(4)
        return data[:1], data[3]

    def response(self, identity, status, report=b""):
        return identity + bytes([0, 0, status, 0, 0, 0, 0])

    def act(self, code):
        data = self.blocks.get(DATA, b"")
        if code in (6, 23):
            self.fetch(with_port=code == 23)
        elif code == 9:
            self.record.write(self.name, "services", self.blocks[SERVICES].hex())
        elif code == 26:
            self.blocks[DATA] = with_field(data, 28, self.login[2].ljust(16, b"\0"))
        elif code == 28:
            self.blocks[DATA] = with_field(data, 44, bytes([take_next(self.progress)]))


class SecondGeneration(Module):
    command_size = 45
    running = 2

    def parse(self, data):
        assert data[2:6] == b"\0\0\0\1" and data[8:] == bytes(37)
        return data[:2], int.from_bytes(data[6:8], "big")

    def response(self, identity, status, report=None):
        return identity + bytes(4) + status.to_bytes(2, "big") + (report or b"")

    def act(self, code):
        location = self.blocks.get(LOCATION, b"")
        if code == 9:
            self.fetch(with_port=True)
        elif code == 25:
            return b"\2" + bytes(25) + self.bay.get("build", "").encode()[:9]
        elif code == 26:
            for place, size, value in zip((0, 12, 28), (8, 16, 16), self.login):
                location = with_field(location, place, value.ljust(size, b"\0"))
            self.blocks[LOCATION] = location
        elif code == 28:
            self.blocks[LOCATION] = with_field(location, 44, bytes([take_next(self.progress)]))


def blocks_of(number, bay, record):
    kind = {0: Blocks, 1: FirstGeneration, 2: SecondGeneration}[bay.get("mailbox", {}).get("generation", 0)]
    return kind(number, bay, record)

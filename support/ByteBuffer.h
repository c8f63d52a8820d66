// A growable buffer of bytes, in which the output of a command or a whole remote file collects.
#pragma once

#include <cstdint>

struct ByteBuffer {
    uint8_t *data = nullptr; // null when the buffer is empty
    int32_t size = 0;
    int32_t position = 0; // 0 after every change of size; for whoever reads the buffer in steps

    ByteBuffer() = default;
    ByteBuffer(const ByteBuffer &) = delete;
    ByteBuffer &operator=(const ByteBuffer &) = delete;
    ~ByteBuffer();
};

// Makes the buffer exactly this large, added bytes being zero, and returns its data: null for size 0, and
// when there is no memory, which leaves the buffer as it was.
uint8_t *ByteBuffer_resize(ByteBuffer &buffer, int32_t size);

// Adds the bytes at the end and returns the data, null when the buffer could not grow.
uint8_t *ByteBuffer_append(ByteBuffer &buffer, const void *bytes, int32_t count);

void ByteBuffer_free(ByteBuffer &buffer);

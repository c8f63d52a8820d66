#include "support/ByteBuffer.h"

#include <cstdlib>
#include <cstring>

ByteBuffer::~ByteBuffer()
{
    free(data);
}

uint8_t *ByteBuffer_resize(ByteBuffer &buffer, int32_t size)
{
    if (size == 0) {
        ByteBuffer_free(buffer);
        return nullptr;
    }
    void *data = size > 0 ? realloc(buffer.data, static_cast<size_t>(size)) : nullptr;
    if (!data)
        return nullptr;
    buffer.data = static_cast<uint8_t *>(data);
    if (size > buffer.size)
        memset(buffer.data + buffer.size, 0, static_cast<size_t>(size - buffer.size));
    buffer.size = size;
    buffer.position = 0;
    return buffer.data;
}

uint8_t *ByteBuffer_append(ByteBuffer &buffer, const void *bytes, int32_t count)
{
    if (!bytes || count == 0)
        return buffer.data;
    int32_t end = buffer.size;
    int32_t size;
    if (count < 0 || __builtin_add_overflow(end, count, &size) || !ByteBuffer_resize(buffer, size))
        return nullptr;
    memcpy(buffer.data + end, bytes, static_cast<size_t>(count));
    return buffer.data;
}

void ByteBuffer_free(ByteBuffer &buffer)
{
    free(buffer.data);
    buffer.data = nullptr;
    buffer.size = 0;
    buffer.position = 0;
}

/*
 * Encodes raw pixels as a PNG file: the signature, a header, one chunk with all rows deflated
 * together, and an empty end chunk.
 */
import { crc32, deflateSync } from 'node:zlib'

const SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex')
const EIGHT_BIT_WITH_ALPHA = [8, 6, 0, 0, 0]

const chunk = (type: string, data: Buffer) => {
  const body = Buffer.concat([Buffer.from(type, 'ascii'), data])
  const frame = Buffer.alloc(body.length + 8)
  frame.writeUInt32BE(data.length)
  body.copy(frame, 4)
  // The checksum covers the type and the data, but not the length.
  frame.writeUInt32BE(crc32(body), body.length + 4)
  return frame
}

/** Makes a PNG file from red, green, blue and alpha bytes, row by row. */
export const encodePng = (width: number, height: number, pixels: Uint8ClampedArray): Buffer => {
  const header = Buffer.alloc(13)
  header.writeUInt32BE(width)
  header.writeUInt32BE(height, 4)
  header.set(EIGHT_BIT_WITH_ALPHA, 8)

  const rowBytes = width * 4
  // The extra byte before each row stays 0, which tells decoders that the row is unfiltered.
  const rows = Buffer.alloc((rowBytes + 1) * height)
  for (let row = 0; row < height; row += 1) {
    rows.set(pixels.subarray(row * rowBytes, (row + 1) * rowBytes), row * (rowBytes + 1) + 1)
  }
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

/** Preview pictures of a film, one for every `step` seconds. */
export interface Previews {
  readonly pictures: readonly Buffer[]
  readonly step: number
}

const SIGNATURE = Buffer.from('894249460d0a1a0a', 'hex')
const HEADER = 64
const ENTRY = 8
const END = 0xffffffff

const PLACE = { count: 12, step: 16 }

/** Writes all pictures into one file, with a table of their positions. */
export const writeBif = ({ pictures, step }: Previews): Buffer => {
  const table = Buffer.alloc(HEADER + (pictures.length + 1) * ENTRY)
  SIGNATURE.copy(table)
  table.writeUInt32LE(pictures.length, PLACE.count)
  table.writeUInt32LE(step * 1000, PLACE.step)
  let start = table.length
  // The table has one entry more than there are pictures. Its position is the end of the file,
  // which gives the last picture its length. Two pictures of 10 and 20 bytes need a table of 64 +
  // 3 * 8 = 88 bytes, with the positions 88, 98 and 118.
  for (const [index, moment] of [...pictures.keys(), END].entries()) {
    table.writeUInt32LE(moment, HEADER + index * ENTRY)
    table.writeUInt32LE(start, HEADER + index * ENTRY + 4)
    start += pictures[index]?.length ?? 0
  }
  return Buffer.concat([table, ...pictures])
}

export const readBif = (file: Buffer): Previews => {
  // For the last picture, `index + 1` reads the closing entry, so this needs a table that has one.
  const placeOf = (index: number) => file.readUInt32LE(HEADER + index * ENTRY + 4)
  return {
    pictures: Array.from({ length: file.readUInt32LE(PLACE.count) }, (_, index) =>
      file.subarray(placeOf(index), placeOf(index + 1)),
    ),
    step: file.readUInt32LE(PLACE.step) / 1000,
  }
}

import { remember } from '../../season/collections'
import { readFilm } from '../films'

/** Films have a key frame at this interval, so a piece can start there. */
export const PIECE_SECONDS = 3

interface CutFilm {
  /** Header that a player needs before any piece. */
  readonly start: Buffer
  readonly pieces: readonly Buffer[]
}

/** Cuts a film into pieces that players of streams can load one by one. */
export const cutFilm = remember(async (film: string): Promise<CutFilm> => {
  // This package is loaded only when it is needed, because it is large.
  const { BufferSource, Conversion, Input, Mp4OutputFormat, NullTarget, Output, WEBM } =
    await import('mediabunny')
  const start: Uint8Array[] = []
  const boxes: Uint8Array[] = []
  const format = new Mp4OutputFormat({
    fastStart: 'fragmented',
    minimumFragmentDuration: PIECE_SECONDS,
    onFtyp: (box) => start.push(box.slice()),
    onMoov: (box) => start.push(box.slice()),
    onMoof: (box) => boxes.push(box.slice()),
    onMdat: (box) => boxes.push(box.slice()),
  })
  const input = new Input({ formats: [WEBM], source: new BufferSource(readFilm(`${film}.webm`)) })
  const conversion = await Conversion.init({
    input,
    output: new Output({ format, target: new NullTarget() }),
  })
  await conversion.execute()
  return {
    // A piece has two boxes, its description and its data. The last piece is dropped, since it only
    // has the end of the sound.
    pieces: Array.from({ length: boxes.length / 2 - 1 }, (_, index) =>
      Buffer.concat(boxes.slice(index * 2, index * 2 + 2)),
    ),
    start: Buffer.concat(start),
  }
})

const HOLDING_OTHERS = ['moov', 'trak', 'mdia', 'moof', 'traf']

/** Contents of all boxes of this kind, at any depth. */
const boxesCalled = (kind: string, file: Buffer): readonly Buffer[] => {
  const found: Buffer[] = []
  for (let place = 0; place < file.length; ) {
    const end = place + file.readUInt32BE(place)
    const type = file.toString('latin1', place + 4, place + 8)
    const content = file.subarray(place + 8, end)
    if (type === kind) found.push(content)
    if (HOLDING_OTHERS.includes(type)) found.push(...boxesCalled(kind, content))
    place = end
  }
  return found
}

/**
 * Byte offsets: in an `mdhd` box, a track's time units per second are at `parts`; in a `tfdt` box,
 * a piece's start is at `time`.
 */
const PLACES = { parts: 12, time: 4 }

/** The film repeats without end: after its last piece, the first one follows with later times. */
export const pieceAt = async (film: string, index: number): Promise<Buffer> => {
  const { pieces, start } = await cutFilm(film)
  const place = index % pieces.length
  const piece = Buffer.from(pieces[place] ?? [])
  const later = (index - place) * PIECE_SECONDS
  const tracks = boxesCalled('mdhd', start)
  for (const [track, time] of boxesCalled('tfdt', piece).entries()) {
    const parts = tracks[track]?.readUInt32BE(PLACES.parts) ?? 0
    time.writeBigUInt64BE(time.readBigUInt64BE(PLACES.time) + BigInt(parts * later), PLACES.time)
  }
  return piece
}

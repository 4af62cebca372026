import {
  BufferSource,
  Conversion,
  Input,
  Mp4OutputFormat,
  NullTarget,
  Output,
  WEBM,
} from 'mediabunny'
import { remember } from '../../season/collections'
import { readFilm } from '../films'

/** A film begins anew with every whole picture, and so does a piece of it. */
export const PIECE_SECONDS = 3

interface CutFilm {
  /** What a player has to know before any piece. */
  readonly start: Buffer
  readonly pieces: readonly Buffer[]
}

/** As players of streams want it: a film in pieces that can be read one by one. */
export const cutFilm = remember(async (film: string): Promise<CutFilm> => {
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
    // Each has a box that describes it and one that holds it; the last is but a rest of the sound.
    pieces: Array.from({ length: boxes.length / 2 - 1 }, (_, index) =>
      Buffer.concat(boxes.slice(index * 2, index * 2 + 2)),
    ),
    start: Buffer.concat(start),
  }
})

const HOLDING_OTHERS = ['moov', 'trak', 'mdia', 'moof', 'traf']

/** What the boxes of a kind hold, wherever in the file they are. */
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

/** Where a track's header says into how many parts it cuts a second, and a piece when it begins. */
const PLACES = { parts: 12, time: 4 }

/** A piece of a film that goes on and on: after the last one comes the first one, later. */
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

// Writes the sounds of the draft room: npx tsx scripts/sounds/build.ts
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'

const FOLDER = path.join(__dirname, '../../assets/audio')
const RATE = 22050

interface Note {
  /** Seconds from the start. */
  readonly at: number
  readonly hertz: number
  /** Seconds until the note is almost silent. */
  readonly fades: number
}

const SOUNDS: Readonly<Record<string, readonly Note[]>> = {
  beep: [{ at: 0, hertz: 880, fades: 0.18 }],
  'draft-start': [
    { at: 0, hertz: 392, fades: 0.3 },
    { at: 0.12, hertz: 392, fades: 0.3 },
    { at: 0.24, hertz: 783.99, fades: 0.8 },
  ],
  'on-the-clock': [
    { at: 0, hertz: 523.25, fades: 0.7 },
    { at: 0.14, hertz: 659.25, fades: 0.7 },
    { at: 0.28, hertz: 783.99, fades: 0.9 },
  ],
  'draft-over': [
    { at: 0, hertz: 783.99, fades: 0.6 },
    { at: 0.18, hertz: 659.25, fades: 0.6 },
    { at: 0.36, hertz: 783.99, fades: 0.6 },
    { at: 0.54, hertz: 1046.5, fades: 1.2 },
  ],
}

/** Volumes of the note and its overtones, as in a bell. */
const OVERTONES = [1, 0.3, 0.12]

/** The note's sample, `seconds` after its start. */
const ring = ({ fades, hertz }: Note, seconds: number) => {
  // The loop below asks every note for every sample, so a later note gets negative seconds until
  // its turn comes.
  if (seconds < 0) return 0
  // The volume rises over the first 5 ms, since a sudden start would click. It then decays to
  // e^-5, about 0.7%, when `seconds` reaches `fades`.
  const loudness = Math.min(seconds / 0.005, 1) * Math.exp((-5 * seconds) / fades)
  const tones = OVERTONES.map(
    (share, index) => share * Math.sin(2 * Math.PI * hertz * (index + 1) * seconds),
  )
  return loudness * tones.reduce((sum, tone) => sum + tone, 0)
}

/** 16 bits per sample, one channel. */
const wav = (samples: readonly number[]) => {
  const head = Buffer.alloc(44)
  // Samples must stay between -1 and 1: Int16Array doesn't clip larger values but wraps them
  // around to the opposite sign.
  const data = Buffer.from(Int16Array.from(samples, (sample) => sample * 0x7fff).buffer)
  head.write('RIFF')
  // RIFF counts the bytes after this field: the 44 of the head without the first 8, plus the data.
  head.writeUInt32LE(36 + data.length, 4)
  head.write('WAVEfmt ', 8)
  head.writeUInt32LE(16, 16)
  head.writeUInt16LE(1, 20)
  head.writeUInt16LE(1, 22)
  head.writeUInt32LE(RATE, 24)
  // Bytes per second, at two bytes per sample. It has to change with the sample size and the
  // number of channels.
  head.writeUInt32LE(RATE * 2, 28)
  head.writeUInt16LE(2, 32)
  head.writeUInt16LE(16, 34)
  head.write('data', 36)
  head.writeUInt32LE(data.length, 40)
  return Buffer.concat([head, data])
}

mkdirSync(FOLDER, { recursive: true })
for (const [name, notes] of Object.entries(SOUNDS)) {
  // The note that ends last sets the length. For `on-the-clock` that is 0.28 + 0.9 = 1.18 seconds,
  // or 26019 samples.
  const length = Math.max(...notes.map(({ at, fades }) => at + fades))
  const samples = Array.from({ length: Math.round(length * RATE) }, (_, index) =>
    notes.reduce((sum, note) => sum + 0.4 * ring(note, index / RATE - note.at), 0),
  )
  writeFileSync(path.join(FOLDER, `${name}.wav`), wav(samples))
  console.log(`${name}.wav, loudest ${Math.max(...samples).toFixed(2)}`)
}

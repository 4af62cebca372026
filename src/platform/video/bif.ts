import { bytesToBase64 } from '../system/base64'

/** A preview picture, and the time in the film from which it is shown. */
interface Frame {
  readonly jpeg: Uint8Array
  readonly seconds: number
}

const SIGNATURE = [0x89, 0x42, 0x49, 0x46, 0x0d, 0x0a, 0x1a, 0x0a]
const HEADER = 64
const ENTRY = 8
const PLACE = { count: 12, step: 16 }
const DEFAULT_STEP = 1000

/** The pictures in a BIF file: none if it is another kind of file, fewer if it is incomplete. */
const readFrames = (file: ArrayBuffer): Frame[] => {
  const bytes = new Uint8Array(file)
  if (file.byteLength < HEADER || SIGNATURE.some((byte, place) => bytes[place] !== byte)) return []
  const view = new DataView(file)
  const step = view.getUint32(PLACE.step, true) || DEFAULT_STEP
  // The table has one extra entry, which marks the end of the last picture.
  const entries = Math.min(
    view.getUint32(PLACE.count, true) + 1,
    Math.floor((file.byteLength - HEADER) / ENTRY),
  )
  const read = (entry: number) => {
    const place = HEADER + entry * ENTRY
    return { start: view.getUint32(place + 4, true), time: view.getUint32(place, true) }
  }
  return Array.from({ length: Math.max(0, entries - 1) }, (_, entry) => {
    const { start, time } = read(entry)
    return { jpeg: bytes.subarray(start, read(entry + 1).start), seconds: (time * step) / 1000 }
  }).filter(({ jpeg }) => jpeg.length > 0)
}

/** Loads the file with a film's preview pictures, and finds the one for a given time. */
export class BifParser {
  private frames: readonly Frame[] = []
  private shown: { readonly frame: Frame; readonly uri: string } | undefined
  /** False before the first load, and after a load that got lost. */
  private isRequested = false

  constructor(private readonly address: string) {}

  /**
   * Loads the file, unless it has come already. Resolves with whether there are new pictures. After
   * a lost connection or a failure of the server, the next call tries again.
   */
  async init(): Promise<boolean> {
    if (this.isRequested) return false
    this.isRequested = true
    try {
      const reply = await fetch(this.address)
      if (reply.status >= 500) throw new Error(`The server failed: ${reply.status}`)
      if (reply.ok) this.frames = readFrames(await reply.arrayBuffer())
    } catch {
      this.isRequested = false
    }
    return this.frames.length > 0
  }

  getFrameFor(seconds: number): string | undefined {
    const frame = this.frames.findLast((one) => one.seconds <= seconds)
    if (!frame) return undefined
    if (frame !== this.shown?.frame) {
      this.shown = { frame, uri: `data:image/jpeg;base64,${bytesToBase64(frame.jpeg)}` }
    }
    return this.shown?.uri
  }
}

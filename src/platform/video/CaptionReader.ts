import { pause } from '@/util/coordination'
import { httpRequest } from '../network/http'
import { readAttributes } from './dateRanges'
import { type Cue, readCues } from './webVtt'

/** A caption track of the device's player. */
interface Track {
  readonly language: string
  readonly name?: string | undefined
}

/** One caption file of a film. Times are in seconds. */
interface Piece {
  readonly address: string
  readonly end: number
  readonly start: number
}

const MEDIA = '#EXT-X-MEDIA:'
const LENGTH = '#EXTINF:'

/** In seconds. Captions further outside their file's time don't match the film's times. */
const TOLERANCE = 1

/** In ms. Between two requests for the same captions. */
const PAUSE = 2000

const readFile = async (address: string) => {
  const reply = await httpRequest(address)
  if (reply.status >= 400) throw new Error(`No captions at ${address}`)
  return reply.text()
}

const findPlaylist = (film: string, { language, name }: Track): string | undefined => {
  const tracks = film
    .split(/\r?\n/)
    .filter((line) => line.startsWith(MEDIA))
    .map(readAttributes)
    .filter(({ TYPE }) => TYPE === 'SUBTITLES')
  const found =
    tracks.find(({ NAME }) => NAME === name) ??
    tracks.find(({ LANGUAGE = '' }) => LANGUAGE.startsWith(language))
  return found?.URI
}

const readPieces = (playlist: string, base: string): readonly Piece[] => {
  const pieces: Piece[] = []
  let start = 0
  let length = 0
  for (const line of playlist.split(/\r?\n/)) {
    if (line.startsWith(LENGTH)) length = Number.parseFloat(line.slice(LENGTH.length))
    if (!line || line.startsWith('#')) continue
    pieces.push({ address: new URL(line, base).href, end: start + length, start })
    start += length
  }
  return pieces
}

/**
 * Reads a film's captions, so that the app can draw them in the user's style. The device's player
 * only draws them in the system's style, and doesn't provide their text.
 */
export class CaptionReader {
  private readonly cues = new Map<Piece, readonly Cue[]>()
  private pieces: readonly Piece[] = []
  private giveUp: (() => void) | undefined

  constructor(private readonly onWords: (words: string) => void) {}

  /** Calls `onGivenUp` if the captions can't be read or don't match the film's times. */
  async open(film: string, track: Track, onGivenUp: () => void): Promise<void> {
    this.close()
    const giveUp = () => {
      if (this.giveUp !== giveUp) return
      this.close()
      onGivenUp()
    }
    this.giveUp = giveUp
    try {
      const playlist = findPlaylist(await readFile(film), track)
      const address = new URL(playlist ?? '', film).href
      const pieces = playlist ? readPieces(await readFile(address), address) : []
      if (!pieces.length) giveUp()
      else if (this.giveUp === giveUp) this.pieces = pieces
    } catch {
      giveUp()
    }
  }

  follow(time: number): void {
    const current = this.pieces.filter(({ end }) => time < end).slice(0, 2)
    for (const piece of current) this.read(piece)
    const spoken = [...this.cues.values()]
      .flat()
      .filter(({ end, start }) => start <= time && time < end)
      .map(({ text }) => text)
    // A caption that continues in the next file is in both.
    this.onWords([...new Set(spoken)].join('\n'))
  }

  close(): void {
    this.giveUp = undefined
    this.pieces = []
    this.cues.clear()
    this.onWords('')
  }

  private async read(piece: Piece): Promise<void> {
    if (this.cues.has(piece)) return
    this.cues.set(piece, [])
    const { giveUp } = this
    try {
      const cues = readCues(await readFile(piece.address))
      const isInTime = cues.every(
        ({ end, start }) => start < piece.end + TOLERANCE && end > piece.start - TOLERANCE,
      )
      if (!isInTime) giveUp?.()
      else if (this.giveUp === giveUp) this.cues.set(piece, cues)
    } catch {
      // Until they arrive, only these captions are missing.
      await pause(PAUSE)
      if (this.giveUp === giveUp) this.cues.delete(piece)
    }
  }
}

import { secondsOf } from '@/util/clockTime'

/** One caption. Times are in seconds. */
export interface Cue {
  readonly end: number
  readonly start: number
  readonly text: string
}

const TIMES = /^([\d:.]+)\s+-->\s+([\d:.]+)/

const CHARACTERS = new Map([
  ['amp', '&'],
  ['gt', '>'],
  ['lrm', '\u200e'],
  ['lt', '<'],
  ['nbsp', '\u00a0'],
  ['rlm', '\u200f'],
])

const plain = (text: string) =>
  text
    .replace(/<[^>]*>/g, '')
    .replace(/&(\w+);/g, (whole, name: string) => CHARACTERS.get(name) ?? whole)

/** Reads the captions in a WebVTT file, but not their positions and styles. */
export const readCues = (file: string): readonly Cue[] =>
  file.split(/(?:\r?\n){2,}/).flatMap((block) => {
    const lines = block.split(/\r?\n/)
    const place = lines.findIndex((line) => TIMES.test(line))
    const [, start, end] = TIMES.exec(lines[place] ?? '') ?? []
    if (!start || !end) return []
    const text = plain(lines.slice(place + 1).join('\n')).trim()
    return [{ end: secondsOf(end), start: secondsOf(start), text }]
  })

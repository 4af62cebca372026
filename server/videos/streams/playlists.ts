import type { Program } from '../broadcasts'
import { CAPTIONS } from './captions'
import { PIECE_SECONDS } from './cutFilm'

/** In which a stream is there, the best one first; rates are in bits a second. */
export const QUALITIES = [
  { bandwidth: 300_000, film: '', name: 'wide', resolution: '640x360' },
  { bandwidth: 120_000, film: '-small', name: 'small', resolution: '256x144' },
] as const

const CODECS = 'vp09.00.10.08,opus'

const writeLines = (lines: readonly string[]) => `${['#EXTM3U', ...lines].join('\n')}\n`

/** The first playlist that a player reads: what there is to choose from. */
export const writeChoices = (): string =>
  writeLines([
    '#EXT-X-VERSION:7',
    '#EXT-X-INDEPENDENT-SEGMENTS',
    ...Object.entries(CAPTIONS).map(
      ([language, { name }]) =>
        `#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="captions",NAME="${name}",LANGUAGE="${language}",DEFAULT=NO,AUTOSELECT=YES,FORCED=NO,URI="${language}.m3u8"`,
    ),
    ...QUALITIES.flatMap(({ bandwidth, name, resolution }) => [
      `#EXT-X-STREAM-INF:BANDWIDTH=${bandwidth},RESOLUTION=${resolution},FRAME-RATE=25,CODECS="${CODECS}",SUBTITLES="captions"`,
      `${name}.m3u8`,
    ]),
  ])

/** What of a film can be played now, by the numbers of its pieces. */
export interface Span {
  readonly first: number
  readonly count: number
  /** Only of a live stream, which goes on. */
  readonly live?: {
    /** When the first of these pieces was on air, in epoch milliseconds. */
    readonly startsAt: number
    readonly programs: readonly Program[]
  }
}

/** A program as players read it: among the data of the moment at which it begins. */
const nameProgram = ({ id, startsAt }: Program) => {
  const payload = { event_id: id, external_id: id, ts_start: Math.floor(startsAt / 1000) }
  const beacon = new URLSearchParams({ payload: JSON.stringify(payload), type: 'beacon' })
  const start = new Date(startsAt).toISOString()
  return `#EXT-X-DATERANGE:ID="${id}",START-DATE="${start}",X-METADATA="${beacon}"`
}

interface Files {
  /** What belongs before any piece. */
  readonly start?: string
  readonly piece: (index: number) => string
}

/** The pieces of one quality or of the captions in one language. */
export const writePieces = ({ count, first, live }: Span, { piece, start }: Files): string =>
  writeLines([
    '#EXT-X-VERSION:7',
    `#EXT-X-TARGETDURATION:${PIECE_SECONDS}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    ...(live ? [] : ['#EXT-X-PLAYLIST-TYPE:VOD']),
    ...(start ? [`#EXT-X-MAP:URI="${start}"`] : []),
    ...(live ? [`#EXT-X-PROGRAM-DATE-TIME:${new Date(live.startsAt).toISOString()}`] : []),
    ...(live?.programs.map(nameProgram) ?? []),
    ...Array.from({ length: count }, (_, index) => [
      `#EXTINF:${PIECE_SECONDS},`,
      piece(first + index),
    ]).flat(),
    ...(live ? [] : ['#EXT-X-ENDLIST']),
  ])

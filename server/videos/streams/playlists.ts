import { range } from '@/util/values'
import { found } from '../../gateway/found'
import type { Program } from '../broadcasts'
import { CAPTIONS, captionsIn } from './captions'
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
    // Whoever measures the quality of pictures wants to know who has brought them.
    '#ANVATO-CDN-PROVIDER:local-league',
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
  readonly live?:
    | {
        /** Whether all of it stays, from its first piece on. */
        readonly isKept?: boolean
        /** When the first of these pieces was on air, in epoch milliseconds. */
        readonly startsAt: number
        readonly programs: readonly Program[]
      }
    | undefined
}

/** A program as players read it: among the data of the moment at which it begins. */
const nameProgram = ({ id, startsAt }: Program) => {
  const payload = { event_id: id, external_id: id, ts_start: Math.floor(startsAt / 1000) }
  const beacon = new URLSearchParams({ payload: JSON.stringify(payload), type: 'beacon' })
  const start = new Date(startsAt).toISOString()
  return `#EXT-X-DATERANGE:ID="${id}",START-DATE="${start}",X-METADATA="${beacon}"`
}

/** A piece of a film, by its number there. */
export interface Piece {
  readonly film: string
  readonly index: number
  /** Nobody writes captions for those. */
  readonly isAd?: boolean
}

interface Files {
  readonly piece: (piece: Piece) => string
  /** What belongs before the first piece of a film. */
  readonly start?: (film: string) => string
}

const filesOf = (name: string): Files => {
  if (captionsIn(name)) {
    return { piece: ({ index, isAd }) => `../../captions/${name}/${isAd ? 'none' : index}.vtt` }
  }
  const { film: copy } = found(QUALITIES.filter((quality) => quality.name === name))
  return {
    piece: ({ film, index }) => `../../pieces/${film}${copy}/${index}.m4s`,
    start: (film) => `../../pieces/${film}${copy}/start.mp4`,
  }
}

const typeOf = ({ live }: Span) => {
  if (!live) return ['#EXT-X-PLAYLIST-TYPE:VOD']
  return live.isKept ? ['#EXT-X-PLAYLIST-TYPE:EVENT', '#EXT-X-START:TIME-OFFSET=0'] : []
}

/** The pieces of one quality or of the captions in one language, by its name. */
export const writePieces = (name: string, span: Span, pieceAt: (index: number) => Piece) => {
  const { count, first, live } = span
  const files = filesOf(name)
  const pieces = range(first, first + count - 1).map(pieceAt)
  return writeLines([
    '#EXT-X-VERSION:7',
    `#EXT-X-TARGETDURATION:${PIECE_SECONDS}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    ...typeOf(span),
    ...(live ? [`#EXT-X-PROGRAM-DATE-TIME:${new Date(live.startsAt).toISOString()}`] : []),
    ...(live?.programs.map(nameProgram) ?? []),
    ...pieces.flatMap((piece, place) => {
      const last = pieces[place - 1]
      const isOther = piece.film !== last?.film
      return [
        // Each film has a clock of its own.
        ...(last && isOther ? ['#EXT-X-DISCONTINUITY'] : []),
        ...(files.start && isOther ? [`#EXT-X-MAP:URI="${files.start(piece.film)}"`] : []),
        `#EXTINF:${PIECE_SECONDS},`,
        files.piece(piece),
      ]
    }),
    ...(live ? [] : ['#EXT-X-ENDLIST']),
  ])
}

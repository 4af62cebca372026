import { range } from '@/util/values'
import { found } from '../../gateway/found'
import type { Program } from '../broadcasts'
import { CAPTIONS, captionsIn } from './captions'
import { PIECE_SECONDS } from './cutFilm'

/** Qualities of each stream, the best one first; `bandwidth` is in bits per second. */
export const QUALITIES = [
  { bandwidth: 300_000, film: '', name: 'wide', resolution: '640x360' },
  { bandwidth: 120_000, film: '-small', name: 'small', resolution: '256x144' },
] as const

export const CODECS = 'vp09.00.10.08,opus'

const writeLines = (lines: readonly string[]) => `${['#EXTM3U', ...lines].join('\n')}\n`

/** Main playlist, which lists the qualities and caption languages. */
export const writeChoices = (): string =>
  writeLines([
    '#EXT-X-VERSION:7',
    '#EXT-X-INDEPENDENT-SEGMENTS',
    // The app reads the name of the delivery network (CDN) here, for services that measure quality.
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

/** The playable part of a stream, in pieces. */
export interface Span {
  readonly first: number
  readonly count: number
  /** Missing for recordings. */
  readonly live?:
    | {
        /** Whether the playlist keeps all pieces since the first one. */
        readonly isKept?: boolean
        /** When the first of these pieces was on air, in epoch ms. */
        readonly startsAt: number
        readonly programs: readonly Program[]
      }
    | undefined
}

/** Players read the current program from this tag. */
const nameProgram = ({ id, startsAt }: Program) => {
  const payload = { event_id: id, external_id: id, ts_start: Math.floor(startsAt / 1000) }
  const beacon = new URLSearchParams({ payload: JSON.stringify(payload), type: 'beacon' })
  const start = new Date(startsAt).toISOString()
  return `#EXT-X-DATERANGE:ID="${id}",START-DATE="${start}",X-METADATA="${beacon}"`
}

/** `index` is the piece's number in its film, and counts on when the film repeats. */
export interface Piece {
  readonly film: string
  readonly index: number
  /** Ads have no captions. */
  readonly isAd?: boolean
}

interface Files {
  readonly piece: (piece: Piece) => string
  /** Header that comes before the first piece of a film. */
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

/** Playlist of one quality or caption language, chosen by `name`. */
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
        // Each film has its own times, so they jump where another film begins.
        ...(last && isOther ? ['#EXT-X-DISCONTINUITY'] : []),
        ...(files.start && isOther ? [`#EXT-X-MAP:URI="${files.start(piece.film)}"`] : []),
        `#EXTINF:${PIECE_SECONDS},`,
        files.piece(piece),
      ]
    }),
    ...(live ? [] : ['#EXT-X-ENDLIST']),
  ])
}

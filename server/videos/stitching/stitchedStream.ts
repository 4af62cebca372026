import { breaksOf, secondOf } from '../../ads/vmap'
import type { Season } from '../../season/types'
import { findPrograms } from '../broadcasts'
import { AD_FILM, filmOf } from '../films'
import { PIECE_SECONDS } from '../streams/cutFilm'
import { countPieces, pieceOnAir, startOfPiece } from '../streams/pieces'
import { writePieces } from '../streams/playlists'
import type { AdSession } from './adSessions'

/** Length of the ad in each break, in pieces. */
const AD_LENGTH = 4
/** Pieces that a player loads before it starts. */
const HEAD_START = 3

/** Pieces of the stream at which its ad breaks begin. */
const findBreaks = ({ adTag }: AdSession, length: number): readonly number[] =>
  breaksOf(adTag).map((time, index) => {
    const place = Math.floor(secondOf(time, length * PIECE_SECONDS) / PIECE_SECONDS)
    // Earlier ads delay this break.
    return place + index * AD_LENGTH
  })

/**
 * The video of the session. `pieceAfter` returns which of its pieces plays at `index` of the
 * stream, after `ads` pieces of ads.
 */
const findVideo = ({ createdAt, of }: AdSession, season: Season) => {
  const programs = findPrograms(season, of)
  if (programs.length === 0) {
    const length = countPieces(season, of)
    return { length, pieceAfter: (index: number, ads: number) => index - ads }
  }
  // A live stream begins when its viewer arrives, and continues while ads play.
  const first = pieceOnAir(season, createdAt) - HEAD_START
  return {
    length: 0,
    live: { isKept: true, programs, startsAt: startOfPiece(season, first) },
    pieceAfter: (index: number) => first + index,
    soFar: pieceOnAir(season, season.now()) - first,
  }
}

/** Playlist of the stream with its ads; `name` is a quality or a caption language. */
export const writeStitched = (session: AdSession, season: Season, name: string): string => {
  const { length, live, pieceAfter, soFar } = findVideo(session, season)
  const breaks = findBreaks(session, length)
  const film = filmOf(session.of)
  const count = soFar ?? length + breaks.length * AD_LENGTH
  return writePieces(name, { count, first: 0, live }, (index) => {
    const last = breaks.findLast((start) => start <= index) ?? Number.NEGATIVE_INFINITY
    if (index < last + AD_LENGTH) return { film: AD_FILM, index: index - last, isAd: true }
    const ads = breaks.filter((start) => start <= index).length * AD_LENGTH
    return { film, index: pieceAfter(index, ads) }
  })
}

/** List of the ad breaks, which players read in addition to the playlist. */
export const writeBreaks = (session: AdSession, season: Season): string => {
  const times = findBreaks(session, findVideo(session, season).length).map((start) => {
    // Players subtract a second from the end.
    const end = (start + AD_LENGTH) * PIECE_SECONDS + 1
    return `<interstitial start="${start * PIECE_SECONDS}" end="${end}"/>`
  })
  const group = `<interstitialGroup>${times.join('')}</interstitialGroup>`
  return `<?xml version="1.0" encoding="UTF-8"?>\n<atv><body>${group}</body></atv>\n`
}

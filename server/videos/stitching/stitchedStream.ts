import { breaksOf, secondOf } from '../../ads/vmap'
import type { Season } from '../../season/types'
import { findPrograms } from '../broadcasts'
import { AD_FILM, filmOf } from '../films'
import { PIECE_SECONDS } from '../streams/cutFilm'
import { countPieces, pieceOnAir, startOfPiece } from '../streams/pieces'
import { writePieces } from '../streams/playlists'
import type { AdSession } from './adSessions'

/** The ad that fills every break, in pieces. */
const AD_LENGTH = 4
/** What a player holds ready before it begins. */
const HEAD_START = 3

/** At which pieces of the stream its breaks begin. */
const findBreaks = ({ adTag }: AdSession, length: number): readonly number[] =>
  breaksOf(adTag).map((time, index) => {
    const place = Math.floor(secondOf(time, length * PIECE_SECONDS) / PIECE_SECONDS)
    // The ads before it have moved it back.
    return place + index * AD_LENGTH
  })

/** What of the video there is, and which piece of it follows so many of the stream, ads among them. */
const findVideo = ({ createdAt, of }: AdSession, season: Season) => {
  const programs = findPrograms(season, of)
  if (programs.length === 0) {
    const length = countPieces(season, of)
    return { length, pieceAfter: (index: number, ads: number) => index - ads }
  }
  // It begins when its viewer comes, and goes on behind the ads.
  const first = pieceOnAir(season, createdAt) - HEAD_START
  return {
    length: 0,
    live: { isKept: true, programs, startsAt: startOfPiece(season, first) },
    pieceAfter: (index: number) => first + index,
    soFar: pieceOnAir(season, season.now()) - first,
  }
}

/** A playlist of the stream with its ads, by its name. */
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

/** The list of breaks that a player reads beside the stream. */
export const writeBreaks = (session: AdSession, season: Season): string => {
  const times = findBreaks(session, findVideo(session, season).length).map((start) => {
    // Players take off the last second.
    const end = (start + AD_LENGTH) * PIECE_SECONDS + 1
    return `<interstitial start="${start * PIECE_SECONDS}" end="${end}"/>`
  })
  const group = `<interstitialGroup>${times.join('')}</interstitialGroup>`
  return `<?xml version="1.0" encoding="UTF-8"?>\n<atv><body>${group}</body></atv>\n`
}

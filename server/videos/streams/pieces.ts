import { found } from '../../gateway/found'
import type { Season } from '../../season/types'
import { findRecording } from '../recordings'
import { PIECE_SECONDS } from './cutFilm'

const PIECE_TIME = PIECE_SECONDS * 1000

/** Of a film that streams. */
export const countPieces = (season: Season, id: string): number => {
  const recording = findRecording(season, id)
  return found(recording?.isStream ? [recording] : []).seconds / PIECE_SECONDS
}

/** Whatever is live is as old as the season, so that each of its pieces has its number for good. */
export const pieceOnAir = (season: Season, now: number): number =>
  Math.floor((now - season.week(1).startsAt) / PIECE_TIME)

/** When a piece of what is live is on air, in epoch milliseconds. */
export const startOfPiece = (season: Season, piece: number): number =>
  season.week(1).startsAt + piece * PIECE_TIME

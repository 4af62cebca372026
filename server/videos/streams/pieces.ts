import { found } from '../../gateway/found'
import type { Season } from '../../season/types'
import { findRecording } from '../recordings'
import { PIECE_SECONDS } from './cutFilm'

const PIECE_TIME = PIECE_SECONDS * 1000

/** Number of pieces of a recorded stream. */
export const countPieces = (season: Season, id: string): number => {
  const recording = findRecording(season, id)
  return found(recording?.isStream ? [recording] : []).seconds / PIECE_SECONDS
}

/**
 * Live streams count their pieces from the start of the season, so that a piece keeps its number.
 */
export const pieceOnAir = (season: Season, now: number): number =>
  Math.floor((now - season.week(1).startsAt) / PIECE_TIME)

/** When a live stream's piece is on air, in epoch ms. */
export const startOfPiece = (season: Season, piece: number): number =>
  season.week(1).startsAt + piece * PIECE_TIME

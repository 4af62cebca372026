import type { Season } from '../season/types'

/** One game a season; later seasons have higher ids. */
export const gameIdOf = (year: string) => `10${year}`

/** The form of every version-2 reply: data by game, and beside it what no game owns. */
export const envelope = (season: Season, game: object, more: object = {}) => {
  const gameId = gameIdOf(season.year)
  return {
    systemConfig: { currentGameId: gameId },
    games: {
      [gameId]: { gameId, season: season.year, previousSeason: season.previousYear, ...game },
    },
    ...more,
  }
}

import type { Season } from '../season/types'

/** Each season is a game of its own; ids grow with the year. */
export const gameIdOf = (year: string) => `10${year}`

/** Format of most version-2 replies: data of the season's game, and `more` beside it. */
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

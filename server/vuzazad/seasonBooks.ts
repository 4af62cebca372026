/*
 * Gives the statistics of two seasons the same shape, so that callers can read either without
 * knowing which one it is. The current season's points come from the league store, while last
 * season's are worked out by a scorebook opened for it.
 */
import { type ClubFigures, createClubFigures } from '../leagues/clubFigures'
import { createScorebook } from '../leagues/scorebook'
import type { League } from '../leagues/types'
import { whileUsed } from '../season/collections'
import type { Season } from '../season/types'
import type { GameCall } from './call'

export type Kind = 'stats' | 'projectedStats'

interface Points {
  readonly ofWeek: (playerId: string, week: number) => number
  readonly ofSeason: () => ReadonlyMap<string, number>
}

/** A season's statistics, and the points that players get for them in a league. */
interface SeasonBook {
  readonly season: Season
  readonly clubFigures: ClubFigures
  readonly points: (league: League) => Readonly<Record<Kind, Points>>
}

export const currentSeasonBook = ({ leagues, season }: GameCall): SeasonBook => ({
  season,
  clubFigures: leagues.clubFigures,
  // Only the league's id is needed, because the store holds the current leagues.
  points: ({ id }) => ({
    stats: {
      ofWeek: (playerId, week) => leagues.playerPoints(id, playerId, week),
      ofSeason: () => leagues.seasonPoints(id),
    },
    projectedStats: {
      ofWeek: (playerId, week) => leagues.projectedPlayerPoints(id, playerId, week),
      ofSeason: () => leagues.projectedSeasonPoints(id),
    },
  }),
})

/** Returns a function that opens last season's book, and keeps it in memory while it is used. */
export const createSeasonBefore = (now: Season) => {
  // Opening builds a new scorebook and new club figures for the earlier season, which is why the
  // result is shared between calls.
  const open = (): SeasonBook => {
    const season = now.before()
    const scorebook = createScorebook(season)
    return {
      season,
      clubFigures: createClubFigures(season),
      // The whole league is passed on here, since this scorebook is made from a season alone and
      // knows no leagues.
      points: (league) => ({
        stats: {
          ofWeek: (playerId, week) => scorebook.player(league, playerId, week),
          ofSeason: () => scorebook.season(league),
        },
        projectedStats: {
          ofWeek: (playerId, week) => scorebook.projectedPlayer(league, playerId, week),
          ofSeason: () => scorebook.projectedSeason(league),
        },
      }),
    }
  }
  return whileUsed(open)
}

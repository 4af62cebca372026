import { range } from '@/util/values'
import { remember } from '../season/collections'
import type { Player, Season } from '../season/types'
import type { Scorebook } from './scorebook'
import type { League } from './types'

/** The first and the last week of a part of the season. */
export type Weeks = readonly [first: number, last: number]

/** The weeks in which a club has a game that is still to come then. */
export const weeksToCome = (season: Season, club: string, [first, last]: Weeks, at: number) =>
  range(first, last).filter((week) => (season.gameOfClub(club, week)?.kickoff ?? 0) > at)

/**
 * What players should bring a league's teams with the games that are still to come then; counts
 * each of them once.
 */
export const createOutlook = (
  season: Season,
  { projectedPlayer }: Pick<Scorebook, 'projectedPlayer'>,
  league: League,
  weeks: Weeks,
  at: (player: Player) => number,
) =>
  remember((player: Player) =>
    weeksToCome(season, player.clubAbbreviation, weeks, at(player)).reduce(
      (sum, week) => sum + projectedPlayer(league, player.id, week),
      0,
    ),
  )

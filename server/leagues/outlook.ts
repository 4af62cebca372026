import { range } from '@/util/values'
import { remember } from '../season/collections'
import type { Player, Season } from '../season/types'
import type { Scorebook } from './scorebook'
import type { League } from './types'

export type Weeks = readonly [first: number, last: number]

/** Weeks in which the club's game begins after `at`. */
export const weeksToCome = (season: Season, club: string, [first, last]: Weeks, at: number) =>
  range(first, last).filter((week) => (season.gameOfClub(club, week)?.kickoff ?? 0) > at)

/** A player's projected points in games that begin after `at`. Computed once for each player. */
export const createOutlook = (
  season: Season,
  { projectedPlayer }: Pick<Scorebook, 'projectedPlayer'>,
  league: League,
  weeks: Weeks,
  at: (player: Player) => number,
) => {
  const weeksAfter = remember((from: number) =>
    remember((club: string) => weeksToCome(season, club, weeks, from)),
  )
  return remember((player: Player) =>
    weeksAfter(at(player))(player.clubAbbreviation).reduce(
      (sum, week) => sum + projectedPlayer(league, player.id, week),
      0,
    ),
  )
}

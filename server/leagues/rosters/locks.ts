/*
 * Decides whether a player can still be moved in a week, and turns a lock into a rule error.
 * `refuseLocked` hands its arguments on to `isLocked` unchanged, so both judge the same week at
 * the same time.
 */
import { nameOf } from '../../season/people'
import type { Player, Season } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import type { League } from '../types'

const locksTogether = ({ settings }: League) => settings.rosterLockType === 'first_game'

/**
 * Players are locked once their game begins. In some leagues, all are locked once the week's first
 * game begins.
 */
export const isLocked = (
  season: Season,
  league: League,
  player: Player,
  week: number,
  at = season.now(),
): boolean => {
  const current = season.weekAt(at)
  if (week !== current) return week < current
  if (locksTogether(league)) return at >= season.week(week).firstKickoff
  const game = season.gameOfClub(player.clubAbbreviation, week)
  // Without a game of their club in the current week, players stay open here until the week is
  // over.
  return game !== undefined && at >= game.kickoff
}

export const refuseLocked = (...change: Parameters<typeof isLocked>) => {
  if (!isLocked(...change)) return
  const [, league, player] = change
  const game = locksTogether(league) ? 'the week’s first game' : 'their game'
  throw new LeagueRuleError(
    'playerLocked',
    `${nameOf(player)} is locked because ${game} has started.`,
  )
}

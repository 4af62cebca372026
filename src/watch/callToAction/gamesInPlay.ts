import type { QorState } from '@/domain/qor/types'
import { timeOf } from '@/util/dates'
import { DAY, HOUR, MINUTE } from '@/util/durations'

const PHASES_IN_PLAY: readonly unknown[] = ['INGAME', 'HALFTIME']

const phaseOf = (gameId: string, gameDetails: QorState['gameDetails'] = []) =>
  gameDetails.find((summary) => summary?.gameId === gameId)?.phase || 'PREGAME'

export const isInPlay = (gameId: string, gameDetails: QorState['gameDetails']) =>
  PHASES_IN_PLAY.includes(phaseOf(gameId, gameDetails))

/** A game may start this long after its scheduled kickoff. */
const LATEST_BEGIN = 4 * HOUR

/**
 * Ms until the next search for a live stream: a minute while a game is in play or due, otherwise
 * until the next kickoff, but at most a day.
 */
export const getPollInterval = (
  { currentWeekGames = [], gameDetails }: Pick<QorState, 'currentWeekGames' | 'gameDetails'>,
  now: number,
) => {
  const games = currentWeekGames.map(({ gameTime, id }) => ({
    phase: phaseOf(id, gameDetails),
    toKickoff: timeOf(gameTime) - now,
  }))
  const isDue = games.some(
    ({ phase, toKickoff }) =>
      PHASES_IN_PLAY.includes(phase) ||
      (phase === 'PREGAME' && toKickoff <= 0 && toKickoff > -LATEST_BEGIN),
  )
  if (isDue) return MINUTE
  // At most a day: browsers fire timers of more than 24 days at once.
  return Math.min(DAY, ...games.map(({ toKickoff }) => toKickoff).filter((time) => time > 0))
}

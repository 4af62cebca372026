import type { QorState } from '@/domain/qor/types'
import { timeOf } from '@/util/dates'
import { DAY, HOUR, MINUTE } from '@/util/durations'

const PHASES_IN_PLAY: readonly unknown[] = ['INGAME', 'HALFTIME']

const phaseOf = (gameId: string, gameDetails: QorState['gameDetails'] = []) =>
  gameDetails.find((summary) => summary?.gameId === gameId)?.phase || 'PREGAME'

export const isInPlay = (gameId: string, gameDetails: QorState['gameDetails']) =>
  PHASES_IN_PLAY.includes(phaseOf(gameId, gameDetails))

/** A game whose kickoff is over may take its time to begin. */
const LATEST_BEGIN = 4 * HOUR

/** In how many milliseconds to look again: soon while games are played, else at the next kickoff. */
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
  // A browser fires a timer of more than 24 days at once.
  return Math.min(DAY, ...games.map(({ toKickoff }) => toKickoff).filter((time) => time > 0))
}

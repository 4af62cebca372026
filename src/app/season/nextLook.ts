import type { VuzazadGameState } from '@/domain/game/gameSlice'
import { DAY, MINUTE } from '@/util/durations'

/** Nobody tells when a week's last game ends, nor when the next week begins. */
const IN_LAST_GAME = MINUTE
const OTHERWISE = 10 * MINUTE

/** Once a kickoff has come, the league says so. */
const AFTER_KICKOFF = 5000

/** How long the season stands as it does, as far as anybody knows, in milliseconds. */
export const nextLook = ({
  isLiveGames,
  nextGameStartTime,
  serverTime,
}: Pick<VuzazadGameState, 'isLiveGames' | 'nextGameStartTime' | 'serverTime'>): number => {
  const untilKickoff = Number(nextGameStartTime ?? Number.NaN) - Number(serverTime ?? Number.NaN)
  const isAnotherNear = untilKickoff > 0 && untilKickoff < DAY
  const usual = isLiveGames && !isAnotherNear ? IN_LAST_GAME : OTHERWISE
  return untilKickoff > 0 ? Math.min(usual, untilKickoff + AFTER_KICKOFF) : usual
}

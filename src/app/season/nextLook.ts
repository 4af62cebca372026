import type { VuzazadGameState } from '@/domain/game/gameSlice'
import { DAY, MINUTE } from '@/util/durations'

// Pauses between checks. They are short during a game that may be the week's last, to notice soon
// when it ends.
const IN_LAST_GAME = MINUTE
const OTHERWISE = 10 * MINUTE

/** In ms. The check waits this long after a kickoff, so that the server's answer includes it. */
const AFTER_KICKOFF = 5000

/** The pause before the next check of the season, in ms. */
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

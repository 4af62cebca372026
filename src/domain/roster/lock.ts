import { hasWeekGamesStarted, isCurrentWeek, type SeasonState } from '@/domain/game/selectors'
import { isRosterLockFirstGame } from '@/domain/league/leagueRules'
import { getLeagueSettings } from '@/domain/league/selectors'
import type { LeagueSettings } from '@/domain/league/types'
import { getPlayer } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isActiveGame, isGameOver, isGameRosterLocked } from '@/domain/qor/gameClock'
import { getCurrentWeekQorGames, getQorGameByTeamId } from '@/domain/qor/selectors'
import type { QorState } from '@/domain/qor/types'
import { getSelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { timeOf } from '@/util/dates'
import { memoize } from '@/util/memoize'

interface InWeek {
  readonly playerState: Pick<PlayerState, 'players'>
  readonly qorState: QorState
  readonly season: string
  readonly week: number
}

/** Whether the player's game has locked them; false in a bye week. */
export const isPlayerGameActiveOrOver = ({
  playerId,
  playerState,
  ...inWeek
}: InWeek & { readonly playerId: string }): boolean => {
  const qorTeamId = getPlayer({ playerId, playerState })?.qorTeamId
  const game = getQorGameByTeamId({ ...inWeek, qorTeamId })
  return isGameRosterLocked(game) || isActiveGame(game) || isGameOver(game)
}

export interface SeasonWeek extends InWeek {
  readonly gameState: SeasonState
}

interface InLeague extends SeasonWeek {
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
  readonly playerId: string
}

/** Players lock at their own kickoff or, in some leagues, at the week's first kickoff. */
export const isPlayerLocked = ({ gameState, leagueSettings, ...player }: InLeague): boolean =>
  isCurrentWeek({ gameState, week: player.week }) &&
  ((isRosterLockFirstGame({ leagueSettings }) && hasWeekGamesStarted({ gameState })) ||
    isPlayerGameActiveOrOver(player))

type Locking = Pick<InLeague, 'leagueSettings' | 'playerId' | 'playerState'> &
  Parameters<typeof getCurrentWeekQorGames>[0]

/** Whether the player locks in this week before `at`, such as when a claim is decided. */
export const locksBefore = (
  at: number,
  { leagueSettings, playerId, playerState, ...inWeek }: Locking,
): boolean => {
  const qorTeamId = getPlayer({ playerId, playerState })?.qorTeamId
  const games = isRosterLockFirstGame({ leagueSettings })
    ? getCurrentWeekQorGames(inWeek)
    : [getQorGameByTeamId({ ...inWeek, qorTeamId })]
  return games.some((game) => timeOf(game?.gameDateAndTime) <= at)
}

/** Whether the player can't be added before the next week. */
export const isAddLocked = (player: InLeague): boolean =>
  Boolean(player.leagueSettings?.isWaiverLock) && isPlayerLocked(player)

/** Memoised, because each free agent in a list asks after every action. */
const getCurrentId = memoize((state: RootState) => getSelectedId(state))

/** `isAddLocked` for the selected league in its current week. */
export const isAddLockedNow = (state: RootState, playerId: string): boolean => {
  const { gameState, leagueState, playerState, qorState } = state
  const { leagueId, season, week } = getCurrentId(state)
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  return isAddLocked({ gameState, leagueSettings, playerId, playerState, qorState, season, week })
}

import { hasWeekGamesStarted, isCurrentWeek, type SeasonState } from '@/domain/game/selectors'
import { isRosterLockFirstGame } from '@/domain/league/leagueRules'
import { getLeagueSettings } from '@/domain/league/selectors'
import type { LeagueSettings } from '@/domain/league/types'
import { getSelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { isPlayerGameActiveOrOver } from './moves'

type PlayerInWeek = Parameters<typeof isPlayerGameActiveOrOver>[0]

interface InLeague extends PlayerInWeek {
  readonly gameState: SeasonState
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
}

/** From a player's kickoff on, or from the week's first one, the league lets nobody move him. */
export const isPlayerLocked = ({ gameState, leagueSettings, ...player }: InLeague): boolean =>
  isCurrentWeek({ gameState, week: player.week }) &&
  ((isRosterLockFirstGame({ leagueSettings }) && hasWeekGamesStarted({ gameState })) ||
    isPlayerGameActiveOrOver(player))

/** Whether the league lets nobody add him before the next week. */
export const isAddLocked = (player: InLeague): boolean =>
  Boolean(player.leagueSettings?.isWaiverLock) && isPlayerLocked(player)

/** The same in the league that the user looks at. */
export const isAddLockedNow = (state: RootState, playerId: string): boolean => {
  const { gameState, leagueState, playerState, qorState } = state
  const { leagueId, season, week } = getSelectedId(state)
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  return isAddLocked({ gameState, leagueSettings, playerId, playerState, qorState, season, week })
}

import { getCurrentSeason } from '@/domain/game/selectors'
import { getLeagueSettings, getLeagueTeam } from '@/domain/league/selectors'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { isPlayerTeamRosterSlotEditable } from '@/domain/roster/editableSlots'
import { getLineupEdits } from '@/domain/roster/lineupEdits'
import { filterMoveablePlayers } from '@/domain/roster/moves'
import { getTeamStats } from '@/domain/roster/teamStats'
import type { TeamRosterSlot } from '@/domain/roster/types'
import { getTeamRoster, type TeamWeek } from '@/domain/roster/weekRosters'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'

/** What a team's screen shows for a week, computed from the store. */
export const shownTeam = (state: RootState, ofTeam: TeamWeek) => {
  const { gameState, leagueState, playerState, playerStatsState, qorState } = state
  const { teamRosterState, userState } = state
  const gameConfig = gameState.vuzazadConfig
  const leagueSettings = getLeagueSettings({ leagueId: ofTeam.leagueId, leagueState })
  const id = { ...ofTeam, season: getCurrentSeason(gameState) }
  const rosters = { gameConfig, id, leagueSettings, teamRosterState }
  const teamRoster = getTeamRoster(rosters)

  const move = { ...id, gameState, leagueSettings, playerState, qorState, teamRoster }

  return {
    teamRoster,
    /** All places of the roster with a player. */
    players: [...teamRoster.starters, ...teamRoster.bench, ...teamRoster.reserve].filter(
      ({ slot }) => slot.playerId,
    ),
    week: getTeamStats({
      ...rosters,
      gameState,
      playerState,
      playerStatsState,
      qorState,
      scoringConfig: getScoringConfig({ gameConfig, leagueSettings }),
    }),
    /** The places to which the player can move. Empty if the player is locked. */
    movesFrom: (sourceSlot: TeamRosterSlot) => {
      const isOpen = isPlayerTeamRosterSlotEditable({
        ...move,
        rosterSlot: sourceSlot,
        team: getLeagueTeam({ id, leagueState })?.team,
        userId: getUserId(userState),
      })
      const { bench, reserve, starters } = filterMoveablePlayers({ ...move, sourceSlot })
      return isOpen ? [...starters, ...bench, ...reserve] : []
    },
    /** The changes that the lineup editor sends for a move; empty if nobody moves. */
    editsFor: (sourceSlot: TeamRosterSlot, targetSlot: TeamRosterSlot) =>
      getLineupEdits({ ...move, sourceSlot, targetSlot }),
  }
}

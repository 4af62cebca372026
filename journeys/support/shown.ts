import { getUserId } from '@/auth/userSelectors'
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

/** What a team's screen shows of a week, as far as the store knows it. */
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
    /** All players on the team, with their places. */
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
    /** The places that a tap on this one offers; none while its player is locked. */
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
    /** What the lineup's editor sends for a move; nothing where a tap moves nobody. */
    editsFor: (sourceSlot: TeamRosterSlot, targetSlot: TeamRosterSlot) =>
      getLineupEdits({ ...move, sourceSlot, targetSlot }),
  }
}

import { getTeamDraftPicks } from '@/domain/draftPicks/selectors'
import { isDraftPickTradesAllowed, isKeeperLeague } from '@/domain/league/leagueRules'
import { getTeamName } from '@/domain/league/names'
import { getPlayerCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getRosterRows, type RosterRow } from '@/domain/roster/rosterRows'
import { getTeamRoster } from '@/domain/roster/weekRosters'
import type { SelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'

export type TradeSlices = Pick<
  RootState,
  | 'draftPicksState'
  | 'gameState'
  | 'leagueState'
  | 'playerState'
  | 'playerStatsState'
  | 'qorState'
  | 'teamRosterState'
  | 'tradeState'
>

export const tradeSlicesOf = ({
  draftPicksState,
  gameState,
  leagueState,
  playerState,
  playerStatsState,
  qorState,
  teamRosterState,
  tradeState,
}: RootState): TradeSlices => ({
  draftPicksState,
  gameState,
  leagueState,
  playerState,
  playerStatsState,
  qorState,
  teamRosterState,
  tradeState,
})

interface RowOptions {
  readonly droppingPlayer?: boolean
  readonly leftOut?: readonly string[]
}

/** The teams that trade, as the steps of a trade show them. */
export const createTradeTeams = (id: SelectedId, slices: TradeSlices) => {
  const { draftPicksState, teamRosterState } = slices
  const { leagueId } = id
  const inWeek = withLeagueOf(id, slices)
  const { gameConfig, hidePlayerRank, league, leagueSettings } = inWeek
  const canTradePicks = isDraftPickTradesAllowed({ leagueSettings })

  const rosterOf = (teamId: string) =>
    getTeamRoster({ gameConfig, id: { ...id, teamId }, leagueSettings, teamRosterState })
  const nameOf = (teamId: string) => getTeamName({ league, teamId })
  return {
    canTradePicks,
    hidePlayerRank,
    isKeeperLeague: isKeeperLeague({ leagueSettings }),
    league,
    nameOf,
    /** The picks of a team, named after the one whose turn in the draft each is. */
    picksOf: (teamId: string, pickNameOf = nameOf) =>
      canTradePicks
        ? getTeamDraftPicks({ draftPicksState, leagueId, teamId }).map((pick) => ({
            id: pick.id,
            round: pick.round,
            teamName: pickNameOf(pick.teamId),
          }))
        : [],
    playersOf: (playerIds: readonly string[]): RosterRow[] =>
      playerIds.flatMap((playerId) => {
        const card = getPlayerCardProps({ ...inWeek, playerId })
        return card.empty ? [] : [{ card, playerId }]
      }),
    rosterOf,
    rowsOf: (teamId: string, options: RowOptions = {}) =>
      getRosterRows({ ...options, inWeek, teamRoster: rosterOf(teamId) }),
  }
}

export type PickRow = ReturnType<ReturnType<typeof createTradeTeams>['picksOf']>[number]

import { getTeamDraftPicks } from '@/domain/draftPicks/selectors'
import { isDraftPickTradesAllowed, isKeeperLeague } from '@/domain/league/leagueRules'
import { getTeamName } from '@/domain/league/names'
import { getPlayerCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getDropRows } from '@/domain/roster/dropRows'
import type { Exchange } from '@/domain/roster/room'
import { getRosterPlayers } from '@/domain/roster/rosterPlayers'
import { getRosterRows, type RosterRow, withNote } from '@/domain/roster/rosterRows'
import { getTeamRoster, getWeekRoster } from '@/domain/roster/weekRosters'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getLeagueAcceptedTrades } from '@/domain/trade/selectors'
import { getTradeRoom } from '@/domain/trade/tradeRoom'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { AppThunk, RootState } from '@/store/types'

export const tradeSlicesOf = sliceReader(
  ...FIGURES,
  'draftPicksState',
  'teamRosterState',
  'tradeState',
)

export type TradeSlices = ReturnType<typeof tradeSlicesOf>

/** The teams that trade, as the steps of a trade show them. */
export const createTradeTeams = (id: SelectedId, slices: TradeSlices) => {
  const { draftPicksState, teamRosterState } = slices
  const { leagueId } = id
  const inWeek = withLeagueOf(id, slices)
  const { hidePlayerRank, league, leagueSettings } = inWeek
  const canTradePicks = isDraftPickTradesAllowed({ leagueSettings })

  const promised = getLeagueAcceptedTrades({ ...slices, leagueId }).flatMap(
    ({ tradeePlayerIds, traderPlayerIds }) => [...tradeePlayerIds, ...traderPlayerIds],
  )
  /** Why a team can't give away one of its players. */
  const noteOn = (teamId: string, playerId: string) => {
    if (promised.includes(playerId)) return 'Part of another trade'
    const next = getWeekRoster({ leagueId, teamId, teamRosterState, week: id.week + 1 })
    const isLeaving = next.length > 0 && !next.some((slot) => slot.playerId === playerId)
    return isLeaving ? 'Leaves with the next week' : undefined
  }
  const nameOf = (teamId: string) => getTeamName({ league, teamId })
  const rosterOf = (teamId: string) => getTeamRoster({ ...inWeek, id: { ...id, teamId } })
  return {
    canTradePicks,
    hidePlayerRank,
    isKeeperLeague: isKeeperLeague({ leagueSettings }),
    league,
    nameOf,
    /** The picks of a team, each by its draft and the team whose turn it is. */
    picksOf: (teamId: string) =>
      canTradePicks
        ? getTeamDraftPicks({ draftPicksState, leagueId, teamId }).map((pick) => ({
            id: pick.id,
            round: pick.round,
            teamName: nameOf(pick.teamId),
          }))
        : [],
    playersOf: (playerIds: readonly string[]): RosterRow[] =>
      playerIds.flatMap((playerId) => {
        const card = getPlayerCardProps({ ...inWeek, playerId })
        return card.empty ? [] : [{ card, playerId }]
      }),
    /** When a trade of the user's team counts, and how many players it has to drop for it. */
    beginOf: (exchange: Exchange) => {
      const { move: _rosters, ...begin } = getTradeRoom(exchange, inWeek)
      return begin
    },
    /** The same, with whom it could drop. */
    roomFor: (exchange: Exchange) => {
      const { move, ...room } = getTradeRoom(exchange, inWeek)
      return { ...room, rows: getDropRows(inWeek, move, room.week) }
    },
    /** Whom a team could give. */
    rowsOf: (teamId: string): RosterRow[] =>
      getRosterRows({ inWeek, teamRoster: rosterOf(teamId) }).map((row) =>
        withNote(row, noteOn(teamId, row.playerId)),
      ),
    /** Those of them whom nobody has promised yet, and who stay. */
    tradableOf: (teamId: string): string[] =>
      getRosterPlayers({ ...inWeek, teamRoster: rosterOf(teamId) }).flatMap(({ playerId }) =>
        noteOn(teamId, playerId) ? [] : [playerId],
      ),
  }
}

export type PickRow = ReturnType<ReturnType<typeof createTradeTeams>['picksOf']>[number]

/** How many players the user's team has to drop for a trade, as things stand. */
export const countDrops =
  (exchange: Exchange): AppThunk<number> =>
  (_dispatch, getState) => {
    const state = getState()
    return createTradeTeams(getSelectedId(state), tradeSlicesOf(state)).beginOf(exchange).dropCount
  }

type TradeTeams = ReturnType<typeof createTradeTeams>

const createExchangeView =
  <View>(choose: (teams: TradeTeams) => (exchange: Exchange) => View) =>
  () => {
    const update = keptView((id: SelectedId, exchange: Exchange, slices: TradeSlices) =>
      choose(createTradeTeams(id, slices))(exchange),
    )
    return (state: RootState, exchange: Exchange) =>
      update(getSelectedId(state), exchange, tradeSlicesOf(state))
  }

/** The same for a screen, with the week from which on the trade counts. */
export const createBeginView = createExchangeView(({ beginOf }) => beginOf)

/** And with whom the team could drop. */
export const createRoomView = createExchangeView(({ roomFor }) => roomFor)

/** Whom these teams could give. */
export const createTradableView = () => {
  const update = keptView((id: SelectedId, teamIds: readonly string[], slices: TradeSlices) =>
    teamIds.flatMap(createTradeTeams(id, slices).tradableOf),
  )
  return (state: RootState, otherTeamId: string) => {
    const id = getSelectedId(state)
    return update(id, [id.teamId, otherTeamId], tradeSlicesOf(state))
  }
}

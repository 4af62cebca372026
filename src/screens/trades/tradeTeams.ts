import { getTeamDraftPicks } from '@/domain/draftPicks/selectors'
import { isDraftPickTradesAllowed, isKeeperLeague } from '@/domain/league/leagueRules'
import { getTeamName } from '@/domain/league/names'
import { getPlayerCardProps } from '@/domain/player/cards'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getDropRows } from '@/domain/roster/dropRows'
import type { Exchange } from '@/domain/roster/neededDrops'
import { getRosterRows, type RosterRow, withNote } from '@/domain/roster/rosterRows'
import { getTeamRoster, getWeekRoster } from '@/domain/roster/weekRosters'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getPromisedPlayerIds } from '@/domain/trade/selectors'
import { getTradeEffect } from '@/domain/trade/tradeEffect'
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

const promiseSlicesOf = sliceReader('teamRosterState', 'tradeState')

type PromiseSlices = ReturnType<typeof promiseSlicesOf>

/** Creates a function that tells why a team can't trade a player. */
const createNotes = ({ leagueId, week }: SelectedId, slices: PromiseSlices) => {
  const { teamRosterState } = slices
  const promised = getPromisedPlayerIds({ ...slices, leagueId })
  return (teamId: string, playerId: string) => {
    if (promised.includes(playerId)) return 'In another trade'
    const next = getWeekRoster({ leagueId, teamId, teamRosterState, week: week + 1 })
    const isLeaving = next.length > 0 && !next.some((slot) => slot.playerId === playerId)
    return isLeaving ? 'Leaving next week' : undefined
  }
}

/** The data of both teams for the steps of a trade. */
export const createTradeTeams = (id: SelectedId, slices: TradeSlices) => {
  const { draftPicksState } = slices
  const { leagueId } = id
  const inWeek = withLeagueOf(id, slices)
  const { hidePlayerRank, league, leagueSettings } = inWeek
  const canTradePicks = isDraftPickTradesAllowed({ leagueSettings })

  const noteOn = createNotes(id, slices)
  const nameOf = (teamId: string) => getTeamName({ league, teamId })
  return {
    /**
     * Whether the store has the league's draft picks, if its teams can trade them. After a reload in
     * a browser, both come late.
     */
    arePicksKnown: Boolean(
      leagueSettings && (!canTradePicks || draftPicksState.leagues?.[leagueId]),
    ),
    canTradePicks,
    hidePlayerRank,
    isKeeperLeague: isKeeperLeague({ leagueSettings }),
    league,
    nameOf,
    /**
     * A team's draft picks, each with its round and the team that had it first. Only that team
     * tells two picks of the same round apart.
     */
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
    /** When a trade takes effect, and how many players the user's team has to drop for it. */
    beginOf: (exchange: Exchange) => {
      const { move: _rosters, ...begin } = getTradeEffect(exchange, inWeek)
      return begin
    },
    /** Like `beginOf`, with the team's players to choose drops from. */
    roomFor: (exchange: Exchange) => {
      const { move, ...effect } = getTradeEffect(exchange, inWeek)
      return { ...effect, rows: getDropRows(inWeek, move, effect.week) }
    },
    /** A team's players, with a note on those who can't be traded. */
    rowsOf: (teamId: string): RosterRow[] => {
      const teamRoster = getTeamRoster({ ...inWeek, id: { ...id, teamId } })
      return getRosterRows({ inWeek, teamRoster }).map((row) =>
        withNote(row, noteOn(teamId, row.playerId)),
      )
    },
  }
}

export type PickRow = ReturnType<ReturnType<typeof createTradeTeams>['picksOf']>[number]

/** How many players the user's team has to drop for a trade. */
export const countDrops =
  (exchange: Exchange): AppThunk<number> =>
  (_dispatch, getState) => {
    const state = getState()
    return createTradeTeams(getSelectedId(state), tradeSlicesOf(state)).beginOf(exchange).dropCount
  }

const shapeTradable = (id: SelectedId, teamIds: readonly string[], slices: PromiseSlices) => {
  const noteOn = createNotes(id, slices)
  return teamIds.flatMap((teamId) =>
    getWeekRoster({ ...id, ...slices, teamId })
      .map(({ playerId }) => playerId)
      .filter((playerId) => !noteOn(teamId, playerId)),
  )
}

/** The players whom the user's team and the other one can trade. */
export const createTradableView = () => {
  const update = keptView(shapeTradable)
  return (state: RootState, otherTeamId: string) => {
    const id = getSelectedId(state)
    return update(id, [id.teamId, otherTeamId], promiseSlicesOf(state))
  }
}

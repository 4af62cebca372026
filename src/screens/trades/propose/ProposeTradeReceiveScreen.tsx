/*
 * Lets the user tick the players, and where allowed the draft picks, to ask of another team. The
 * route's params name that team and any earlier choices, and shapeView reads its roster, picks and
 * name from the store. Ticks that the loaded team no longer bears out are left out before they are
 * shown or passed on. Continue takes the rest to the offer step.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { canBeChosen } from '@/domain/roster/rosterRows'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { useLoadOnce } from '@/loading/useLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { isolateName } from '@/util/isolateName'
import { RosterStep } from '../RosterStep'
import { loadTeamOfTrade } from '../tradeLoads'
import { createTradeTeams, type TradeSlices, tradeSlicesOf } from '../tradeTeams'
import { useTicks } from '../useTicks'
import { DraftPicker } from './DraftPicker'
import { useTickedPicks } from './useTickedPicks'

/**
 * The teamId is the other team's and everything but id describes the league or that team; id
 * remains the user's own. Only this one param is passed in, since the view depends on no other.
 */
const shapeView = (id: SelectedId, teamId: string, slices: TradeSlices) => {
  const teams = createTradeTeams(id, slices)
  return {
    arePicksKnown: teams.arePicksKnown,
    canTradePicks: teams.canTradePicks,
    hidePlayerRank: teams.hidePlayerRank,
    id,
    isKeeperLeague: teams.isKeeperLeague,
    picks: teams.picksOf(teamId),
    rows: teams.rowsOf(teamId),
    teamName: teams.nameOf(teamId),
  }
}

const connector = connect(
  () => {
    // One per mounted screen, so it outlives the single store updates.
    const getView = keptView(shapeView)
    return (state: RootState, { tradeeTeamId }: ParamsOf<'propose-trade'>) => ({
      view: getView(getSelectedId(state), tradeeTeamId, tradeSlicesOf(state)),
    })
  },
  { loadTeamOfTrade },
)

type Props = ParamsOf<'propose-trade'> & ConnectedProps<typeof connector> & FocusProps

/** The first step of a trade proposal: what the user wants from the other team. */
export const BaseProposeTradeReceiveScreen = ({
  isFocused,
  tradeeTeamId,
  view,
  ...props
}: Props) => {
  const { hidePlayerRank, id, isKeeperLeague, rows, teamName } = view
  useOpenedLeague(isFocused, id.leagueId)
  // Keeps the league and week of the selection but swaps in the other team. Picks are requested by
  // isKeeperLeague, whereas the picker is shown by canTradePicks.
  const load = () =>
    props.loadTeamOfTrade(
      { ...id, teamId: tradeeTeamId },
      { fresh: true, withPicks: isKeeperLeague },
    )
  // Lists the other team's id rather than the user's, which plays no part in this load.
  const team = useLoadOnce(isFocused, load, [id.leagueId, tradeeTeamId, isKeeperLeague])
  // Starts from the players in the params and files the ticks under the team, so switching to
  // another team doesn't carry them over.
  const [ticked, togglePlayer] = useTicks(`wantedPlayers.${tradeeTeamId}`, props.tradeePlayerIds)
  // A player who has left the team stays among the ticks but isn't counted here, so he can't be
  // asked for.
  const players = ticked.filter((playerId) => canBeChosen(rows, playerId))
  // Needs arePicksKnown from the view as well as the picks: a chosen pick that is absent is
  // dropped only when the picks are known, and is kept if they couldn't be loaded.
  const [picks, togglePick] = useTickedPicks(
    `wantedPicks.${tradeeTeamId}`,
    props.tradeeDraftPickIds,
    view,
  )

  // Opens the offer step with the filtered choices.
  const goOn = () =>
    debouncedNavigate(SCREENS.PROPOSE_TRADE_SEND.KEY, {
      tradeeDraftPickIds: picks,
      tradeePlayerIds: players,
      tradeeTeamId,
      // After a reload, the user may have come back from a later step.
      traderDraftPickIds: props.traderDraftPickIds,
      traderPlayerIds: props.traderPlayerIds,
    })
  // Needs at least one player; a request for draft picks alone can't go on. The team's name is
  // isolated because it is free text set within a sentence.
  return (
    <RosterStep
      button={
        <Button
          accessibilityHint="Continue to propose trade"
          accessibilityLabel="Continue"
          disabled={players.length === 0}
          onPress={goOn}
          primary
        >
          Continue
        </Button>
      }
      hidePlayerRank={hidePlayerRank}
      loading={team}
      onPlayerSelect={togglePlayer}
      picks={
        view.canTradePicks ? (
          <DraftPicker
            draftPicks={view.picks}
            onDraftPickSelect={togglePick}
            selectedDraftPickIds={picks}
          />
        ) : null
      }
      selectedPlayerIds={players}
      teamRoster={rows}
      text={`Select which player(s) to receive from:\n${isolateName(teamName)}`}
    />
  )
}

export const ProposeTradeReceiveScreen = withNavigationFocus(
  connector(BaseProposeTradeReceiveScreen),
)

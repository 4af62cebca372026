/*
 * Lets the user pick what to give for the players and picks chosen in the step before, which are
 * listed again under RECEIVING. Both teams are loaded, the user's for the rows and the other for
 * that list. Ticks are filtered against the store, then join the wanted ids in one offer. Continue
 * counts the drops that this offer would force and opens either the drop step or the summary.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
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
import { RosterStep } from '../RosterStep'
import { AVATAR_AD } from '../tradeAnalytics'
import { loadTradingTeams } from '../tradeLoads'
import { countDrops, createTradeTeams, type TradeSlices, tradeSlicesOf } from '../tradeTeams'
import { useTicks } from '../useTicks'
import { DraftPickBlock } from './DraftPickBlock'
import { DraftPicker } from './DraftPicker'
import { TradedPlayers } from './TradedPlayers'
import { useTickedPicks } from './useTickedPicks'

/**
 * Mixes two teams: picks and rows are the user's, to choose from, while receivedPicks and
 * receivedPlayers are the other team's, just to show. The wanted ids come from the params, and
 * their names and rounds from the store.
 */
const shapeView = (id: SelectedId, wanted: ParamsOf<'propose-trade'>, slices: TradeSlices) => {
  const { tradeeDraftPickIds, tradeePlayerIds, tradeeTeamId } = wanted
  const teams = createTradeTeams(id, slices)
  return {
    arePicksKnown: teams.arePicksKnown,
    canTradePicks: teams.canTradePicks,
    hidePlayerRank: teams.hidePlayerRank,
    id,
    picks: teams.picksOf(id.teamId),
    receivedPicks: teams
      .picksOf(tradeeTeamId)
      .filter((pick) => tradeeDraftPickIds.includes(pick.id)),
    receivedPlayers: teams.playersOf(tradeePlayerIds),
    rows: teams.rowsOf(id.teamId),
  }
}

const connector = connect(
  () => {
    // Belongs to one mounted screen; the function below it runs again at each store update.
    const getView = keptView(shapeView)
    return (state: RootState, own: ParamsOf<'propose-trade'>) => ({
      view: getView(getSelectedId(state), own, tradeSlicesOf(state)),
    })
  },
  { countDrops, loadTradingTeams },
)

type Props = ParamsOf<'propose-trade'> & ConnectedProps<typeof connector> & FocusProps

/** The second step of a trade proposal: the players and draft picks that the user offers. */
export const BaseProposeTradeOfferScreen = ({ isFocused, view, ...props }: Props) => {
  const { tradeeDraftPickIds, tradeePlayerIds, tradeeTeamId } = props
  const { canTradePicks, hidePlayerRank, id } = view
  useOpenedLeague(isFocused, id.leagueId)
  // loadTradingTeams asks for the user's team each time, but for the other team's roster only if
  // the store lacks it.
  const load = () => props.loadTradingTeams(id, tradeeTeamId, { withPicks: canTradePicks })
  // canTradePicks is in the list because the picks are requested only when it is true.
  const team = useLoadOnce(isFocused, load, [id.leagueId, id.teamId, canTradePicks])
  // The params supply the players offered earlier, for instance when the user returns from a later
  // step after a reload. The key holds the other team's id, which keeps offers to different teams
  // apart.
  const [ticked, togglePlayer] = useTicks(`offeredPlayers.${tradeeTeamId}`, props.traderPlayerIds)
  // The ticks may name players who have since left the team. Only those who can still be chosen
  // are shown as selected, enable the button and go into the offer.
  const players = ticked.filter((playerId) => canBeChosen(view.rows, playerId))
  // The view goes in whole, since it tells both which picks the team has and whether the picks are
  // known at all.
  const [picks, togglePick] = useTickedPicks(
    `offeredPicks.${tradeeTeamId}`,
    props.traderDraftPickIds,
    view,
  )

  // Built from the filtered players and picks, not from the raw ticks. The tradee's ids pass
  // through as they came.
  const goOn = () => {
    const offer = {
      tradeeDraftPickIds,
      tradeePlayerIds,
      tradeeTeamId,
      traderDraftPickIds: picks,
      traderPlayerIds: players,
    }
    // Counted at the moment of the press, so it reflects the store as it is then. A count of 1
    // leads to the drop step.
    if (props.countDrops({ gets: tradeePlayerIds, gives: players }) > 0) {
      debouncedNavigate(SCREENS.PROPOSE_TRADE_DROP.KEY, offer)
    } else {
      // With no one to drop, that step is skipped, and the empty list tells the summary to leave
      // out its dropping section.
      debouncedNavigate(SCREENS.PROPOSE_TRADE_CONFIRM.KEY, { ...offer, traderDropPlayerIds: [] })
    }
  }
  // At least one player has to be offered; ticked draft picks alone leave the button disabled. The
  // picker is left out where picks can't be traded.
  return (
    <RosterStep
      button={
        <Button
          accessibilityHint="Continue to propose trade offer"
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
        canTradePicks ? (
          <DraftPicker
            draftPicks={view.picks}
            onDraftPickSelect={togglePick}
            selectedDraftPickIds={picks}
          />
        ) : null
      }
      selectedPlayerIds={players}
      teamRoster={view.rows}
      text="Select which player(s) to offer in return"
    >
      <SectionHeader>
        <SectionHeaderSubhead>RECEIVING</SectionHeaderSubhead>
      </SectionHeader>
      <TradedPlayers
        adConfig={AVATAR_AD}
        hidePlayerRank={hidePlayerRank}
        players={view.receivedPlayers}
      />
      {view.receivedPicks.map((pick) => (
        <DraftPickBlock {...pick} key={pick.id} />
      ))}
    </RosterStep>
  )
}

export const ProposeTradeOfferScreen = withNavigationFocus(connector(BaseProposeTradeOfferScreen))

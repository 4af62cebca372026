/*
 * Makes room on the user's roster before a proposal is summed up. The offer in the route's params
 * tells who comes and who goes; roomFor turns that into the rows to choose from and the number of
 * players to drop. The user ticks that many, and the whole offer moves on to the summary with the
 * drops added.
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
import { dropsText } from '../RosterBanner'
import { RosterStep } from '../RosterStep'
import { loadTeamOfTrade } from '../tradeLoads'
import { createTradeTeams, type TradeSlices, tradeSlicesOf } from '../tradeTeams'
import { useTicks } from '../useTicks'

/**
 * Seen from the user's team: it gets the tradee's players and gives the trader's. The room is
 * worked out from the store, so the count can change when the roster is loaded again.
 */
const shapeView = (id: SelectedId, offer: ParamsOf<'propose-trade'>, slices: TradeSlices) => {
  const { hidePlayerRank, roomFor } = createTradeTeams(id, slices)
  const exchange = { gets: offer.tradeePlayerIds, gives: offer.traderPlayerIds }
  return { ...roomFor(exchange), hidePlayerRank, id }
}

const connector = connect(
  () => {
    // Made once per mounted screen, outside the function that runs at each store update.
    const getView = keptView(shapeView)
    return (state: RootState, offer: ParamsOf<'propose-trade'>) => ({
      view: getView(getSelectedId(state), offer, tradeSlicesOf(state)),
    })
  },
  { loadTeamOfTrade },
)

type Props = ParamsOf<'propose-trade'> & ConnectedProps<typeof connector> & FocusProps

/** The third step of a trade proposal: the players to drop. Skipped if the team has room. */
export const BaseProposeTradeDropScreen = ({ isFocused, view, ...props }: Props) => {
  // Takes the action and any earlier drops out of the props, so that neither travels on as part of
  // the offer.
  const { loadTeamOfTrade: load, traderDropPlayerIds: _none, ...offer } = props
  const { dropCount, hidePlayerRank, id, rows } = view
  useOpenedLeague(isFocused, id.leagueId)
  // Asks for the user's own team without picks, which this step doesn't show.
  const team = useLoadOnce(isFocused, () => load(id), [id.leagueId, id.teamId])
  // Ticks are filed under the other team's id, so drops chosen for a trade with one team don't
  // turn up in a trade with another.
  const [ticked, toggleDrop] = useTicks(`tradeDrops.${offer.tradeeTeamId}`)
  // Checked against the current rows in each render, so a ticked player who can no longer be
  // chosen doesn't count towards the total.
  const drops = ticked.filter((playerId) => canBeChosen(rows, playerId))
  const goOn = () =>
    debouncedNavigate(SCREENS.PROPOSE_TRADE_CONFIRM.KEY, { ...offer, traderDropPlayerIds: drops })

  // The number has to match exactly: with a dropCount of 2, one or three ticks keep the button
  // disabled.
  return (
    <RosterStep
      button={
        <Button
          accessibilityHint="Continue to drop player"
          accessibilityLabel="Continue"
          disabled={drops.length !== dropCount}
          onPress={goOn}
          primary
        >
          Continue
        </Button>
      }
      hidePlayerRank={hidePlayerRank}
      loading={team}
      onPlayerSelect={toggleDrop}
      selectedPlayerIds={drops}
      teamRoster={rows}
      text={dropsText(view)}
    />
  )
}

export const ProposeTradeDropScreen = withNavigationFocus(connector(BaseProposeTradeDropScreen))

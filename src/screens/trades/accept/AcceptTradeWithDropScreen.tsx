/*
 * Lets the user's team take part in a proposed trade by ticking the players it drops, then sends
 * the acceptance together with those drops. The connector works out the room that the trade leaves
 * on the roster, and the screen loads the offer once it has focus. Ticks pass through a filter
 * before they count, and the same filtered list feeds the button, the roster and the request. A
 * trade that can't be found counts as closed only after the load has succeeded, so a slow or
 * failed load stays in the roster step.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { EmptyList } from '@/components/table/EmptyList'
import { canBeChosen } from '@/domain/roster/rosterRows'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getProposedTrade } from '@/domain/trade/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { dropsText } from '../RosterBanner'
import { RosterStep } from '../RosterStep'
import { answerTrade } from '../tradeAnswers'
import { loadOffer } from '../tradeLoads'
import { createTradeTeams, type TradeSlices, tradeSlicesOf } from '../tradeTeams'
import { useLastStep } from '../useLastStep'
import { useTicks } from '../useTicks'

interface Acceptance {
  readonly tradeId: string
}

/**
 * The user's team is the tradee here, so it gets the trader's players and gives its own. An
 * unknown trade yields two empty lists, so the roster can still be worked out, and `isOpen` tells
 * that case apart from a real exchange.
 */
const shapeView = (id: SelectedId, tradeId: string, slices: TradeSlices) => {
  const { hidePlayerRank, roomFor } = createTradeTeams(id, slices)
  const trade = getProposedTrade({ ...slices, leagueId: id.leagueId, tradeId })
  const exchange = { gets: trade?.traderPlayerIds ?? [], gives: trade?.tradeePlayerIds ?? [] }
  return { ...roomFor(exchange), hidePlayerRank, id, isOpen: trade !== undefined }
}

const connector = connect(
  () => {
    // `connect` runs the outer function once for each mounted screen, so each one keeps its own
    // last view and doesn't push out that of another.
    const getView = keptView(shapeView)
    return (state: RootState, { tradeId }: Acceptance) => ({
      view: getView(getSelectedId(state), tradeId, tradeSlicesOf(state)),
    })
  },
  { answerTrade, loadOffer },
)

type Props = Acceptance & ConnectedProps<typeof connector> & FocusProps

/**
 * `initial: false` keeps the team navigator's first screen beneath the trades, so that going back
 * from them leads there.
 */
const showTrades = () =>
  NavigationService.navigate(NAVIGATORS.APP, {
    screen: NAVIGATORS.TEAM,
    params: { initial: false, screen: SCREENS.TRADES.KEY },
  })

const ClosedOffer = () => (
  <ScreenContainer column narrow>
    <EmptyList header="This trade is no longer open." iconName={ICON_TYPES.SWAP} iconSize={116} />
    <Button onPress={showTrades} primary>
      {i18nService.t('tradesScreen.backToTrades')}
    </Button>
  </ScreenContainer>
)

/** Accepts a trade after the user has chosen which players to drop for it. */
export const BaseAcceptTradeWithDropScreen = (props: Props) => {
  const { isFocused, tradeId, view } = props
  const { dropCount, hidePlayerRank, id, rows } = view
  const { leagueId, teamId } = id
  useOpenedLeague(isFocused, leagueId)
  const roster = useLoadOnce(isFocused, () => props.loadOffer(id, tradeId), [leagueId, teamId])
  const [ticked, toggleDrop] = useTicks(`acceptedTradeDrops.${tradeId}`)
  // Ticks are held under the trade's id, apart from the roster, so they may name a player who
  // can't be chosen now. With ticks for a and b, of whom only b can be chosen, just b counts and
  // is sent.
  const drops = ticked.filter((playerId) => canBeChosen(rows, playerId))
  const { isSending, send } = useLastStep(NAVIGATORS.ACCEPT_TRADE, () =>
    props.answerTrade('accept', { leagueId, teamId, tradeeDropPlayerIds: drops, tradeId }),
  )

  // An offer that the user has just accepted (`isSending`) isn't open either.
  if (!view.isOpen && !isSending && roster.status === 'loaded') return <ClosedOffer />
  // The button needs the exact number of drops, not a minimum: with a `dropCount` of 2, both one
  // tick and three ticks leave it disabled. It is also disabled while sending, so a second press
  // can't send the answer twice.
  return (
    <RosterStep
      button={
        <Button
          accessibilityLabel="Accept trade"
          disabled={isSending || drops.length !== dropCount}
          loading={isSending}
          onPress={send}
          primary
        >
          Accept Trade
        </Button>
      }
      hidePlayerRank={hidePlayerRank}
      loading={roster}
      onPlayerSelect={toggleDrop}
      selectedPlayerIds={drops}
      teamRoster={rows}
      text={dropsText(view)}
    />
  )
}

export const AcceptTradeWithDropScreen = withNavigationFocus(
  connector(BaseAcceptTradeWithDropScreen),
)

/*
 * Works out how many players the user's team must drop for the chosen exchange, lets the user tick
 * them, and passes the whole proposal on to the review. The exchange arrives as route params and
 * leaves as route params with the drops added, so nothing is sent from here. Ticks are kept per
 * other team and are filtered against the players that can be dropped now. The step also handles
 * an exchange that needs no drops.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { useKeptIds } from '@/components/rosterPicker/useKeptIds'
import { flowColumn } from '@/components/screenContainer/ScreenColumn'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import type { RootState } from '@/store/types'
import { countsFrom } from '../RosterBanner'
import { BuilderStep } from './BuilderStep'
import { createBuilderView } from './builderView'
import { createRoomView } from './exchangeView'
import { TeamColumn } from './TeamColumn'

/**
 * Each mounted screen gets its own pair of selectors. The user's team is the trader here, so it
 * gets the tradee's players and gives its own, the reverse of accepting an offer.
 */
const connector = connect(() => {
  const getEffect = createRoomView()
  const getView = createBuilderView()
  return (state: RootState, own: ParamsOf<'trade-drop'>) => ({
    effect: getEffect(state, { gets: own.tradeePlayerIds, gives: own.traderPlayerIds }),
    view: getView(state, own.tradeeTeamId),
  })
})

type Props = ConnectedProps<typeof connector> & ParamsOf<'trade-drop'> & FocusProps

/** Asks which players the team drops to make room for the new ones. */
export const BaseTradeDropScreen = ({ isFocused, effect, view, ...exchange }: Props) => {
  const { tradeePlayerIds, tradeeTeamId, traderPlayerIds } = exchange
  const { id, own } = view
  const { dropCount: count, droppable } = effect
  const [ticked, setTicked] = useKeptIds(`builderDrops.${tradeeTeamId}`, [])
  // Kept ticks may date from a different exchange with the same team. With ticks for a and b, and
  // only b and c droppable, `dropIds` is just b, which is enough when `count` is 1.
  const dropIds = ticked.filter((playerId) => droppable.includes(playerId))
  // Stays undefined while the user's own team is missing, and the column is then left out.
  const candidates = own?.players.filter(({ playerId }) => droppable.includes(playerId))
  // Passes on the filtered ids, not the raw ticks, so the review gets no player who can't be
  // dropped.
  const review = () =>
    debouncedNavigate(SCREENS.TRADE_REVIEW.KEY, {
      tradeePlayerIds,
      tradeeTeamId,
      traderDropPlayerIds: dropIds,
      traderPlayerIds,
    })
  const players = count === 1 ? '1 player' : `${count} players`
  // A count of 0 is falsy and picks the second text. The button then asks for 0 drops, so it works
  // at once, and a needless tick disables it until it is removed.
  const request = count
    ? `This move will put you over the roster limit. Select ${players} to drop.`
    : 'Your roster has room for this trade.'
  return (
    <BuilderStep
      footer={
        <Button
          accessibilityHint="Continue to review trade proposal"
          accessibilityLabel="Continue"
          disabled={dropIds.length !== count}
          onPress={review}
          primary
        >
          Review Trade Proposal
        </Button>
      }
      isFocused={isFocused}
      text={`${request} ${countsFrom(effect)}`}
      title="Drop Players"
      tradeeTeamId={tradeeTeamId}
      view={view}
    >
      {own && candidates ? (
        <View style={styles.team}>
          <TeamColumn
            onPlayerSelectionChange={setTicked}
            players={candidates}
            playersSelected={dropIds}
            season={id.season}
            team={own.team}
          />
        </View>
      ) : null}
    </BuilderStep>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` reaches the screen as an own prop that `connect`
 * passes through.
 */
export const TradeDropScreen = withNavigationFocus(connector(BaseTradeDropScreen))

const styles = StyleSheet.create({ team: flowColumn })

/*
 * Lets the user mark players on both sides of a trade and hands the two id lists to the next step.
 * The connector supplies the two teams with their rosters and the ids that may be traded. Those
 * ids filter both the rows shown and the choices kept from before, so columns, button and
 * navigation work from the same filtered lists. On continue, the number of needed drops decides
 * which screen follows.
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
import { countDrops, createTradableView } from '../tradeTeams'
import { BuilderStep } from './BuilderStep'
import { createBuilderView, type TradeSide } from './builderView'
import { TeamColumn } from './TeamColumn'

const connector = connect(
  () => {
    // React-redux calls the outer function once for each mounted component, so every screen
    // instance has selectors of its own.
    const getTradable = createTradableView()
    const getView = createBuilderView()
    return (state: RootState, { tradeeTeamId }: ParamsOf<'trade-propose'>) => ({
      tradable: getTradable(state, tradeeTeamId),
      view: getView(state, tradeeTeamId),
    })
  },
  { countDrops },
)

type Props = ConnectedProps<typeof connector> & FocusProps & ParamsOf<'trade-propose'>

/** Asks which players the two teams exchange. */
export const BaseTradeProposeScreen = ({
  isFocused,
  tradable,
  tradeeTeamId,
  view,
  ...props
}: Props) => {
  const { id, own } = view
  // The view was asked for one partner, so `others` has at most one entry. It is empty when that
  // team is absent or abandoned, and its column then stays blank.
  const [other] = view.others
  const isTradable = (playerId: string) => tradable.includes(playerId)
  const playersOf = ({ players }: TradeSide) =>
    players.filter(({ playerId }) => isTradable(playerId))
  // The partner's id is part of the key, which keeps choices made for team 2 apart from those made
  // for team 3.
  const [offered, setOffered] = useKeptIds(`builderOffer.${tradeeTeamId}`, [])
  const [requested, setRequested] = useKeptIds(`builderWish.${tradeeTeamId}`, [])
  // A chosen player may have become part of another trade.
  const traderPlayerIds = offered.filter(isTradable)
  // The kept ids themselves aren't changed here. Whatever leaves this component has to come from
  // the filtered lists.
  const tradeePlayerIds = requested.filter(isTradable)

  const proceed = () => {
    // Counted from the user's side. With five players in five places, giving one and getting two
    // makes six, so one drop is needed and the drop step comes first; with a sixth place the
    // review follows directly.
    const drops = props.countDrops({ gets: tradeePlayerIds, gives: traderPlayerIds })
    const { KEY } = drops > 0 ? SCREENS.TRADE_DROP : SCREENS.TRADE_REVIEW
    debouncedNavigate(KEY, { tradeePlayerIds, tradeeTeamId, traderPlayerIds })
  }
  return (
    <BuilderStep
      footer={
        <Button
          accessibilityHint="Continue to review trade proposal"
          accessibilityLabel="Continue"
          disabled={!traderPlayerIds.length || !tradeePlayerIds.length}
          onPress={proceed}
          primary
        >
          Continue
        </Button>
      }
      isFocused={isFocused}
      text="Select players to include in the trade"
      title="Propose a Trade"
      tradeeTeamId={tradeeTeamId}
      view={view}
    >
      <View style={styles.sides}>
        <View style={styles.side}>
          {own ? (
            <TeamColumn
              {...own}
              onPlayerSelectionChange={setOffered}
              players={playersOf(own)}
              playersSelected={traderPlayerIds}
              season={id.season}
            />
          ) : null}
        </View>
        <View style={styles.side}>
          {other ? (
            <TeamColumn
              {...other}
              onPlayerSelectionChange={setRequested}
              players={playersOf(other)}
              playersSelected={tradeePlayerIds}
              season={id.season}
            />
          ) : null}
        </View>
      </View>
    </BuilderStep>
  )
}

export const TradeProposeScreen = withNavigationFocus(connector(BaseTradeProposeScreen))

const styles = StyleSheet.create({
  sides: {
    ...flowColumn,
    alignItems: 'flex-start',
    flexDirection: 'row',
    // Small, so that players' names have enough room on a small phone.
    gap: 8,
  },
  side: { flex: 1 },
})

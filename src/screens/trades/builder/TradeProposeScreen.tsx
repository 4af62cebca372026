import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { getDropCount } from '@/domain/trade/dropCount'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { BuilderStep } from './BuilderStep'
import { createBuilderView } from './builderView'
import { TeamColumn } from './TeamColumn'
import type { Partner } from './tradeRoutes'

const connector = connect(() => {
  const getView = createBuilderView()
  return (state: RootState) => ({ view: getView(state) })
})

type Props = ConnectedProps<typeof connector> & FocusProps & Partner

/** Asks which players the two teams exchange. */
export const BaseTradeProposeScreen = ({ isFocused, tradeeTeamId, view }: Props) => {
  const { id, others, own, teamRoster } = view
  const other = others.find(({ team }) => team.id === tradeeTeamId)
  const [traderPlayerIds, setTraderPlayerIds] = useState<readonly string[]>([])
  const [tradeePlayerIds, setTradeePlayerIds] = useState<readonly string[]>([])

  const proceed = () => {
    const drops = getDropCount({ gets: tradeePlayerIds, gives: traderPlayerIds, teamRoster })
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
              onPlayerSelectionChange={setTraderPlayerIds}
              playersSelected={traderPlayerIds}
              season={id.season}
            />
          ) : null}
        </View>
        <View style={styles.side}>
          {other ? (
            <TeamColumn
              {...other}
              onPlayerSelectionChange={setTradeePlayerIds}
              playersSelected={tradeePlayerIds}
              season={id.season}
            />
          ) : null}
        </View>
      </View>
    </BuilderStep>
  )
}

export const TradeProposeScreen = connector(withNavigationFocus(BaseTradeProposeScreen))

const styles = StyleSheet.create({
  sides: {
    ...columnWidth,
    alignItems: 'flex-start',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 16,
    padding: 8,
  },
  side: { flex: 1 },
})

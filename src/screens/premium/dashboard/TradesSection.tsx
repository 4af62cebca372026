/*
 * Lists the injured players of the team under a sentence that depends on how many of them a
 * suggested trade could replace. The players come from the parent, the trades from the store, and
 * the trades that the user has hidden from `readHiddenTrades`. These are joined by position while
 * rendering. With the trade machine switched off, the players are still listed, but without the
 * button and with the sentence for no match.
 */
import { useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { PlayerStatusBadge } from '@/components/player/PlayerStatusBadge'
import { getClubLine } from '@/components/player/tablePlayerTexts'
import { Text } from '@/components/text/Text'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { readHiddenTrades } from '../tradeMachine/hiddenTrades'
import { createTradeMachineView } from '../tradeMachine/tradeMachineView'
import { onTradeMachinePress } from './dashboardPresses'
import type { InjuredPlayer } from './dashboardView'
import { FeatureSection } from './FeatureSection'
import { panel } from './panel'

/**
 * The outer function lets react-redux make one view per mounted section, so that two sections
 * don't share one. The empty object keeps `dispatch` out of the props.
 */
const connector = connect(() => {
  const getView = createTradeMachineView()
  return (state: RootState) => ({ machine: getView(state) })
}, {})

interface Own extends Pick<ViewProps, 'onLayout'> {
  readonly injuredPlayers: readonly InjuredPlayer[]
}

type Props = ConnectedProps<typeof connector> & FocusProps & Own

/** The team's injured players, with a link to suggested trades. */
export const BaseTradesSection = ({ injuredPlayers, isFocused, machine, onLayout }: Props) => {
  const { id, trades } = machine
  // Undefined until the first read, and until then no trade counts as hidden.
  const [hidden, setHidden] = useState<ReadonlySet<string>>()
  // Tied to the focus, so that trades hidden on another screen are left out after the user comes
  // back. The fields of `id` are listed one by one, so that a new object with equal values doesn't
  // cause another read.
  useShown(isFocused, () => setHidden(readHiddenTrades(id)), [
    id.leagueId,
    id.season,
    id.teamId,
    id.week,
  ])
  const isMachineOn = FeatureService.shared.isKeyEnabled(FEATURE_TRADE_MACHINE)
  // May hold a position more than once, which does no harm, as it is just searched below.
  const improved = trades
    .filter(({ trade }) => isMachineOn && !hidden?.has(trade.tradeId))
    .map(({ position }) => position)
  // Only holes that a suggested trade would fix.
  const holes = injuredPlayers.filter(({ position }) => improved.includes(position))
  // The index is the number of holes, and the last text stands for that many or more. With three
  // texts, no hole gives index 0, and five holes give min(5, 2) = 2.
  const texts = i18nService.tArray('velora.tradeMachineSection.tradesText')
  return (
    <FeatureSection
      onLayout={onLayout}
      text={texts[Math.min(holes.length, texts.length - 1)]}
      title={i18nService.t('velora.tradeMachine')}
    >
      <View style={panel}>
        {injuredPlayers.map((player) => (
          <View key={player.playerId} style={styles.player}>
            <PlayerAvatar hideStatus playerId={player.qorGlobalEntityId} />
            <View style={styles.texts}>
              <Text h4 numberOfLines={1}>
                {player.name}
              </Text>
              <Text detail>{getClubLine(player)}</Text>
            </View>
            <PlayerStatusBadge injuryStatus={player.injuryStatus ?? ''} large />
          </View>
        ))}
        {isMachineOn ? (
          <Button
            accessibilityLabel="Review Trade suggestions"
            onPress={onTradeMachinePress}
            semigray
          >
            {i18nService.t('velora.tradeMachineSection.reviewTradeSuggestions')}
          </Button>
        ) : null}
      </View>
    </FeatureSection>
  )
}

export const TradesSection = withNavigationFocus(connector(BaseTradesSection))

const styles = StyleSheet.create({
  player: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
})

import { StyleSheet, View, type ViewProps } from 'react-native'
import { Button } from '@/components/button/Button'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { PlayerStatusBadge } from '@/components/player/PlayerStatusBadge'
import { getClubLine } from '@/components/player/tablePlayerTexts'
import { Text } from '@/components/text/Text'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import { onTradeMachinePress } from './dashboardPresses'
import type { InjuredPlayer } from './dashboardView'
import { FeatureSection } from './FeatureSection'
import { panel } from './panel'

interface Props extends Pick<ViewProps, 'onLayout'> {
  readonly injuredPlayers: readonly InjuredPlayer[]
}

/** The team's injured players, with a link to suggested trades. */
export const TradesSection = ({ injuredPlayers, onLayout }: Props) => {
  const texts = i18nService.tArray('velora.tradeMachineSection.tradesText')
  return (
    <FeatureSection
      onLayout={onLayout}
      text={texts[Math.min(injuredPlayers.length, texts.length - 1)]}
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
        {FeatureService.shared.isKeyEnabled(FEATURE_TRADE_MACHINE) ? (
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

const styles = StyleSheet.create({
  player: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
})

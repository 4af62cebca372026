/*
 * Fills the empty trades list with an icon, two texts and, if a feature allows it, a button that
 * leads to suggestions. The button is drawn only if one of two features is on, and the handler
 * then picks the screen that belongs to the feature.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { emptyListStyles } from '@/components/table/EmptyList'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE, FEATURE_VELORA_DASHBOARD } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'

/**
 * Asks the service at the time of the call: during the render to decide on the button, and again
 * on a press to choose the screen.
 */
const isOn = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

/**
 * The trade machine wins if both features are on. The dashboard needs no check of its own, because
 * the button isn't drawn unless one of the two is on.
 */
const openSuggestions = () => {
  if (isOn(FEATURE_TRADE_MACHINE)) return debouncedNavigate(SCREENS.TRADE_MACHINE.KEY)
  return debouncedNavigate(NAVIGATORS.VELORA_DASHBOARD, {
    screen: SCREENS.VELORA_DASHBOARD.KEY,
    params: { tab: 'trades' },
  })
}

/** Shown if the team has no open offers and the league has no accepted trades. */
export const NoTrades = () => (
  <View style={emptyListStyles.container}>
    <Icon color={COLORS.SCORPION} name={ICON_TYPES.SWAP} size={118} />
    <View style={emptyListStyles.text}>
      <Text style={emptyListStyles.header}>{i18nService.t('tradesScreen.noTradesPending')}</Text>
      <Text style={emptyListStyles.body}>{i18nService.t('tradesScreen.noTradesDescription')}</Text>
    </View>
    {/* Without these features, the app has no suggestions. */}
    {isOn(FEATURE_TRADE_MACHINE) || isOn(FEATURE_VELORA_DASHBOARD) ? (
      <View style={styles.suggestions}>
        <Button accessibilityLabel="Review Suggestions" onPress={openSuggestions} text>
          {i18nService.t('tradesScreen.reviewSuggestions')}
        </Button>
      </View>
    ) : null}
  </View>
)

const styles = StyleSheet.create({ suggestions: { paddingTop: 24 } })

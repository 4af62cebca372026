/*
 * Draws a heading with a help button and two texts about the adaptive rank, all in white for a
 * dark background. It takes no props and sets no background of its own.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { HelpButton } from './HelpButton'

/** What a mock draft shows of the premium tools. */
export const HowARWorksText = () => (
  <View style={howARWorksStyles.container}>
    <View style={howARWorksStyles.titleRow}>
      <Text accessibilityRole="header" style={howARWorksStyles.title}>
        {i18nService.t('velora.dashboard.adaptiveRank')}
      </Text>
      <HelpButton color={COLORS.WHITE} topic="ADAPTIVE_RANK" />
    </View>
    <Text style={howARWorksStyles.subtitle}>
      {i18nService.t('velora.dashboard.adaptiveRankPurpose')}
    </Text>
    <Text style={howARWorksStyles.text}>
      {i18nService.t('velora.dashboard.adaptiveRankDescription')}
    </Text>
  </View>
)

/**
 * Spread after the lettering, so this color wins over one set there. It must stay above the
 * styles, which read it as soon as the module loads.
 */
const onDark = { color: COLORS.WHITE }

/**
 * Exported along with the component, so a change here also affects code that imports the styles.
 */
export const howARWorksStyles = StyleSheet.create({
  container: { gap: 8 },
  titleRow: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  title: { ...LETTERING.heading, ...onDark },
  subtitle: { ...LETTERING.lead, ...onDark },
  text: { ...LETTERING.text, ...onDark },
})

/*
 * Fills a route that has no real screen yet with an icon, the route's title, a line on what comes
 * and a button to leave. The title and the line are both looked up from the route that navigation
 * passes in, so the same component can serve any number of such routes.
 */
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { NavigationService } from '@/navigation/NavigationService'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { upcomingText } from './upcoming'

interface Props {
  readonly route: { readonly name: string }
}

/**
 * Passing `NavigationService.goBack` straight to the button could hand it the press event in the
 * place where `useLastStep` passes a flow. The wrapper calls it with no argument.
 */
const goBack = () => NavigationService.goBack()

/** Stands in for a screen that is still to be built, and says what comes there. */
export const UpcomingScreen = ({ route }: Props) => {
  // The result isn't used. The texts below are read while rendering, so they can change only when
  // this component renders again.
  useLanguage()
  return (
    <SafeAreaView style={styles.container}>
      <View style={styles.message}>
        <Icon color={COLORS.NOBEL} name={ICON_TYPES.TIME} size={64} />
        <Text accessibilityRole="header" style={styles.title}>
          {titleOfRoute(route)}
        </Text>
        <Text style={styles.text}>{upcomingText(route.name)}</Text>
        <Text style={styles.soon}>{i18nService.t('upcomingScreen.comingSoon')}</Text>
        <Button accessibilityLabel="Go Back" onPress={goBack} secondary>
          {i18nService.t('upcomingScreen.goBack')}
        </Button>
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.WESTAR, flex: 1, justifyContent: 'center', padding: 24 },
  message: { alignItems: 'center', alignSelf: 'center', gap: 12, maxWidth: 360 },
  title: {
    ...LETTERING.title,
    color: COLORS.MIDNIGHT,
    textAlign: 'center',
  },
  text: {
    ...LETTERING.lead,
    color: COLORS.EMPEROR,
    textAlign: 'center',
  },
  soon: {
    ...LETTERING.strongCaption,
    color: COLORS.EMPEROR,
    letterSpacing: 1,
    marginBottom: 12,
    textTransform: 'uppercase',
  },
})

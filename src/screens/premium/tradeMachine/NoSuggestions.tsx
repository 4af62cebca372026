import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { readAsAlert } from '@/platform/system/screenReader'

interface Props {
  /** False without a team in the selected league, for example after opening a link. */
  readonly hasTeam: boolean
  readonly onRetry: () => void
}

const seeLeagues = () => NavigationService.navigate(SCREENS.HOME.KEY)

/** Shown instead of the suggestions if the user has no team, or if the load has failed. */
export const NoSuggestions = ({ hasTeam, onRetry }: Props) => {
  const textOf = (part: 'noLeague' | 'notLoaded' | 'seeLeagues' | 'tryAgain') =>
    i18nService.t(`velora.tradeMachineScreen.${part}`)
  const wayOn = textOf(hasTeam ? 'tryAgain' : 'seeLeagues')
  return (
    <View {...readAsAlert} style={styles.failure}>
      <Text style={styles.text}>{textOf(hasTeam ? 'notLoaded' : 'noLeague')}</Text>
      <Button accessibilityLabel={wayOn} onPress={hasTeam ? onRetry : seeLeagues} semigray>
        {wayOn}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', paddingHorizontal: 24 },
  text: { ...LETTERING.lead, color: COLORS.BLACK, marginVertical: 20, textAlign: 'center' },
})

/*
 * Ends the league's page with one of three things: a note that the user has applied, a button to
 * apply, or a button to join. It sends no requests itself. Applying leads to another screen, while
 * joining is left to `onJoin`, whose progress comes back as `isJoining`.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { narrowColumn } from '@/components/card/cardColumn'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { FormFooter } from '@/screens/join/FormFooter'

interface Props {
  /** Whether the commissioner hasn't answered the user's application yet. */
  readonly hasApplied: boolean
  /** Whether the commissioner chooses the members. */
  readonly isByApplication: boolean
  /**
   * Disables the join button while a request is under way, so that a second press doesn't start
   * another. The apply button ignores it, because it just opens a screen.
   */
  readonly isJoining: boolean
  /**
   * For the route of the application form; joining doesn't use it, so `onJoin` has to know the
   * league already.
   */
  readonly leagueId: string
  readonly onJoin: () => void
}

export const JoinFooter = ({ hasApplied, isByApplication, isJoining, leagueId, onJoin }: Props) => {
  // Comes before the choice of button: a league with an open application still takes applications,
  // so the user would otherwise be offered the form again.
  if (hasApplied) {
    return (
      <View style={styles.note}>
        <Text sentences style={styles.text}>
          You’ve applied. The commissioner will get back to you.
        </Text>
      </View>
    )
  }
  return (
    <FormFooter>
      {isByApplication ? (
        <Button
          accessibilityLabel="Apply to league"
          onPress={() => debouncedNavigate(SCREENS.FAN_LEAGUES_APPLY.KEY, { leagueId })}
          primary
          testID="APPLY_TO_LEAGUE_BUTTON"
        >
          Apply to League
        </Button>
      ) : (
        <Button
          accessibilityLabel="Join league"
          disabled={isJoining}
          onPress={onJoin}
          primary
          testID="JOIN_LEAGUE_BUTTON"
        >
          {i18nService.t('joinLeagueScreen.joinLeague')}
        </Button>
      )}
    </FormFooter>
  )
}

const styles = StyleSheet.create({
  note: narrowColumn,
  text: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
})

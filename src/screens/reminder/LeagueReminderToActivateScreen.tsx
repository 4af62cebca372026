/*
 * Sends an optional note to the commissioner of the user's previous league and goes home once it
 * is sent. The store supplies the league, the commissioner's name and the user's address, while
 * the route supplies the game id. The status runs from "writing" to "sending" and then to "sent",
 * or back to "writing" after a failure. It controls both the button and the way home, and the
 * typed note is kept under a name of its own per league.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { reminderActivateLeague } from '@/api/vuzazad/actions/registration'
import { Button } from '@/components/button/Button'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { keepTyped, useTypedText } from '@/components/textInput/useTypedText'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { Analytics } from '@/config/analytics/Analytics'
import { getLeagueManagerId } from '@/domain/league/roles'
import { getPreviousLeague, getUser } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { showAlert } from '@/store/flowSlice'
import { tellFailure } from '@/store/tellFailure'
import type { RootState } from '@/store/types'
import { getEmailAddress } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { isolateName } from '@/util/isolateName'

const connector = connect(
  ({ leagueState, selectedState, userState }: RootState) => {
    // The name takes three steps: the selected league id gives the previous league, that gives its
    // manager's id, and the id gives the user. If no user is found, the name is empty.
    const leagueId = getSelectedLeagueId(selectedState)
    const league = getPreviousLeague({ leagueId, leagueState })
    const userId = getLeagueManagerId({ league })
    return {
      commissionerName: getUser({ userId, users: leagueState.users })?.name ?? '',
      emailAddress: getEmailAddress(userState),
      leagueId,
    }
  },
  { reminderActivateLeague, showAlert, tellFailure },
)

interface OfRoute {
  /** Game id of the league's last season. */
  readonly gameId: string
}

type Props = ConnectedProps<typeof connector> & FocusProps & OfRoute

const { action } = trackingValues

/**
 * The year comes from the device's clock when the screen renders, so 2025 gives "for the 2025
 * season".
 */
const introduction = (year: number) =>
  `The new vuzazad season is officially here! Send a reminder to the league commissioner to activate your vuzazad league for the ${year} season.`

/**
 * The label's fixed width lets the names after "To:" and "From:" start at the same place.
 */
const Person = ({ label, name }: { readonly label: string; readonly name: string }) => (
  <View style={styles.person}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.name}>{name}</Text>
  </View>
)

/** Writes to the commissioner of last season's league, to ask for its renewal. */
export const BaseLeagueReminderToActivateScreen = (props: Props) => {
  const { commissionerName, emailAddress, gameId, isFocused, leagueId } = props
  // The league id keeps drafts apart: for league 7 the field is "reminderNote.7".
  const field = `reminderNote.${leagueId}`
  const [reminderNote, setReminderNote] = useTypedText(field)
  // Nothing leads out of "sent", so a delivered reminder can't be submitted again from this
  // screen, even if it stays mounted.
  const [status, setStatus] = useState<'writing' | 'sending' | 'sent'>('writing')

  // Resolves after the reply has been handled. The note may be empty, since only the status
  // decides whether the button can be pressed.
  const onSubmit = async () => {
    Analytics.shared.trackAction(action.remindDiscussionPost)
    // Set before the request starts, so that the button is disabled while the reply is awaited.
    setStatus('sending')
    // Taken before the wait, because the user may have moved to another screen when the reply
    // arrives. It is passed on with the report of a failure.
    const isHere = rememberPlace()
    const isSent = await props.reminderActivateLeague({ gameId, leagueId, reminderNote })
    // After a failure the button works again and the note is still in the field, ready for another
    // try.
    setStatus(isSent ? 'sent' : 'writing')
    if (isSent) {
      // Empties the kept draft only after a success, so that the next visit doesn't start with a
      // note already sent.
      keepTyped(field, '')
      Analytics.shared.trackAction(action.leagueReminderToActivateSuccess)
      props.showAlert({ message: 'Thank you! Message sent.', type: 'success' })
    } else {
      Analytics.shared.trackAction(action.leagueReminderToActivateFailure)
      props.tellFailure({
        isHere,
        message: 'Something went wrong. Please try again later.',
        subject: 'Reminder Failed',
        title: 'Error',
      })
    }
  }
  // Home opens only while this screen is in view, so that no other screen is closed.
  useShown(isFocused && status === 'sent', () => NavigationService.popToTop())

  // The button depends on "writing" alone, so it is disabled both during the request and after the
  // success.
  return (
    <ScreenContainer
      avoidKeyboard
      column
      containerStyle={styles.form}
      noPadding
      scroll
      style={styles.screen}
    >
      <Text accessibilityRole="header" style={styles.title}>
        Send a friendly reminder
      </Text>
      <Text style={styles.introduction}>{introduction(new Date().getFullYear())}</Text>
      <Person label="To:" name={`${isolateName(commissionerName)} (League Commissioner)`} />
      <Person label="From:" name={emailAddress} />
      <TextInput
        accessibilityLabel="Optional message to commissioner text field"
        label="Message (Optional)"
        multiline
        numberOfLines={4}
        onChangeText={setReminderNote}
        placeholder="Write a message..."
        value={reminderNote}
      />
      <Button
        accessibilityHint="Submit league reactivate reminder"
        accessibilityLabel="Submit"
        disabled={status !== 'writing'}
        onPress={onSubmit}
      >
        SUBMIT
      </Button>
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost; connect passes its `isFocused` on, together with the route's
 * `gameId`.
 */
export const LeagueReminderToActivateScreen = withNavigationFocus(
  connector(BaseLeagueReminderToActivateScreen),
)

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  form: { gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  title: {
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 20,
    lineHeight: 32,
    textAlign: 'center',
  },
  introduction: { lineHeight: 20, textAlign: 'center' },
  person: { flexDirection: 'row', gap: 8 },
  label: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, width: 44 },
  name: { flex: 1 },
})

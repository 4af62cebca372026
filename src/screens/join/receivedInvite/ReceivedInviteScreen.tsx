/*
 * Collects the ID and password of an invitation, loads that league to see that it exists, and
 * hands both on to the league's summary. Typed texts live in the component, while errors come from
 * the league state in the store, where a later join can also leave a refused password. Coming back
 * to the screen therefore either asks for the password again or clears old errors. Submitting
 * trims the texts, loads the league, keeps the invitation and then navigates, in that order.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getLeagueSettings, purgeErrors } from '@/api/vuzazad/actions/league'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { useFieldErrors } from '@/components/textInput/useFieldErrors'
import { useTypedText } from '@/components/textInput/useTypedText'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { keepInvitation } from '@/domain/invitation/invitationSlice'
import { i18nService } from '@/i18n/i18nService'
import { useShown } from '@/loading/useShown'
import { useSubmission } from '@/loading/useSubmission'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { getError, getErrors } from '@/store/errors'
import type { RootState } from '@/store/types'
import { FormErrors } from '../FormErrors'
import { tellJoinFailure } from '../joinFailure'
import { INVITED_LEAGUE_FIELD } from '../summary/joining'

const connector = connect(({ leagueState }: RootState) => ({ errors: leagueState.errors }), {
  getLeagueSettings,
  keepInvitation,
  purgeErrors,
  tellJoinFailure,
})

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /** Like `teamName`, only set after the server has refused the password of an invitation. */
  readonly leagueId: string
  readonly teamName: string
}

/**
 * The keys serve several purposes at once: they pick the value, the setter, the error and the
 * translated label. Rename one and all of these have to follow. The order is that of the form.
 */
const FIELDS = [
  { key: 'leagueId', isSecret: false },
  { key: 'leaguePassword', isSecret: true },
] as const

/** Asks for an invitation's league ID and password. The password is checked later, when joining. */
export const BaseReceivedInviteScreen = ({ errors, isFocused, ...props }: Props) => {
  const [leagueId, setLeagueId] = useTypedText(INVITED_LEAGUE_FIELD, props.leagueId)
  // Unlike the ID, the password starts empty and isn't taken from a prop.
  const [leaguePassword, setLeaguePassword] = useState('')
  const invite = { leagueId, leaguePassword }
  const type = { leagueId: setLeagueId, leaguePassword: setLeaguePassword }
  // The error selectors read an object with `errors`, so the connected list is wrapped again.
  const state = { errors }
  // Gives an input the errors of its own key. Errors with other keys are listed above the button.
  const field = useFieldErrors(errors)
  // Runs when the screen comes into focus. A refused password must keep its error, or the user
  // would find an empty field without a reason; errors of any other kind are out of date by then.
  useShown(isFocused, () => {
    // If the server has refused the password, the user has to type it again.
    if (getError({ key: 'leaguePassword', state })) {
      // The ID from the server's refusal fills an empty field but doesn't replace what the user
      // has typed.
      if (!leagueId) setLeagueId(props.leagueId)
      setLeaguePassword('')
    } else {
      props.purgeErrors()
    }
  })
  const { isPending, submit } = useSubmission(async (isHere) => {
    // Old errors go first. A password error left in the store would empty the field on the next
    // return, even if the new password was fine.
    props.purgeErrors()
    // Pasted texts often end in a space. Neither ids nor passwords contain any.
    const invitation = {
      leagueId: invite.leagueId.trim(),
      leaguePassword: invite.leaguePassword.trim(),
    }
    const isKnown = await props.getLeagueSettings({ leagueId: invitation.leagueId })
    // The user may have left during the request. Nothing may be kept or opened for them then.
    if (!isHere()) return
    // Without a loaded league there is nothing to summarise, so the form stays and the failure is
    // told.
    if (!isKnown) return props.tellJoinFailure(isHere, { needsAccount: false })
    // Kept in the store before the next screen opens, and in its trimmed form, the same that goes
    // into the route. An empty team name is left out of the route altogether.
    props.keepInvitation(invitation)
    NavigationService.navigate(SCREENS.JOIN_LEAGUE_SUMMARY.KEY, {
      ...invitation,
      ...(props.teamName && { teamName: props.teamName }),
    })
  })
  // Tests the trimmed texts because those are sent: a field with nothing but spaces counts as
  // empty. A pending submission blocks a second one, from the button as well as from Enter.
  const isReady = !isPending && invite.leagueId.trim() !== '' && invite.leaguePassword.trim() !== ''
  const passwordField = useRef<{ readonly focus: () => void }>(null)
  /** Enter goes to the next field, and sends the form from the last one. */
  const enter = {
    leagueId: { onSubmitEditing: () => passwordField.current?.focus(), returnKeyType: 'next' },
    leaguePassword: { onSubmitEditing: isReady ? submit : undefined, returnKeyType: 'done' },
  } as const
  return (
    <ScreenContainer avoidKeyboard column narrow scroll>
      <Card>
        <View style={styles.form}>
          <Text accessibilityRole="header" style={styles.title}>
            {i18nService.t('inviteFriendsScreen.gotAnInvite')}
          </Text>
          <Text style={styles.text}>{i18nService.t('inviteFriendsScreen.instructions')}</Text>
          {FIELDS.map(({ isSecret, key }) => {
            const label = i18nService.t(`inviteFriendsScreen.${key}`)
            return (
              <TextInput
                accessibilityLabel={`${label} text field`}
                {...enter[key]}
                {...field(key, type[key])}
                inputRef={(made) => {
                  // Both inputs get this callback, but Enter on the ID has to focus the password's
                  // input.
                  if (isSecret) passwordField.current = made
                }}
                key={key}
                label={label}
                secureTextEntry={isSecret}
                value={invite[key]}
              />
            )
          })}
          <FormErrors messages={getErrors({ excludeKeys: FIELDS.map(({ key }) => key), state })} />
          <Button accessibilityLabel="Continue" disabled={!isReady} onPress={submit} primary>
            {i18nService.t('global.continue')}
          </Button>
        </View>
      </Card>
    </ScreenContainer>
  )
}

export const ReceivedInviteScreen = withNavigationFocus(connector(BaseReceivedInviteScreen))

const styles = StyleSheet.create({
  form: { gap: 16, padding: 16 },
  title: { ...LETTERING.heading, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  text: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
})

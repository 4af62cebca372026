/*
 * Lets an administrator enter a user ID and act as that user, or says why this isn't possible. The
 * form owns the typed ID and the state of the request, and passes the ID to `impersonate`, which
 * reports back whether it worked and also records that in `hasBegun`. That flag goes to `useShown`
 * with the callback that closes the screen and announces the success. `userState` decides between
 * form and refusal and supplies the text for a failure.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { impersonateUser } from '@/auth/session'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { LETTERING } from '@/components/theme/lettering'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import type { RootState } from '@/store/types'
import { getEmailAddress, hasAdminPrivileges, isImpersonatingUser } from '@/store/userSelectors'
import { SettingsPage } from '../SettingsPage'

const connector = connect(({ userState }: RootState) => ({ userState }), {
  impersonateUser,
  showAlert,
})

interface FormProps {
  readonly failureText: string
  /** Resolves with whether it worked. */
  readonly onSubmit: (userId: string) => Promise<boolean>
}

const UserIdForm = ({ failureText, onSubmit }: FormProps) => {
  const [userId, setUserId] = useState('')
  // `failed` lasts until the next submit: typing doesn't remove the error, and the same ID may be
  // sent again.
  const [status, setStatus] = useState<'writing' | 'sending' | 'failed'>('writing')
  const canSubmit = userId !== '' && status !== 'sending'

  const submit = async () => {
    // The keyboard's submit key calls this too, and the button's `disabled` doesn't stop it.
    // Without the check, an empty ID or a second request could go out.
    if (!canSubmit) return
    setStatus('sending')
    // `onSubmit` has to resolve with `false` for a failure instead of rejecting, because only a
    // resolved promise ends `sending`.
    setStatus((await onSubmit(userId)) ? 'writing' : 'failed')
  }
  return (
    <View style={styles.form}>
      <TextInput
        accessibilityLabel="User ID text field"
        errorText={status === 'failed' ? failureText : undefined}
        keyboardType="number-pad"
        label="User ID"
        onChangeText={setUserId}
        onSubmitEditing={submit}
        returnKeyType="next"
        testID="USERNAME_TEXT_FIELD"
        value={userId}
      />
      <Button
        accessibilityLabel="Impersonate User"
        disabled={!canSubmit}
        onPress={submit}
        primary
        testID="IMPERSONATE_USER"
      >
        Impersonate User
      </Button>
    </View>
  )
}

const ALREADY_IMPERSONATING =
  'You are already impersonating a user. Please log out to impersonate another user'
const NO_PRIVILEGES = 'You do not have admin privileges.'

const Refusal = ({ children }: { readonly children: string }) => (
  <Text style={styles.refusal}>{children}</Text>
)

/** Lets QOR's staff act as another user. */
export const BaseImpersonateUserScreen = (props: ConnectedProps<typeof connector>) => {
  const { userState } = props
  // Kept here and not in `UserIdForm`, since a successful impersonation can replace the form with
  // a refusal, and the form's state would go with it.
  const [hasBegun, setHasBegun] = useState(false)
  // The message is built here because `impersonate` still sees the `userState` of the render in
  // which it was called, from before the change of user.
  useShown(hasBegun, () => {
    NavigationService.goBack(SCREENS.IMPERSONATE_USER.KEY)
    props.showAlert({ message: `Impersonating ${getEmailAddress(userState)}`, type: 'success' })
  })

  const impersonate = async (userId: string) => {
    const hasWorked = await props.impersonateUser(userId)
    setHasBegun(hasWorked)
    return hasWorked
  }

  const renderContent = () => {
    // Comes before the check for privileges, so someone already acting as another user is told to
    // log out, whatever privileges that user has.
    if (isImpersonatingUser(userState)) return <Refusal>{ALREADY_IMPERSONATING}</Refusal>
    if (!hasAdminPrivileges(userState)) return <Refusal>{NO_PRIVILEGES}</Refusal>
    const failureText = userState.errors?.username ?? 'UNKNOWN ERROR'
    return <UserIdForm failureText={failureText} onSubmit={impersonate} />
  }
  return (
    <SettingsPage>
      <Card>
        <CardItem padding={16}>{renderContent()}</CardItem>
      </Card>
    </SettingsPage>
  )
}

export const ImpersonateUserScreen = connector(BaseImpersonateUserScreen)

const styles = StyleSheet.create({
  form: { gap: 16 },
  refusal: LETTERING.strongLead,
})

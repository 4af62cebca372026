/*
 * Shows administrators a form that starts impersonating the user with a given id, and shows others
 * a refusal. Submitting only dispatches the action; the result comes back through `userState`,
 * whose changes the component watches after each update. A success closes the screen and names the
 * user, while a failure appears as the error text of the field.
 */
import { Component } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { impersonateUser } from '@/auth/session'
import { getEmailAddress, hasAdminPrivileges, isImpersonatingUser } from '@/auth/userSelectors'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { FONTS } from '@/components/theme/fonts'
import { NavigationService } from '@/navigation/NavigationService'
import { userActions } from '@/store/actionTypes/user'
import { showAlert } from '@/store/flowSlice'
import { outcomeBetween } from '@/store/outcome'
import type { RootState } from '@/store/types'
import { operationTypes } from '@/util/actionTypes'
import { SettingsPage } from './SettingsPage'

/**
 * The whole user state is passed on, because the component compares its earlier and later versions
 * to notice a success.
 */
const connector = connect(({ userState }: RootState) => ({ userState }), {
  impersonateUser,
  showAlert,
})

type Props = ConnectedProps<typeof connector>

interface State {
  readonly userId: string
}

const IMPERSONATION = operationTypes(userActions, 'IMPERSONATE_USER')

/** Lets the league's office see the game as one of its users does. */
export class BaseImpersonateUserScreen extends Component<Props, State> {
  override state: State = { userId: '' }

  /**
   * Runs after each keystroke too. Comparing the state before and after lets it act on the change
   * to success, so that it doesn't go back again on a later update.
   */
  override componentDidUpdate({ userState: before }: Props) {
    const { userState } = this.props
    if (outcomeBetween(before, userState, IMPERSONATION) !== 'succeeded') return
    NavigationService.goBack()
    // Reads the address from the state as it is after the success.
    const message = `Impersonating ${getEmailAddress(userState)}`
    this.props.showAlert({ message, type: 'success' })
  }

  /**
   * An arrow function in a property keeps `this` when the text field calls it.
   */
  onChangeUserId = (userId: string) => this.setState({ userId })

  /**
   * The keyboard's submit key calls this as well, past the disabled button, so the condition is
   * checked again here.
   */
  onSignInPress = () => {
    if (this.canSubmit()) this.props.impersonateUser(this.state.userId)
  }

  /**
   * Uses the backend's text if there is one. A failure with nothing but status 500 gives "UNKNOWN
   * ERROR", and any other status gives no error, so the text disappears once a new attempt is
   * pending.
   */
  getErrorText() {
    const { errors, status } = this.props.userState
    return status === IMPERSONATION.failure ? (errors?.username ?? 'UNKNOWN ERROR') : undefined
  }

  /**
   * Needs some text and no attempt under way. Whether the id exists is left to the backend.
   */
  private canSubmit() {
    return this.state.userId !== '' && this.props.userState.status !== IMPERSONATION.pending
  }

  private renderForm() {
    return (
      <View style={styles.form}>
        <TextInput
          accessibilityLabel="User ID text field"
          errorText={this.getErrorText()}
          keyboardType="number-pad"
          label="User ID"
          onChangeText={this.onChangeUserId}
          onSubmitEditing={this.onSignInPress}
          returnKeyType="next"
          testID="USERNAME_TEXT_FIELD"
          value={this.state.userId}
        />
        <Button
          accessibilityLabel="Impersonate User"
          disabled={!this.canSubmit()}
          onPress={this.onSignInPress}
          primary
          testID="IMPERSONATE_USER"
        >
          Impersonate User
        </Button>
      </View>
    )
  }

  /**
   * Impersonation is checked first, because the impersonated user's record may itself have admin
   * privileges and would then lead to the form.
   */
  private renderContent() {
    const { userState } = this.props
    if (isImpersonatingUser(userState)) return <Refusal>{ALREADY_IMPERSONATING}</Refusal>
    if (!hasAdminPrivileges(userState)) return <Refusal>{NO_PRIVILEGES}</Refusal>
    return this.renderForm()
  }

  override render() {
    return (
      <SettingsPage>
        <Card>
          <CardItem padding={16}>{this.renderContent()}</CardItem>
        </Card>
      </SettingsPage>
    )
  }
}

/**
 * Defined after the class, which is possible because the texts are read only during render.
 */
const ALREADY_IMPERSONATING =
  'You are already impersonating a user. Please log out to impersonate another user'
const NO_PRIVILEGES = 'You do not have admin privileges.'

const Refusal = ({ children }: { readonly children: string }) => (
  <Text style={styles.refusal}>{children}</Text>
)

export const ImpersonateUserScreen = connector(BaseImpersonateUserScreen)

const styles = StyleSheet.create({
  form: { gap: 16 },
  refusal: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 16, lineHeight: 24 },
})

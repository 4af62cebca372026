/*
 * Offers a sign-in button to users who are signed out, and the `fallback` or nothing to the
 * others. The base component takes `isSignedIn` as a prop, while the connected one reads it from
 * the store.
 */
import type { ReactElement } from 'react'
import { connect } from 'react-redux'
import type { RootState } from '@/store/types'
import { isLoggedIn } from '@/store/userSelectors'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Text } from '../text/Text'
import { signInTextStyles } from './headerStyles'

interface Props {
  readonly color?: string
  /** Shown instead if the user is signed in. */
  readonly fallback?: ReactElement
  readonly isSignedIn: boolean
  readonly onPress: () => void
  readonly testID: string
}

export const BaseSignInText = ({ color, fallback, isSignedIn, onPress, testID }: Props) => {
  if (isSignedIn) return fallback ?? null
  return (
    <TouchableDebounce accessibilityRole="button" onPress={onPress} testID={testID}>
      <Text numberOfLines={1} style={[signInTextStyles.text, color ? { color } : null]}>
        SIGN IN
      </Text>
    </TouchableDebounce>
  )
}

/**
 * `connect` fills in `isSignedIn`, so callers pass only the other props. The component renders
 * again when that value changes.
 */
export const SignInText = connect(({ userState }: RootState) => ({
  isSignedIn: isLoggedIn(userState),
}))(BaseSignInText)

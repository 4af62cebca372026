import { AccessibilityInfo } from 'react-native'

/** Tells whether a screen reader is on: soon, and whenever that changes. */
export const onScreenReaderChange = (listener: (isEnabled: boolean) => void) => {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
  AccessibilityInfo.isScreenReaderEnabled().then(listener)
  return () => subscription.remove()
}

/** Has the screen reader say a text that isn't in view. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text)

/** For a view of several texts, such as points with small decimals: only its label is read. */
export const readAsOne: object = { accessible: true }

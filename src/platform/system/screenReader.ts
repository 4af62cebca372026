import { AccessibilityInfo } from 'react-native'

/** Tells whether a screen reader is on: soon, and whenever that changes. */
export const onScreenReaderChange = (listener: (isEnabled: boolean) => void) => {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
  AccessibilityInfo.isScreenReaderEnabled().then(listener)
  return () => subscription.remove()
}

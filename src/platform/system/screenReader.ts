import { AccessibilityInfo } from 'react-native'

/** Tells the listener whether a screen reader is on, now and after each change. */
export const onScreenReaderChange = (listener: (isEnabled: boolean) => void) => {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
  AccessibilityInfo.isScreenReaderEnabled().then(listener)
  return () => subscription.remove()
}

/** Makes the screen reader read a text that isn't visible. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text)

/** For a view with several texts, such as points with small decimals: only its label is read. */
export const readAsOne: object = { accessible: true }

/** For texts such as errors: the screen reader reads them when they appear. */
export const readAsAlert: object = {
  accessibilityLiveRegion: 'polite',
  accessibilityRole: 'alert',
  // React Native would remove a view without a look of its own, and nothing would be read.
  collapsable: false,
}

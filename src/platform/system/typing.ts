import { useSyncExternalStore } from 'react'
import { Keyboard } from 'react-native'

const subscribe = (listener: () => void) => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', listener),
    Keyboard.addListener('keyboardDidHide', listener),
  ]
  return () => {
    for (const subscription of subscriptions) subscription.remove()
  }
}

/** Whether the on-screen keyboard is open. */
export const useIsTyping = () => useSyncExternalStore(subscribe, () => Keyboard.isVisible())

const keyboardHeight = () => Keyboard.metrics()?.height ?? 0

/** Height of the open keyboard above the window's safe area, in points; 0 if it is closed. */
export const useKeyboardHeight = () => useSyncExternalStore(subscribe, keyboardHeight)

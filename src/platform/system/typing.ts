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

/** Whether the user is writing, with the keyboard over the lower part of the screen. */
export const useIsTyping = () => useSyncExternalStore(subscribe, () => Keyboard.isVisible())

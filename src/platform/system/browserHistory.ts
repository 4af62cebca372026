import { BackHandler } from 'react-native'

/**
 * Makes the back button call `close`, until the returned function is called. Android's own dialogs
 * don't need this.
 */
export const closeOnBack = (close?: () => void) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    close?.()
    return true
  })
  return () => listener.remove()
}

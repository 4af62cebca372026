import { BackHandler } from 'react-native'
import { noteViewChange } from './viewChanges'

/**
 * Makes the back button call `close`, until the returned function is called. Android's own dialogs
 * don't need this.
 */
export const closeOnBack = (close?: () => void) => {
  noteViewChange()
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    close?.()
    return true
  })
  return () => {
    noteViewChange()
    listener.remove()
  }
}

import { BackHandler } from 'react-native'

/**
 * Lets the back button close what lies over a screen; returns how to stop that. The platform's own
 * layers over the whole app see to it themselves.
 */
export const closeOnBack = (close?: () => void) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    close?.()
    return true
  })
  return () => listener.remove()
}

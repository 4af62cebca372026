/*
 * Gives components `isAppInFront()` as React state, read again when `onForegroundChange` calls its
 * listener.
 */
import { useSyncExternalStore } from 'react'
import { isAppInFront, onForegroundChange } from './appState'

export const useIsInFront = () => useSyncExternalStore(onForegroundChange, isAppInFront)

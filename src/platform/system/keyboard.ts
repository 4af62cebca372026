import type { TextInput } from 'react-native'

// Android handles keyboards by itself.

export const spacePress = (_onPress: () => void): object => ({})

/** Not needed on Android, where screen readers move rows by accessibility actions. */
export const arrowPresses = (_onMove: (step: -1 | 1) => void): object => ({})

/** On Android the arrow keys already move through every list. */
export const useOneStop = (_count: number) => oneStop

const oneStop = (_index: number): object => ({})

export const useWindowKeys = (_presses: Readonly<Record<string, () => void>>): void => undefined

/** In browsers, keeps the keyboard focus out of hidden content. Does nothing on Android. */
export const inert = (_isInert: boolean): object => ({})

/** Android's dialogs are separate windows, so the window below keeps its focus. */
export const useFocusReturn = (_isAway: boolean): void => undefined

export const leaveField = (field: TextInput | null): void => field?.blur()

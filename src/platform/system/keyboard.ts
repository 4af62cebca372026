// Android presses, closes and walks through things by itself, whichever key the user takes.

export const spacePress = (_onPress: () => void): object => ({})

/** On Android the screen reader moves a row, by actions of its own. */
export const arrowPresses = (_onMove: (step: -1 | 1) => void): object => ({})

/** On Android the arrow keys already move through every list. */
export const useOneStop = (_count: number) => oneStop

const oneStop = (_index: number): object => ({})

export const useWindowKeys = (_presses: Readonly<Record<string, () => void>>): void => undefined

/** On Android the keyboard passes by what the screen reader does. */
export const inert = (_isInert: boolean): object => ({})

/** Android's dialogs are windows, and the one below keeps its focus. */
export const useFocusReturn = (_isAway: boolean): void => undefined

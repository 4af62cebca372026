/** On Android the keyboard passes by what the screen reader does. */
export const inert = (_isInert: boolean): object => ({})

/** Android's dialogs are windows, and the one below keeps its focus. */
export const useFocusReturn = (_isAway: boolean): void => undefined

/** Android presses what has the focus by itself, whichever key the user takes. */
export const spacePress = (_onPress: () => void): object => ({})

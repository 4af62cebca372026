/** For a `Modal` that Android's back button leaves open: Android takes Escape for that button. */
export const escapePress = (_onPress: () => void): object => ({})

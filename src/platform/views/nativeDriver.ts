/** Value for `useNativeDriver`: animations run on the native side. */
export const hasNativeDriver = true

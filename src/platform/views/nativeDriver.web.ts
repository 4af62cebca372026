/**
 * Value for `useNativeDriver` in browsers: animations run in JavaScript there.
 */
export const hasNativeDriver = false

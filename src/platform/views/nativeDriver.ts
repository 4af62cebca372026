/** Whether animations can run beside the app's own code, as `useNativeDriver` asks. */
export const hasNativeDriver = true

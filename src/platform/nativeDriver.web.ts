/**
 * Tells code that runs in a browser to do without the native driver.
 */
export const hasNativeDriver = false

/**
 * Tells callers that browsers don't support `android_ripple`.
 */
export const hasRipple = false

/**
 * Asks the browser anew at each call, so a changed setting counts from the next call.
 */
export const hasMotion = (): boolean => !matchMedia('(prefers-reduced-motion: reduce)').matches

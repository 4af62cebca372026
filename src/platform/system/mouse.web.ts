/**
 * True only if the main pointing device can hover and point precisely, so a touch screen gives
 * false.
 */
export const hasMouse = (): boolean => matchMedia('(hover: hover) and (pointer: fine)').matches

const PRESSED_FROM_AROUND = { dataSet: { fingertip: '' } }

/** Browsers lack `hitSlop`. A CSS rule in `public/index.html` does the same. */
export const fingertip = (): object => PRESSED_FROM_AROUND

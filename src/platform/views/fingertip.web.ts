const PRESSED_FROM_AROUND = { dataSet: { fingertip: '' } }

/** A browser knows no `hitSlop`: a rule of the page, in `public/index.html`, does the same. */
export const fingertip = (): object => PRESSED_FROM_AROUND

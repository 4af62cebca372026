/** Hebrew, Arabic and other scripts written from right to left. */
const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/

/**
 * Adds invisible marks to a name inside a sentence. Without them, a name written from right to left
 * would change the order of the words around it, or of the whole sentence if the name begins it.
 */
export const isolateName = (name: string) =>
  RIGHT_TO_LEFT.test(name) ? `\u200e\u2068${name}\u2069` : name

/** Hebrew, Arabic and their neighbours. */
const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/

/**
 * For a name among other words: written from right to left, it would change their order. The mark
 * before it keeps a text that begins with the name from turning round as a whole.
 */
export const isolateName = (name: string) =>
  RIGHT_TO_LEFT.test(name) ? `\u200e\u2068${name}\u2069` : name

/**
 * Sorts a copy; an even count gives the upper middle value, an empty list `NaN`.
 */
export const median = (numbers: readonly number[]) =>
  numbers.toSorted((one, other) => one - other)[numbers.length >> 1] ?? Number.NaN

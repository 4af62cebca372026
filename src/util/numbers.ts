const SUFFIXES = ['th', 'st', 'nd', 'rd']

/** "st", "nd", "rd" or "th", for ordinal numbers. */
export const getSuffix = (value: number) => {
  const lastTwo = value % 100
  return SUFFIXES[lastTwo < 20 ? lastTwo : lastTwo % 10] ?? 'th'
}

/** The ordinal suffix of an integer; "" for other values. */
export const ordinal = (value: number | string): string => {
  const number = Number(value)
  return Number.isInteger(number) ? getSuffix(Math.abs(number)) : ''
}

/** 22 → "22nd"; "" for 0 and missing numbers. */
export const getOrdinalNumber = (value: number | null | undefined): string =>
  value ? `${value}${ordinal(value)}` : ''

/** 5 → "05". */
export const twoDigits = (value: number) => String(value).padStart(2, '0')

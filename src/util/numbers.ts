const SUFFIXES = ['th', 'st', 'nd', 'rd']

/** "st", "nd", "rd" or "th", as it follows a number in English. */
export const getSuffix = (value: number) => {
  const lastTwo = value % 100
  return SUFFIXES[lastTwo < 20 ? lastTwo : lastTwo % 10] ?? 'th'
}

/** The suffix of an integer; "" for what is no integer. */
export const ordinal = (value: number | string): string => {
  const number = Number(value)
  return Number.isInteger(number) ? getSuffix(Math.abs(number)) : ''
}

/** 22 → "22nd"; "" for 0 and for no number. */
export const getOrdinalNumber = (value: number | null | undefined): string =>
  value ? `${value}${ordinal(value)}` : ''

/** 5 → "05", as clocks and calendars write it. */
export const twoDigits = (value: number) => String(value).padStart(2, '0')

/** 12345.5 → "12,345.5", in whatever language the device speaks. */
export const formattedNumber = (value: number) => {
  const [whole = '', ...fraction] = String(value).split('.')
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.')
}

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

/** 12345.5 → "12,345.5", in whatever language the device speaks. */
export const formattedNumber = (value: number) => {
  const [whole = '', ...fraction] = String(value).split('.')
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.')
}

const ONES = ['', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine']
const TEENS = [
  ...['ten', 'eleven', 'twelve', 'thirteen', 'fourteen'],
  ...['fifteen', 'sixteen', 'seventeen', 'eighteen', 'nineteen'],
]
const TENS = ['', '', 'twenty', 'thirty', 'forty', 'fifty', 'sixty', 'seventy', 'eighty', 'ninety']

/** 2024 → "two thousand twenty four". */
export const convertYearNumberToWords = (year: number) => {
  const [thousands = 0, hundreds = 0, tens = 0, ones = 0] = [1000, 100, 10, 1].map(
    (place) => Math.floor(year / place) % 10,
  )
  return [
    thousands && `${ONES[thousands]} thousand`,
    hundreds && `${ONES[hundreds]} hundred`,
    ...(tens === 1 ? [TEENS[ones]] : [TENS[tens], ONES[ones]]),
  ]
    .filter(Boolean)
    .join(' ')
}

/** 12345.5 → "12,345.5", in every language. */
export const formattedNumber = (value: number) => {
  const [whole = '', ...fraction] = String(value).split('.')
  // A comma goes before each group of three digits counted from the end. `\B` keeps one from the
  // very start, so 999 and -123 stay as they are.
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
  // 2024 gives the digits 2, 0, 2 and 4; the remainder by 10 drops places above the thousands.
  const [thousands = 0, hundreds = 0, tens = 0, ones = 0] = [1000, 100, 10, 1].map(
    (place) => Math.floor(year / place) % 10,
  )
  // A 1 in the tens place needs both digits for its word: 2010 ends in `TEENS[0]`, "ten".
  return [
    thousands && `${ONES[thousands]} thousand`,
    hundreds && `${ONES[hundreds]} hundred`,
    ...(tens === 1 ? [TEENS[ones]] : [TENS[tens], ONES[ones]]),
  ]
    .filter(Boolean)
    .join(' ')
}

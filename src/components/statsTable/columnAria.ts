/** Tells screen readers the number of columns, because a row only contains the cells in view. */
export const columnCount = (count: number): object => ({ 'aria-colcount': count })

export const columnAt = (index: number, span = 1): object => ({
  'aria-colindex': index + 1,
  ...(span > 1 && { 'aria-colspan': span }),
})

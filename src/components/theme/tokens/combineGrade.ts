/** What a player's grade at the combine is called, and the least grade for it. */
export const COMBINE_GRADE = {
  ELITE: { LABEL: 'Elite', VALUE: 90 },
  GOOD: { LABEL: 'Good', VALUE: 70 },
  AVERAGE: { LABEL: 'Average', VALUE: 60 },
  BELOW_AVG: { LABEL: 'Below Avg', VALUE: 50 },
  NONE: { LABEL: '- - -' },
} as const

/** Grades at the combine, where clubs test new players. */
export const COMBINE_GRADE = {
  ELITE: { LABEL: 'Elite', VALUE: 90 },
  GOOD: { LABEL: 'Good', VALUE: 70 },
  AVERAGE: { LABEL: 'Average', VALUE: 60 },
  BELOW_AVG: { LABEL: 'Below Avg', VALUE: 50 },
  NONE: { LABEL: '- - -' },
} as const

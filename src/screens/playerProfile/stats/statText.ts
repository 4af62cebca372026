interface WeekFigure {
  readonly stat: number | string | undefined
  readonly isByeWeek: boolean
  readonly isGamePlayed: boolean
}

/** What a week's cell reads: who played has 0 of what isn't told, and who rested has nothing. */
export const statText = ({ isByeWeek, isGamePlayed, stat }: WeekFigure): string => {
  if (isByeWeek && !isGamePlayed) return ''
  return String(stat ?? (isGamePlayed ? '0' : '-'))
}

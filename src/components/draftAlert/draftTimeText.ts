const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "Draft starts in 01:05"; hours count as minutes. A date that can't be read is past. */
export const draftTimeText = (draftDate: string, now: number) => {
  const seconds = Math.floor((Date.parse(draftDate) - now) / 1000)
  if (!(seconds > 0)) return 'Now Drafting'
  return `Draft starts in ${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}

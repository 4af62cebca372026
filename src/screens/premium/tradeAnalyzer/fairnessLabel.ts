interface Fairness {
  /** The player that the user would get. */
  readonly playerName: string
  /** Below 0 the user gains more, above 0 the other team does. */
  readonly value: number
}

const LABELS = [
  { isMeant: (value: number) => value > 0.6, words: 'extremely less' },
  { isMeant: (value: number) => value < -0.6, words: 'extremely more' },
  { isMeant: (value: number) => value > 0.2, words: 'much less' },
  { isMeant: (value: number) => value < -0.2, words: 'much more' },
  { isMeant: (value: number) => value > 0, words: 'a bit less' },
  { isMeant: (value: number) => value < 0, words: 'a bit more' },
] as const

export const getFairnessLabel = ({ playerName, value }: Fairness) => {
  const label = LABELS.find(({ isMeant }) => isMeant(value))
  return label ? `${playerName} is ${label.words} valuable to you` : 'Both teams get the same value'
}

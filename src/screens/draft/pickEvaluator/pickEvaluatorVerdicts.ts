/**
 * Holds the texts of the four verdicts and chooses one by how many rounds lie between a pick and
 * the average.
 */
export const pickEvaluatorVerdicts = {
  twoRoundsBeforeADP: {
    title: 'YOU SEE THE FUTURE',
    message:
      'You must know something others don’t because you picked him much earlier than other fans.',
  },
  oneRoundBeforeADP: {
    title: 'NOT ON YOUR WATCH!',
    message:
      'You got your guy before someone sniped him because you picked him a little earlier than other fans.',
  },
  oneRoundAfterADP: {
    title: 'DON’T MIND IF I DO',
    message:
      'He fell to you and you couldn’t pass him up. You picked him a bit later than other QOR fans.',
  },
  twoRoundsAfterADP: {
    title: 'MASTERMIND',
    message:
      'This level of highway robbery should be illegal. You picked him much later than other QOR fans.',
  },
} as const

/** `rounds` is how early the pick was; negative if it was late. */
export const verdictOf = (rounds: number) => {
  const { oneRoundAfterADP, oneRoundBeforeADP, twoRoundsAfterADP, twoRoundsBeforeADP } =
    pickEvaluatorVerdicts
  // Larger gaps share a text: 2 and 5 give the same verdict, and just 1 gives the milder one.
  if (rounds > 0) return rounds > 1 ? twoRoundsBeforeADP : oneRoundBeforeADP
  // Zero would end up here as a round late. `comparePick` gives `undefined` for equal rounds, so
  // it doesn't pass zero on.
  return rounds < -1 ? twoRoundsAfterADP : oneRoundAfterADP
}

import type { PlayerReview } from '../leagues/recaps'

/** So many points more or less than expected are worth a word. */
const SURPRISE = 5

const surplus = ({ points, projected }: PlayerReview) => points - projected

/** What a recap says of a player: the first line that holds. */
const NOTES: readonly {
  readonly holds: (review: PlayerReview) => boolean
  readonly text: (points: string, projected: string) => string
}[] = [
  {
    holds: ({ isInBestLineup, isStarter, points }) => isInBestLineup && !isStarter && points > 0,
    text: (points) => `${points} points stayed on the bench.`,
  },
  {
    holds: ({ isStarter, points, projected }) => isStarter && points === 0 && projected === 0,
    text: () => 'Was in the lineup in a week in which he didn’t play.',
  },
  {
    holds: (review) => review.isStarter && Math.abs(surplus(review)) >= SURPRISE,
    text: (points, projected) => `Scored ${points} points where ${projected} were expected.`,
  },
]

export const notesOf = (review: PlayerReview) => {
  const note = NOTES.find(({ holds }) => holds(review))
  const { points, projected } = review
  return note && [{ text: note.text(points.toFixed(2), projected.toFixed(2)) }]
}

import type { PlayerReview } from '../leagues/recaps'

/** A starter whose points differ from the projection by this many gets a note. */
const SURPRISE = 5

const surplus = ({ points, projected }: PlayerReview) => points - projected

/** Notes on a player in a recap; the first one that `holds` is used. */
const NOTES: readonly {
  readonly holds: (review: PlayerReview) => boolean
  readonly text: (points: string, projected: string) => string
}[] = [
  {
    holds: ({ isInBestLineup, isStarter, points }) => isInBestLineup && !isStarter && points > 0,
    text: (points) => `${points} points left on the bench.`,
  },
  {
    holds: ({ isStarter, points, projected }) => isStarter && points === 0 && projected === 0,
    text: () => 'Started in a week without playing.',
  },
  {
    holds: (review) => review.isStarter && Math.abs(surplus(review)) >= SURPRISE,
    text: (points, projected) => `Scored ${points} points with ${projected} projected.`,
  },
]

export const notesOf = (review: PlayerReview) => {
  const note = NOTES.find(({ holds }) => holds(review))
  const { points, projected } = review
  return note && [{ text: note.text(points.toFixed(2), projected.toFixed(2)) }]
}

import { amount, text, textOrEmpty } from '@/util/conversions'
import { always, recordsOf, shapeRecord } from '@/util/shapeRecord'

const DRAFT_PICK = {
  id: always(textOrEmpty),
  round: always(amount),
  season: always(text),
  /** The team whose turn in the draft it is. */
  teamId: always(textOrEmpty),
}

/** Picks of a coming draft that change hands in a trade. */
export const draftPicks = (sent: unknown) =>
  recordsOf(sent).map(([, pick]) => shapeRecord(DRAFT_PICK, pick))

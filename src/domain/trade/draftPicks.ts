import { amount, text, textOrEmpty } from '@/util/conversions'
import { always, recordsOf, shapeRecord } from '@/util/shapeRecord'

const DRAFT_PICK = {
  id: always(textOrEmpty),
  round: always(amount),
  season: always(text),
  /** The team that originally had the pick. */
  teamId: always(textOrEmpty),
}

/** Reads the picks in future drafts that a team holds or trades. */
export const draftPicks = (sent: unknown) =>
  recordsOf(sent).map(([, pick]) => shapeRecord(DRAFT_PICK, pick))

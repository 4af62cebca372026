import { type ReplyRecord, recordsOf, valueAt } from '@/util/shapeRecord'

/** One of the reasons that the league gives for a refusal. */
export interface Reason {
  readonly text: string
  /** The part of the request that it is about, such as "/data/attributes/draftSettings/draftDate". */
  readonly pointer: string | undefined
}

const toReason = (error: ReplyRecord): Reason => {
  const pointer = valueAt(error, 'source', 'pointer')
  return {
    text: String(error.detail || error.title || ''),
    pointer: typeof pointer === 'string' ? pointer : undefined,
  }
}

/** What the league has against a change; nothing where the request never reached it. */
export const reasonsOf = (refusal: unknown): Reason[] =>
  recordsOf(valueAt(refusal, 'errors')).map(([, error]) => toReason(error))

/** The reasons as a dialog tells them, one a line. */
export const textOfReasons = (reasons: readonly Reason[], otherwise: string) =>
  reasons
    .map(({ text }) => text)
    .filter(Boolean)
    .join('\n') || otherwise

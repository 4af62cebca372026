import { type ReplyRecord, recordsOf, valueAt } from '@/util/shapeRecord'

/** A reason why the server refused a request. */
export interface Reason {
  readonly text: string
  /** The refused part of the request, such as "/data/attributes/draftSettings/auctionBudget". */
  readonly pointer: string | undefined
}

const toReason = (error: ReplyRecord): Reason => {
  const pointer = valueAt(error, 'source', 'pointer')
  return {
    text: String(error.detail || error.title || ''),
    pointer: typeof pointer === 'string' ? pointer : undefined,
  }
}

/** The server's reasons for a refusal; empty if it gave none or wasn't reached. */
export const reasonsOf = (refusal: unknown): Reason[] =>
  recordsOf(valueAt(refusal, 'errors')).map(([, error]) => toReason(error))

/** One reason per line, or `otherwise` if none has a text. */
export const textOfReasons = (reasons: readonly Reason[], otherwise: string) =>
  reasons
    .map(({ text }) => text)
    .filter(Boolean)
    .join('\n') || otherwise

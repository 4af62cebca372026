import type { HelpSection } from '@/screens/league/help/learnMore'
import { textOrEmpty } from '@/util/conversions'
import { recordAt, recordsOf } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

const entryOf = (sent: unknown) =>
  isRecord(sent)
    ? { HEADER: textOrEmpty(sent.HEADER), CONTENT: textOrEmpty(sent.CONTENT) }
    : textOrEmpty(sent)

/** The help that a route hands over; an address can't hold the longer texts. */
export const helpOf = (params: unknown): { readonly content: readonly HelpSection[] } => ({
  content: recordsOf(recordAt(params).content).map(([, { BODY, HEADER }]) => ({
    HEADER: textOrEmpty(HEADER),
    BODY: Array.isArray(BODY) ? BODY.map(entryOf) : [],
  })),
})

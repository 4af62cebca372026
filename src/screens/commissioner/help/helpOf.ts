import type { HelpSection } from '@/screens/league/help/learnMore'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'

type Topics = Readonly<Record<string, readonly HelpSection[]>>

/** For a route that names its topic: an address that is loaded anew holds nothing longer. */
export const helpOf =
  (topics: Topics) =>
  (params: unknown): { readonly content: readonly HelpSection[] } => {
    const topic = textOrEmpty(valueAt(params, 'topic'))
    return { content: Object.hasOwn(topics, topic) ? (topics[topic] ?? []) : [] }
  }

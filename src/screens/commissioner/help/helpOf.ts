import type { HelpSection } from '@/screens/league/help/learnMore'

type Topics = Readonly<Record<string, readonly HelpSection[]>>

/** For a route that names its topic: an address that is loaded anew holds nothing longer. */
export const helpOf =
  (topics: Topics) =>
  ({ topic }: { readonly topic: string }): { readonly content: readonly HelpSection[] } => ({
    content: Object.hasOwn(topics, topic) ? (topics[topic] ?? []) : [],
  })

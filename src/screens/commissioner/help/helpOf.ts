import type { HelpSection } from '@/screens/league/help/learnMore'

type Topics = Readonly<Record<string, readonly HelpSection[]>>

/** Finds the help texts by topic, because whole texts are too long for a page's address. */
export const helpOf =
  (topics: Topics) =>
  ({ topic }: { readonly topic: string }): { readonly content: readonly HelpSection[] } => ({
    content: Object.hasOwn(topics, topic) ? (topics[topic] ?? []) : [],
  })

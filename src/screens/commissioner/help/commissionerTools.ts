import { type HelpSection, LEARN_MORE } from '@/screens/league/help/learnMore'

/** What the commissioner's settings mean, by the editor that asks. */
export const COMMISSIONER_TOOLS = {
  ADDS_DROPS: [],
  DIVISIONS_SCHEDULING_PLAYOFFS: [],
  DRAFT: [],
  KEEPERS: [],
  PLAYOFFS: LEARN_MORE.PLAYOFFS.CONTENT.COMMISSIONER,
  SCORING: [],
  TIES: LEARN_MORE.TIES.CONTENT.COMMISSIONER,
  TRADES: [],
  WAIVERS: [],
} satisfies Readonly<Record<string, readonly HelpSection[]>>

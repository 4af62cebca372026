/*
 * Reads help texts from the translations and opens the screen that shows them. A topic travels as
 * a route param and is checked against `TOPICS` before its texts are looked up.
 */
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import type { ParamsOf } from '@/navigation/withRouteParams'
import type { HelpSection } from '@/screens/league/help/learnMore'
import { textOrEmpty, textsOrNone } from '@/util/conversions'
import { recordsOf } from '@/util/shapeRecord'

/** The topics that have a help page. */
const TOPICS = ['ADAPTIVE_RANK', 'BEST_AVAILABLE', 'LINEUP_ASSISTANT'] as const

export type HelpTopic = (typeof TOPICS)[number]

/**
 * The keys of the sections are dropped, and their texts are converted, since translations arrive
 * without a known shape.
 */
export const getHelp = (topic: HelpTopic): readonly HelpSection[] =>
  recordsOf(i18nService.tObject(`velora.learnMoreContent.${topic}`)).map(
    ([, { BODY, HEADER }]) => ({
      HEADER: textOrEmpty(HEADER),
      BODY: textsOrNone(BODY),
    }),
  )

/** The help page of a route, in the user's language. */
export const helpOfRoute = (route: ParamsOf<'velora-learn-more'>) => {
  // A route can carry any text as its topic. An unknown one gives an empty page instead of a
  // search for a translation that doesn't exist.
  const topic = TOPICS.find((known) => known === route.topic)
  return { content: topic ? getHelp(topic) : [] }
}

export const navigateToLearnMore = (topic: HelpTopic) =>
  debouncedNavigate(SCREENS.VELORA_LEARN_MORE.KEY, { topic })

/*
 * Opens a help topic and finds it again on the other side: `openTopic` sends the title, and
 * `topicOf` looks it up in the list of topics.
 */
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { LEAGUE_SETTINGS, LEARN_MORE, type LearnMoreTopic } from './learnMore'

/**
 * A topic has to be in this list to be found, under a title of its own: of two with the same
 * title, the first would be opened.
 */
const TOPICS: readonly LearnMoreTopic[] = [...Object.values(LEARN_MORE), LEAGUE_SETTINGS]

/** Passes only the title, because parameters become part of the screen's address. */
export const openTopic = ({ TITLE }: LearnMoreTopic) =>
  debouncedNavigate(SCREENS.LEARN_MORE.KEY, { TITLE })

export const topicOf = ({ TITLE }: ParamsOf<'learn-more'>) => ({
  topic: TOPICS.find((topic) => topic.TITLE === TITLE),
})

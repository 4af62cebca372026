import { recordAt } from '@/util/shapeRecord'
import { LEARN_MORE, type LearnMoreTopic } from './learnMore'

/** The topic of a route; an address keeps its title alone. */
export const topicOf = (params: unknown) => {
  const { TITLE } = recordAt(params)
  const topics: readonly LearnMoreTopic[] = Object.values(LEARN_MORE)
  return { topic: topics.find((topic) => topic.TITLE === TITLE) }
}

import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { helpOf } from '@/screens/commissioner/help/helpOf'

/** What the premium tools explain. */
export type HelpTopic = 'ADAPTIVE_RANK' | 'BEST_AVAILABLE' | 'LINEUP_ASSISTANT'

export const getHelp = (topic: HelpTopic) =>
  helpOf({ content: i18nService.tObject(`velora.learnMoreContent.${topic}`) }).content

export const navigateToLearnMore = (topic: HelpTopic) =>
  debouncedNavigate(SCREENS.VELORA_LEARN_MORE.KEY, { content: getHelp(topic) })

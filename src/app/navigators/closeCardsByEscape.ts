import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { closeOnEscape } from '@/platform/system/escapeKey'

/** Screens that stay open: a draft goes on without the user, and the others need an answer. */
const STAYING: readonly string[] = [
  NAVIGATORS.DRAFT_CLIENT,
  SCREENS.AD_INTERSTITIAL.KEY,
  SCREENS.LIVE_DRAFT_LOBBY.KEY,
  SCREENS.PUSH_NOTIFICATIONS_OPT_IN.KEY,
]

const isCardInView = () => {
  const { index = 0, routes = [] } = NavigationService.getRootState()
  return index > 0 && !STAYING.includes(routes[index]?.name ?? '')
}

/** Escape closes screens that opened over the app. Like the back button, it goes step by step. */
export const closeCardsByEscape = () =>
  closeOnEscape(isCardInView, () => NavigationService.goBack())

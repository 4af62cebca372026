import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type DeepLinks, findDeepLink } from './findDeepLink'
import { WIDGET_LINKS } from './widgetLinks'

interface Link {
  readonly deepLinks: DeepLinks
  readonly url: string
}

let lastOpenTime = 0

/** When a link last opened something, in epoch milliseconds; 0 when none has. */
export const getLastDeepLinkOpenTime = () => lastOpenTime

const goHome = () => NavigationService.navigate(SCREENS.HOME.KEY)

/** Tells whether the link leads anywhere; it may still ask for a sign-in on its way. */
export const openDeepLinkUrl = (link: Link) => {
  const found = findDeepLink(link)
  if (!found) return false
  Analytics.shared.trackAction(WIDGET_LINKS.get(found.params.widgetlink))
  found.deepLink.action(found.params)?.catch(goHome)
  lastOpenTime = Date.now()
  return true
}

export const deepLinkFromPushNotification = (link: Link) => {
  if (!openDeepLinkUrl(link)) goHome()
}

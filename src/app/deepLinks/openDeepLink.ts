import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { SessionStorage } from '@/platform/storage/sessionStorage'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { type DeepLinks, findDeepLink } from './findDeepLink'
import { WIDGET_LINKS } from './widgetLinks'

interface Link {
  readonly deepLinks: DeepLinks
  readonly url: string
}

let lastOpenTime = 0

/** When a link last opened something, in epoch milliseconds; 0 when none has. */
export const getLastDeepLinkOpenTime = () => lastOpenTime

const UNDER_WAY = 'deepLink.underWay'

const urlUnderWay = () => textOrEmpty(recordAt(SessionStorage.get(UNDER_WAY)).url)

/** Another link may have come while the user signed in for this one. */
const forget = (url: string) => {
  if (urlUnderWay() === url) SessionStorage.remove(UNDER_WAY)
}

const goHome = () => NavigationService.navigate(SCREENS.HOME.KEY)

/** Tells whether the link leads anywhere; it may still ask for a sign-in on its way. */
export const openDeepLinkUrl = (link: Link) => {
  const found = findDeepLink(link)
  if (!found) return false
  Analytics.shared.trackAction(WIDGET_LINKS.get(found.params.widgetlink))
  lastOpenTime = Date.now()
  SessionStorage.set(UNDER_WAY, { url: link.url })
  Promise.resolve(found.deepLink.action(found.params))
    .catch(goHome)
    .finally(() => forget(link.url))
  return true
}

/**
 * Opens the link that launched the app. A browser may load the page anew while the user signs in
 * for a link, and then that one goes on.
 */
export const openLaunchLink = (deepLinks: DeepLinks, url: string | null) => {
  if (url && openDeepLinkUrl({ deepLinks, url })) return
  const held = urlUnderWay()
  if (held) openDeepLinkUrl({ deepLinks, url: held })
}

export const deepLinkFromPushNotification = (link: Link) => {
  if (!openDeepLinkUrl(link)) goHome()
}

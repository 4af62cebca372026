import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { SCREENS } from '@/navigation/screens'
import { SessionStorage } from '@/platform/storage/sessionStorage'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { heroes } from '@/video/hero/heroes'
import { type DeepLinks, findDeepLink } from './findDeepLink'
import { untilInForeground } from './untilInForeground'
import { WIDGET_LINKS } from './widgetLinks'

interface Link {
  readonly deepLinks: DeepLinks
  readonly url: string
}

let lastOpenTime = 0

/** When a link was last opened, in ms since 1970; 0 if none was. */
export const getLastDeepLinkOpenTime = () => lastOpenTime

const UNDER_WAY = 'deepLink.underWay'

const urlUnderWay = () => textOrEmpty(recordAt(SessionStorage.get(UNDER_WAY)).url)

/** Forgets the link, unless a newer one has come while the user signed in for it. */
const forget = (url: string) => {
  if (urlUnderWay() === url) SessionStorage.remove(UNDER_WAY)
}

/**
 * Docks or closes a film that covers the app. Android opens links while the app is still in the
 * background, where a film can't leave the full screen.
 */
const uncoverApp = async () => {
  const film = heroes.getShown()
  if (!film) return
  await untilInForeground()
  if (heroes.getShown()?.owner === film.owner) heroes.makeWay()
}

const goHome = () => {
  uncoverApp()
  NavigationService.navigate(SCREENS.HOME.KEY)
}

/** Opens a link, if necessary after a sign-in. Returns whether the link is known. */
export const openDeepLinkUrl = (link: Link) => {
  const found = findDeepLink(link)
  if (!found) return false
  Analytics.shared.trackAction(WIDGET_LINKS.get(found.params.widgetlink))
  lastOpenTime = Date.now()
  SessionStorage.set(UNDER_WAY, { url: link.url })
  uncoverApp()
  const isHere = rememberPlace()
  Promise.resolve(found.deepLink.action(found.params))
    .catch(() => {
      if (isHere()) goHome()
    })
    .finally(() => forget(link.url))
  return true
}

/**
 * Opens the link that launched the app. If the browser reloaded the page during a sign-in for a
 * link, that link continues.
 */
export const openLaunchLink = (deepLinks: DeepLinks, url: string | null) => {
  if (url && openDeepLinkUrl({ deepLinks, url })) return
  const held = urlUnderWay()
  if (held) openDeepLinkUrl({ deepLinks, url: held })
}

export const deepLinkFromPushNotification = (link: Link) => {
  if (!openDeepLinkUrl(link)) goHome()
}

import { type ComponentType, useEffect } from 'react'
import { smartLinkHost } from '@/config/environment/constants'
import { useHasStarted } from '@/loading/useHasStarted'
import { attribution } from '@/platform/services/attribution'
import { launchUrl, onUrl } from '@/platform/system/links'
import { withStaticsOf } from '@/util/staticMembers'
import type { DeepLinks } from './findDeepLink'
import { openDeepLinkUrl, openLaunchLink } from './openDeepLink'

/** The link that launched the app. The attribution service resolves its own links. */
const launchDestination = async () => {
  const url = await launchUrl()
  if (!url || !smartLinkHost || !url.includes(smartLinkHost)) return url
  const { destination } = await attribution.processDeeplink(url)
  return destination || url
}

/** Opens the link that launched the app, and every later link. */
export const withDeepLinkHandling =
  (deepLinks: DeepLinks) =>
  <Props extends object>(Root: ComponentType<Props>) => {
    const WithDeepLinkHandling = (props: Props) => {
      const hasStarted = useHasStarted()
      useEffect(() => {
        if (!hasStarted) return
        const stopListening = onUrl((url) => openDeepLinkUrl({ deepLinks, url }))
        // If the attribution service fails, the link isn't opened.
        launchDestination().then(
          (url) => openLaunchLink(deepLinks, url),
          () => undefined,
        )
        return stopListening
      }, [hasStarted])
      return <Root {...props} />
    }
    return withStaticsOf(Root, WithDeepLinkHandling)
  }

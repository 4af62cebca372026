import { getConfigArray } from '@/config/bootstrap/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import type { ConfigState } from '@/store/configSlice'
import type { TvProvider } from './tvProvider'

interface Rules {
  readonly configState: ConfigState
  readonly opensAllInBrowser: boolean
}

/**
 * Opens the provider's own pages. Some of them don't work inside an app, so they open in a browser.
 */
export const openSignIn = (providerData: TvProvider, { configState, opensAllInBrowser }: Rules) => {
  const { adobeMsoId } = providerData
  const browserIds = getConfigArray({ configState, key: 'mvpd.providers.open.in.browser' })
  NavigationService.navigate(SCREENS.MVPD_PROVIDER_SIGN_IN.KEY, {
    providerData,
    shouldOpenInBrowser: opensAllInBrowser || browserIds?.some((id) => id === adobeMsoId) === true,
  })
}

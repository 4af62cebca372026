import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { appAddresses } from '@/navigation/appAddresses'
import { getStore } from '@/store/getStore'
import { findDeepLink } from './findDeepLink'
import { vuzazadDeepLinks } from './vuzazadDeepLinks'

let isOpen = false

/**
 * Must be called when the screen at the page's address has opened. Until then, the address keeps its
 * own league, in case the page is reloaded.
 */
export const nameSelectedLeague = () => {
  isOpen = true
}

/** The browser's addresses of the app's screens. */
export const addresses = appAddresses({
  isLink: (url) => findDeepLink({ deepLinks: vuzazadDeepLinks, url }) !== undefined,
  leagueId: () => (isOpen ? Number(getSelectedLeagueId(getStore().getState().selectedState)) : 0),
})

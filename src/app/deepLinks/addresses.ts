import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { appAddresses } from '@/navigation/appAddresses'
import { launchAddress } from '@/platform/system/links'
import { getStore } from '@/store/getStore'
import { findDeepLink } from './findDeepLink'
import { vuzazadDeepLinks } from './vuzazadDeepLinks'

/** The league in the page's address stays there until its screen has opened: a reload needs it. */
let keepsLeague = launchAddress.includes('leagueId=')

/** Must be called when the screen at the page's address has opened. */
export const nameSelectedLeague = () => {
  keepsLeague = false
}

/** The browser's addresses of the app's screens. */
export const addresses = appAddresses({
  isLink: (url) => findDeepLink({ deepLinks: vuzazadDeepLinks, url }) !== undefined,
  leagueId: () =>
    keepsLeague ? 0 : Number(getSelectedLeagueId(getStore().getState().selectedState)),
})

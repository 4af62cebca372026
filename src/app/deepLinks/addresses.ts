import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { appAddresses } from '@/navigation/appAddresses'
import { getStore } from '@/store/getStore'
import { findDeepLink } from './findDeepLink'
import { vuzazadDeepLinks } from './vuzazadDeepLinks'

/** The browser's addresses of the app's screens. */
export const addresses = appAddresses({
  isLink: (url) => findDeepLink({ deepLinks: vuzazadDeepLinks, url }) !== undefined,
  leagueId: () => getSelectedLeagueId(getStore().getState().selectedState),
})

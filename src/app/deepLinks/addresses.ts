import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { appAddresses } from '@/navigation/appAddresses'
import type { RootState } from '@/store/types'
import { findDeepLink } from './findDeepLink'
import { vuzazadDeepLinks } from './vuzazadDeepLinks'

const isLink = (url: string) => findDeepLink({ deepLinks: vuzazadDeepLinks, url }) !== undefined

/** The browser's addresses of the app's screens. Most of them name the selected league. */
export const useAddresses = () => {
  const leagueId = useSelector(({ selectedState }: RootState) => getSelectedLeagueId(selectedState))
  return useMemo(() => appAddresses({ isLink, leagueId: Number(leagueId) }), [leagueId])
}

import type { RootState } from '@/store/types'

export const getSiteMessageHome = ({ vuzazad }: RootState['gameState']) =>
  vuzazad?.siteMessages?.androidHome

/** The current message to all users, unless this user has dismissed it. */
export const getActiveSiteMessage = ({
  gameState,
  userPreferenceState,
}: Pick<RootState, 'gameState' | 'userPreferenceState'>): string | null => {
  const text = getSiteMessageHome(gameState)
  const dismissed = userPreferenceState.dismissedSiteMessages ?? []
  return text && !dismissed.includes(text) ? text : null
}

/*
 * Brings together home's state, its loading and its list. The connector supplies state and bound
 * actions, useLeagues loads the leagues and tells whether they are still awaited, and HomeList
 * draws the result. Fresh leagues are handed to keepLeagues, and kept ones stand in until fresh
 * ones have arrived.
 */
import { type ComponentProps, useEffect } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { Analytics } from '@/config/analytics/Analytics'
import { loadInitialStorageData } from '@/config/preferences/actions'
import { forgetOldInvitations } from '@/domain/invitation/invitationSlice'
import { useHasStarted } from '@/loading/useHasStarted'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { resetLastError } from '@/store/errorSlice'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { loadLeagueCards, loadPlayoffs, loadStories } from './firstLoads'
import { getHome } from './getHome'
import { HomeList } from './HomeList'
import { getLastLeagues, keepLeagues } from './lastLeagues'
import { useLeagues } from './useLeagues'

/**
 * Makes a new object at each call, but connect compares the fields one by one, so unchanged fields
 * cause no new drawing.
 */
const getView = (state: RootState) => ({ ...getHome(state), lastLeagues: getLastLeagues(state) })

const connector = connect(getView, {
  forgetOldInvitations,
  keepLeagues,
  loadInitialStorageData,
  loadLeagueCards,
  loadPlayoffs,
  loadStories,
  resetLastError,
})

type OwnProps = Pick<ComponentProps<typeof HomeList>, 'griffonSessionId' | 'WatchCallToAction'>

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

export const BaseHomeScreen = ({ isFocused, lastLeagues, ...home }: Props) => {
  const { areAwaited, ...leagues } = useLeagues({ ...home, isFocused, lastLeagues })

  // Until the user's leagues have loaded, home shows them as they were stored on the device.
  const isFresh = !areAwaited && home.areLeaguesKnown && home.areSettingsKnown
  const { cards, isSignedIn, keepLeagues, registration } = home
  // Waits for fresh data, so that half-loaded leagues don't overwrite the complete ones kept
  // before.
  useEffect(() => {
    if (isFresh && isSignedIn) keepLeagues({ cards, registration })
  }, [cards, isFresh, isSignedIn, keepLeagues, registration])

  const hasStarted = useHasStarted()
  // This condition turns true again when the user returns to home; the next one depends on the
  // start alone, whatever the focus.
  useShown(hasStarted && isFocused, home.forgetOldInvitations)
  useShown(hasStarted, () => {
    home.loadInitialStorageData()
    Analytics.shared.trackView(trackingValues.view.home)
  })

  if (areAwaited && !lastLeagues) return <ScreenLoading />
  // Later spreads win: unless home is fresh, the kept leagues replace its fields, and the results
  // of useLeagues replace both. Spreading null adds nothing.
  return <HomeList {...home} {...(isFresh ? null : lastLeagues)} {...leagues} />
}

export const HomeScreen = withNavigationFocus(connector(BaseHomeScreen))

/*
 * Puts the draft controls, the user's own settings and the league's rules below each other in a
 * scrolling column, with the offline banner outside the scrolling part. The screen depends on the
 * draft room, and a league id in the draft state means that the room is open. Without one the
 * screen renders nothing and sends the user to the room instead.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { DraftOfflineBanner } from '../banners/DraftOfflineBanner'
import { draftPageView, useDraftPageView } from '../frame/draftPageView'
import { DraftControls } from './DraftControls'
import { DraftRules } from './DraftRules'
import { ManagerSettings } from './ManagerSettings'

/**
 * The outer function returns a function, so connect calls it once per mounted screen. This way
 * getPageView lasts across state changes and isn't shared between screens.
 */
const connector = connect(() => {
  const getPageView = keptView(draftPageView)
  return ({ draftState }: RootState) => ({
    isRoomOpen: Boolean(draftState.leagueId),
    pageView: getPageView(draftState, trackingValues.view.draftSettings),
  })
}, {})

type Props = ConnectedProps<typeof connector> & FocusProps

/** After a page reload, the draft room first has to connect again. */
const returnToRoom = () => {
  const { routes = [] } = NavigationService.getRootState()
  // If the room is among the routes, going back is enough. Otherwise there is no room to go back
  // to, and it takes the place of the settings.
  if (routes.some(({ name }) => name === NAVIGATORS.DRAFT_CLIENT)) {
    NavigationService.goBack(NAVIGATORS.DRAFT_SETTINGS)
  } else {
    NavigationService.replace(NAVIGATORS.DRAFT_CLIENT, { leagueId: '' })
  }
}

/** Opens above the draft room, which stays connected. Changes are applied without a save button. */
export const BaseDraftSettingsScreen = ({ isFocused, isRoomOpen, pageView }: Props) => {
  // Without a room the screen counts as out of focus, because the user is about to leave it.
  useDraftPageView(isFocused && isRoomOpen, pageView)
  useEffect(() => {
    // The navigators around the screen can't navigate before they are mounted.
    if (!isRoomOpen) queueMicrotask(returnToRoom)
  }, [isRoomOpen])
  // Stands after the hooks, because the effect has to run for the redirect even though nothing is
  // rendered.
  if (!isRoomOpen) return null
  return (
    <ScreenContainer>
      <ScreenContainer column containerStyle={styles.blocks} noPadding safeSides={false} scroll>
        <DraftControls />
        <ManagerSettings />
        <DraftRules />
      </ScreenContainer>
      <DraftOfflineBanner />
    </ScreenContainer>
  )
}

export const DraftSettingsScreen = withNavigationFocus(connector(BaseDraftSettingsScreen))

const styles = StyleSheet.create({ blocks: { gap: 8 } })

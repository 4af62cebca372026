/*
 * Holds what happens on presses in the dashboard, apart from the components, so that sections
 * share the targets and the tracking. Comparing and replacing players are tracked as actions
 * before the navigation starts; the other presses just navigate.
 */
import { Analytics } from '@/config/analytics/Analytics'
import { debouncedNavigate, debouncedPush } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'
import { type Addition, openAddition } from '../openAddition'
import type { Metric } from './metrics'

const { action, view } = trackingValues
const fromAnalytics = view.veloraDashboard

export const onPlayerComparePress = (playerId: string, selectedPlayerId: string) => {
  Analytics.shared.trackAction(action.veloraComparePlayers)
  debouncedNavigate(SCREENS.COMPARE_PLAYERS.KEY, { fromAnalytics, playerId, selectedPlayerId })
}

/**
 * Whatever isn't a plain "ADD" is tracked as a waiver claim. `fromScreen` tells the next screen
 * that the user came from the dashboard.
 */
export const onPlayerReplacePress = (addition: Addition, playerId: string) => {
  Analytics.shared.trackAction(
    addition === 'ADD' ? action.addPlayerAddPlayer : action.addPlayerPlaceWaiver,
  )
  openAddition(addition, { fromScreen: SCREENS.VELORA_DASHBOARD.KEY, playerId })
}

interface ClaimixList {
  readonly initialPositionId: string
  readonly initialSort?: Metric['sort']
}

/**
 * Pushed, unlike the other screens, so that a list with its own position and order can open on top
 * of an earlier one.
 */
export const onSeeAllPlayersPress = (list: ClaimixList) => debouncedPush(SCREENS.CLAIMIX.KEY, list)

export const onTradeMachinePress = () => debouncedNavigate(SCREENS.TRADE_MACHINE.KEY)

export const onLineupMethodPress = () => debouncedNavigate(SCREENS.LYNRIX.KEY)

export const onMockDraftPress = () =>
  debouncedNavigate(NAVIGATORS.MOCK_DRAFT, { screen: SCREENS.MOCK_DRAFT.KEY })

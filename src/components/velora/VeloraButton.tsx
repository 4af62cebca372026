/*
 * Shows a header button that opens the premium dashboard, or nothing if the feature is off. The
 * store's state decides whether the season is on, and only then is the dot for new advice mounted.
 * A press is first reported to analytics, if the page is known, and then navigates.
 */
import { useIsFocused } from '@react-navigation/native'
import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Analytics } from '@/config/analytics/Analytics'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_VELORA_DASHBOARD } from '@/config/features/features'
import { getLeagueSettings } from '@/domain/league/selectors'
import { isInSeason } from '@/domain/league/weeks'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useMinute } from '@/loading/useMinute'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { RootState } from '@/store/types'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { Button } from '../button/Button'
import { navBarStyles } from '../navBar/headerStyles'
import { VeloraLogo } from './VeloraLogo'
import { hasNewAdvice } from './weeklyDot'

/**
 * Runs again when the store's state changes, which is also when the feature flag is looked up
 * anew. The empty object at the end keeps `dispatch` out of the props.
 */
const connector = connect(({ gameState, leagueState, selectedState }: RootState) => {
  const leagueId = getSelectedLeagueId(selectedState)
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  return {
    inSeason: isInSeason({ leagueSettings, state: gameState.vuzazad }),
    isOffered: FeatureService.shared.isKeyEnabled(FEATURE_VELORA_DASHBOARD),
  }
}, {})

interface Props extends ConnectedProps<typeof connector> {
  /** The page with the button. Without it, presses aren't reported. */
  readonly fromAnalytics?: Partial<ViewTrackingData>
}

// The double space is part of the name in the analytics service.
const PRESS = {
  ...trackingValues.action.veloraHeaderButton,
  linkType: 'QOR Plus  Access Point',
}

/** A weekly dot that marks new advice. It is checked each minute while the screen is in view. */
const NewAdvice = () => {
  // These hooks sit in a component of their own, so the minute's updates don't render the whole
  // button again, and out of season they don't run at all.
  const now = useMinute(useIsFocused())
  return hasNewAdvice(new Date(now)) ? (
    <View style={navBarStyles.notification} testID="newAdvice" />
  ) : null
}

/** A header button for the premium tools. */
export const BaseVeloraButton = ({ fromAnalytics, inSeason, isOffered }: Props) => {
  if (!isOffered) return null

  const open = () => {
    // The page's data isn't added to this report. It goes to the dashboard as a parameter, which
    // is undefined if the page is unknown.
    if (fromAnalytics) Analytics.shared.trackAction(PRESS)
    NavigationService.navigate(NAVIGATORS.VELORA_DASHBOARD, {
      screen: SCREENS.VELORA_DASHBOARD.KEY,
      params: { fromAnalytics },
    })
  }
  return (
    <Button
      accessibilityHint="Navigate to the velora dashboard"
      accessibilityLabel="Velora Dashboard"
      onPress={open}
      velora
    >
      {inSeason ? <NewAdvice /> : null}
      <VeloraLogo accent />
    </Button>
  )
}

/**
 * Supplies `inSeason` and `isOffered`, so a header passes at most `fromAnalytics`.
 */
export const VeloraButton = connector(BaseVeloraButton)

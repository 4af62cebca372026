/*
 * Puts a TV button in a header for users in the US who have the watch feature. The store decides
 * whether it is drawn; a press is tracked and then opens the watch screen. The badge inside does
 * its own search for a live stream, which runs only while this button is mounted.
 */
import { useSelector } from 'react-redux'
import { Button } from '@/components/button/Button'
import {
  HEADER_ICON_COLOR_DARK,
  HEADER_ICON_COLOR_LIGHT,
  HEADER_ICON_SIZE,
} from '@/components/header/navigationStyles'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Analytics } from '@/config/analytics/Analytics'
import { getCountry } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_WATCH } from '@/config/features/features'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { WatchLiveCallToAction } from './WatchLiveCallToAction'

const openWatch = () => {
  // `linkType` comes after the spread, so it wins over one in the shared values.
  Analytics.shared.trackAction({
    ...trackingValues.action.watchLiveButton,
    linkType: 'QOR Plus Access Point',
  })
  NavigationService.navigate(NAVIGATORS.WATCH)
}

/**
 * Gives a boolean, so a change in the store renders the button again only if the answer changes.
 * The country is checked first, and the feature isn't looked up outside the US.
 */
const isOffered = ({ configState }: RootState) =>
  getCountry(configState) === 'US' && FeatureService.shared.isKeyEnabled(FEATURE_WATCH)

interface Props {
  /** Draws a dark icon, for light headers. */
  readonly dark?: boolean
}

/** Opens the watch screen from a header; a badge shows while a game or a show is live. */
export const WatchButton = ({ dark }: Props) => {
  // Leaving here also keeps the badge unmounted, so no games or streams are loaded for it. The
  // badge gets no text, which leaves it as "LIVE", and no `showBrivio`, so that channel is never
  // offered.
  if (!useSelector(isOffered)) return null
  return (
    <Button
      accessibilityLabel="Watch Live Games"
      nav
      onPress={openWatch}
      testID="NAVIGATOR_WATCH_BUTTON"
    >
      <Icon
        color={dark ? HEADER_ICON_COLOR_DARK : HEADER_ICON_COLOR_LIGHT}
        name={ICON_TYPES.VUZAZAD_TV}
        size={HEADER_ICON_SIZE}
      />
      <WatchLiveCallToAction />
    </Button>
  )
}

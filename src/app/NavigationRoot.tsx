/*
 * Sets up navigation for the whole app: the container with its theme, page titles and addresses,
 * and in it the root navigator. One reference to the container serves `NavigationService` and the
 * opening of addresses. Each change of the navigation state passes through `onStateChange`, which
 * reports it to page tracking. Push notifications and deep links are added around the component by
 * wrappers.
 */
import {
  DefaultTheme,
  type NavigationState,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native'
import { COLORS } from '@/components/theme/colors'
import { NavigationService } from '@/navigation/NavigationService'
import { setIsNavigating } from '@/navigation/navigationFunctions'
import { noteViewChange } from '@/platform/system/viewChanges'
import { NavigationContainer } from '@/platform/views/navigationContainer'
import inAppMessages from '@/tracking/inAppMessages'
import { trackNavigationStateChange } from '@/tracking/pageTracking'
import { pathDictionary } from '@/tracking/pathDictionary'
import { compose } from '@/util/compose'
import { useAddresses } from './deepLinks/addresses'
import { DrawableScreens, useOpenAddress } from './deepLinks/useOpenAddress'
import { vuzazadDeepLinks } from './deepLinks/vuzazadDeepLinks'
import { withDeepLinkHandling } from './deepLinks/withDeepLinkHandling'
import { RootStackNavigator } from './navigators/RootStackNavigator'
import { pushOpened } from './pushOpened'
import { withSeasonMoments } from './season/withSeasonMoments'
import { withPushNotificationListeners } from './withPushNotificationListeners'

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.WESTAR, primary: COLORS.CERULEAN },
}

const pageTitle = {
  // With the title `Teams` this gives `Teams · QOR Razedod`. A missing or empty title leaves the
  // name alone, without the dot.
  formatter: (options: { title?: string } | undefined) =>
    options?.title ? `${options.title} · QOR Razedod` : 'QOR Razedod',
}

/**
 * Runs after a navigation has changed the state, which is why the flag can be cleared here.
 */
const onStateChange = (currentState: NavigationState | undefined) => {
  setIsNavigating(false)
  noteViewChange()
  trackNavigationStateChange({ currentState, pathDictionary, useRecomputedPropertiesCheck: true })
}

/**
 * Wrapped at module level: a component made during a draw would be a new type each time, and React
 * would mount all screens anew and lose their state.
 */
const Screens = withSeasonMoments(RootStackNavigator)

// One element for all draws, so that another league doesn't draw all screens again.
const screens = <Screens />

const Navigation = () => {
  // The navigator is handed to `NavigationService` only in `onReady`, because the reference can't
  // navigate before the container is ready.
  const reference = useNavigationContainerRef<ParamListBase>()
  return (
    <NavigationContainer
      addresses={useAddresses()}
      documentTitle={pageTitle}
      navigationInChildEnabled
      onReady={() => NavigationService.setTopLevelNavigator(reference)}
      onStateChange={onStateChange}
      ref={reference}
      theme={theme}
    >
      <DrawableScreens value={useOpenAddress(reference)}>{screens}</DrawableScreens>
    </NavigationContainer>
  )
}

const listensToPushes = withPushNotificationListeners({
  inAppPushClicked: inAppMessages.inAppPushOpened,
  lifecycleHandlers: inAppMessages,
  pushOpened,
})

export const NavigationRoot = compose(
  listensToPushes<object>,
  withDeepLinkHandling(vuzazadDeepLinks)<object>,
)(Navigation)

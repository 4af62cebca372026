/*
 * Gives the watch screen its own stack, with a dark header that holds a settings button on the
 * left and a close button on the right. The feature switch is read on each draw. While it is off,
 * the navigator draws nothing and leaves through the same `close` that the button uses.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderButton } from '@/components/header/HeaderButton'
import { HEADER_ICON_COLOR_LIGHT } from '@/components/header/navigationStyles'
import { stackHeader } from '@/components/header/stackHeader'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_WATCH } from '@/config/features/features'
import { useLanguage } from '@/i18n/useLanguage'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, type ScreenIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { WatchScreen } from './WatchScreen'

/**
 * Created once, outside the component: a stack made while drawing would be a new component type
 * each time, and React would mount its screens again and lose their state. The same holds for
 * `screens` below.
 */
const Stack = createStackNavigatorWithErrorBoundary()

const button = { color: HEADER_ICON_COLOR_LIGHT, dark: true }

const SettingsButton = () => (
  <HeaderButton
    {...button}
    accessibilityHint="Opens the settings"
    accessibilityLabel="Settings"
    icon={ICON_TYPES.SETTINGS_FILL}
    onPress={() => NavigationService.navigate(NAVIGATORS.SETTINGS)}
  />
)

const close = () => NavigationService.goBack(NAVIGATORS.WATCH)

const CloseButton = () => (
  <HeaderButton
    {...button}
    accessibilityHint="Navigate to the previous screen"
    accessibilityLabel="Go back"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={close}
  />
)

const screens = withRouteParams<ScreenIn<typeof NAVIGATORS.WATCH>>({ watch: WatchScreen })

/** The watch screen, which covers the rest of the app. */
export const WatchStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  const isOn = FeatureService.shared.isKeyEnabled(FEATURE_WATCH)
  // A link can open this screen even while the feature is off.
  useShown(!isOn, close)
  // Stands after the hooks, so `useShown` can still close the navigator. Drawing nothing keeps
  // `WatchScreen` from mounting, so its location request and loads don't start in the meantime.
  if (!isOn) return null
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top, { dark: true }),
        headerLeft: SettingsButton,
        headerRight: CloseButton,
        title: titleOfRoute(route),
      })}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen component={component} key={name} name={name} />
      ))}
    </Stack.Navigator>
  )
}

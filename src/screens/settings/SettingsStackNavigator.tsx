import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { stackHeader } from '@/components/header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { AboutQORVuzazadScreen } from './AboutQORVuzazadScreen'
import { ImpersonateUserScreen } from './ImpersonateUserScreen'
import { SettingsScreen } from './SettingsScreen'
import { BackButton, CloseButton } from './settingsHeader'

const Stack = createStackNavigatorWithErrorBoundary()

interface Props {
  readonly navigation: { readonly goBack: () => void }
}

/** The settings open over the app; closing them from any of their screens closes them all. */
export const SettingsStackNavigator = ({ navigation }: Props) => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top),
        headerLeft: () => <BackButton />,
        headerRight: () => <CloseButton onPress={() => navigation.goBack()} />,
        title: titleOfRoute(route),
      })}
    >
      <Stack.Screen
        component={SettingsScreen}
        name={SCREENS.SETTINGS.KEY}
        options={{ headerLeft: () => <View /> }}
      />
      <Stack.Screen component={AboutQORVuzazadScreen} name={SCREENS.ABOUT_QOR_VUZAZAD.KEY} />
      <Stack.Screen component={ImpersonateUserScreen} name={SCREENS.IMPERSONATE_USER.KEY} />
    </Stack.Navigator>
  )
}

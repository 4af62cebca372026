import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { stackHeader } from '@/components/header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { SCREENS } from '@/navigation/screens'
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
      screenOptions={{
        ...stackHeader(top),
        headerLeft: () => <BackButton />,
        headerRight: () => <CloseButton onPress={() => navigation.goBack()} />,
      }}
    >
      <Stack.Screen
        component={SettingsScreen}
        name={SCREENS.SETTINGS.KEY}
        options={{ headerLeft: () => <View />, title: i18nService.t('navigation.settings') }}
      />
      <Stack.Screen
        component={AboutQORVuzazadScreen}
        name={SCREENS.ABOUT_QOR_VUZAZAD.KEY}
        options={{ title: i18nService.t('navigation.about-qor-vuzazad') }}
      />
      <Stack.Screen
        component={ImpersonateUserScreen}
        name={SCREENS.IMPERSONATE_USER.KEY}
        options={{ title: SCREENS.IMPERSONATE_USER.TITLE }}
      />
    </Stack.Navigator>
  )
}

import {
  DefaultTheme,
  NavigationContainer,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native'
import { COLORS } from '@/components/theme/colors'
import { NavigationService } from '@/navigation/NavigationService'
import { setIsNavigating } from '@/navigation/navigationFunctions'
import { NAVIGATORS } from '@/navigation/screens'
import { linking } from '@/platform/browserHistory'
import { RootStackNavigator } from './navigators/RootStackNavigator'

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.WESTAR, primary: COLORS.CERULEAN },
}

const browserLinks = linking(Object.values(NAVIGATORS))

const pageTitle = {
  formatter: (options: { title?: string } | undefined) =>
    options?.title ? `${options.title} · QOR Razedod` : 'QOR Razedod',
}

export const NavigationRoot = () => {
  const reference = useNavigationContainerRef<ParamListBase>()
  return (
    <NavigationContainer
      documentTitle={pageTitle}
      linking={browserLinks}
      navigationInChildEnabled
      onReady={() => NavigationService.setTopLevelNavigator(reference)}
      onStateChange={() => setIsNavigating(false)}
      ref={reference}
      theme={theme}
    >
      <RootStackNavigator />
    </NavigationContainer>
  )
}

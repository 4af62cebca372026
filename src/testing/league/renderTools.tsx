/*
 * Renders the commissioner's tools with the given editor on top, inside the store, navigation and
 * safe area providers. The initial state puts the main tools screen underneath, so that the editor
 * has a screen to go back to. Once ready, the container is handed to `NavigationService`.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { render } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { CommissionerToolsStackNavigator } from '@/screens/commissioner/CommissionerToolsStackNavigator'
import type { AppStore } from '@/store/getStore'

/**
 * With measurements given up front, the safe area provider draws its children at once instead of
 * waiting for native ones.
 */
const PHONE = {
  frame: { height: 915, width: 412, x: 0, y: 0 },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
}

/** Opens an editor of the commissioner’s tools, for the selected league. */
export const renderTools = (store: AppStore, route: string) => {
  const container = createNavigationContainerRef()
  return render(
    <SafeAreaProvider initialMetrics={PHONE}>
      <Provider store={store}>
        <NavigationContainer
          initialState={{ routes: [{ name: SCREENS.COMMISSIONER_TOOLS.KEY }, { name: route }] }}
          onReady={() => NavigationService.setTopLevelNavigator(container)}
          ref={container}
        >
          <CommissionerToolsStackNavigator />
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>,
  )
}

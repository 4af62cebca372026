import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { Alerts } from '@/components/alerts/Alerts'
import { LayoutProvider } from '@/components/layout/LayoutProvider'
import { AccountPageHost } from '@/platform/accountPageHost'
import { DialogHost } from '@/platform/dialogHost'
import { getStore } from '@/store/getStore'
import { PersistenceGate } from '@/store/persistenceGate'
import { FontGate } from './FontGate'
import { followConnection } from './followConnection'
import { NavigationRoot } from './NavigationRoot'
import { SplashScreen } from './splash/SplashScreen'

followConnection()

export const App = () => (
  <Provider store={getStore()}>
    <PersistenceGate store={getStore()}>
      <FontGate>
        <SafeAreaProvider>
          <LayoutProvider>
            <SplashScreen>
              <NavigationRoot />
              <Alerts />
            </SplashScreen>
            <AccountPageHost />
            <DialogHost />
          </LayoutProvider>
        </SafeAreaProvider>
      </FontGate>
    </PersistenceGate>
  </Provider>
)

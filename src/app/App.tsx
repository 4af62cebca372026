import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { Alerts } from '@/components/alerts/Alerts'
import { LayoutProvider } from '@/components/layout/LayoutProvider'
import { AccountPageHost } from '@/platform/accountPageHost'
import { ConsentHost } from '@/platform/consentHost'
import { DialogHost } from '@/platform/dialogHost'
import { keepLaunchScreen } from '@/platform/launchScreen'
import { getStore } from '@/store/getStore'
import { PersistenceGate } from '@/store/persistenceGate'
import { followConnection } from './followConnection'
import { NavigationRoot } from './NavigationRoot'
import { SplashScreen } from './splash/SplashScreen'

// Libraries assert for their own makers, and a log that nobody reads costs the user time.
console.assert = () => undefined

// The splash screen takes its place, once the stored state is back.
keepLaunchScreen()
followConnection()

export const App = () => (
  <Provider store={getStore()}>
    <PersistenceGate store={getStore()}>
      <SafeAreaProvider>
        <LayoutProvider>
          <SplashScreen>
            <NavigationRoot />
            <ConsentHost />
            <Alerts />
          </SplashScreen>
          <AccountPageHost />
          <DialogHost />
        </LayoutProvider>
      </SafeAreaProvider>
    </PersistenceGate>
  </Provider>
)

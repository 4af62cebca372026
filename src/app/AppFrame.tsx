import type { PropsWithChildren } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { Alerts } from '@/components/alerts/Alerts'
import { LayoutProvider } from '@/components/layout/LayoutProvider'
import { AccountPageHost } from '@/platform/accountPageHost'
import { DialogHost } from '@/platform/dialogHost'
import { getStore } from '@/store/getStore'
import { PersistenceGate } from '@/store/persistenceGate'
import { SplashScreen } from './splash/SplashScreen'

/** What every view needs around it: the store, the layout, start-up and the hosts of what pops up. */
export const AppFrame = ({ children }: PropsWithChildren) => (
  <Provider store={getStore()}>
    <PersistenceGate store={getStore()}>
      <SafeAreaProvider>
        <LayoutProvider>
          <SplashScreen>
            {children}
            <Alerts />
          </SplashScreen>
          <AccountPageHost />
          <DialogHost />
        </LayoutProvider>
      </SafeAreaProvider>
    </PersistenceGate>
  </Provider>
)

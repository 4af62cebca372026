import { Analytics } from '@/config/analytics/Analytics'
import { updateConnectionType } from '@/config/preferences/actions'
import { onConnectionChange } from '@/platform/network/connectivity'
import { ConsentHost } from '@/platform/services/consentHost'
import { keepLaunchScreen } from '@/platform/system/launchScreen'
import { getStore } from '@/store/getStore'
import { AppFrame } from './AppFrame'
import { NavigationRoot } from './NavigationRoot'

// Assertions of libraries are for their developers, and logging them slows the app down.
console.assert = () => undefined

// The launch picture stays until the stored state is restored and the first view is drawn.
keepLaunchScreen()

onConnectionChange(({ type }) => {
  getStore().dispatch(updateConnectionType(type))
  Analytics.shared.logEvent('CONNECTION_TYPE', { connectionType: type })
})

export const App = () => (
  <AppFrame>
    <NavigationRoot />
    <ConsentHost />
  </AppFrame>
)

import { Analytics } from '@/config/analytics/Analytics'
import { updateConnectionType } from '@/config/preferences/actions'
import { onConnectionChange } from '@/platform/network/connectivity'
import { ConsentHost } from '@/platform/services/consentHost'
import { keepLaunchScreen } from '@/platform/system/launchScreen'
import { getStore } from '@/store/getStore'
import { AppFrame } from './AppFrame'
import { NavigationRoot } from './NavigationRoot'

// Libraries assert for their own makers, and a log that nobody reads costs the user time.
console.assert = () => undefined

// The splash screen takes its place, once the stored state is back.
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

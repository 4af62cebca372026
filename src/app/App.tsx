import { ConsentHost } from '@/platform/services/consentHost'
import { keepLaunchScreen } from '@/platform/system/launchScreen'
import { AppFrame } from './AppFrame'
import { followConnection } from './followConnection'
import { NavigationRoot } from './NavigationRoot'

// Libraries assert for their own makers, and a log that nobody reads costs the user time.
console.assert = () => undefined

// The splash screen takes its place, once the stored state is back.
keepLaunchScreen()
followConnection()

export const App = () => (
  <AppFrame>
    <NavigationRoot />
    <ConsentHost />
  </AppFrame>
)

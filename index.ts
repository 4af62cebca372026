// Has to be imported before React Native.
import '@/platform/system/idleLimit'
// Has to be imported before all modules with styles.
import '@/platform/views/styleSheets'
import { registerRootComponent } from 'expo'
import { App } from '@/app/App'

if (__DEV__ && process.env.EXPO_OS === 'web') require('@/app/showFaults')

registerRootComponent(App)

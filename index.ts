// Has to be imported before React Native.
import '@/platform/system/idleLimit'
// Has to be imported before all modules with styles.
import '@/platform/views/styleSheets'
// Has to be imported before the app, because it prepares the device for Expo's modules.
import '@/platform/system/startApp'
import { App } from '@/app/App'
import { startApp } from '@/platform/system/startApp'

if (__DEV__ && process.env.EXPO_OS === 'web') require('@/app/showFaults')

startApp(App)

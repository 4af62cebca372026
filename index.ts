// Before the toolkit is read.
import '@/platform/system/idleLimit'
// Before any other module makes styles.
import '@/platform/views/styleSheets'
import { registerRootComponent } from 'expo'
import { App } from '@/app/App'

registerRootComponent(App)

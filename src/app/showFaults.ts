// While the app is being developed, errors show on the page. Pressing one shows its file and line.
// Once the file is mended, the page draws again.
import { resetLastError } from '@/store/errorSlice'
import { getStore } from '@/store/getStore'

interface Builds {
  readonly addListener: (event: 'devLoadingView:showMessage', listener: () => void) => void
}

// These modules can't be imported, since their source doesn't pass our compiler's checks.
const { setupLogBox }: { setupLogBox: () => void } = require('@expo/log-box/lib')
const LogBox: { clearAllLogs: () => void } = require('@expo/log-box/src/LogBox').default
const builds: Builds = require('expo/src/devLoadingViewEmitter')

declare global {
  /** Expo calls this when a changed file arrives. */
  var __expo_dev_resetErrors: () => void
}

/** In ms. React draws a changed file within this time. */
const REDRAWN_AFTER = 200

setupLogBox()

// The log box shows the first line of this stack. React's own begins with the parent component, so
// it is ignored when the log box sets it.
Object.defineProperty(Error.prototype, 'componentStack', {
  get(this: Error) {
    return this.stack
  },
  set: () => undefined,
})

// Each build reports its own errors, so the old ones go when it begins. Expo would keep them until a
// changed file arrives, and none does if a mistake has only been taken back.
builds.addListener('devLoadingView:showMessage', () => LogBox.clearAllLogs())

globalThis.__expo_dev_resetErrors = () => {
  setTimeout(() => getStore().dispatch(resetLastError()), REDRAWN_AFTER)
}

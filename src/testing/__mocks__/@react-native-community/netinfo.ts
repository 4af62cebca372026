/**
 * One fixed state answers both a direct query and a listener, which hears it once, while
 * subscribing.
 */
const state = { details: null, isConnected: true, type: 'wifi' }

// The device is online.
export const configure = () => undefined
export const fetch = async () => state
export const addEventListener = (listener: (present: typeof state) => void) => {
  listener(state)
  return () => undefined
}

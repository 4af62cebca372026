import type { fullWindow as OfAndroid } from './fullWindow'

/** Uses the browser's full-screen mode. */
export const fullWindow: typeof OfAndroid = {
  enter() {
    // Browsers only allow this after a press, not after a rotation.
    document.documentElement.requestFullscreen?.().catch(() => undefined)
  },

  leave() {
    if (document.fullscreenElement) document.exitFullscreen()
  },

  onLeft(listener) {
    const follow = () => {
      if (!document.fullscreenElement) listener()
    }
    document.addEventListener('fullscreenchange', follow)
    return () => document.removeEventListener('fullscreenchange', follow)
  },
}

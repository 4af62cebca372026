import type { fullWindow as OfAndroid } from './fullWindow'

/** Gives the page the whole screen, without the browser around it. */
export const fullWindow: typeof OfAndroid = {
  enter() {
    // Only a press may ask for it; a phone that was turned keeps the browser around the page.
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

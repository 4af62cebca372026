import type { Playback } from './Playback'

/**
 * Opens or closes the player's drawer when a screen changes `showDrawer` in the store. The drawer
 * closes with the player.
 */
export const followDrawer = (playback: Playback): (() => void) => {
  const store = playback.host.nowPlayingStore
  let wasOpen = false
  const ending = store?.subscribe(() => {
    const { showDrawer = false } = store.getVideoState()
    if (showDrawer === wasOpen) return
    wasOpen = showDrawer
    playback.change({ showDrawer })
    playback.controls?.scheduleHideControls()
  })
  return () => {
    if (wasOpen) store?.updateVideoState({ showDrawer: false })
    ending?.()
  }
}

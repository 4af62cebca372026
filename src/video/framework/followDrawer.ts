import type { Playback } from './Playback'

/** Whoever fills a player's drawer opens and closes it, too; it is shut when the player goes. */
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

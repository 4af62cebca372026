import { deviceVolume, onDeviceVolumeChange } from '@/platform/system/deviceVolume'
import { EVENTS } from './events'
import type { Playback } from './Playback'

/**
 * When the device's volume is 0, the player counts as muted, and the volume keys unmute it. The
 * muting isn't saved for the next video, when the device may be loud again.
 */
export const followDeviceVolume = (playback: Playback): (() => void) => {
  let isFollowed = true
  const follow = (volume: number | undefined) => {
    if (!isFollowed || volume === undefined) return
    const { controlsStore, eventEmitter, host, state } = playback
    // A television has its own volume.
    if (host.casting) return
    if (volume === 0) eventEmitter.emit({ type: EVENTS.CONTROLS.MUTE })
    else if (state.muted) controlsStore.setMuted(false, true).catch(() => undefined)
  }
  deviceVolume().then((volume) => volume === 0 && follow(volume))
  const stop = onDeviceVolumeChange(follow)
  return () => {
    isFollowed = false
    stop()
  }
}

import { onForegroundChange } from '@/platform/system/appState'
import { deviceVolume, onDeviceVolumeChange } from '@/platform/system/deviceVolume'
import { EVENTS } from './events'
import type { Playback } from './Playback'

/**
 * When the device's volume is 0, the player counts as muted, and the volume keys unmute it. The
 * muting isn't saved for the next video, when the device may be loud again.
 */
export const followDeviceVolume = (playback: Playback): (() => void) => {
  let isFollowed = true
  /** Whether the player is muted because of volume 0, and not by the user. */
  let isSilenced = false
  const follow = (volume: number | undefined) => {
    if (!isFollowed || volume === undefined) return
    const { controlsStore, eventEmitter, host, state } = playback
    // A television has its own volume.
    if (host.casting) return
    if (volume === 0) {
      isSilenced ||= !state.muted
      eventEmitter.emit({ type: EVENTS.CONTROLS.MUTE })
    } else if (state.muted) controlsStore.setMuted(false, true).catch(() => undefined)
  }
  const followSilence = () => deviceVolume().then((volume) => volume === 0 && follow(volume))
  followSilence()
  const endings = [
    onDeviceVolumeChange(follow),
    playback.subscribe(() => {
      isSilenced &&= playback.state.muted
    }),
    // Android reports no volume changes to an app in the background. The player is unmuted there,
    // so that raising the volume gives sound.
    onForegroundChange((isInFront) => {
      const { eventEmitter, host } = playback
      if (isInFront) followSilence()
      else if (isSilenced && !host.casting) eventEmitter.emit({ type: EVENTS.CONTROLS.UNMUTE })
    }),
  ]
  return () => {
    isFollowed = false
    for (const end of endings) end()
  }
}

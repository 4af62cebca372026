import { holdsWholeApp } from '@/platform/video/smallWindow'
import { EVENTS } from './events'
import type { Playback } from './Playback'

/**
 * Resumes a video when the user returns to the app, unless it was paused before. Ads always resume,
 * and so does every video when picture-in-picture opens.
 */
export class BackgroundPause {
  /** The video was paused when the user left the app, or in picture-in-picture. */
  wasPaused = false
  /** The player closes as soon as picture-in-picture does. */
  private closesWithWindow = false
  private wasFullscreen = false
  private isPiPEnabled = false

  constructor(private readonly playback: Playback) {}

  /** Called when a video loads or continues. */
  forget(): void {
    this.wasPaused = false
    this.closesWithWindow = false
  }

  /** On Android, an app can't end picture-in-picture: the player stays open until the user does. */
  closePlayer(): void {
    this.closesWithWindow = holdsWholeApp && this.isPiPEnabled
    if (!this.closesWithWindow) this.playback.close()
  }

  followApp(appState: string): void {
    const { host, state } = this.playback
    if (appState === state.appState) return
    if (!state.playing) this.wasPaused = true
    this.playback.change({ appState })
    if (appState !== 'active') return
    // Leaving the app doesn't pause audio, or a video on a television.
    if (!host.audio && !host.casting) this.takeUp(state)
    if (this.wasFullscreen) {
      this.wasFullscreen = false
      this.playback.applyFullscreen(true)
    }
    if (state.adShowing) this.playback.resume()
  }

  /**
   * Follows picture-in-picture, which the device can open and close as well. The player's library
   * doesn't tell when the screen is unlocked, so a video that the lock has paused stays paused.
   */
  followWindow(): void {
    const { isPiPEnabled = false } = this.playback.videoState()
    if (isPiPEnabled === this.isPiPEnabled) return
    this.isPiPEnabled = isPiPEnabled
    this.playback.eventEmitter.emit({
      data: { pipState: isPiPEnabled },
      type: EVENTS.CONTROLS.PIP_SWITCH,
    })
    if (!isPiPEnabled) {
      if (this.closesWithWindow) this.playback.close()
      return
    }
    this.wasFullscreen = this.playback.state.fullscreen
    this.playback.resume()
    this.playback.change({ controlsVisible: false })
  }

  private takeUp({ adShowing, playing }: Playback['state']): void {
    const { engine, host } = this.playback
    if (adShowing || !this.wasPaused) {
      engine?.resume()
      return
    }
    if (!playing || (host.live && !host.enableLiveStop)) return
    engine?.pause()
    this.playback.change({ playing: false })
    this.wasPaused = false
  }
}

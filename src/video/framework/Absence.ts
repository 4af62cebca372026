import { EVENTS } from './events'
import type { Playback } from './Playback'

/** What becomes of a video while its viewer is in another app, or has it in a small window there. */
export class Absence {
  /** Nothing was to be heard when the app went away, so nothing is when it comes back. */
  wasPaused = false
  private wasFullscreen = false
  private isPiPEnabled = false

  constructor(private readonly playback: Playback) {}

  followApp(appState: string): void {
    const { host, state } = this.playback
    if (appState === state.appState) return
    if (!state.playing) this.wasPaused = true
    this.playback.change({ appState })
    if (appState !== 'active') return
    // What plays on a television hasn't been left.
    if (!host.audio && !host.casting) this.takeUp(state)
    if (this.wasFullscreen) {
      this.wasFullscreen = false
      this.playback.applyFullscreen(true)
    }
    if (state.adShowing) this.playback.resume()
  }

  /** The small window opens and closes by itself, too. */
  followWindow(): void {
    const { isPiPEnabled = false } = this.playback.videoState()
    if (isPiPEnabled === this.isPiPEnabled) return
    this.isPiPEnabled = isPiPEnabled
    this.playback.eventEmitter.emit({
      data: { pipState: isPiPEnabled },
      type: EVENTS.CONTROLS.PIP_SWITCH,
    })
    if (!isPiPEnabled) return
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

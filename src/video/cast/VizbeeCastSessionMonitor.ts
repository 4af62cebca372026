import { casting } from '@/platform/services/casting'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { logCast } from './logCast'

const CONNECTED = 'CONNECTED'

/** Tells a player whether its videos go to another screen, and to which. */
export class VizbeeCastSessionMonitor {
  private end: (() => void) | undefined
  private state = ''

  constructor(private readonly nowPlayingStore: NowPlayingStoreInstance) {}

  start(): void {
    const caster = casting.caster()
    if (!caster || this.end) return
    this.end = caster.onSessionState((state) => this.follow(state))
    caster.getSessionState().then(
      (state) => this.follow(state),
      () => logCast('The state of the session is unknown'),
    )
  }

  stop(): void {
    this.end?.()
    this.end = undefined
  }

  private async follow(state: string): Promise<void> {
    if (!this.end) return
    this.state = state
    if (state !== CONNECTED) {
      this.nowPlayingStore.updateVideoState({ casting: false, castingTo: '' })
      return
    }
    const castingTo = await casting
      .caster()
      ?.getConnectedDevice()
      .catch(() => 'TV')
    // Meanwhile the session may have ended, and nobody would play the video.
    if (!this.end || this.state !== CONNECTED) return
    this.nowPlayingStore.smartPromptCount = 0
    this.nowPlayingStore.updateVideoState({ casting: true, castingTo: castingTo ?? '' })
  }
}

/*
 * Copies the state of the casting session into `nowPlayingStore`. Between `start` and `stop`, each
 * change of state is followed: a connection is written once the device's name is known, any other
 * state at once.
 */
import { type Caster, caster as platformCaster } from '@/platform/services/casting/caster'
import { isTelevision } from '@/platform/system/device'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { Logger } from './VizbeeLogger'

const CONNECTED = 'CONNECTED'

/** Tells `nowPlayingStore` whether videos play on a television, and on which. */
export class VizbeeCastSessionMonitor {
  /**
   * Set while monitoring; `follow` does nothing without it.
   */
  private end: (() => void) | undefined
  private state = ''

  constructor(
    private readonly nowPlayingStore: NowPlayingStoreInstance,
    private readonly caster: Pick<
      Caster,
      'getConnectedDevice' | 'getSession' | 'onSessionState'
    > = platformCaster,
  ) {}

  start(): void {
    if (isTelevision || this.end) return
    // Must be assigned before `follow` runs below, or the current state would be dropped.
    this.end = this.caster.onSessionState((state) => this.follow(state))
    this.follow(this.caster.getSession().state)
  }

  stop(): void {
    this.end?.()
    this.end = undefined
  }

  private async follow(state: string): Promise<void> {
    if (!this.end || state === this.state) return
    Logger.info(`VizbeeCastSessionMonitor - session state=${state}`)
    this.state = state
    if (state !== CONNECTED) {
      this.nowPlayingStore.updateVideoState({ casting: false, castingTo: '' })
      return
    }
    // Without a name the video still counts as casting, to a plain "TV".
    const castingTo = await this.caster.getConnectedDevice().catch(() => {
      Logger.warn('VizbeeCastSessionMonitor - Failed to get the connected device')
      return 'TV'
    })
    // The session may have ended in the meantime.
    if (!this.end || this.state !== CONNECTED) return
    // Counting starts again: with a frequency of 3, three videos load before the next prompt.
    this.nowPlayingStore.smartPromptCount = 0
    this.nowPlayingStore.updateVideoState({ casting: true, castingTo })
  }
}

import { type Caster, caster as platformCaster } from '@/platform/services/casting/caster'
import { isTelevision } from '@/platform/system/device'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { Logger } from './VizbeeLogger'

interface Settings {
  readonly enable?: boolean | undefined
  /** Number of videos between two prompts. */
  readonly frequency?: number | undefined
}

const FREQUENCY = 3

/** No prompt appears in these states: there is no device, or the user is already casting. */
const SILENT_STATES = ['CONNECTED', 'CONNECTING', 'NO_DEVICES_AVAILABLE']

/** Every few videos, asks whether the user wants to watch on a television. */
export class VizbeeSmartPrompt {
  constructor(
    private readonly nowPlayingStore: NowPlayingStoreInstance,
    private readonly offer: () => void,
    private readonly caster: Pick<Caster, 'getSessionState'> = platformCaster,
  ) {}

  /** Called for each video that loads. The play service sets the frequency, and may change it. */
  async show({ enable = true, frequency = FREQUENCY }: Settings): Promise<void> {
    if (isTelevision || !enable) {
      Logger.info(
        `VizbeeSmartPrompt::show - NOT invoking smart prompt, enable=${enable}, isTelevision=${isTelevision}`,
      )
      return
    }
    const state = await this.caster.getSessionState().catch(() => undefined)
    if (state === undefined) {
      Logger.warn('VizbeeSmartPrompt::show - Failed to get Vizbee sessionState')
      return
    }
    if (SILENT_STATES.includes(state)) {
      Logger.info(`VizbeeSmartPrompt::show - NOT invoking smart prompt, session state=${state}`)
      return
    }
    const store = this.nowPlayingStore
    // `>=`, because the frequency may have become smaller than the count.
    if (store.smartPromptCount < 0 || store.smartPromptCount >= frequency) {
      Logger.info('VizbeeSmartPrompt::show - invoking smart prompt')
      store.smartPromptCount = 0
      this.offer()
      return
    }
    Logger.info(
      `VizbeeSmartPrompt::show - frequency not met, smartPromptCount=${store.smartPromptCount}`,
    )
    store.smartPromptCount += 1
  }
}

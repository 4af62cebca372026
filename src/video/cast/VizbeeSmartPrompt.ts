import { casting } from '@/platform/services/casting'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { logCast } from './logCast'

interface Settings {
  readonly enable?: boolean | undefined
  /** How many videos pass between two prompts. */
  readonly frequency?: number | undefined
}

const FREQUENCY = 3

/** Nobody is to be asked while there is nothing to cast to, or while he casts. */
const SILENT_STATES = ['CONNECTED', 'CONNECTING', 'NO_DEVICES_AVAILABLE']

/** Asks now and then whether the user would rather watch on a television. */
export class VizbeeSmartPrompt {
  constructor(private readonly nowPlayingStore: NowPlayingStoreInstance) {}

  /** For each video that loads. The play service sets how often, and may change it. */
  async show({ enable = true, frequency = FREQUENCY }: Settings): Promise<void> {
    const caster = casting.caster()
    if (!caster || !enable) return
    const state = await caster.getSessionState().catch(() => undefined)
    if (state === undefined || SILENT_STATES.includes(state)) {
      logCast(`No prompt: the session is ${state ?? 'unknown'}`)
      return
    }
    const store = this.nowPlayingStore
    const isFirst = store.smartPromptCount < 0
    if (isFirst || store.smartPromptCount >= frequency) {
      store.smartPromptCount = 0
      caster.showSmartPrompt()
    } else {
      store.smartPromptCount += 1
    }
  }
}

import { getGUID } from '@/auth/cachedGuid'
import { leagueSite, setting } from '@/config/environment/hosts'
import { type AdNonces, createAdNonces } from '@/platform/services/adNonces'
import { windowSize } from '@/platform/system/device'
import { timeout } from '@/util/coordination'
import { PLAYER_NAME, PLAYER_VERSIONS } from '../services/playerVersions'
import type { AdConfig } from './adConfig'

interface Playing {
  readonly adConfig?: AdConfig | undefined
  readonly adWillAutoPlay: boolean
  readonly adWillPlayMuted: boolean
}

/** In ms; after that the stream starts without a nonce. */
const PATIENCE = 2000

const createRequest = ({ adConfig, ...playing }: Playing) => {
  const { descriptionUrl, url } = adConfig?.preroll ?? {}
  const { height, width } = windowSize()
  return {
    ...playing,
    continuousPlayback: true,
    descriptionUrl: descriptionUrl || leagueSite,
    iconsSupported: true,
    playerType: PLAYER_NAME,
    playerVersion: PLAYER_VERSIONS.theoPlayer,
    ppid: setting('AD_PUBLISHER_ID'),
    sessionId: getGUID(),
    supportedApiFrameworks: '',
    url,
    videoHeight: height,
    videoWidth: width,
  }
}

/** Proves to the ad service that a person is watching, with a nonce in the request for a stream. */
export class PALConnector {
  constructor(private readonly adapter: AdNonces | undefined = createAdNonces()) {}

  get nonceManager(): unknown {
    return this.adapter?.nonceManager
  }

  /** `undefined` if the service is missing, fails or doesn't answer within `PATIENCE`. */
  async getNonce(playing: Playing): Promise<string | undefined> {
    const { adapter } = this
    if (!adapter) return undefined
    const nonce = adapter.init(createRequest(playing)).then(() => adapter.requestNonce())
    return timeout(nonce, PATIENCE).catch(() => undefined)
  }

  sendAdTouch(): void {
    this.adapter?.sendAdTouch()
  }

  sendPlaybackEnd(): void {
    this.adapter?.sendPlaybackEnd()
  }

  sendPlaybackStart(): void {
    this.adapter?.sendPlaybackStart()
  }

  destroy(): void {
    this.adapter?.destroy()
  }
}

import {
  connectMeasuring,
  type MeasuringConnector,
  type MeasuringName,
} from '@/platform/services/playbackMeasuring'
import { findStreamDeliverer } from '@/platform/services/streamDeliverer'
import { getMediaFileExtension } from '@/platform/video/mediaFile'
import type { Data, LoadRequest } from '../engines/engine'
import type { Playback } from '../framework/Playback'
import { CONVIVA_CORE_FIELDS } from './connectorMetadata'
import { followPlaying } from './followPlaying'
import type { MeasuredServices, Viewer } from './measuredServices'
import { describeForNative, describeProgramForNative } from './nativeMeasurement'
import { describeForPages } from './pageMeasurement'
import { describeForTheo, describeProgramForTheo } from './theoMeasurement'

interface Player extends Viewer {
  readonly enableTheoPlayer?: boolean | undefined
}

const NAMES: readonly MeasuringName[] = [
  'adobe',
  'anvatoBeaconing',
  'comscore',
  'conviva',
  'nielsen',
  'parsely',
]

const PLAYLISTS = ['m3u8', 'mpd']

/** Connects a player's videos to the measuring services that the user has allowed. */
export class PlaybackMeasurement {
  private readonly connectors = new Map<MeasuringName, MeasuringConnector>()
  private request: LoadRequest | undefined

  constructor(private readonly shell: { readonly props: Player }) {}

  /** Called when the player has loaded a video. */
  begin(request: LoadRequest, playback: Playback): void {
    this.leave()
    this.request = request
    const player = this.shell.props
    const services: MeasuredServices = {
      ...(player.enableTheoPlayer ? describeForTheo : describeForNative)(request, player),
      parsely: describeForPages(request, player),
    }
    const measured = followPlaying(playback)
    for (const name of NAMES) {
      const { about, account = {} } = services[name] ?? {}
      if (about) this.connectors.set(name, connectMeasuring(name, account, measured, about))
    }
    if (player.enableTheoPlayer) this.tellDeliverer(request)
  }

  /** Called when the player's screen comes back into view with the same video. */
  resume(playback: Playback): void {
    if (this.request) this.begin(this.request, playback)
  }

  /** Called when a live stream has moved on to another program. */
  changeProgram(program: Data): void {
    if (!this.request) return
    const player = this.shell.props
    const describe = player.enableTheoPlayer ? describeProgramForTheo : describeProgramForNative
    const services = describe(this.request, player, program)
    for (const [name, connector] of this.connectors) {
      const { about } = services[name] ?? {}
      if (about) connector.stopAndStartNewSession(about)
    }
  }

  /** Called when the video is no longer watched. */
  leave(): void {
    for (const connector of this.connectors.values()) connector.destroy()
    this.connectors.clear()
  }

  /** Poor quality can be the fault of the delivering network, so Conviva gets its name. */
  private async tellDeliverer({ currentVideo: { url } }: LoadRequest): Promise<void> {
    const conviva = this.connectors.get('conviva')
    if (!conviva || !url || !PLAYLISTS.includes(getMediaFileExtension(url).toLowerCase())) return
    const deliverer = await findStreamDeliverer(url)
    if (deliverer && conviva === this.connectors.get('conviva')) {
      conviva.update({ [CONVIVA_CORE_FIELDS.DEFAULT_RESOURCE]: deliverer })
    }
  }
}

import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_DISABLE_CONVIVA_LIVE_PROP } from '@/config/features/features'
import { connectMeasuring, type MeasuringConnector } from '@/platform/services/playbackMeasuring'
import { recordAt } from '@/util/shapeRecord'
import type { Data, LoadRequest } from '../engines/engine'
import {
  buildAdobeMetadata,
  buildComscoreMetadata,
  buildConvivaMetadata,
  type MeasuredVideo,
} from './connectorMetadata'
import { connectServices, type Viewer } from './connectServices'

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined)

/** Tells the services that measure a player, as far as its viewer allows them, what it plays. */
export class PlaybackMeasurement {
  private nielsen: MeasuringConnector | undefined
  private services: ReturnType<typeof connectServices> | undefined
  private video: MeasuredVideo | undefined

  constructor(private readonly viewer: Viewer) {}

  /** Another video begins. */
  begin({ currentVideo, eventMetadata, heartbeatAnalytics, ...load }: LoadRequest): void {
    const { duration, nielsen } = recordAt(eventMetadata, 'event')
    const { pavixContentID } = recordAt(eventMetadata, 'event', 'custom_metadata_map')
    const durationSecs = currentVideo.durationSecs || Number(duration ?? 0)
    const video = {
      ...load,
      currentVideo: { ...currentVideo, durationSecs },
      metadata: { ...heartbeatAnalytics, pavixContentID },
    }
    this.video = video
    this.services ??= connectServices(this.viewer)
    const { adobe, comscore, conviva } = this.services
    adobe?.update(buildAdobeMetadata(video))
    comscore?.update(buildComscoreMetadata(video, this.viewer.analytics.comScore?.c3))
    conviva?.update(this.describeForConviva(video))
    this.nielsen?.destroy()
    this.nielsen = nielsen === 'true' ? this.connectNielsen() : undefined
  }

  /** A live stream has moved on to another program. */
  changeProgram(program: Data): void {
    if (!this.video) return
    const { currentVideo, metadata } = this.video
    const { videoname: friendlyName } = program
    const mcpID = textOf(program.videoid)
    const ofAdobe = {
      broadcastAiringType: program.broadcastAiringType,
      friendlyName,
      gameCategory: program.gameCategory,
      show_name: program.showName,
      showid: program.showid,
      showType: program.show_type,
      vodOrLive: program.videostreamtype,
    }
    this.services?.adobe?.stopAndStartNewSession(
      buildAdobeMetadata({
        currentVideo: { ...currentVideo, mcpID },
        metadata: { ...metadata, ...ofAdobe },
      }),
    )
    const ofConviva = {
      friendlyName,
      network: program.network,
      networks: program.networks,
      pavixContentID: program.pavixContentID,
      show_name: friendlyName,
    }
    this.services?.conviva?.stopAndStartNewSession(
      this.describeForConviva({
        currentVideo: { ...currentVideo, hostNetwork: textOf(program.hostNetwork), mcpID },
        metadata: { ...metadata, ...ofConviva },
      }),
    )
  }

  end(): void {
    for (const service of [...Object.values(this.services ?? {}), this.nielsen]) service?.destroy()
    this.nielsen = undefined
    this.services = undefined
  }

  private connectNielsen(): MeasuringConnector | undefined {
    const { appName = 'QOR', nielsen } = this.viewer.analytics
    return nielsen && connectMeasuring('nielsen', { ...nielsen, appName, optout: false })
  }

  private describeForConviva(video: MeasuredVideo): Data {
    return buildConvivaMetadata(video, {
      deviceId: this.viewer.deviceId,
      hidesLive: FeatureService.shared.isKeyEnabled(FEATURE_DISABLE_CONVIVA_LIVE_PROP),
      platform: this.viewer.analytics.conviva?.platform,
    })
  }
}

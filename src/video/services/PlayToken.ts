import type { AuthToken } from '@/auth/authToken'
import type { Mvpd } from '@/auth/userRecords'
import { amount, record, text } from '@/util/conversions'
import { always, type Shaped, shapeRecord } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { MidrollParameters } from '../ads/getMidrollAd'
import type { ProgramMetadata } from '../engines/engine'
import type { VideoItem } from '../videoItem'
import { askGateway } from './askGateway'
import { describeDevice } from './describeDevice'
import { PLAYER_VERSIONS } from './playerVersions'

const ASSET = {
  accessUrl: always(text),
  init: always(record),
  metadata: always(record),
  // These fields describe a refusal. `errorCode` is the reply's status, unless the service has its
  // own code.
  errorCode: always(amount),
  errorReason: always(text),
  message: always(text),
}

/** A video's stream and its data. Without an `accessUrl` it is a refusal. */
export type Asset = Shaped<typeof ASSET>

interface AssetRequest {
  /** Address from which the service gets the ads that it puts into the stream. */
  readonly adTagUrl?: string | undefined
  readonly authToken: AuthToken
  /** Also finds unpublished videos. */
  readonly dev: boolean
  readonly forceDASH?: boolean | undefined
  readonly forceHLS?: boolean | undefined
  readonly live: boolean
  readonly midrollParameters?: MidrollParameters | undefined
  /** Proves to the ad service that a person is watching; for live streams only. */
  readonly nonce?: string | undefined
  readonly userStateMvpd?: Mvpd | null | undefined
  readonly video: VideoItem
}

/** Finds the streams of videos, and the current programs of live streams. */
class PlayTokenService {
  async getAsset(request: AssetRequest): Promise<Asset> {
    const { authToken, dev, live, midrollParameters, nonce, userStateMvpd, video } = request
    const { id, idp, userId, uuid } = userStateMvpd?.authentication ?? {}
    const networks = video.networks ?? []
    const assetId = video.externalId || video.mcpID || ''
    const reply = await askGateway(authToken, `/play/v1/asset/${encodeURIComponent(assetId)}`, {
      adTagUrl: request.adTagUrl,
      anvatoBeaconingVersion: PLAYER_VERSIONS.anvatoBeaconing,
      anvatoConnectorVersion: PLAYER_VERSIONS.anvatoConnector,
      decorate: dev || undefined,
      dev,
      deviceInfo: await describeDevice(),
      forceDASH: request.forceDASH || undefined,
      forceHLS: request.forceHLS || undefined,
      hostNetwork: video.hostNetwork || networks[0] || undefined,
      identityProviderId: id || undefined,
      idp: idp || undefined,
      init: true,
      live,
      mvpdUserId: userId || undefined,
      mvpdUUID: uuid || undefined,
      networks: networks.join(',') || undefined,
      nonce,
      playerVersion: PLAYER_VERSIONS.theoPlayer,
      ...midrollParameters,
    })
    return shapeRecord(ASSET, isRecord(reply) ? reply : {})
  }

  /** Data about the program that a live stream has moved on to. */
  async getMeta(request: {
    readonly assetId: string
    readonly authToken: AuthToken
  }): Promise<ProgramMetadata> {
    const assetId = encodeURIComponent(request.assetId.replace(/\s/g, ''))
    const reply = await askGateway(request.authToken, `/play/v1/meta/${assetId}`)
    return isRecord(reply)
      ? { ...reply, event: isRecord(reply.event) ? reply.event : undefined }
      : {}
  }
}

export const PlayToken = new PlayTokenService()

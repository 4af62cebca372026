import type { CastVideo } from '@/platform/services/casting/messages'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

const PATIENCE = 10_000

/** Fields that the play service needs, as in the app's own requests. */
const TOLD = [
  'deviceInfo',
  'hostNetwork',
  'identityProviderId',
  'idp',
  'mvpdUserId',
  'mvpdUUID',
  'networks',
] as const

/**
 * Asks the play service for the video's address, with the token of the user who casts it. Resolves
 * with "" if the service refuses, and rejects if it can't be reached. `stopped` ends the wait for the
 * answer.
 */
export const findStream = async (video: CastVideo, stopped: AbortSignal): Promise<string> => {
  const { customProperties, guid, isLive, streamUrl } = video
  if (!guid) return streamUrl
  const reply = await fetch(`/play/v1/asset/${encodeURIComponent(guid)}`, {
    body: JSON.stringify({
      ...Object.fromEntries(TOLD.map((name) => [name, customProperties[name]])),
      init: true,
      live: isLive,
    }),
    headers: {
      Authorization: `Bearer ${textOrEmpty(customProperties.accessToken)}`,
      'Content-Type': 'application/json',
    },
    method: 'POST',
    signal: AbortSignal.any([stopped, AbortSignal.timeout(PATIENCE)]),
  })
  if (reply.status >= 500) throw new Error('The play service has failed')
  return textOrEmpty(recordAt(await reply.json()).accessUrl)
}

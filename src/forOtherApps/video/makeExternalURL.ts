/*
 * Turns a stream into a shared description, then adds the members in the names and forms of one
 * platform.
 */
import { type ExternalStream, toExternalStream } from '@/video/analytics/toExternalStream'

interface Options extends ExternalStream {
  readonly heartbeatAnalytics?: Readonly<Record<string, unknown>> | undefined
}

/** Describes a stream to the native player of a platform, as JSON. */
export const makeExternalURL = (
  { heartbeatAnalytics, ...stream }: Options,
  platform: 'android' | 'ios' | 'web',
): string => {
  // Left in `described`, these four would reach every platform, such as `isVod` beside `isVOD` on
  // iOS.
  const { isClip, isVod, upload_id, videoJson, ...described } = toExternalStream(stream)
  const live = stream.live ?? false
  const ofPlatform = {
    android: { videoJson, isVod, isClip, upload_id },
    ios: {
      videoJson: { ...stream.customMetadata, ...heartbeatAnalytics },
      isVOD: live ? '0' : '1',
      isClip,
      upload_id,
    },
    web: { videoJson, live },
  }
  return JSON.stringify({ ...described, ...ofPlatform[platform] })
}

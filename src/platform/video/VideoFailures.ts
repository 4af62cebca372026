import { pause } from '@/util/coordination'
import { httpRequest } from '../network/http'
import { MEDIA_ERRORS } from './media'

/** In ms. Between two requests for the same data. */
const PAUSE = 1500

/** In ms. */
const LONGEST_QUESTION = 5000

/**
 * In ms. If there was no answer, the app soon offers a reload. After any other failure it doesn't,
 * so the video has more time to appear.
 */
const PATIENCE = { unanswered: 5000, unplayable: 15_000 }

/** In seconds of the video. If it fails again this close to a repair, the repair didn't help. */
const REPAIR_DISTANCE = 10

interface FailedRequest {
  /** Whether the video has loaded before. */
  readonly hasLoaded: boolean
  /** Status of the server's answer; 0 without an answer. */
  readonly status: number
  /** In ms: how long requests have been failing. */
  readonly waited: number
}

/**
 * Decides what a failed request means for a video. Returns the code of the error that ends it, or
 * `undefined` if the request should be sent again. A video that has loaded always goes on: it plays
 * what it has, and `MediaReports` ends it when it has had nothing to play for too long.
 */
export const judgeRequest = ({ hasLoaded, status, waited }: FailedRequest): string | undefined => {
  if (hasLoaded) return undefined
  const isAnswered = status > 0 && status < 500
  if (waited < (isAnswered ? PATIENCE.unplayable : PATIENCE.unanswered)) return undefined
  if (!isAnswered) return MEDIA_ERRORS.network
  return status < 400 ? MEDIA_ERRORS.source : MEDIA_ERRORS.missing
}

/** The failures of one video. */
export class VideoFailures {
  hasLoaded = false
  private since: number | undefined
  /** The video's time at the last repair. */
  private repairedAt = Number.NEGATIVE_INFINITY

  /**
   * Resolves with the code of the error that ends the video, or with `undefined` when it is time to
   * send the request again.
   */
  async judgeRequest(status: number): Promise<string | undefined> {
    this.since ??= Date.now()
    const { hasLoaded, since } = this
    const code = judgeRequest({ hasLoaded, status, waited: Date.now() - since })
    if (!code) await pause(PAUSE)
    return code
  }

  /**
   * The same for data that couldn't be decoded, at the given time of the video: it is loaded again,
   * unless that didn't help before.
   */
  judgeDamage(time: number): string | undefined {
    if (Math.abs(time - this.repairedAt) < REPAIR_DISTANCE) return MEDIA_ERRORS.media
    this.repairedAt = time
    return undefined
  }
}

/** The status with which a video's address answers; 0 without an answer. Players don't tell it. */
export const findStatus = async (address: string): Promise<number> => {
  try {
    return (await httpRequest(address, { method: 'HEAD', timeout: LONGEST_QUESTION })).status
  } catch {
    return 0
  }
}

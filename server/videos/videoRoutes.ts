/*
 * Answers requests for video files, whole or in part. A request is first reduced to a `VideoCall`,
 * with the name without its ending and the raw Range header. `sendClip` then loads the film, and
 * `sendFile` lets `partOf` turn the header into inclusive byte positions, which decide between the
 * whole film, a part with status 206 and a refusal with 416.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { filmOf, readFilm } from './films'

interface VideoCall {
  readonly playbackId: string
  readonly range: string | undefined
  readonly reply: FastifyReply
}

export const toVideoCall = (request: FastifyRequest, reply: FastifyReply): VideoCall => ({
  playbackId: fieldsOf(request)
    .text('name')
    .replace(/\.webm$/, ''),
  range: request.headers.range,
  reply,
})

/** Reads ranges such as "bytes=500-", "bytes=0-99" and "bytes=-100", the last 100 bytes. */
const partOf = (range: string | undefined, length: number) => {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? []
  // A missing header, "bytes=-" and forms that the pattern doesn't match, such as several ranges
  // or other units, count as no range, so the whole film is sent.
  if (!from && !to) return undefined
  // Of 1000 bytes, "bytes=-100" starts at 900, and "bytes=-5000" is cut to start at 0.
  const start = from ? Number(from) : Math.max(0, length - Number(to))
  const end = from && to ? Math.min(Number(to), length - 1) : length - 1
  return { end, start }
}

/** Sends a whole film, or the part that the player requests. */
export const sendFile = (clip: Buffer, range: string | undefined, reply: FastifyReply) => {
  const part = partOf(range, clip.length)
  reply.type('video/webm').header('Accept-Ranges', 'bytes')
  if (!part) return reply.send(clip)
  const { end, start } = part
  // True if the start lies past the last byte: "bytes=1000-" for 1000 bytes gives start 1000 and
  // end 999.
  if (start > end) {
    reply.header('Content-Range', `bytes */${clip.length}`)
    throw new RequestError(416, 'noSuchPart', `The video has ${clip.length} bytes.`)
  }
  return reply
    .code(206)
    .header('Content-Range', `bytes ${start}-${end}/${clip.length}`)
    .send(clip.subarray(start, end + 1))
}

/** Serves videos that aren't streams. */
const sendClip = ({ playbackId, range, reply }: VideoCall) =>
  sendFile(readFilm(`${filmOf(playbackId)}.webm`), range, reply)

export const VIDEO_ROUTES: readonly Route<VideoCall>[] = [['GET', '/videos/files/:name', sendClip]]

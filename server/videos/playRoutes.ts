/*
 * Answers video players that ask for a video by its id: where to load it, and how to name and
 * measure it. `toPlayCall` turns a request into a `PlayCall`, which joins the player's wishes with
 * the shared season and ad sessions, so the handlers need nothing else. `play` looks for a live
 * program first and a recording second, refuses what the user can't watch, and gets the address
 * from `streamAt` unless the recording is a single file. Both handlers build their metadata with
 * `describe`.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { isRecord } from '@/util/values'
import { found } from '../gateway/found'
import { createFields, fieldsOf, originOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import type { Season } from '../season/types'
import { findProgram, findPrograms, type Program } from './broadcasts'
import { isTall, PREVIEW_TILE } from './films'
import { findRecording, type Recording } from './recordings'
import type { AdSessions } from './stitching/adSessions'
import { accessAddress } from './stitching/sessionRoutes'

interface PlayCall {
  /** Address of the ads that the stream has to include. */
  readonly adTagUrl: string | undefined
  /**
   * As the player asked for it: the id of a stream, a program or a recording.
   */
  readonly id: string
  /** Whether the user is signed in with a TV provider. */
  readonly isCustomer: boolean
  /** Whether the player wants streams as DASH instead of HLS. */
  readonly isDash: boolean
  readonly origin: string
  readonly reply: FastifyReply
  readonly season: Season
  readonly sessions: AdSessions
}

/**
 * Here `isCustomer` is a question to put to each request; in `PlayCall` it is the answer.
 */
interface PlayService extends Pick<PlayCall, 'season' | 'sessions'> {
  readonly isCustomer: (request: FastifyRequest) => boolean
}

/**
 * The first call takes what all requests share, the second runs for each request.
 */
export const toPlayCall =
  ({ isCustomer, season, sessions }: PlayService) =>
  (request: FastifyRequest, reply: FastifyReply): PlayCall => {
    // A body that isn't an object, or is missing, is read as one without wishes.
    const wishes = createFields(isRecord(request.body) ? request.body : {})
    return {
      adTagUrl: wishes.maybe('adTagUrl'),
      id: fieldsOf(request).text('id'),
      isCustomer: isCustomer(request),
      isDash: wishes.flag('forceDASH'),
      origin: originOf(request),
      reply,
      season,
      sessions,
    }
  }

/** Metadata of a recording or live program, for video players and measuring services. */
const describe = (shown: Recording | Program) => {
  const { id, network, title } = shown
  // Only programs have `startsAt`, and TypeScript narrows the type by it below. A recording with
  // such a field would be described as live.
  const isLive = 'startsAt' in shown
  const gameId = isLive ? shown.game?.id : shown.gameId
  return {
    event: {
      custom_metadata_map: {
        ...(isLive && { broadcastAiringType: 'LIVE', contentType: shown.contentType }),
        episode_title: title,
        id,
        long_title: title,
        videoid: id,
      },
      def_title: title,
      derived_metadata: {
        friendlyName: title,
        gameid: gameId,
        hostNetwork: network,
        id,
        networks: network,
        videoid: id,
        videoname: title,
        videostreamtype: isLive ? 'Live' : 'VOD',
      },
      // The ratings service counts only the viewers of live television.
      ...(isLive ? { nielsen: 'true' } : { duration: shown.seconds }),
      title,
    },
  }
}

const PLAYER_SETTINGS = {
  features: {
    errors: { nonFatalCodes: [] },
    pal: { sendEvents: true },
    smartPrompt: { frequency: 3 },
  },
}

/**
 * The order decides: a player that wants DASH gets the plain manifest even if it names an ad tag.
 * Otherwise an ad tag leads to a session of its own, and a call without one gets the shared HLS
 * stream.
 */
const streamAt = (call: PlayCall, id: string) => {
  const { adTagUrl, isDash, origin, season, sessions } = call
  if (isDash) return `${origin}/videos/manifests/${encodeURIComponent(id)}/main.mpd`
  if (!adTagUrl) return `${origin}/videos/streams/${encodeURIComponent(id)}/main.m3u8`
  if (!URL.canParse(adTagUrl)) {
    throw new RequestError(400, 'adTagUrl', 'The ad tag is no address.', 'adTagUrl')
  }
  // `new URL` would throw a plain `TypeError` on a bad address, so the check above has to come
  // first to answer with status 400.
  const adTag = new URL(adTagUrl)
  // Each call opens a new session. It is dated by the season's clock, and opening one deletes
  // those more than a day older, so all sessions have to use the same clock.
  return accessAddress(origin, sessions.open({ adTag, createdAt: season.now(), of: id }))
}

/**
 * Uses the program's stream id rather than the id asked for, because an event is found by either:
 * `telethon-7-event` plays the stream `telethon-7`.
 */
const playLive = (call: PlayCall, program: Program) => ({
  accessUrl: streamAt(call, program.streamId),
  init: PLAYER_SETTINGS,
  metadata: { ...describe(program), thumbnails: [] },
})

const previewsOf = ({ id, origin }: PlayCall) => ({
  role: 'preview-thumbnail',
  type: 'image/x-anv-pvwmatrix',
  url: `${origin}/videos/previews/${encodeURIComponent(id)}/pvw-med.bif`,
})

/** Preview pictures: streams have them in a file of their own, short clips in one large picture. */
const picturesOf = (call: PlayCall, { isStream, seconds }: Recording) => {
  if (isTall(call.id)) return { thumbnails: [] }
  if (isStream) return { thumbnails: [previewsOf(call)] }
  // `n` is the length in seconds, so a clip of 24 seconds announces 24 tiles of 160 by 90 pixels.
  const { height, width } = PREVIEW_TILE
  const url = `${call.origin}/videos/sheets/${encodeURIComponent(call.id)}/pvw`
  return { previews: { n: seconds, thp: height, twp: width, url }, thumbnails: [] }
}

const playRecording = (call: PlayCall, recording: Recording) => ({
  accessUrl: recording.isStream
    ? streamAt(call, call.id)
    : `${call.origin}/videos/files/${encodeURIComponent(call.id)}.webm`,
  init: PLAYER_SETTINGS,
  metadata: {
    ...describe(recording),
    ...picturesOf(call, recording),
  },
})

/**
 * Only makes the error; the caller has to throw it.
 */
const unknown = (id: string) => new RequestError(404, 'NOT_FOUND', `No video has the id "${id}".`)

const requireCustomer = ({ isCustomer }: PlayCall) => {
  if (isCustomer) return
  const message = 'Sign in with your TV provider to watch this.'
  throw new RequestError(403, 'PROVIDER_REQUIRED', message)
}

/**
 * Ids that are on air win over recordings. A stream that isn't on air has no programs, so `at(-1)`
 * gives undefined and the search goes on among the recordings.
 */
const play = (call: PlayCall) => {
  const { id, reply, season } = call
  const program = findPrograms(season, id).at(-1)
  if (program) {
    // The pregame and end programs are copies of their event, so they keep its `isForCustomers`
    // and are refused in the same way.
    if (program.isForCustomers) requireCustomer(call)
    return playLive(call, program)
  }
  const recording = findRecording(season, id)
  // A withdrawn video gets the same reply as an unknown id, even for customers, because this comes
  // before the check for locked ones.
  if (!recording || recording.fault === 'withdrawn') throw unknown(id)
  if (recording.fault === 'locked') requireCustomer(call)
  // A reply that breaks off in the middle.
  if (recording.fault === 'damaged') return reply.type('application/json').send('{"accessUrl": "')
  return playRecording(call, recording)
}

/**
 * Expects a program's own id for live video: `telethon-7-event` is looked up among the programs of
 * `telethon-7`, and only once it has started.
 */
const describeAsked = ({ id, season }: PlayCall) =>
  describe(found([findProgram(season, id) ?? findRecording(season, id)]))

/** The play service: finds a video's address and metadata by its id. */
export const PLAY_ROUTES: readonly Route<PlayCall>[] = [
  ['POST', '/play/v1/asset/:id', play],
  ['GET', '/play/v1/meta/:id', describeAsked],
]

/*
 * Answers the app's questions about streams and the league's channel. A request becomes a
 * `LiveCall`, whose start and end times give the window for which the schedule is asked. For
 * `/livestreams` the airings then pass through `CONDITIONS`, while `/qorchannel` depends on just
 * the window and the limit. `pageOf` cuts either list to its limit before it makes the records.
 */
import type { FastifyRequest } from 'fastify'
import { live } from '@/api/gateway/live/models'
import * as liveApis from '@/forOtherApps/gateway/live/apis'
import { DAY, MINUTE } from '@/util/durations'
import { clamp } from '@/util/values'
import { RequestError } from '../http/RequestError'
import type { Season } from '../season/types'
import { PROVIDER_GROUPS } from '../television/providers'
import type { Airing } from '../videos/schedule/airing'
import { LEAGUE_CHANNEL, showsOf } from '../videos/schedule/channels'
import { airingsBetween } from '../videos/schedule/schedule'
import { type Conditions, type FootballCall, matching, REGULAR, THIS_SEASON } from './football/call'
import { toFootballCall } from './footballRoutes'
import { operationRoutes, type Replies } from './operations'

interface LiveCall extends FootballCall {
  /** Television market of all viewers. */
  readonly market: string
}

/** How far the TV schedule reaches into the past and the future. */
const REACH = 9 * DAY

/** Reads `startTime` or `endTime`, which the app writes in lower case for `/qorchannel`. */
const momentAsked = ({ asked, season }: LiveCall, name: string, fallback: number) => {
  // The first value counts, and the usual spelling comes before the lower-case one.
  const [text] = [...asked(name), ...asked(name.toLowerCase())]
  // The fallback is a distance from now, so without any times the window reaches from a day ago to
  // a day ahead.
  const moment = text ? Date.parse(text) : season.now() + fallback
  if (Number.isNaN(moment)) {
    throw new RequestError(400, name, `"${name}" must be a date with its time.`, name)
  }
  // A time out of reach is moved to the nearest limit instead of being refused: 30 days ahead
  // becomes 9. This bounds the part of the schedule that one request can ask for.
  return clamp(moment, { max: season.now() + REACH, min: season.now() - REACH })
}

const windowOf = (call: LiveCall) =>
  [momentAsked(call, 'startTime', -DAY), momentAsked(call, 'endTime', DAY)] as const

/**
 * Each function compares an airing with one asked value, which is a string. An airing without a
 * game has no game id or week, so it fits no request for either.
 */
const CONDITIONS: Conditions<Airing> = {
  ...THIS_SEASON,
  callSign: ({ network }, asked) => network === asked,
  contentType: ({ contentType }, asked) => contentType === asked,
  gameId: ({ game }, asked) => game?.id === asked,
  mcpObjectId: ({ id }, asked) => id === asked,
  // One value can name several networks: "QORN,QORBX" accepts the airings of both.
  networks: ({ network }, asked) => asked.split(',').includes(network),
  // In staging the app adds "Sim - " to the name of the Brivio show.
  showName: ({ title }, asked) => asked.replace('Sim - ', '') === title,
  week: ({ game }, asked) => game?.week === Number(asked),
}

/**
 * Gives undefined for an airing without a game; spreading that into the record adds no members.
 */
const gameFields = ({ season }: LiveCall, { game }: Airing) =>
  game && {
    awayTeamId: season.club(game.awayAbbreviation).id,
    gameId: game.id,
    homeTeamId: season.club(game.homeAbbreviation).id,
    qorSeason: season.year,
    qorSeasonType: REGULAR,
    week: game.week,
  }

/** Customers of a TV provider can watch only in the stream's own countries and markets. */
const FOR_CUSTOMERS = {
  mvpd: [{ 'MVPD - LIVE': { requirements: ['countryCode', 'dmaCode'] } }],
}

/**
 * `mcpObjectId` names the airing, but `mcpPlaybackId` and `externalId` name its stream. The
 * duration is in seconds, rounded to whole minutes: 90.4 minutes become 5400.
 */
const liveRecord = (call: LiveCall, airing: Airing) => {
  const { contentType, description, endsAt, id, network, picture, startsAt, streamId, title } =
    airing
  return {
    ...gameFields(call, airing),
    ...(airing.isForCustomers && { authorizations: FOR_CUSTOMERS }),
    broadcastAiringType: 'LIVE',
    contentType,
    countryCodes: ['US'],
    description,
    dmaCodes: [call.market],
    duration: Math.round((endsAt - startsAt) / MINUTE) * 60,
    endTime: new Date(endsAt).toISOString(),
    episodeTitle: title,
    externalId: streamId,
    hostNetwork: network,
    identityProviderGroupIds: airing.isForCustomers ? PROVIDER_GROUPS.map((group) => group.id) : [],
    mcpObjectId: id,
    mcpPlaybackId: streamId,
    networks: [network],
    preferredImage: `${call.origin}${picture}`,
    startTime: new Date(startsAt).toISOString(),
    title,
  }
}

const pageOf = (call: LiveCall, airings: readonly Airing[]) => {
  // Without a limit the page holds the whole list, and a limit of 0 gives an empty one.
  const limit = call.fields.integer('limit', airings.length, [0, Infinity])
  return {
    items: airings.slice(0, limit).map((airing) => liveRecord(call, airing)),
    pagination: {},
  }
}

/**
 * The type takes its paths from the clients' operations, so a path that none of them has doesn't
 * compile.
 */
const LIVE_REPLIES: Replies<typeof liveApis, LiveCall> = {
  '/livestreams': (call) =>
    pageOf(call, matching(call, airingsBetween(call.season, ...windowOf(call)), CONDITIONS)),
  '/qorchannel': (call) => pageOf(call, showsOf(LEAGUE_CHANNEL, ...windowOf(call))),
}

/** Past, current and future streams. */
export const LIVE_ROUTES = operationRoutes({ apis: liveApis, codecs: live }, LIVE_REPLIES)

/**
 * The market is fixed when the server sets up its routes, so it is the same in each call.
 */
export const toLiveCall = (season: Season, market: string) => {
  const toCall = toFootballCall(season)
  return (request: FastifyRequest): LiveCall => ({ ...toCall(request), market })
}

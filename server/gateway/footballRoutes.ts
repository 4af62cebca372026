/*
 * Joins the football modules' replies into one table, builds the routes from it at import, and
 * gives each request the form that those replies read.
 */
import type { FastifyRequest } from 'fastify'
import * as apis from '@/forOtherApps/gateway/football/apis'
import { football } from '@/forOtherApps/gateway/football/models'
import { isRecord } from '@/util/values'
import { fieldsOf, originOf } from '../http/fields'
import type { Season } from '../season/types'
import { BOX_SCORES } from './football/boxScores'
import type { FootballCall, FootballReplies } from './football/call'
import { CLUBS } from './football/clubs'
import { DRIVE_CHARTS } from './football/driveChart'
import { GAME_STATISTICS } from './football/gameStatistics'
import { GAMES } from './football/games'
import { INJURIES } from './football/injuries'
import { PERSONS } from './football/persons'
import { WEEKS } from './football/weeks'
import { operationRoutes } from './operations'

/**
 * Where two modules have the same path, the later spread wins. An operation without a row here
 * still gets a route, which sends the smallest record.
 */
const REPLIES: FootballReplies = {
  ...BOX_SCORES,
  ...CLUBS,
  ...DRIVE_CHARTS,
  ...GAME_STATISTICS,
  ...GAMES,
  ...INJURIES,
  ...PERSONS,
  ...WEEKS,
}

export const FOOTBALL_ROUTES = operationRoutes<FootballCall>({ apis, codecs: football }, REPLIES)

export const toFootballCall =
  (season: Season) =>
  (request: FastifyRequest): FootballCall => ({
    season,
    fields: fieldsOf(request),
    origin: originOf(request),
    // Path parameters come before query ones. With `?week=3&week=4` the result is `['3', '4']`; a
    // missing or empty parameter gives an empty list.
    asked: (name) =>
      [request.params, request.query].flatMap((values) =>
        isRecord(values) && values[name] ? [values[name]].flat().map(String) : [],
      ),
  })

/*
 * Changes the running season on request: the body names a player, and `ruleOut` takes him out of
 * his game. Both errors name `playerId`, with 404 for an unknown player and 400 for a refusal.
 */
import type { FastifyRequest } from 'fastify'
import { bodyFields } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { nameOf } from '../season/people'
import type { Season } from '../season/types'

/** For tests: rules a player out of this week's game. */
export const createInjuryRoutes = (season: Season): readonly Route<FastifyRequest>[] => [
  [
    'POST',
    '/faults/injuries',
    ({ body }) => {
      const player = season.player(bodyFields(body).text('playerId'))
      if (!player) throw new RequestError(404, 'playerId', 'We couldn’t find this player.')
      // `ruleOut` acts and reports success in one call, so it must run once per request.
      if (season.ruleOut(player.id)) return { playerId: player.id, injury: player.injury }
      const reason = 'no game left this week, is already out, or has no replacement'
      throw new RequestError(400, 'playerId', `${nameOf(player)} has ${reason}.`)
    },
  ],
]

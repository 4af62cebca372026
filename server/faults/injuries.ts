import type { FastifyRequest } from 'fastify'
import { bodyFields } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { nameOf } from '../season/people'
import type { Season } from '../season/types'

/** Rules a player out of his coming game, for tests of what his managers see and do. */
export const createInjuryRoutes = (season: Season): readonly Route<FastifyRequest>[] => [
  [
    'POST',
    '/faults/injuries',
    ({ body }) => {
      const player = season.player(bodyFields(body).text('playerId'))
      if (!player) throw new RequestError(404, 'playerId', 'This player is not in the game.')
      if (season.ruleOut(player.id)) return { playerId: player.id, injury: player.injury }
      const reason = 'no game to come this week, is out already, or nobody can take his place'
      throw new RequestError(400, 'playerId', `${nameOf(player)} has ${reason}.`)
    },
  ],
]

import type { FastifyRequest } from 'fastify'
import { type Fields, fieldsOf, originOf } from '../http/fields'
import type { Route } from '../http/routes'
import type { Callers, SignIn } from '../identity/callers'
import type { Leagues } from '../leagues/contract'
import type { PastSeasons } from '../leagues/pastSeasons'
import type { League } from '../leagues/types'
import type { Uploads } from '../pictures/uploads'
import { LAST_WEEK } from '../season/calendar'
import type { Person, Season } from '../season/types'
import type { Choices } from './choices'
import type { Demand } from './demand'
import type { LastSeason } from './lastSeason'
import type { createSeasonBefore } from './seasonBooks'

/** Data and services behind the game's backend. */
export interface GameWorld {
  readonly season: Season
  readonly leagues: Leagues
  readonly callers: Callers
  readonly choices: Choices
  readonly demand: Demand
  readonly lastSeason: LastSeason
  readonly pastSeasons: PastSeasons
  readonly seasonBefore: ReturnType<typeof createSeasonBefore>
  readonly uploads: Uploads
}

export interface GameCall extends GameWorld {
  readonly fields: Fields
  readonly body: unknown
  readonly origin: string
  readonly language: string
  /** Like `actingUser`, but refuses the request if there is no user. */
  readonly user: () => Person
  /**
   * The signed-in user, or the one for whom an administrator acts. Undefined if the token has no
   * user or the administrator acts for an unknown one.
   */
  readonly actingUser: () => Person | undefined
  /** For what the user keeps after this request, and what must end with their sign-in. */
  readonly signIn: () => SignIn
}

export type GameRoute = Route<GameCall>

export const toGameCall =
  (world: GameWorld) =>
  (request: FastifyRequest): GameCall => ({
    ...world,
    fields: fieldsOf(request),
    body: request.body,
    origin: originOf(request),
    language: request.headers['accept-language']?.slice(0, 2) ?? 'en',
    user: () => world.callers.requireUser(request),
    actingUser: () => world.callers.actingUser(request),
    signIn: () => world.callers.signInOf(request),
  })

export const leagueOf = ({ fields, leagues }: GameCall): League =>
  leagues.league(fields.text('leagueId'))

/** The request's week; default: the current one. */
export const weekOf = ({ fields, season }: GameCall, name = 'week') =>
  fields.integer(name, season.currentWeek(), [1, LAST_WEEK])

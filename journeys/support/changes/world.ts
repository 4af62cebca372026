import type { AppThunk } from '@/store/types'
import { MAIN_USER } from '../../../server/leagues/owners'
import { openLeague } from '../openLeague'

export const { userId } = MAIN_USER

/** A change that the app can make. */
export type Change = readonly [
  /** Method and path, such as "POST /v2/league/postmessage". */
  endpoint: string,
  /** What screens dispatch. Resolves with false or rejects if the change failed. */
  make: AppThunk<Promise<unknown>>,
  /** How often the league shows the change. Missing if it doesn't show it. */
  count?: () => boolean | number | Promise<number>,
]

/** Opens the app for a commissioner, at an hour when the other managers do nothing. */
export const openWorld = async () => {
  const world = await openLeague({ week: 7, day: 'Thursday', time: '14:00' })
  const { launch, leagues, network, realLeague, server, signIn } = world
  /** Endpoints of the changes on which the league has acted. */
  const done: string[] = []
  server.addHook('preHandler', async ({ headers, method, routeOptions }) => {
    if (headers['idempotency-key']) done.push(`${method} ${routeOptions.url}`)
  })
  await signIn(MAIN_USER.email)
  await launch()
  await network.quiet()

  const [league] = leagues.leaguesOf(userId)
  const team = league && leagues.teamOf(league.id, userId)
  if (!team) throw new Error('The user has no team')
  const own = { leagueId: league.id, teamId: team.id }
  return { ...world, done, league, own, team, week: realLeague.currentWeek() }
}

export type World = Awaited<ReturnType<typeof openWorld>>

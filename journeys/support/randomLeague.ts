/*
 * Builds a season and its leagues from a seed and picks one unfinished league, with each choice
 * drawn from the seed's random numbers.
 */
import { createLeagues } from '../../server/leagues/leagues'
import { createRandom } from '../../server/season/random'
import { createSeason } from '../../server/season/season'

/** One of the local league's leagues, in a random week. `wait` puts the clock forward. */
export const openRandomLeague = (seed: string) => {
  const random = createRandom(seed, 'league')
  // The season reads this object whenever it asks for the time, so `wait` can move the clock by
  // changing `now`.
  const clock = { now: Date.UTC(2026, 9, 25, 22) }
  const start = { week: random.integer(1, 16), day: 'Tuesday', time: '12:00' } as const
  const season = createSeason({ clock: () => clock.now, start })
  const leagues = createLeagues(season, random.integer(1, 99))
  const isDrafted = random.chance(0.8)
  const league = random.pick(
    leagues.all.filter((one) => one.isDrafted === isDrafted && one.phase !== 'finished'),
  )
  const wait = (time: number) => {
    clock.now += time
    leagues.settle()
  }
  return { league, leagues, season, wait }
}

export type RandomLeague = ReturnType<typeof openRandomLeague>

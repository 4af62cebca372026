import { HOUR } from '@/util/durations'
import { range } from '@/util/values'
import type { Season } from '../../season/types'
import type { Airing } from './airing'
import { LEAGUE_CHANNEL, NETWORK, showsOf, WHIP_AROUND } from './channels'
import { EVENTS, specialEventsOf } from './events'
import { airingsOfGame, whipAroundOf } from './games'
import { SHOWS, showsAround } from './shows'

export const CHANNELS = [NETWORK, LEAGUE_CHANNEL, WHIP_AROUND]

export const SHOW_TITLES = [
  ...CHANNELS.flatMap(({ shows }) => shows.map(([title]) => title)),
  ...[...SHOWS, ...EVENTS].map(({ title }) => title),
]

const LONGEST_NIGHT = 6 * HOUR

type Airings = (season: Season, week: number) => readonly Airing[]

const between =
  (airingsOfWeek: Airings) =>
  (season: Season, from: number, until: number): Airing[] =>
    // The shows after Monday's game end on Tuesday, which belongs to the next week.
    range(season.weekAt(from - LONGEST_NIGHT), season.weekAt(until))
      .flatMap((week) => airingsOfWeek(season, week))
      .filter(({ endsAt, startsAt }) => startsAt < until && endsAt > from)

/** Games, the shows around them and special events. Each has a stream of its own. */
export const eventsBetween = between((season, week) => {
  const games = season.gamesOfWeek(week)
  return [
    ...games.flatMap((game) => airingsOfGame(season, game)),
    ...showsAround(games),
    ...specialEventsOf(season, week),
  ]
})

const whipAroundBetween = between((season, week) => [whipAroundOf(season, week)])

/** The whole schedule of this period, in order of the start times. */
export const airingsBetween = (season: Season, from: number, until: number): Airing[] =>
  [
    ...eventsBetween(season, from, until),
    ...whipAroundBetween(season, from, until),
    ...showsOf(NETWORK, from, until),
    ...showsOf(LEAGUE_CHANNEL, from, until),
  ].sort((one, other) => one.startsAt - other.startsAt)

import { range } from '@/util/values'
import type { League, Matchup } from './types'

const matchupId = (leagueId: string, week: number, index: number) =>
  `${leagueId}${String(week).padStart(2, '0')}${String(index + 1).padStart(2, '0')}`

/** Everybody meets everybody; then it starts over with home and away changed. */
export const roundRobin = (league: Pick<League, 'id' | 'teams' | 'calendar'>): Matchup[] => {
  const [fixed, ...others] = league.teams.map(({ id }) => id)
  if (!fixed || others.length % 2 === 0) return []
  const { startWeek, regularSeasonEndWeek } = league.calendar

  return range(startWeek, regularSeasonEndWeek).flatMap((week, round) => {
    const turn = round % others.length
    const circle = [fixed, ...others.slice(turn), ...others.slice(0, turn)]
    const isReturnLeg = Math.floor(round / others.length) % 2 === 1
    return circle.slice(0, circle.length / 2).flatMap((team, index): Matchup[] => {
      const opponent = circle.at(-1 - index)
      if (!opponent) return []
      const [homeTeamId, awayTeamId] = isReturnLeg ? [opponent, team] : [team, opponent]
      const id = matchupId(league.id, week, index)
      return [
        { id, week, weeks: [week], homeTeamId, awayTeamId, bracketType: null, bracketTitle: null },
      ]
    })
  })
}

type Bracket = NonNullable<Matchup['bracketType']>

/** Teams that still play for the same places, the best seed first. */
interface Group {
  readonly bracket: Bracket
  readonly bestPlace: number
  readonly teamIds: readonly string[]
}

const ordinal = (place: number) => {
  const suffix = ['th', 'st', 'nd', 'rd'][place % 100 > 10 && place % 100 < 14 ? 0 : place % 10]
  return `${place}${suffix ?? 'th'}`
}

const titleOf = ({ bracket, bestPlace, teamIds }: Group) => {
  if (teamIds.length > 3) {
    if (bracket === 'consolation' || bestPlace > 1) return 'Consolation'
    return teamIds.length > 4 ? 'Quarterfinal' : 'Semifinal'
  }
  return bestPlace === 1 ? 'Razedod Solstar' : `${ordinal(bestPlace)} Place Game`
}

const pairsOf = ({ teamIds }: Group) =>
  teamIds.slice(0, Math.floor(teamIds.length / 2)).flatMap((team, index) => {
    const opponent = teamIds.at(-1 - index)
    return opponent ? [[team, opponent] as const] : []
  })

/** The winners go on to play for the better places; a team without an opponent stays between. */
const splitGroup = (
  group: Group,
  isAhead: (team: string, opponent: string) => boolean,
): Group[] => {
  const pairs = pairsOf(group)
  const winners = pairs.map(([team, opponent]) => (isAhead(team, opponent) ? team : opponent))
  const losers = pairs.map(([team, opponent]) => (isAhead(team, opponent) ? opponent : team))
  const idle = group.teamIds.filter((id) => !winners.includes(id) && !losers.includes(id))
  const { bracket, bestPlace } = group
  return [
    { bracket, bestPlace, teamIds: [...winners, ...idle] },
    { bracket, bestPlace: bestPlace + winners.length + idle.length, teamIds: losers },
  ].filter(({ teamIds }) => teamIds.length > 0)
}

/** How many of the playoffs' weeks are rounds of their own; the others come in twos. */
const SINGLE_WEEKS = new Map<unknown, (weeks: number) => number>([
  ['two', () => 0],
  ['two_championship', (weeks) => weeks - 2],
])

/** The weeks of each round. */
const roundsOf = ({ calendar, settings }: Pick<League, 'calendar' | 'settings'>): number[][] => {
  const weeks = range(calendar.regularSeasonEndWeek + 1, calendar.endWeek)
  const single = SINGLE_WEEKS.get(settings.playoffSegmentSize)?.(weeks.length) ?? weeks.length
  const inTwos = weeks.slice(single)
  return [
    ...weeks.slice(0, single).map((week) => [week]),
    ...inTwos.flatMap((_, index) => (index % 2 === 0 ? [inTwos.slice(index, index + 2)] : [])),
  ]
}

export interface Playoffs {
  readonly matchups: readonly Matchup[]
  /** Team ids, the champion first; empty until the last game is over. */
  readonly finalOrder: readonly string[]
}

/** Plays the bracket as far as its rounds are over; the next one's matchups are known by then. */
export const playBracket = (
  league: Pick<League, 'id' | 'calendar' | 'settings'>,
  seeds: readonly string[],
  points: (teamId: string, week: number) => number,
  isWeekOver: (week: number) => boolean,
): Playoffs => {
  const { playoffTeams } = league.calendar
  let groups: Group[] = [
    { bracket: 'championship', bestPlace: 1, teamIds: seeds.slice(0, playoffTeams) },
    { bracket: 'consolation', bestPlace: playoffTeams + 1, teamIds: seeds.slice(playoffTeams) },
  ]
  const matchups: Matchup[] = []

  for (const weeks of roundsOf(league)) {
    const games = groups.flatMap((group) =>
      pairsOf(group).map(([homeTeamId, awayTeamId]) => ({
        homeTeamId,
        awayTeamId,
        bracketType: group.bracket,
        bracketTitle: titleOf(group),
      })),
    )
    matchups.push(
      ...weeks.flatMap((week) =>
        games.map((game, index) => ({
          ...game,
          id: matchupId(league.id, week, index),
          week,
          weeks,
        })),
      ),
    )
    if (!weeks.every(isWeekOver)) return { matchups, finalOrder: [] }
    const total = (team: string) => weeks.reduce((sum, week) => sum + points(team, week), 0)
    // The better seed goes on after a tie.
    const isAhead = (team: string, opponent: string) => total(team) >= total(opponent)
    groups = groups.flatMap((group) => splitGroup(group, isAhead))
  }
  return { matchups, finalOrder: groups.flatMap(({ teamIds }) => teamIds) }
}

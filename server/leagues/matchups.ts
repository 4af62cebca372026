import { getOrdinalNumber, twoDigits } from '@/util/numbers'
import { range } from '@/util/values'
import type { League, Matchup } from './types'

const matchupId = (leagueId: string, week: number, index: number) =>
  `${leagueId}${twoDigits(week)}${twoDigits(index + 1)}`

/**
 * Each team plays all others in turn, and then again with home and away swapped, until the regular
 * season ends.
 */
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

/** A league has fixtures only while it is full. */
export const drawFixtures = ({
  matchups,
  maxTeams,
  ...league
}: Pick<League, 'calendar' | 'id' | 'matchups' | 'maxTeams' | 'teams'>) => {
  const isFull = league.teams.length === maxTeams
  matchups.splice(0, matchups.length, ...(isFull ? roundRobin(league) : []))
}

type Bracket = NonNullable<Matchup['bracketType']>

/** Teams that play for the same places. In each round, the first without a bye meets the last. */
interface Group {
  readonly bracket: Bracket
  readonly bestPlace: number
  readonly teamIds: readonly string[]
}

const titleOf = ({ bracket, bestPlace, teamIds }: Group) => {
  if (teamIds.length > 2) {
    if (bracket === 'consolation' || bestPlace > 1) return 'Consolation'
    return teamIds.length > 4 ? 'Quarterfinal' : 'Semifinal'
  }
  return bestPlace === 1 ? 'Razedod Solstar' : `${getOrdinalNumber(bestPlace)} Place Game`
}

/** The best seeds skip the first round if the number of teams isn't a power of two. */
const byesOf = ({ bracket, bestPlace, teamIds }: Group) => {
  if (bracket === 'consolation' || bestPlace > 1) return []
  const places = 2 ** Math.ceil(Math.log2(Math.max(1, teamIds.length)))
  return teamIds.slice(0, places - teamIds.length)
}

const pairsOf = (group: Group) => {
  const playing = group.teamIds.slice(byesOf(group).length)
  return playing.slice(0, Math.floor(playing.length / 2)).flatMap((team, index) => {
    const opponent = playing.at(-1 - index)
    return opponent ? [[team, opponent] as const] : []
  })
}

type Pairing = Pick<Matchup, 'awayTeamId' | 'bracketTitle' | 'bracketType' | 'homeTeamId'>

const pairingsOf = (group: Group): Pairing[] => {
  const bracketType = group.bracket
  return [
    ...byesOf(group).map((homeTeamId) => ({
      homeTeamId,
      awayTeamId: '',
      bracketType,
      bracketTitle: null,
    })),
    ...pairsOf(group).map(([homeTeamId, awayTeamId]) => ({
      homeTeamId,
      awayTeamId,
      bracketType,
      bracketTitle: titleOf(group),
    })),
  ]
}

/**
 * Winners play for the better places, losers for the others. A team without an opponent joins the
 * winners.
 */
const splitGroup = (
  group: Group,
  isAhead: (team: string, opponent: string) => boolean,
): Group[] => {
  const pairs = pairsOf(group)
  const winners = pairs.map(([team, opponent]) => (isAhead(team, opponent) ? team : opponent))
  const losers = pairs.map(([team, opponent]) => (isAhead(team, opponent) ? opponent : team))
  const byes = byesOf(group)
  const idle = group.teamIds.filter((id) => ![...byes, ...winners, ...losers].includes(id))
  const { bracket, bestPlace } = group
  const ahead = [...byes, ...winners, ...idle]
  return [
    { bracket, bestPlace, teamIds: ahead },
    { bracket, bestPlace: bestPlace + ahead.length, teamIds: losers },
  ].filter(({ teamIds }) => teamIds.length > 0)
}

/**
 * Of three teams in the last round, the better two seeds play for the better places, and the third
 * gets the next one.
 */
const forLastRound =
  (seeds: readonly string[]) =>
  (group: Group): Group[] => {
    const { bestPlace } = group
    if (group.teamIds.length !== 3) return [group]
    const teamIds = seeds.filter((id) => group.teamIds.includes(id))
    return [
      { ...group, teamIds: teamIds.slice(0, 2) },
      { ...group, bestPlace: bestPlace + 2, teamIds: teamIds.slice(2) },
    ]
  }

/** `playoffSegmentSize` → number of rounds that last one week; the others last two. */
const SINGLE_WEEKS = new Map<unknown, (weeks: number) => number>([
  ['two', () => 0],
  ['two_championship', (weeks) => weeks - 2],
])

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
  /** Team ids, the champion first; "" for places that are still open. */
  readonly finalOrder: readonly string[]
}

/**
 * Computes all matchups of the playoffs, including those whose teams aren't known yet. Their ids
 * depend only on the place in the bracket, so they stay the same when the teams become known.
 */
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
  let finalOrder: readonly string[] = []
  let isDecided = true

  for (const weeks of roundsOf(league)) {
    const isLast = weeks.includes(league.calendar.endWeek)
    if (isLast) groups = groups.flatMap(forLastRound(seeds))
    const pairings = groups.flatMap(pairingsOf)
    if (isDecided) {
      const playing = pairings.flatMap(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId])
      // A team that doesn't play now can still have a matchup later, unless it is alone.
      finalOrder = groups.flatMap(({ teamIds }) => {
        const isOpen = !isLast && teamIds.length > 1
        return teamIds.map((id) => (isOpen || playing.includes(id) ? '' : id))
      })
    }
    const teams = isDecided ? {} : { homeTeamId: '', awayTeamId: '' }
    matchups.push(
      ...weeks.flatMap((week) =>
        pairings.map((pairing, index) => ({
          ...pairing,
          ...teams,
          id: matchupId(league.id, week, index),
          week,
          weeks,
        })),
      ),
    )
    isDecided &&= weeks.every(isWeekOver)
    const total = (team: string) => weeks.reduce((sum, week) => sum + points(team, week), 0)
    const lead = (team: string, opponent: string) => (isDecided ? total(team) - total(opponent) : 0)
    // After a tie, and before the games, the better seed counts as the winner.
    const isAhead = (team: string, opponent: string) =>
      (lead(team, opponent) || seeds.indexOf(opponent) - seeds.indexOf(team)) > 0
    groups = groups.flatMap((group) => splitGroup(group, isAhead))
  }
  if (isDecided) finalOrder = groups.flatMap(({ teamIds }) => teamIds)
  return { matchups, finalOrder }
}

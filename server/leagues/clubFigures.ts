import { range } from '@/util/values'
import { LAST_WEEK } from '../season/calendar'
import { remember } from '../season/collections'
import { STAT_IDS } from '../season/statIds'
import type { Position, Season } from '../season/types'
import { countPoints, SCORINGS } from './scoring'

const POSITIONS: readonly Position[] = ['QB', 'RB', 'WR', 'TE', 'K', 'DEF', 'DL', 'LB', 'DB']
type Yards = 'passing' | 'rushing'

/** The figures don't depend on a league. This scoring gives points at all positions. */
const RULES = SCORINGS.defenders

/** Points by position, and yards, of a club's players in one game. */
type Output = Record<Position | Yards, number>

const noOutput = (): Output => ({
  QB: 0,
  RB: 0,
  WR: 0,
  TE: 0,
  K: 0,
  DEF: 0,
  DL: 0,
  LB: 0,
  DB: 0,
  passing: 0,
  rushing: 0,
})

const average = (numbers: readonly number[]) =>
  numbers.reduce((total, some) => total + some, 0) / Math.max(1, numbers.length)

/** What each club's players gain, and what the club allows its opponents. */
export const createClubFigures = (season: Season) => {
  const codes = season.clubs.map(({ abbreviation }) => abbreviation)

  const opponentOf = (code: string, week: number) => {
    const game = season.gameOfClub(code, week)
    return game?.homeAbbreviation === code ? game.awayAbbreviation : game?.homeAbbreviation
  }

  /** Club → its players' output in a completed week. */
  const outputs = remember((week: number) => {
    const clubs = new Map(codes.map((code) => [code, noOutput()]))
    for (const [playerId, line] of season.weekStats(week)) {
      const player = season.player(playerId)
      const club = clubs.get(player?.clubAbbreviation ?? '')
      if (!player || !club) continue
      club[player.position] += countPoints(line, RULES)
      club.passing += line[STAT_IDS.passYards] ?? 0
      club.rushing += line[STAT_IDS.rushYards] ?? 0
    }
    return clubs
  })

  /** Club → its average per game, and its place; the club with the lowest average is first. */
  const compare = (
    weeks: readonly number[],
    amountOf: (code: string, week: number) => number | undefined,
  ) => {
    const averages = codes.map((code) => {
      const amounts = weeks.flatMap((week) => amountOf(code, week) ?? [])
      return { code, amount: average(amounts) }
    })
    const sorted = averages.toSorted((one, other) => one.amount - other.amount)
    return new Map(
      sorted.map(({ amount, code }, index) => [
        code,
        { amount: Math.round(amount * 100) / 100, place: index + 1 },
      ]),
    )
  }

  const allowed = (weeks: readonly number[], what: keyof Output) =>
    compare(weeks, (code, week) => outputs(week).get(opponentOf(code, week) ?? '')?.[what])

  /** Points that clubs allow the players of each position. */
  const positionsIn = (weeks: readonly number[], upcoming: readonly number[] = []) => {
    const positions = POSITIONS.map((position) => {
      const against = allowed(weeks, position)
      const schedule = compare(upcoming, (code, week) => {
        const opponent = against.get(opponentOf(code, week) ?? '')
        return opponent?.amount
      })
      return { against, position, schedule }
    })
    return (code: string, clubRanks: Readonly<Record<string, number | undefined>> = {}) =>
      Object.fromEntries(
        positions.map(({ against, position, schedule }) => [
          position,
          {
            ...clubRanks,
            vuzazadPtsAgainst: against.get(code)?.amount,
            vuzazadRankAgainst: against.get(code)?.place,
            ...(upcoming.length > 0 && { vuzazadRankAgainstSchedule: schedule.get(code)?.place }),
          },
        ]),
      )
  }

  const ofWeek = remember((week: number) => positionsIn([week]))

  const before = remember((week: number) => {
    const played = range(1, week - 1)
    // The yards are negative, so that the club with the most is first.
    const gained = (kind: Yards) =>
      compare(played, (code, number) =>
        opponentOf(code, number) ? -(outputs(number).get(code)?.[kind] ?? 0) : undefined,
      )
    const ranks = {
      passingYardsRank: gained('passing'),
      rushingYardsRank: gained('rushing'),
      passingYardsAllowedRank: allowed(played, 'passing'),
      rushingYardsAllowedRank: allowed(played, 'rushing'),
    }
    const positions = positionsIn(played, range(week, LAST_WEEK))
    return (code: string) => {
      const clubRanks = Object.fromEntries(
        Object.entries(ranks).map(([name, clubs]) => [name, clubs.get(code)?.place]),
      )
      return { ...clubRanks, positions: positions(code, clubRanks) }
    }
  })

  return {
    opponentOf,
    /** Figures of all completed weeks before `asOfWeek`; null if there are none. */
    ofSeason: (code: string, asOfWeek = season.currentWeek()) => {
      const week = Math.min(asOfWeek, season.currentWeek())
      return week > 1 ? before(week)(code) : null
    },
    /** Figures of a single completed week; null for other weeks. */
    ofWeek: (code: string, week: number) =>
      week < season.currentWeek() ? { positions: ofWeek(week)(code) } : null,
  }
}

export type ClubFigures = ReturnType<typeof createClubFigures>

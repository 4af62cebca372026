/*
 * Works out the rushing averages directly from the players' statistics and checks that the ranks
 * put the clubs in the same order.
 */
import { valueAt } from '@/util/shapeRecord'
import { range } from '@/util/values'
import { createSeason } from '../season/season'
import { STAT_IDS } from '../season/statIds'
import { createClubFigures } from './clubFigures'

test('clubs are ranked by their rushing yards per game, without their bye week', () => {
  // The fixed clock keeps the number of completed weeks the same in each run.
  const season = createSeason({ clock: () => Date.UTC(2026, 9, 25, 22) })
  const week = season.currentWeek()
  const averageOf = (club: string) => {
    // Leaving out the bye week also lowers the divisor: six completed weeks with a bye count as
    // five games.
    const weeks = range(1, week - 1).filter((one) => one !== season.byeWeek(club))
    const yards = season.players
      .filter(({ clubAbbreviation }) => clubAbbreviation === club)
      .flatMap(({ id }) => weeks.map((one) => season.stats(id, one)[STAT_IDS.rushYards] ?? 0))
    return yards.reduce((sum, some) => sum + some, 0) / weeks.length
  }
  const clubs = season.clubs.map(({ abbreviation }) => abbreviation)
  const { ofSeason } = createClubFigures(season)
  const ranks = new Map(clubs.map((club) => [club, valueAt(ofSeason(club), 'rushingYardsRank')]))
  const best = clubs.toSorted((one, other) => averageOf(other) - averageOf(one))
  expect(best.map((club) => ranks.get(club))).toEqual(range(1, clubs.length))
})

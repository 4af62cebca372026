/*
 * Serves the list of players for the draft client. One set of figures covers the current season
 * and a second one the previous year; each player in the requested categories gets a record that
 * joins both with a rank and the averages from drafts. Values are filed under the year they belong
 * to.
 */
import { categoryOf } from '../leagues/rosters/slots'
import { countPoints, SCORINGS } from '../leagues/scoring'
import type { Player } from '../season/types'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { createFigures } from './playerFigures'
import { createRanks } from './playerRanks'
import { playerRecord } from './playerRecords'
import { rounded } from './rounded'

/** No league is involved, so the most common scoring counts. */
const pointsOf = (line: Readonly<Record<string, number>>) => ({
  pts: rounded(countPoints(line, SCORINGS.reception)),
})

/** Everybody who can be drafted, with last season's statistics and this season's projections. */
const draftPlayers = (call: GameCall) => {
  const { fields, leagues, season } = call
  const categories = fields.list('positionCategories')
  // The second call leaves the league undefined, because only its third argument, the year,
  // differs.
  const [now, before] = [createFigures(call), createFigures(call, undefined, season.previousYear)]
  const ofSeason = (of: object) => ({ season: { [season.year]: of } })
  const ranks = createRanks(season, (_, { id }) => {
    const line = now.line('stats', id)
    // An empty line gives undefined instead of 0 points, which keeps a player without statistics
    // apart from one who scored nothing.
    return Object.keys(line).length > 0 ? pointsOf(line).pts : undefined
  })

  const recordOf = (player: Player) => {
    const played = before.line('stats', player.id)
    const averages = leagues.drafts.averages(player.id)
    // The keys after the spread replace those of the same name from `playerRecord`. In `stats`,
    // the `pts` counted here likewise replaces one in the line.
    return {
      ...playerRecord(call, player),
      advanced: ofSeason(now.advanced(player.id)),
      draftStats: ofSeason({ auctionValue: averages.cost, draftRank: averages.rank }),
      ranks: ofSeason({ rank: ranks.place('rank', player.id) }),
      projectedStats: ofSeason(pointsOf(now.line('projectedStats', player.id))),
      researchStats: ofSeason({
        averageDraftAuctionCost: averages.cost,
        averageDraftPosition: averages.position.toFixed(2),
      }),
      stats: { season: { [season.previousYear]: { ...played, ...pointsOf(played) } } },
    }
  }
  // An empty list of categories leaves no players.
  const players = season.players
    .filter(({ position }) => categories.includes(categoryOf(position)))
    .map((player) => [player.id, recordOf(player)])
  return envelope(season, { players: Object.fromEntries(players) })
}

export const DRAFT_PLAYERS_ROUTES: readonly GameRoute[] = [
  ['GET', '/players/draftclient', draftPlayers],
]

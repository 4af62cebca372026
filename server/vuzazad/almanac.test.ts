/** @jest-environment node */
import { MAIN_USER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

/**
 * Places and points arrive as strings, wins and losses as numbers, which is why the test converts
 * only `pts`.
 */
interface Standing {
  readonly place: string
  readonly pts: string
  readonly wins: number
  readonly losses: number
}

interface OldTeam {
  readonly name: string
  readonly ownerUserId: string
  readonly stats: { readonly season: Readonly<Record<string, Standing>> }
}

test('the almanac agrees with each season’s final standings', async () => {
  const { ask, leagues, signIn } = await openTestServer()
  const token = await signIn(MAIN_USER.email)
  const league = leagues.all.find(({ phase }) => phase === 'finished')
  if (!league) throw new Error('No league has finished')
  // Unpacks the envelope of a reply: `games` can hold several seasons, and `currentGameId` tells
  // which of them has the full league record.
  const load = async (endpoint: string, query = {}) => {
    const address = game(endpoint, { leagueId: league.id, ...query })
    const { games, systemConfig, users } = (await ask('GET', address, { token })).data
    const { leagues: held, season } = games[systemConfig.currentGameId]
    return { games, league: held[league.id], season, users }
  }
  const { games, league: record } = await load('v2/league/almanac')
  const { bestTeamSeasons, bestTeamWeeks, champions, gameIds } = record.almanac
  expect(gameIds).toEqual(Object.keys(games))
  expect(gameIds).toHaveLength(3)
  // A set compares objects by identity, so the rows are turned into text first. Three different
  // texts mean that no champion's row was repeated for another season.
  expect(new Set(Object.values(champions).map((one) => JSON.stringify(one))).size).toBe(3)

  for (const gameId of gameIds) {
    // With a `gameId`, the standings are those of that season, so the almanac is checked against a
    // separate endpoint.
    const { league: then, season, users } = await load('v2/league/standings', { gameId })
    const teams = Object.values<OldTeam>(then.teams)
    const standingOf = ({ stats }: OldTeam) => stats.season[season]
    const champion = teams.find((team) => standingOf(team)?.place === '1')
    if (!champion) throw new Error(`Nobody has won in ${season}`)
    expect(champions[season]).toMatchObject({
      teamName: champion.name,
      teamManagerName: users[champion.ownerUserId].name,
      teamRecord: `${standingOf(champion)?.wins}-${standingOf(champion)?.losses}`,
    })
    expect(leagues.winners.has(champion.ownerUserId)).toBe(true)
    const points = teams.map((team) => Number(standingOf(team)?.pts))
    expect(Number(bestTeamSeasons[season].pts)).toBe(Math.max(...points))
    // The best single week must be below the best season total, which would fail if the two tables
    // were mixed up.
    expect(Number(bestTeamWeeks[season].pts)).toBeLessThan(Math.max(...points))
    const places = Object.values<{ teamIds: string[] }>(then.divisions).flatMap(
      ({ teamIds }) => teamIds,
    )
    // Comparing sorted lists shows that each team is in exactly one division: a missing or
    // repeated id would make them differ.
    expect(places.sort()).toEqual(Object.keys(then.teams).sort())
  }
})

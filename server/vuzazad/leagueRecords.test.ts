/** @jest-environment node */
import { FOUNDER, NEWCOMER, TRADER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

/**
 * Both tests use this one server, but they open different leagues, so the join in the second test
 * doesn't change the league that the first one reads.
 */
const server = openTestServer()

interface TeamSent {
  readonly teamId: string
  readonly ownerUserId: string | null
  readonly stats: { readonly season: Record<string, Record<string, string>> }
}

const openFor = async (email: string, name: string) => {
  const { ask, leagues, signIn } = await server
  const league = leagues.all.find((one) => one.name === name)
  if (!league) throw new Error(`There is no league "${name}"`)
  const token = await signIn(email)
  // Asks the server again at each call, so a second call after a join sees its effect.
  const load = async () => {
    const { data } = await ask('GET', game('v2/league/standings', { leagueId: league.id }), {
      token,
    })
    const { divisions, season, teams } =
      data.games[data.systemConfig.currentGameId].leagues[league.id]
    const inOrder = Object.values<{ teamIds: string[] }>(divisions).map(({ teamIds }) =>
      teamIds.map((id): TeamSent => teams[id]),
    )
    return { divisions: inOrder, season }
  }
  return { league, leagues, load }
}

test('divisions list their teams by rank, and playoff seeds follow the whole league’s standings', async () => {
  const { league, load } = await openFor(TRADER.email, 'The Ballot Box')
  const { divisions, season } = await load()
  // A team without statistics for the season gets `{}`, so its ranks turn up as undefined and fail
  // the comparison below.
  const figures = divisions.map((teams) => teams.map(({ stats }) => stats.season[season] ?? {}))

  expect(figures.map((teams) => teams.map(({ divisionRank }) => divisionRank))).toEqual([
    ['1', '2', '3', '4', '5'],
    ['1', '2', '3', '4', '5'],
  ])
  const all = figures.flat()
  for (const { playoffBracketType, playoffSeed, rank } of all) {
    // `rank` arrives as a string, hence the conversion. With 4 playoff teams, rank "4" is in the
    // championship bracket and "5" in the consolation one.
    const isIn = Number(rank) <= league.calendar.playoffTeams
    expect(String(playoffSeed)).toBe(rank)
    expect(playoffBracketType).toBe(isIn ? 'championship' : 'consolation')
  }
})

test('an open place is shown as a team, which the next user to join gets', async () => {
  const { league, leagues, load } = await openFor(FOUNDER.email, 'First Draft Friends')
  // Returning `[]` for a team with an owner drops it from the flattened list, so only the ids of
  // ownerless teams remain.
  const openIds = async () =>
    (await load()).divisions.flat().flatMap((team) => (team.ownerUserId ? [] : team.teamId))
  expect(await openIds()).toEqual(['5', '6', '7', '8', '9', '10'])

  const { password } = league
  const { userId } = NEWCOMER
  // Spreading a missing password adds no `password` field to the request.
  leagues.joinLeague({ leagueId: league.id, userId, ...(password && { password }) })
  expect(leagues.teamOf(league.id, userId)?.id).toBe('5')
  expect(await openIds()).toEqual(['6', '7', '8', '9', '10'])
})

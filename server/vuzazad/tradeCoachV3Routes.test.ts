/** @jest-environment node */
import { isRecord } from '@/util/values'
import { MAIN_USER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

test('a trade’s fairness compares both players’ projected points; below 0 it favours the proposer', async () => {
  const { ask, leagues, season, signIn } = await openTestServer()
  const token = await signIn(MAIN_USER.email)
  const [league] = leagues.leaguesOf(MAIN_USER.userId)
  const leagueId = league?.id ?? ''
  const teamId = leagues.teamOf(leagueId, MAIN_USER.userId)?.id
  const load = async (endpoint: string, query = {}) =>
    (await ask('GET', game(`v3/leagues/${leagueId}/${endpoint}`, query), { token })).data

  const rest = await load('projectedpoints', { interval: 'rest_of_season', season: season.year })
  const points = (players: readonly { data: { id: string } }[]) =>
    rest.included
      .map(({ attributes }: { attributes: unknown }) => attributes)
      .filter(isRecord)
      .find(({ playerId }: { playerId?: unknown }) => playerId === players[0]?.data.id)?.points

  const { data, meta } = await load(`teams/${teamId}/tradecoach`)
  expect(data.length).toBeGreaterThan(0)
  for (const { attributes, relationships } of data) {
    const given = points(relationships.traderPlayers)
    const taken = points(relationships.tradeePlayers)
    expect(attributes).toMatchObject({ traderValue: given, tradeeValue: taken })
    expect(attributes.fairness).toBeCloseTo((100 * (given - taken)) / Math.max(given, taken), -0.5)
    expect(attributes.rating).toBeLessThanOrEqual(meta.leagueTradeStatistics.maxRating)
    expect(attributes.rating).toBeGreaterThanOrEqual(meta.leagueTradeStatistics.minRating)
  }
})

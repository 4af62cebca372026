/** @jest-environment node */
import { MAIN_USER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

test('each player’s value is what their new team gains; fairness below 0 favours the proposer', async () => {
  const { ask, leagues, signIn } = await openTestServer()
  const token = await signIn(MAIN_USER.email)
  // Any league of the main user will do, so the first is taken.
  const [league] = leagues.leaguesOf(MAIN_USER.userId)
  const teamId = leagues.teamOf(league?.id ?? '', MAIN_USER.userId)?.id
  const path = `v3/leagues/${league?.id}/teams/${teamId}/tradecoach`
  const { data, meta } = (await ask('GET', game(path), { token })).data
  expect(data.length).toBeGreaterThan(0)
  for (const { attributes } of data) {
    const { fairness, tradeeValue, traderValue } = attributes
    // A point on the bench counts a tenth of one in the lineup: gains of 3 and 5 make 3.5.
    const gainOf = (side: string) =>
      attributes[`${side}DeltaStartingPts`] + attributes[`${side}DeltaBenchPts`] / 10
    // The sides cross over: the tradee's player is worth what the trader gains. The figures are
    // rounded, so a difference below 0.05 is accepted.
    expect(tradeeValue).toBeCloseTo(gainOf('trader'), 1)
    expect(traderValue).toBeCloseTo(gainOf('tradee'), 1)
    expect(Math.min(tradeeValue, traderValue)).toBeGreaterThan(0)
    // A small advantage can round to 0, which says nothing about who gains more.
    if (fairness !== 0) expect(fairness < 0).toBe(tradeeValue > traderValue)
    expect(attributes.rating).toBeLessThanOrEqual(meta.leagueTradeStatistics.maxRating)
    expect(attributes.rating).toBeGreaterThanOrEqual(meta.leagueTradeStatistics.minRating)
  }
})

import { backend, requests } from '@/testing/fakeBackend'
import { getRosters, getStandings, getStatsLiveGameSummariesByGameId, getVenues } from './facade'
import { getProdGameIdFromStageGameId } from './stagingGames'
import { getPlayerSeasonStatsForTeam, getStatsSeason } from './statistics'

const token = { accessToken: 'token' }

test('missing arguments have default values; a failed game summary is null', async () => {
  backend({ 'football/v2/rosters': { rosters: [] } })
  await getRosters({ season: 2031, token })
  await expect(getStandings({ season: 2031, token })).rejects.toThrow('404')
  await expect(getVenues({ limit: undefined, token })).rejects.toThrow('404')
  expect(await getStatsLiveGameSummariesByGameId({ gameId: 'g', token })).toBeNull()
  expect(requests().slice(0, 3)).toEqual([
    'football/v2/rosters?season=2031&limit=32',
    'football/v2/standings?seasonType=REG&season=2031&limit=100',
    'football/v2/venues?limit=50',
  ])
})

test.each([
  ['PRE', 1, 'REG', 2022],
  ['HOF', 0, 'REG', 2022],
  ['PRE', 2, 'PRE', 2023],
  ['REG', 1, 'PRE', 2023],
  ['REG', 2, 'REG', 2023],
  ['POST', 1, 'REG', 2023],
])(
  'in %s week %d, the statistics to show are those of %s %d',
  (type, weekValue, seasonType, seasonValue) => {
    const week = { seasonType: type, seasonValue: 2023, weekValue }
    expect(getStatsSeason(week)).toEqual({ seasonType, seasonValue })
  },
)

test('the season statistics of a club’s players leave out those whose request fails', async () => {
  const persons = [
    { id: 'a', jerseyNumber: 12, position: 'QB' },
    { id: 'b', jerseyNumber: 0, position: 'RB' },
    { id: 'c' },
  ]
  const seasonOf = (id: string) => ({ person: { id }, teamStats: [] })
  const path = 'football/v2/stats/historical/season/2031/seasonType/REG/person'
  backend({
    'football/v2/rosters': { rosters: [{ persons, team: { id: 't', venues: [] } }] },
    [`${path}/a`]: seasonOf('a'),
    [`${path}/b`]: seasonOf('b'),
  })
  const players = await getPlayerSeasonStatsForTeam({
    clientToken: token,
    seasonType: 'REG',
    seasonValue: 2031,
    teamId: 't',
    weekValue: 5,
  })
  expect(players.map(({ person }) => person)).toMatchObject([
    { id: 'a', jerseyNumber: 12, position: 'QB' },
    { id: 'b', jerseyNumber: null, position: 'RB' },
  ])
})

test.each([
  ['leads to the production game with the same shared id', 'vext', 'registered'],
  ['without a shared id has no production game', 'slug', null],
])('a staging game %s', async (_name, source, found) => {
  const broadcastInfo = { internationalWatchOptions: [] }
  const game = { broadcastInfo, externalIds: [{ source, id: 'e' }], id: 'g', ticketVendors: [] }
  backend({
    'staging/football/v2/games/g': game,
    'football/v2/games/externalId/vext/e': { ...game, id: 'registered' },
  })
  expect(await getProdGameIdFromStageGameId({ stgGameId: 'g', token })).toBe(found)
})

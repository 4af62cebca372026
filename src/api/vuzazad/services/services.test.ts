/*
 * Checks what the services finally hand to the network: method, address and body. Only
 * `httpRequest` and `multipartForm` are replaced, so each case runs through the real service, its
 * shape and the request code. The table covers requests that an address describes fully; the two
 * tests after it look at bodies.
 */
import { httpRequest } from '@/platform/network/http'
import { multipartForm } from '@/platform/network/multipartForm'
import { VuzazadConfig } from '../VuzazadConfig'
import { Game } from './Game'
import { League } from './League'
import { Leagues } from './Leagues'
import { User } from './User'
import { UserV3 } from './UserV3'

jest.mock('@/platform/network/multipartForm')

/**
 * The same mock under a type that knows its mock methods. Its recorded calls are what the tests
 * read.
 */
const send = jest.mocked(httpRequest)

beforeEach(() => {
  // Forgets the calls of the test before, as each test reads its own from index 0. The reply has
  // to be set again after that.
  send.mockReset()
  const headers = { get: () => null }
  send.mockResolvedValue({
    status: 200,
    url: '',
    headers,
    text: async () => '{}',
    json: async () => ({}),
  })
  // The empty path makes the expected addresses start at the version, and the key shows up as
  // `appKey=key`.
  VuzazadConfig.register({ apiPath: '', appKey: 'key' })
})

const ofTeam = { leagueId: '7', teamId: '2' }
/**
 * Spread into `trade` after the other fields, which fixes the order of the parameters in the
 * expected address. The empty lists must still appear there, as `tradeeDraftPicks=`.
 */
const noPlayers = { tradeeDraftPicks: [], tradeePlayerIds: [5], traderDraftPicks: [] }
const trade = {
  leagueId: '7',
  traderTeamId: '2',
  tradeeTeamId: '3',
  traderPlayerIds: [1, 2],
  ...noPlayers,
}

// Each row holds a name, a request and the expected method with its address. The comparison is
// exact, so the order of parameters counts, and a parameter that should be dropped, such as the
// `undefined` `cb`, fails the row if it appears.
test.each<[string, () => Promise<unknown>, string]>([
  [
    'load the user’s leagues without a cache buster',
    () => User.leagues({ params: { cb: undefined, previousGame: 1 } }),
    'GET /v2/user/leagues?appKey=key&previousGame=1',
  ],
  ['load the state of the game', () => Game.state(), 'GET /v2/game/state?appKey=key'],
  [
    'choose alerts, joined with a comma',
    () =>
      League.editLeagueTeamAlerts({
        params: { ...ofTeam, notificationAppId: '1000', notificationIds: ['1', '5'] },
      }),
    'GET /v2/league/team/editalerts?appKey=key&leagueId=7&teamId=2&notificationAppId=1000&notificationIds=1%2C5',
  ],
  [
    'propose a trade without drops',
    () => League.teamProposeTrade({ params: trade }),
    'POST /v2/league/team/proposetrade?appKey=key&leagueId=7&traderTeamId=2&tradeeTeamId=3&traderPlayerIds=1%2C2&tradeeDraftPicks=&tradeePlayerIds=5&traderDraftPicks=',
  ],
  [
    'load top players of no particular statistic',
    () => League.topPlayers({ params: { leagueId: '7', count: 3 } }),
    'GET /v2/league/topplayers?appKey=key&leagueId=7&count=3',
  ],
  [
    'load top players of a week',
    () => League.topPlayers({ params: { statsType: 'stats', week: 3 } }),
    `GET /v2/league/topplayers?appKey=key&stats=${encodeURIComponent('{"week":3,"type":"stats"}')}`,
  ],
  [
    'filter a league’s players',
    () => Leagues.players({ params: { leagueId: '7', playerIds: [], position: 'QB', page: 2 } }),
    'GET /v3/leagues/7/players?appKey=key&filter%5Bposition%5D=QB&page%5Bnumber%5D=2',
  ],
  [
    'load points, with the season and the week in the query',
    () => Leagues.playerPoints({ params: { leagueId: '7', season: '2031', week: 4 } }),
    'GET /v3/leagues/7/points?appKey=key&season=2031&week=4',
  ],
  [
    'end a push session',
    () => UserV3.signOut({ params: { deviceId: 'd', userId: '1' } }),
    'DELETE /v3/users/sessions?appKey=key&deviceId=d&userId=1',
  ],
])('the request to %s', async (_name, request, sent) => {
  await request()
  // If nothing was sent, the fallback leaves both values `undefined`, so the test fails at the
  // comparison and not here.
  const [url, description] = send.mock.calls[0] ?? []
  expect(`${description?.method} ${url}`).toBe(sent)
})

test('new divisions are sent in the body, with only the app’s key in the query', async () => {
  await Leagues.editDivisions({
    params: { leagueId: '7', divisions: [{ name: 'North', teamIds: ['1'] }] },
  })
  const [url, request] = send.mock.calls[0] ?? []
  expect(url).toBe('/v3/leagues/7/divisions?appKey=key')
  expect(JSON.parse(String(request?.body))).toEqual({
    data: [
      {
        type: 'league-divisions',
        attributes: { name: 'North' },
        relationships: { teams: { data: [{ type: 'league-teams', id: '1' }] } },
      },
    ],
  })
})

test('a team’s new picture is sent as a form, other settings in the query', async () => {
  const form = new FormData()
  // Resolves to the form later, so the test also shows that the body is awaited before sending.
  jest.mocked(multipartForm).mockResolvedValue(form)
  // The type lacks its `image/` part on purpose: the form is expected to get `image/jpeg`.
  const logoImage = { uri: 'file:///logo.jpg', name: 'logo.jpg', type: 'jpeg' }
  await League.teamEditSettings({ params: { ...ofTeam, teamName: 'Aces', logoImage } })
  expect(multipartForm).toHaveBeenCalledWith({ logoImage: { ...logoImage, type: 'image/jpeg' } })
  expect(send.mock.calls[0]?.[1]?.body).toBe(form)
  expect(send.mock.calls[0]?.[0]).toBe(
    '/v2/league/team/editsettings?appKey=key&leagueId=7&teamId=2&teamName=Aces&teamLogoId=custom',
  )
  // The second call of the same test, hence index 1 below. Without a picture there must be no body
  // at all.
  await League.teamEditSettings({ params: { ...ofTeam, teamName: 'Aces' } })
  expect(send.mock.calls[1]?.[1]?.body).toBeUndefined()
})

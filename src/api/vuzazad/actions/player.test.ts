/*
 * Checks the loads of player details, profiles, posts, searches, top players and Claimix's
 * suggestions against a fake backend. `requests` shows what was asked, `actions` and `types` what
 * reached the store. The pending action comes first, so a single load's outcome is at index 1.
 * Some loads resolve even if they fail, while others reject, and the tests cover both.
 */
import { i18nService } from '@/i18n/i18nService'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { getPlayerDetails, getPlayersPosts, refreshPlayerProfile } from './player'
import { getClaimixPlayers } from './playerClaimix'
import { getLeaguePlayersV3, getPlayers, getPlayersV3, getTopPlayers } from './playerLists'

const players = { 5: { name: 'Abel Reed' } }
/**
 * `more` goes into both the league and the game, because the endpoints are checked in different
 * places: player details in the game, a league's player details in the league.
 */
const league = (more = {}) => sampleReply({ [currentGameId]: [sampleLeague('7', more)] }, more)
/**
 * Names a current game that `games` doesn't contain, which is how a reply without a game looks.
 */
const noGame = { systemConfig: { currentGameId }, games: {} }

const details = { playerId: '5', season: '2025', week: 3 }

test.each([
  ['load without a league', {}, {}, 'SUCCESS'],
  ['load with a league', { leagueId: '7' }, {}, 'SUCCESS'],
  ['fail for an unknown player', {}, { 'player/details': league() }, 'FAILURE'],
  [
    'fail for a player whom the league doesn’t know',
    { leagueId: '7' },
    { 'league/playerdetails': sampleReply({ [currentGameId]: [sampleLeague('7')] }, { players }) },
    'FAILURE',
  ],
])('player details %s', async (_name, params, answers, phase) => {
  const reply = league({ players })
  // `answers` comes last, so a case can replace the good reply of one endpoint and keep the other.
  backend({ 'player/details': reply, 'league/playerdetails': reply, ...answers })
  const { actions, dispatch } = openStore()
  await dispatch(getPlayerDetails({ ...details, ...params }))
  // The last two parameters aren't in `details`; the load adds them itself.
  const asked = 'playerId=5&season=2025&week=3&includePreviousSeason=0&includeAdvanced=1'
  expect(requests()).toEqual([
    `player/details?${asked}`,
    ...('leagueId' in params ? [`league/playerdetails?${asked}&leagueId=7`] : []),
  ])
  // `season` is sent with the request but isn't part of the payload. Without a league, the two
  // undefined members match absent ones as well, since `toEqual` treats them alike.
  const payload = {
    playerDetailsResponse: reply,
    leaguePlayerDetailsResponse: 'leagueId' in params ? reply : undefined,
    leagueId: undefined,
    ...params,
    playerId: '5',
    week: 3,
  }
  // Spreading false adds nothing, so a failure is expected to carry no payload.
  expect(actions[1]).toEqual({
    type: `PLAYER_GET_PLAYER_DETAILS_${phase}`,
    ...(phase === 'SUCCESS' && { payload }),
  })
})

test('some loads of a profile’s refresh may fail; without a player, all of it fails', async () => {
  // An `Error` as the answer makes the videos fail while the details succeed, which shows that the
  // details decide the outcome of the refresh.
  backend({ 'player/details': league({ players }), 'content/v1/videos': new Error() })
  const { dispatch, types } = openStore()
  await dispatch(
    refreshPlayerProfile({ detail: details, videos: { personId: 'a b', season: '2025', week: 3 } }),
  )
  // The videos come second, after the details. The space in `a b` is sent as a plus sign, and the
  // load adds `seasonType` itself.
  expect(requests()[1]).toBe('content/v1/videos?personId=a+b&season=2025&seasonType=REG&week=3')
  expect(types()).toContain('PLAYER_GET_PLAYER_VIDEOS_FAILURE')
  expect(types().at(-1)).toBe('PLAYER_REFRESH_PLAYER_PROFILE_SUCCESS')

  // Without `detail` there is no player to load, so the refresh as a whole ends in failure.
  await dispatch(refreshPlayerProfile({ detail: undefined }))
  expect(types().at(-1)).toBe('PLAYER_REFRESH_PLAYER_PROFILE_FAILURE')
})

test.each([
  ['es', 'players/p/posts?lang=es&platform=app'],
  ['en', 'players/p/posts?platform=app'],
])('posts are requested in "%s"', async (language, request) => {
  jest.spyOn(i18nService, 'language').mockReturnValue(language)
  // No endpoint has an answer, so the load can't succeed, but here just the request matters.
  // English goes without `lang`, and the path uses `qorGlobalEntityId`, not `playerId`.
  backend({})
  const { dispatch } = openStore()
  await dispatch(getPlayersPosts({ platform: 'app', playerId: '5', qorGlobalEntityId: 'p' }))
  expect(requests()).toEqual([request])
})

test('a search’s query and sort order go to the server, its week only to the slice', async () => {
  const playersResponse = league({ searchResults: { leaguePlayers: { playerIds: [] } } })
  backend({ 'league/players': playersResponse })
  const { actions, dispatch } = openStore()
  const sort = { type: 'stats', statId: 'pts' }
  await dispatch(getPlayers({ leagueId: '7', compare: true, selectedWeek: 3, query: 'reed', sort }))
  // `sort` travels as JSON text. `compare` and `selectedWeek` must not show up here.
  expect(requests()).toEqual([
    'league/players?leagueId=7&query=reed&sort={"type":"stats","statId":"pts"}',
  ])
  // The payload has the week twice, as `gamesWeek` and `selectedWeek`, while the query and the
  // sort order are left out of it.
  const asked = { compare: true, gamesWeek: 3, leagueId: '7', selectedWeek: 3 }
  const payload = { ...asked, playersResponse }
  expect(actions.slice(1)).toEqual([{ type: 'PLAYER_GET_PLAYERS_SUCCESS', payload }])
})

test.each([
  ['a search fails without a game in the reply', getPlayers({ leagueId: '7' }), noGame, 'FAILURE'],
  [
    'a search fails if the reply has another league',
    getPlayers({ leagueId: '8' }),
    league(),
    'FAILURE',
  ],
  ['top players load without a league', getTopPlayers({ count: 3 }), league(), 'SUCCESS'],
  [
    'top players fail if the reply has another league',
    getTopPlayers({ leagueId: '8' }),
    league(),
    'FAILURE',
  ],
])('%s', async (_name, load, reply, phase) => {
  // The reply holds league 7 alone, so the cases that ask for league 8 must fail, although the
  // request itself succeeds.
  backend({ 'league/players': reply, 'league/topplayers': reply })
  const { dispatch, types } = openStore()
  await dispatch(load)
  expect(types()[1]).toContain(phase)
})

test.each([
  ['a reply without search results', getPlayers({ leagueId: '7' }), league()],
  ['a reply without the list of players', getPlayersV3(), {}],
])('%s: the load fails and the slice keeps what it had', async (_name, load, reply) => {
  backend({ 'league/players': reply, players: reply })
  const { dispatch, getState } = openStore()
  // `status` and `errors` are taken out because a failure changes them; whatever else the slice
  // held must stay equal.
  const { status: _before, ...held } = getState().playerState
  // Swallows a rejection, so that loads that reject and loads that resolve can share this test.
  await dispatch(load).catch(() => undefined)
  const { errors: _messages, status, ...kept } = getState().playerState
  expect(status).toMatch(/_FAILURE$/)
  expect(kept).toEqual(held)
})

test('Claimix’s suggestions load; failed loads of them and of league players reject', async () => {
  backend({
    'leagues/7/players': new Error(NETWORK_FAILURE),
    'leagues/7/teams/1/claimixplayers': new Error(NETWORK_FAILURE),
  })
  const { dispatch } = openStore()
  await expect(dispatch(getLeaguePlayersV3({ leagueId: '7' }))).rejects.toThrow(NETWORK_FAILURE)
  // `getClaimixPlayers` is called directly, without `dispatch`, and returns its own promise, so
  // the caller has to handle a rejection.
  await expect(getClaimixPlayers({ leagueId: '7', teamId: '1' })).rejects.toBeDefined()
  // Replaces the failing answers. The load then resolves with the list inside `data`, not with the
  // whole reply.
  backend({ 'leagues/7/teams/1/claimixplayers': { data: [{ id: 'p' }] } })
  await expect(getClaimixPlayers({ leagueId: '7', teamId: '1' })).resolves.toEqual([{ id: 'p' }])
})

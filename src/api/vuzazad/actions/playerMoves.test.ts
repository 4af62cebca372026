/*
 * Runs adds, claims and trades through a test store against a fake backend, then checks the
 * requests sent, the actions dispatched and the errors that come back. Each test sets its answers
 * with `backend` before it dispatches. `moves` shortens the requests to the endpoint and the
 * dropped player and leaves out the free agents. Each test opens its own store, but `playerMoves`
 * keeps failed claims in a module-level set, so these carry over from one test to the next.
 */
import { NETWORK_FAILURE } from '@/platform/network/http'
import { reduceErrors } from '@/store/errors'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { addPlayer, getStandingClaims, proposeTrade } from './playerMoves'

const players = { 5: { name: 'Abel Reed' }, 6: { name: 'Ben Ode' } }
const done = sampleReply({ [currentGameId]: [sampleLeague('7')] }, { players })
const add = { addPlayerId: '9', leagueId: '7', teamId: '1', returnWeek: 3 }
const everything = {
  'league/team/addplayer': done,
  'league/team/dropplayer': done,
  'league/topfreeagents': done,
}

/** Each request to add or drop, with the dropped player. */
const moves = () =>
  requests()
    .filter((request) => !request.startsWith('league/topfreeagents'))
    .map((request) => {
      const [endpoint = '', query] = request.split('?')
      // `get` returns null for an absent parameter and '' for an empty one. So 'addplayer nobody'
      // means that no `dropPlayerId` was sent, while 'addplayer ' with its trailing space means
      // that an empty one was.
      const dropped = new URLSearchParams(query).get('dropPlayerId')
      return `${endpoint.split('/').at(-1)} ${dropped ?? 'nobody'}`
    })

test.each([
  ['a direct add without a drop is one request', {}, ['addplayer nobody']],
  ['a direct add with a drop is one request', { dropPlayerIds: ['5'] }, ['addplayer 5']],
  [
    'a direct add with two drops is one request, so that either all of it happens or nothing',
    { dropPlayerIds: ['5', '6'] },
    ['addplayer 5,6'],
  ],
  ['a claim without a drop is one request', { waiverRequest: true }, ['addplayer nobody']],
  [
    'a claim with the choice of no drop or one drop is sent as two claims',
    { waiverRequest: true, dropPlayerIds: ['', '5'] },
    ['addplayer ', 'addplayer 5'],
  ],
])('%s', async (_name, more, sent) => {
  backend(everything)
  const { dispatch, getState } = openStore()
  await dispatch(addPlayer({ ...add, ...more }))
  expect(moves()).toEqual(sent)
  const { waiversUpdatedTimestamp } = getState().flowState
  // Only the rows with `waiverRequest` may set the timestamp; a direct add leaves it undefined.
  expect(waiversUpdatedTimestamp !== undefined).toBe('waiverRequest' in more)
})

test('an add ends after the week’s free agents have loaded', async () => {
  backend(everything)
  const { dispatch, types } = openStore()
  await dispatch(addPlayer({ ...add, returnWeek: 1, waiverRequest: true }))
  // The free agents load inside `addPlayer`'s `call`, so their two actions fall between its
  // pending and success actions, and the timestamp follows them.
  expect(types()).toEqual([
    'PLAYER_ADD_PLAYER_PENDING',
    'LEAGUE_GET_TOP_FREE_AGENTS_PENDING',
    'LEAGUE_GET_TOP_FREE_AGENTS_SUCCESS',
    'FLOW_SET_WAIVERS_UPDATED_TIMESTAMP',
    'PLAYER_ADD_PLAYER_SUCCESS',
  ])
  expect(requests().at(-1)).toContain('week=1')
})

const refusal = { errors: [{ id: 'taken', message: 'Too late.' }] }
const noReply = new Error(NETWORK_FAILURE)

test.each([
  [
    'the second',
    '5',
    ['addplayer ', 'addplayer 5'],
    [''],
    { taken: 'Too late.', claimsStand: expect.stringContaining('Submitted: without a drop.') },
  ],
  ['the first', '', ['addplayer '], [], { taken: 'Too late.' }],
])(
  'claims go out in their order until %s is refused',
  async (_name, refused, sent, standing, messages) => {
    backend({
      ...everything,
      'league/team/addplayer': (query: URLSearchParams) =>
        query.get('dropPlayerId') === refused ? { status: 400, body: refusal } : done,
    })
    const { dispatch, getState } = openStore()
    // With '5' refused, '' is accepted, '5' gets status 400 and '6' is never sent, so '' stands
    // and the error names it. With '' refused, nothing stands, and the server's error comes
    // through without `claimsStand`.
    const claims = { ...add, dropPlayerIds: ['', '5', '6'], waiverRequest: true }
    const failure = await dispatch(addPlayer(claims)).catch((error: unknown) => error)
    expect(moves()).toEqual(sent)
    expect(getStandingClaims(failure)).toEqual(standing)
    expect(reduceErrors(failure)).toEqual(messages)
    expect(getState().flowState.waiversUpdatedTimestamp !== undefined).toBe(standing.length > 0)
  },
)

test('a claim without an answer is the same request when the user tries again', async () => {
  backend({
    ...everything,
    'league/team/addplayer': (query: URLSearchParams) =>
      query.get('dropPlayerId') === '5' ? noReply : done,
  })
  const { dispatch } = openStore()
  const submit = (dropPlayerIds: readonly string[]) =>
    dispatch(addPlayer({ ...add, dropPlayerIds, waiverRequest: true })).catch(getStandingClaims)
  // '' is accepted, the answer for '5' is lost and '6' is never sent. The retry starts at '5' and
  // stops there again, so the last request of both rounds is for '5'. They match only because each
  // claim names just its own drop, not the remaining list.
  const standing = await submit(['', '5', '6'])
  expect(standing).toEqual([''])
  const lost = requests().at(-1)
  await submit(['5', '6'])
  expect(requests().at(-1)).toBe(lost)
})

test('a proposed trade marks the trade lists as outdated before the success action', async () => {
  backend({ 'league/team/proposetrade': done })
  const { dispatch, types } = openStore()
  const ids = { tradeePlayerIds: ['5'], traderPlayerIds: ['6', '8'] }
  const picks = { tradeeDraftPicks: [], traderDraftPicks: [] }
  const teams = { leagueId: '7', tradeeTeamId: '2', traderTeamId: '1' }
  await dispatch(proposeTrade({ ...teams, ...ids, ...picks }))
  expect(requests()[0]).toContain('traderPlayerIds=6,8')
  // `slice(1)` skips the trade's pending action.
  expect(types().slice(1)).toEqual([
    'FLOW_SET_TRADES_UPDATED_TIMESTAMP',
    'PLAYER_PROPOSE_TRADE_SUCCESS',
  ])
})

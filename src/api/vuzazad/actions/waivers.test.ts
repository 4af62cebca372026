import { getCompletedWaivers, getPendingWaivers } from '@/domain/waiver/selectors'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import {
  deleteTeamWaiverRequest,
  getTeamWaiverRequests,
  reorderTeamWaiverRequests,
} from './waivers'

const ofTeam = { leagueId: '7', teamId: '1' }

const claims = (status: string, ...ids: readonly string[]) =>
  Object.fromEntries(ids.map((id) => [id, { status, teamId: '1', waiverRequestId: id }]))

const reply = (league: object, players = {}) => ({
  games: { 102025: { gameId: '102025', leagues: { 7: league }, players } },
})
const waiting = (...ids: readonly string[]) => ({
  teams: { 1: { waiverRequestIds: ids, waiverRequests: claims('pending', ...ids) } },
})

const pending = reply(
  {
    ...waiting('2', '1'),
    players: { 5: { waiverEndDate: '2025-10-08' } },
    waiverRequestIds: ['2'],
  },
  { 5: { name: 'Abel Reed', playerId: '5' }, 6: { name: 'Ben Old', playerId: '6' } },
)
const completed = reply(
  {
    players: { 6: { waiverEndDate: null } },
    teams: { 1: { waiverRequestIds: ['9'], waiverRequests: claims('completed', '9') } },
    waiverRequests: { ...claims('completed', '9'), 8: { status: 'completed', teamId: '2' } },
  },
  { 6: { name: 'Ben New', playerId: '6' } },
)

const bothKinds = (query: URLSearchParams) =>
  query.get('status') === 'pending' ? pending : completed

test('one load stores the team’s pending claims, all teams’ decided claims, and the players', async () => {
  backend({ 'league/team/waiverrequests': bothKinds })
  const { dispatch, getState } = openStore()
  expect(await dispatch(getTeamWaiverRequests(ofTeam))).toBe(true)
  expect(requests()).toEqual([
    'league/team/waiverrequests?leagueId=7&teamId=1&status=pending',
    'league/team/waiverrequests?leagueId=7&teamId=1&status=completed',
  ])
  const { playerState, waiverState } = getState()
  expect(getPendingWaivers({ ...ofTeam, waiverState }).waiverRequestIds).toEqual(['2', '1'])
  expect(getCompletedWaivers({ ...ofTeam, waiverState }).waiverRequestIds).toEqual(['9'])
  expect(Object.keys(waiverState.leagues[7]?.waiverRequests ?? {})).toEqual(['8', '9'])
  expect(playerState.players).toMatchObject({
    5: { name: 'Abel Reed', waiverEndDate: '2025-10-08' },
    6: { name: 'Ben New' },
  })
})

test('a reload bypasses caches, and an incomplete answer changes nothing', async () => {
  backend({ 'league/team/waiverrequests': bothKinds })
  const { dispatch, getState } = openStore()
  await dispatch(getTeamWaiverRequests(ofTeam))
  const held = getState().waiverState.leagues
  backend({
    'league/team/waiverrequests': (query: URLSearchParams) =>
      query.get('status') === 'pending' ? reply(waiting()) : {},
  })
  expect(await dispatch(getTeamWaiverRequests({ ...ofTeam, bustCache: true }))).toBe(false)
  expect(requests().at(-1)).toMatch(/bustCache=1&cacheBuster=\d+/)
  expect(getState().waiverState.leagues).toBe(held)
})

test('a deletion succeeds even if the roster doesn’t reload, and keeps a newer order', async () => {
  backend({
    'league/team/deletewaiverrequest': reply(waiting('3', '1')),
    'league/team/reorderwaiverrequests': reply(waiting('1', '3')),
  })
  const { dispatch, getState, types } = openStore()
  await Promise.all([
    dispatch(deleteTeamWaiverRequest({ ...ofTeam, waiverRequestId: '2' })),
    dispatch(reorderTeamWaiverRequests({ ...ofTeam, waiverRequestIds: '1,3' })),
  ])
  const { waiverState } = getState()
  expect(getPendingWaivers({ ...ofTeam, waiverState }).waiverRequestIds).toEqual(['1', '3'])
  expect(types().filter((type) => /ROSTER_FAILURE|SUCCESS|TIMESTAMP/.test(type))).toEqual([
    'WAIVER_REORDER_WAIVER_REQUESTS_SUCCESS',
    'TEAM_ROSTER_GET_TEAM_ROSTER_FAILURE',
    'FLOW_SET_WAIVERS_UPDATED_TIMESTAMP',
    'WAIVER_DELETE_WAIVER_REQUEST_SUCCESS',
  ])
})

test('a refused deletion changes nothing and stores the reason', async () => {
  const refusal = { errors: [{ id: 'late', message: 'Too late.' }] }
  backend({ 'league/team/deletewaiverrequest': { status: 400, body: refusal } })
  const { dispatch, getState, types } = openStore()
  expect(await dispatch(deleteTeamWaiverRequest({ ...ofTeam, waiverRequestId: '2' }))).toBe(false)
  expect(getState().waiverState.errors).toEqual({ late: 'Too late.' })
  expect(types()).toEqual([
    'WAIVER_DELETE_WAIVER_REQUEST_PENDING',
    'WAIVER_DELETE_WAIVER_REQUEST_FAILURE',
  ])
})

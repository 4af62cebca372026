/*
 * Checks that `waiverReducer` keeps a team's claims and the league's report apart when replies
 * bring only one of them, or neither.
 */
import { waiverActions } from '@/store/actionTypes/waiver'
import type { AppAction } from '@/store/types'
import { getInitialWaiverState, waiverReducer } from './waiverSlice'

/**
 * With null for `teamIds`, the reply has the league but no entry for team 1.
 */
const reply = (type: string, teamIds: readonly string[] | null, league: object = {}): AppAction => {
  const team = teamIds && {
    waiverRequestIds: teamIds,
    waiverRequests: Object.fromEntries(teamIds.map((id) => [id, { status: 'pending' }])),
  }
  const leagues = { 7: { ...league, teams: team ? { 1: team } : {} } }
  const params = { leagueId: '7', teamId: '1' }
  return { type, payload: { params, response: { games: { 9: { leagues } } } } }
}

const load = reply(waiverActions.GET_WAIVER_REQUESTS_SUCCESS, ['1', '2'], {
  waiverRequestIds: ['0'],
  waiverRequests: { 0: { result: 'successful' } },
})

test('a new order only changes the team’s claims; a reply without the team changes nothing', () => {
  // Neither reply has the league's own list, so the report from `load` has to survive both. The
  // second also lacks the team, so the order 2, 1 from the first must stay.
  const reorder = reply(waiverActions.REORDER_WAIVER_REQUESTS_SUCCESS, ['2', '1'])
  const silent = reply(waiverActions.DELETE_WAIVER_REQUEST_SUCCESS, null)
  const { leagues } = [load, reorder, silent].reduce(waiverReducer, getInitialWaiverState())
  expect(leagues[7]).toMatchObject({
    teams: { 1: { waiverRequestIds: ['2', '1'], waiverRequests: { 1: { status: 'pending' } } } },
    waiverRequestIds: ['0'],
    waiverRequests: { 0: { result: 'successful' } },
  })
})

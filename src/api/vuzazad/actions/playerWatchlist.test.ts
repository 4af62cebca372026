/*
 * Checks how loads and edits of a watch list affect each other, with a fake backend that gives
 * edits and loads different lists. The list in the last action's payload then shows which answer
 * was used, and the recorded requests show whether the server was asked at all. Fake timers step
 * through the seconds for which an edited list is kept.
 */
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { editTeamWatchlist, getTeamWatchlist } from './playerWatchlist'

jest.useFakeTimers()

const team = { leagueId: '7', teamId: '1' }
const watching = (watchlist: readonly string[]) => {
  const teams = { 1: sampleTeam('1', '1', { watchlist }) }
  return sampleReply({ [currentGameId]: [sampleLeague('7', { teams })] })
}

// The edited lists live in the module, not in the store. Running their timers removes them, so no
// test starts with the list of an earlier one.
afterEach(() => jest.runAllTimers())

test('for five seconds after the first edit, the team keeps its edited list', async () => {
  backend({ 'league/team/editwatchlist': watching(['5']), 'league/team/watchlist': watching([]) })
  const { actions, dispatch } = openStore()
  const watched = () => actions.at(-1)?.payload
  await dispatch(editTeamWatchlist({ ...team, add: true, playerId: '5' }))
  expect(watched()).toEqual({ watchlist: ['5'] })
  jest.advanceTimersByTime(3000)
  await dispatch(editTeamWatchlist({ ...team, add: false, playerId: '6' }))
  // Another league's team with the same `teamId` must not get the kept list, so this load does
  // send a request.
  await dispatch(getTeamWatchlist({ ...team, leagueId: '8' }))
  // This load sends nothing: the backend would answer with an empty list, but the edited one is
  // still kept.
  await dispatch(getTeamWatchlist(team))
  expect(watched()).toEqual({ watchlist: ['5'] })
  // Now 5000 ms have passed since the first edit, so the next load reaches the server again.
  jest.advanceTimersByTime(2000)
  await dispatch(getTeamWatchlist({ ...team, idOnly: true }))
  expect(requests()).toEqual([
    'league/team/editwatchlist?addPlayerId=5&leagueId=7&teamId=1',
    'league/team/editwatchlist?dropPlayerId=6&leagueId=7&teamId=1',
    'league/team/watchlist?leagueId=8&teamId=1',
    'league/team/watchlist?leagueId=7&teamId=1&idOnly=1',
  ])
})

test('loads and edits fail if the reply lacks the team’s list, but only edits reject', async () => {
  const other = sampleReply({ [currentGameId]: [sampleLeague('7')] })
  backend({ 'league/team/editwatchlist': other, 'league/team/watchlist': other })
  const { actions, dispatch } = openStore()
  await dispatch(getTeamWatchlist(team))
  expect(actions[1]).toEqual({ type: 'PLAYER_GET_TEAM_WATCHLIST_FAILURE' })
  const edit = dispatch(editTeamWatchlist({ ...team, add: true, playerId: '5' }))
  await expect(edit).rejects.toThrow('teamWatchlist missing watchlist')
})

test('a late answer to an edit doesn’t replace the list of a team selected since', async () => {
  backend({
    'league/team/editwatchlist': watching(['5']),
    'league/team/watchlist': watching(['6']),
  })
  const { actions, dispatch } = openStore()
  const edit = dispatch(editTeamWatchlist({ ...team, add: true, playerId: '5' }))
  // Not awaited: the thunk notes team 2 as the current one at once, before the edit's answer
  // arrives.
  dispatch(getTeamWatchlist({ ...team, teamId: '2' }))
  await edit
  // Actions without a payload become `[]`, which `flatMap` drops.
  const lists = actions.flatMap(({ payload }) => payload ?? [])
  expect(lists).not.toContainEqual({ watchlist: ['5'] })
})

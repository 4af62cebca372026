/*
 * Checks that a changed alert shows at once, that changes made during a save go out together, and
 * that a refused change disappears again. Each test first loads a team's settings, then switches
 * alerts and compares what is shown with what was sent.
 */
import { getWantedAlerts } from '@/domain/team/selectors'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { getLeagueTeamSettings } from './team'
import { changeTeamAlert } from './teamAlerts'

const team = { leagueId: '7', teamId: '1' }

const withAlerts = (ids: readonly string[]) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', { teams: { 1: { settings: { notifications: { 1000: ids } } } } }),
    ],
  })

const openWithAlerts = async (ids: readonly string[]) => {
  backend({ 'league/team/settings': withAlerts(ids) })
  const store = openStore()
  await store.dispatch(getLeagueTeamSettings(team))
  const shown = () => getWantedAlerts({ ...team, teamState: store.getState().teamState })
  return { ...store, shown }
}

/**
 * The lists in the order of their requests, decoded from the query, so a test can check both how
 * many saves ran and what each one held.
 */
const sentLists = () =>
  requests()
    .filter((request) => request.startsWith('league/team/editalerts'))
    .map((request) => new URLSearchParams(request.split('?')[1]).get('notificationIds'))

test('changes to a team’s alerts during a save are sent together after it', async () => {
  const { dispatch, getState, shown } = await openWithAlerts(['3', '12'])
  // The answer repeats the ids it was sent, as if they had been saved.
  backend({
    'league/team/editalerts': (query) =>
      withAlerts((query.get('notificationIds') ?? '').split(',')),
  })
  // Nothing is awaited between the changes. The first one starts a save with 3, 12, 7. The others
  // only change the wanted list, to 12, 7 and then 12, 7, 4, which the second save sends.
  const changes = [
    dispatch(changeTeamAlert({ ...team, isOn: true, notificationId: '7' })),
    dispatch(changeTeamAlert({ ...team, isOn: false, notificationId: '3' })),
    dispatch(changeTeamAlert({ ...team, isOn: true, notificationId: '4' })),
  ]
  expect(shown()).toEqual(['12', '7', '4'])

  await Promise.all(changes)
  expect(sentLists()).toEqual(['3,12,7', '12,7,4'])
  expect(shown()).toEqual(['12', '7', '4'])
  expect(getState().flowState.alerts).toEqual([])
})

test('a refused change is undone, and the user is told', async () => {
  const { dispatch, getState, shown } = await openWithAlerts(['3'])
  // Without any answers, the save fails.
  backend({})
  await dispatch(changeTeamAlert({ ...team, isOn: true, notificationId: '7' }))
  // The wanted list is gone, so the loaded one shows again.
  expect(shown()).toEqual(['3'])
  expect(getState().flowState.alerts).toHaveLength(1)
})

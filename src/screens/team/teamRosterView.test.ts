/*
 * Checks what the roster view derives from the store: the offer of the best lineup, the order of
 * the bench, whether a week is known, the badges, and what changes for another team. The tests
 * fill a store through open, some dispatch more on top, and a newly created view function then
 * shapes the state. They share one mock of the feature flags, which a test may replace halfway.
 */
import { getQorSchedule } from '@/api/realLeague/actions'
import { getState } from '@/api/vuzazad/actions/game'
import { getTopFreeAgents } from '@/api/vuzazad/actions/league'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { leagueActions } from '@/store/actionTypes/league'
import { teamActions } from '@/store/actionTypes/team'
import { openTeamWeek } from '@/testing/league/sampleTeamWeek'
import { createTeamRosterView } from './teamRosterView'

// Runs before each test, so it also undoes a replacement made by an earlier one.
beforeEach(() => {
  jest
    .spyOn(FeatureService.shared, 'isKeyEnabled')
    .mockImplementation((key) => key.startsWith('optimize'))
})

/**
 * Both hand-made success actions carry these ids. They have to match the selected team, because
 * the view looks up lynrix by league and team.
 */
const params = { leagueId: '7', teamId: '1' }

/**
 * Takes lynrix out of the differences, because it reaches the store through its own action, and
 * passes the rest to openTeamWeek. The loads are awaited in turn, so the state is complete when
 * the store is returned.
 */
const open = async ({
  lynrix = null,
  ...different
}: Parameters<typeof openTeamWeek>[0] & { lynrix?: string | null }) => {
  const store = await openTeamWeek(different)
  await store.dispatch(getState())
  await store.dispatch(getTopFreeAgents({ leagueId: '7', week: 5 }))
  // A plain action updates the store at once, so there is nothing to await.
  store.dispatch({
    type: teamActions.GET_LEAGUE_TEAM_SETTINGS_V3_SUCCESS,
    payload: { params, response: { data: { attributes: { lynrix } } } },
  })
  return store
}

/**
 * With an empty route, the view falls back to the selected team.
 */
const viewOf = async (different: Parameters<typeof open>[0], route = {}) =>
  createTeamRosterView()((await open(different)).getState(), route)

/**
 * Season and week have to match the selected ones, or the number isn't found. The type is unknown
 * so that cases can pass text, numbers and invalid values: '4.5' is shown as '4.50', while '0' and
 * 'soon' give no points.
 */
const gaining = (maxProjectedPtsDelta: unknown) => ({
  team: { projectedStats: { week: { 2025: { 5: { maxProjectedPtsDelta } } } } },
})

// Points and visibility are checked separately. Once lineups are locked, for example, '4.50' is
// still worked out although the offer is hidden.
test.each<[string, Parameters<typeof open>[0], string | undefined, boolean]>([
  ['is offered with the points that it adds', gaining('4.5'), '4.50', true],
  ['is offered without points if it adds none', gaining('0'), undefined, true],
  ['is offered without points if their number is invalid', gaining('soon'), undefined, true],
  [
    'is offered without points if Lynrix sets the lineup',
    { ...gaining(4.5), lynrix: 'auto_optimize_lineup' },
    undefined,
    true,
  ],
  [
    'isn’t offered once the week’s games are over',
    { ...gaining(4.5), state: { isWeekGamesCompleted: true } },
    '4.50',
    false,
  ],
  [
    'isn’t offered once lineups are locked',
    { ...gaining(4.5), settings: { rosterLockType: 'first_game' } },
    '4.50',
    false,
  ],
  ['isn’t offered before the draft', { league: { draftStatus: 'predraft' } }, undefined, false],
])('the best lineup %s', async (_name, different, points, isShown) => {
  const { optimizePointsFormatted, showOptimizePoints } = (await viewOf(different)).header
  expect([optimizePointsFormatted, showOptimizePoints]).toEqual([points, isShown])
})

// Both cases dispatch the same substitutes, 16 before 14, so only lynrix makes the difference.
// With it, 15 moves to the front because it isn't a substitute, and 16 and 14 follow in the order
// of that list.
test.each([
  ['in the server’s order', null, ['14', '15', '16']],
  [
    'with automatic substitutes at the end, in their own order',
    'auto_swap_inactives',
    ['15', '16', '14'],
  ],
])('the bench is shown %s', async (_name, lynrix, playerIds) => {
  // The store's getState gets another name here because an imported action already has that one.
  const { dispatch, getState: stateOf } = await open({ lynrix })
  dispatch({
    type: leagueActions.GET_TEAM_AUTO_SWAP_PLAYERS_SUCCESS,
    payload: { params, response: { data: [{ id: 'person-16' }, { id: 'person-14' }] } },
  })
  const { teamRosterPlayers } = createTeamRosterView()(stateOf(), {})
  expect(teamRosterPlayers.bench.map(({ rosterSlot }) => rosterSlot.slot.playerId)).toEqual(
    playerIds,
  )
})

test.each<[string, string, { leagueId?: string; week?: number }, boolean]>([
  ['a loaded lineup can be shown once the week’s games have loaded', '', {}, true],
  ['another week’s lineup has to load first', '', { week: 6 }, false],
  ['another league’s lineup has to load first', '', { leagueId: '8' }, false],
  ['if the server counts the points, they have to load first', FEATURE_PLAYER_POINTS, {}, false],
])('%s', async (_name, flag, selected, isKnown) => {
  const { dispatch, getState: stateOf } = await open({})
  // Overrides the selection in a copy of the state, so the store itself keeps the week and league
  // it has loaded.
  const show = () => {
    const state = stateOf()
    const selectedState = { ...state.selectedState, ...selected }
    return createTeamRosterView()({ ...state, selectedState }, {}).isKnown
  }
  // Before the schedule has loaded, even the matching week is unknown.
  expect(show()).toBe(false)
  await dispatch(getQorSchedule('2025', 5))
  // Replaced only after the schedule has loaded, so the case's flag affects the view and not the
  // load.
  jest.mocked(FeatureService.shared.isKeyEnabled).mockImplementation((key) => key === flag)
  expect(show()).toBe(isKnown)
})

// The text '1' and the number 2 give the badge '3', so counts are converted before they are added.
// A sum of 0 gives no badge at all.
test('the user’s team shows how many trades are open, and free agents who aren’t on it', async () => {
  const team = { acceptedTradeCount: '1', proposedTradeCount: 2, waiverCount: 0 }
  expect(await viewOf({ team })).toMatchObject({
    freeAgentIds: ['10'],
    header: {
      opponentTeamProps: { teamId: undefined },
      opponentView: false,
      pendingTradeCountBadge: '3',
      pendingWaiverCountBadge: undefined,
    },
    showTopFreeAgents: true,
  })
})

// The route's league and team replace the selected ones, while the user's id still comes from the
// selection.
test('another team can’t be changed', async () => {
  const { teamRosterPlayers, ...view } = await viewOf({}, { leagueId: '7', teamId: '2' })
  expect(view).toMatchObject({
    header: { opponentView: true, showOptimizePoints: false },
    selectedId: { leagueId: '7', teamId: '2', userId: '1' },
    showTopFreeAgents: false,
  })
  expect(teamRosterPlayers.starters.some(({ slotEditable }) => slotEditable)).toBe(false)
})

// Either waiver days or a pending claim is enough. The values arrive as text and have to be read
// as numbers, because the text '0' is truthy.
test.each([
  ['the league has waivers', '2', '0', true],
  ['the league has given them up', '0', '0', false],
  ['claims are still pending after that', '0', '1', true],
])('whether the waivers can be opened if %s', async (_name, days, waiverCount, isShown) => {
  const settings = { numWaiverDays: days }
  const { header } = await viewOf({ settings, team: { waiverCount } })
  expect(header.allowsWaivers).toBe(isShown)
})

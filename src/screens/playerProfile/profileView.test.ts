import { draftInfo } from '@/api/draft/fakeDraft'
import { openTeamWeek } from '@/screens/team/roster/sampleTeamWeek'
import { draftActions } from '@/store/actionTypes/draft'
import { createProfileView } from './profileView'

jest.mock('@/platform/network/http')
jest.mock('@/platform/network/webSocket')

test.each([
  ['the league that the app shows', false, 12],
  ['the league that drafts, in its room', true, 20],
])('two touchdowns count by the rules of %s', async (_name, draft, points) => {
  const store = await openTeamWeek()
  const settings = { scoring: { stats: { 15: '10' } } }
  store.dispatch({
    type: draftActions.GET_DRAFT_INFO_SUCCESS,
    payload: {
      draftInfoResponse: draftInfo('standard', { settings }),
      leagueId: '7',
      mockDraft: true,
    },
  })
  const state = store.getState()
  const playerStatsState = {
    ...state.playerStatsState,
    stats: { 2025: { 5: { 12: { 15: '2' } } } },
  }
  const card = { draft, playerId: '12', shouldHaveTeamAction: false }
  const profile = createProfileView()({ ...state, playerStatsState }, card, true)
  expect(profile?.points.actual).toBe(points)
})

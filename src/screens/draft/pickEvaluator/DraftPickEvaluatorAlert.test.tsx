import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { enterFakeDraft } from '@/api/draft/enterFakeDraft'
import { HISTORY_OVER, picked, say, success } from '@/api/draft/fakeDraft'
import { showDraftPickEvaluationAlert } from '@/domain/draftPicks/draftPicksSlice'
import { DraftPickEvaluatorAlert } from './DraftPickEvaluatorAlert'

jest.mock('@/platform/network/webSocket')

beforeEach(() => jest.useFakeTimers())

test('a verdict makes way for the user’s next pick', async () => {
  const store = await enterFakeDraft()
  say(success(), picked(1, 1, 'a'), HISTORY_OVER)
  render(
    <Provider store={store}>
      <DraftPickEvaluatorAlert />
    </Provider>,
  )
  const early = { averageDraftRound: 3, compareDraftRoundValue: 2, currentDraftRound: 1 }
  const verdict = { ...early, mockDraft: false, numberOfTeams: 2 }
  act(() => void store.dispatch(showDraftPickEvaluationAlert({ ...verdict, timeout: 6000 })))
  expect(screen.getByText('YOU SEE THE FUTURE')).toBeOnTheScreen()
  act(() => say(picked(2, 2, 'b'), picked(3, 2, 'c')))
  expect(screen.queryByText('YOU SEE THE FUTURE')).toBeNull()
  act(() => say(picked(4, 1, 'd')))
  expect(screen.queryByText('YOU SEE THE FUTURE')).toBeNull()
})

/*
 * Follows one verdict through a fake draft: it appears after the user's first pick and must be
 * gone from their next turn on.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { showDraftPickEvaluationAlert } from '@/domain/draftPicks/draftPicksSlice'
import { enterFakeDraft } from '@/testing/draft/enterFakeDraft'
import { HISTORY_OVER, picked, say, success } from '@/testing/draft/fakeDraft'
import { DraftPickEvaluatorAlert } from './DraftPickEvaluatorAlert'

// The clock stands still unless a test moves it, so the verdict's timeout of 6000 ms can't be what
// closes it.
beforeEach(() => jest.useFakeTimers())

test('the verdict on a pick closes when the user’s next turn begins', async () => {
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
  // Team 2 picks twice in a row, which puts the user back on the clock for pick 4.
  act(() => say(picked(2, 2, 'b'), picked(3, 2, 'c')))
  expect(screen.queryByText('YOU SEE THE FUTURE')).toBeNull()
  // The user's turn is over, yet the verdict must not come back.
  act(() => say(picked(4, 1, 'd')))
  expect(screen.queryByText('YOU SEE THE FUTURE')).toBeNull()
})

/*
 * Checks the wording of the countdown, the clock it follows, and when the banner appears. The
 * later tests go through the real store, so replies and league data take the same path as in the
 * app.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { FeatureService } from '@/config/features/FeatureService'
import { leagueActions } from '@/store/actionTypes/league'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { pass } from '@/testing/steps'
import { DAY, SECOND } from '@/util/durations'
import { Countdown, draftTimeText } from './Countdown'
import { DraftAlert } from './DraftAlert'

const DRAFT = '2026-08-30T19:00:00Z'

// 10,800 seconds are three hours and must read as 180 minutes. Zero and negative values fall on
// the other side of the limit.
test.each([
  [10_800, 'Draft starts in 180:00'],
  [65, 'Draft starts in 01:05'],
  [59, 'Draft starts in 00:59'],
  [0, 'Now Drafting'],
  [-60, 'Now Drafting'],
])('seconds until the draft: %d; text: "%s"', (seconds, text) => {
  expect(draftTimeText(DRAFT, Date.parse(DRAFT) - seconds * 1000)).toBe(text)
})

test('an invalid date counts as past', () => {
  expect(draftTimeText('soon', 0)).toBe('Now Drafting')
})

test('the countdown goes by the league’s clock, even if the device’s is a day off', async () => {
  // The server says 65 seconds are left while the device is a day ahead. After 5 seconds the text
  // must be "01:00"; if the second reading of the same reply set the clock again, it would be
  // "01:05".
  const serverTime = Date.parse(DRAFT) - 65 * SECOND
  jest.setSystemTime(serverTime + DAY)
  const reply = {
    systemConfig: { currentGameId },
    games: { [currentGameId]: { state: { serverTime } } },
  }
  backend({ 'game/state': reply })
  await openStore().dispatch(getState())
  await pass(5 * SECOND)
  // Start-up reads its first reply twice.
  await openStore().dispatch(getState())
  render(<Countdown draftDate={DRAFT} />)
  expect(screen.getByText('Draft starts in 01:00')).toBeOnTheScreen()
  // The user corrects the device's clock.
  jest.setSystemTime(Date.now() - DAY)
  // The last 60 seconds run out. A countdown tied to the device's clock would now be a day behind
  // and show "1440:00".
  await pass(60 * SECOND)
  expect(screen.getByText('Now Drafting')).toBeOnTheScreen()
})

test('the alert shows only if the selected league’s draft room is open', () => {
  // Turns the feature on, so that the state of the league alone decides.
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  const store = openStore()
  const leagues = [
    sampleLeague('7', { draftDateTime: DRAFT, draftStatus: 'draft' }),
    sampleLeague('8', { draftDateTime: DRAFT, draftStatus: 'predraft' }),
  ]
  const leaguesResponse = sampleReply({ [currentGameId]: leagues })
  store.dispatch({ type: leagueActions.GET_USER_LEAGUES_SUCCESS, payload: { leaguesResponse } })
  const isShown = (leagueId: string) => {
    // `act` lets the connected banner render again before the query. `void` drops the result of
    // the dispatch, so the callback returns nothing.
    act(() => void store.dispatch(setLeagueId(leagueId)))
    return screen.queryByRole('button', { name: 'Enter draft' }) !== null
  }
  render(
    <Provider store={store}>
      <DraftAlert />
    </Provider>,
  )
  // The calls run from left to right: the banner appears, goes, comes back, and goes again when no
  // league is selected.
  expect([isShown('7'), isShown('8'), isShown('7'), isShown('')]).toEqual([
    true,
    false,
    true,
    false,
  ])
})

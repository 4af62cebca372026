/*
 * Tests the settings screen against a fake draft server. A test opens the screen as one of three
 * users and then plays both sides: it presses controls and reads what the newest connection has
 * sent, and it passes in server messages with say. This separates what a press sends from what the
 * server's reply changes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { leagueActions } from '@/store/actionTypes/league'
import { userActions } from '@/store/actionTypes/user'
import { newest, picked, say } from '@/testing/draft/fakeDraft'
import { openDraftTab } from '@/testing/draft/openDraftTab'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { pass } from '@/testing/steps'
import { DraftSettingsScreen } from './DraftSettingsScreen'

beforeAll(speakEnglish)

/**
 * With these settings the league has rules to show, which the tests of the roles rely on.
 */
const settings = { maxTeams: '10', rosterSlots: { 1: { num: '1', rosterSlotId: '1' } } }

/** Opens the settings in league 7. User 1 is its commissioner, user 2 a co-commissioner. */
const openAs = async (userId: string, draftFormat?: string) => {
  // The room is opened first. The user and the league then arrive through the store, inside one
  // act, so that the screen has rendered with both before a test goes on.
  const store = await openDraftTab(DraftSettingsScreen, draftFormat)
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId } } }
  const league = sampleLeague('7', { leagueManagerUserIds: ['1', '2'], settings })
  act(() => {
    store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
    store.dispatch({
      type: leagueActions.GET_LEAGUE_STANDINGS_SUCCESS,
      payload: {
        params: { leagueId: '7' },
        standingsResponse: sampleReply({ [currentGameId]: [league] }),
      },
    })
  })
}

test.each([
  ['the commissioner can control and pause the draft', '1', 'Control the Draft', 'Pause or resume'],
  ['a co-commissioner can control but not pause a draft', '2', 'Control the Draft', undefined],
  ['other users can’t control the draft', '3', undefined, undefined],
])('%s; everybody sees the rules', async (_name, userId, title, pause) => {
  await openAs(userId)
  // A query returns null for a missing text where a get would throw, so the same line covers users
  // who see the block and users who don't.
  expect(Boolean(screen.queryByText('Control the Draft'))).toBe(Boolean(title))
  expect(Boolean(screen.queryByLabelText('Pause or resume'))).toBe(Boolean(pause))
  expect(screen.getByText('Roster Positions')).toBeOnTheScreen()
})

test.each([
  ['standard', ['Time per pick']],
  ['auction', ['Time per nomination', 'Time for the first offer', 'Time after each offer']],
])('the settings list the clocks of a draft with the format "%s"', async (draftFormat, clocks) => {
  await openAs('1', draftFormat)
  // Finds the labels by their first words, in the order on the screen. Comparing the whole list
  // also catches a clock that belongs to the other format.
  const shown = screen.getAllByText(/^Time (per|for|after)/)
  expect(shown.map(({ props }) => props.children)).toEqual(clocks)
})

test('a clock whose time was typed shows it, though it is none of the options', async () => {
  await openAs('1', 'auction')
  // The server reports a time that no option has, so the dropdown needs an extra option to have a
  // text for it.
  act(() => say({ op: 'set_duration', type: 'nomination', value: 37 }))
  expect(screen.getByText('37 seconds')).toBeOnTheScreen()
})

test('a pick can be undone during a pause, and the next one only after a moment', async () => {
  await openAs('1')
  act(() => say(picked(1, 1, 'a'), picked(2, 2, 'b')))
  fireEvent.press(screen.getByLabelText('Pause or resume'))
  expect(newest().sent.at(-1)).toEqual({ op: 'pause', value: true })
  // The press has merely sent the command. The draft counts as paused after the server's message
  // below, so undo is still disabled here.
  expect(screen.getByLabelText('Undo Last Pick')).toBeDisabled()
  act(() => say({ op: 'pause', value: true }))
  expect(screen.getByText('RESUME')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('Undo Last Pick'))
  expect(newest().sent.at(-1)).toEqual({ op: 'undo_pick' })
  await pass(2000)
  // Waiting alone doesn't end the loading state, because the server hasn't confirmed the undo yet.
  expect(screen.getByLabelText('Loading button')).toBeDisabled()
  act(() => say({ op: 'undo_pick' }))
  // After 500 the button is still locked, and after 1000 in total it is free again. The two checks
  // lie on both sides of the limit, so a lock that ends too early or too late fails the test.
  await pass(500)
  expect(screen.getByLabelText('Loading button')).toBeDisabled()
  await pass(500)
  expect(screen.getByLabelText('Undo Last Pick')).toBeEnabled()
})

test('the user’s own settings take effect at once', async () => {
  await openAs('3')
  // User 3 has no role in the league. The test passes in no server message after the press, so the
  // label has to change without one.
  fireEvent(screen.getByLabelText('Autopick toggle on'), 'valueChange', false)
  expect(newest().sent.at(-1)).toEqual({ op: 'set_autopick', value: false })
  expect(screen.getByLabelText('Autopick toggle off')).toBeOnTheScreen()
  fireEvent(screen.getByLabelText('Play draft sound toggle on'), 'valueChange', false)
  expect(screen.getByLabelText('Play draft sound toggle off')).toBeOnTheScreen()
})

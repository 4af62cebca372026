/*
 * Renders the connected scoring screen with a filled store and a fake backend, then checks what is
 * sent, shown and alerted. `open` prepares the answers, waits for the load and presses the Rushing
 * title; after that the tests send events to the Touchdowns field as a user would. A save goes
 * through the button, so the form, the actions and the alert are tested together.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { requests } from '@/testing/fakeBackend'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { settle } from '@/testing/steps'
import { Scoring } from './Scoring'

/**
 * 15 is the id of the Touchdowns field in the Rushing group, so this value reads "6 points".
 */
const scoring = { fractionalPts: true, negativePts: true, stats: { 15: '6' } }

/**
 * `managers` are the user ids of the commissioners: with '1' the tests can edit, with '2' they
 * can't. `save` is the backend's answer to a save, and `settings` are added to those of the
 * league.
 */
const open = async (managers: readonly string[], save: object = {}, settings: object = {}) => {
  const different = {
    league: { leagueManagerUserIds: managers },
    settings: { scoring, ...settings },
  }
  // The answers and the store get the same differences, so both hold the same scoring.
  const week = sampleWeek(different)
  const store = await openTeamWeek(different)
  answerWith(week, { 'league/editsettings': save, 'league/standings': week })
  render(
    <Provider store={store}>
      <Scoring isFocused />
    </Provider>,
  )
  // While the scoring loads, the screen has no cards that could be pressed.
  await settle()
  fireEvent.press(screen.getByText('Rushing'))
  return store
}

/**
 * Looks the field up at each use, so that the tests read the props of the latest render.
 */
const field = () => screen.getByLabelText('Touchdowns text field')
const save = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'Save rule changes' }))
  await settle()
}
const alerts = (store: Awaited<ReturnType<typeof open>>) =>
  store.getState().flowState.alerts.map(({ message }) => message)

test('the alert names the refused field, and the field shows the reason', async () => {
  // The first id belongs to a statistic, so the alert names it and its field shows the reason. The
  // second doesn't, so its reason goes into the alert.
  const errors = [
    { id: 'stat_15', message: 'At most 100 points.' },
    { id: 'league', message: 'The league is asleep.' },
  ]
  const store = await open(['1'], { status: 400, body: { errors } })
  fireEvent(field(), 'focus')
  fireEvent.changeText(field(), '101 points')
  fireEvent(field(), 'blur')
  await save()
  // Only the changed statistic is sent, and without its unit.
  expect(requests().filter((request) => request.startsWith('league/editsettings'))).toEqual([
    'league/editsettings?stat_15=101&leagueId=7',
  ])
  expect(alerts(store)).toEqual([
    'There was a problem saving. Please check Touchdowns. The league is asleep.',
  ])
  expect(screen.getByText('At most 100 points.')).toBeOnTheScreen()
  // A refused value stays in the field, where the user can correct it.
  expect(field()).toHaveProp('value', '101 points')
})

test('leaving a field undoes a text that isn’t a number, and other changes are saved', async () => {
  const store = await open(['1'])
  fireEvent(field(), 'focus')
  fireEvent.changeText(field(), '- points')
  expect(field()).toHaveProp('value', '- points')
  // The "-" isn't a number, so leaving the field brings back the "6" found when it got the focus.
  fireEvent(field(), 'blur')
  expect(field()).toHaveProp('value', '6 points')
  fireEvent.press(screen.getByText('Point Types Allowed'))
  fireEvent(screen.getByLabelText('Use negative points toggle on'), 'valueChange', false)
  await save()
  expect(requests().at(-2)).toMatch(/league\/editsettings\?.*negativePts=0/)
  expect(alerts(store)).toEqual(['Rule Changes Saved'])
  // The saved switch no longer counts as a change, and nothing is left to save.
  expect(screen.getByRole('button', { name: /Save rule changes/ })).toBeDisabled()
})

test('the cursor stays after the typed digits, and off the unit', async () => {
  await open(['1'])
  const moveCursor = (start: number) =>
    fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { end: start, start } } })
  fireEvent(field(), 'focus')
  // Android reports a new text and the selection in it together.
  act(() => {
    // Inside one `act` the cursor moves before "62" is rendered. Limited to the length of the old
    // "6", it would land at 1, between the new digits.
    fireEvent.changeText(field(), '62 points')
    moveCursor(2)
  })
  expect(field().props.selection).toBeUndefined()
  // In "62 points" 5 lies within the unit, so the cursor goes back to 2, the length of "62".
  moveCursor(5)
  expect(field().props.selection).toEqual({ end: 2, start: 2 })
})

// The second user is a commissioner, but the finished season alone is enough to stop the editing.
test.each([
  ['a member', ['2'], {}],
  ['a commissioner after the season', ['1'], { isFinalPlacesUpdated: true }],
])('%s can read the scoring but not change it', async (_name, managers, settings) => {
  await open(managers, {}, settings)
  expect(screen.getByText('6 points')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Touchdowns text field')).toBeNull()
  expect(screen.queryByText('Save Rule Changes')).toBeNull()
})

/*
 * Tests the scoring editor from typed text to the request. A save sends the whole scoring and not
 * just the edited statistic, so the tests check above all what happens to values the user didn't
 * touch.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { openEditor, pressSave, sentWhole } from '@/testing/league/openEditor'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'

/**
 * The two statistics are worded differently: one counts yards for a point, the other points for an
 * event.
 */
const stats = {
  5: { id: '5', name: 'Passing Yards', scoringType: 'yards_per_point' },
  6: { id: '6', name: 'Passing Touchdowns', scoringType: 'points' },
}
const catalogue = sampleReply(
  { [currentGameId]: [] },
  { positionCategories: {}, rosterSlots: {}, stats },
)

/**
 * Statistic 93 is in the league's scoring but not in the catalogue above, so it has no name. It
 * must still survive a save.
 */
const open = (answers = {}) =>
  openEditor(SCREENS.COMMISSIONER_TOOLS_SCORING.KEY, {
    answers: {
      'game/rosterslots': catalogue,
      'game/stats': catalogue,
      'leagues/7/settings/scoring': {},
      ...answers,
    },
    settings: { scoring: { fractionalPts: true, stats: { 5: '25', 6: '4', 93: '1' } } },
  })

const touchdowns = () => screen.getByLabelText('Passing Touchdowns text field')

test('an invalid number is marked, and a valid one is sent with the whole scoring', async () => {
  await open()
  fireEvent.changeText(touchdowns(), '6 pts')
  expect(screen.getByRole('alert')).toHaveTextContent('Invalid')
  await pressSave()
  expect(showDialog).toHaveBeenCalledWith({
    title: 'Error',
    message: 'Passing Touchdowns is not a number.',
  })
  // One unreadable number stops the whole save, even though the other values are fine.
  expect(sentWhole()).toEqual([])

  fireEvent.changeText(touchdowns(), ' 6.5 ')
  expect(screen.queryByRole('alert')).toBeNull()
  await pressSave()
  // The stored texts are sent as numbers, and the spaces around 6.5 are ignored. `negativePts` is
  // missing from the settings and goes out as false.
  expect(sentWhole()).toEqual([
    {
      fractionalPts: true,
      negativePts: false,
      stats: [
        { modifier: 25, statId: '5' },
        { modifier: 6.5, statId: '6' },
        { modifier: 1, statId: '93' },
      ],
    },
  ])
})

test('a save keeps what another commissioner has changed meanwhile', async () => {
  const replyWith = (stats: object) =>
    sampleReply({
      [currentGameId]: [sampleLeague('7', { settings: { scoring: { stats } } })],
    })
  // The editor opens with 25 for statistic 5, and any later load answers 20.
  const answers = [replyWith({ 5: '25', 6: '4' })]
  const meanwhile = replyWith({ 5: '20', 6: '4' })
  await open({ 'league/settings': () => answers.shift() ?? meanwhile })
  fireEvent.changeText(touchdowns(), '6')
  await pressSave()
  // Statistic 5 keeps the other commissioner's 20, and only the edited 6 is laid over the newly
  // loaded scoring. Sending the values on the screen would have put 25 back.
  expect(sentWhole()).toMatchObject([
    {
      stats: [
        { modifier: 20, statId: '5' },
        { modifier: 6, statId: '6' },
      ],
    },
  ])
})

test('scoring that couldn’t be loaded can’t be saved', async () => {
  await open({ 'league/settings': 500 })
  expect(screen.getByText('Couldn’t load league settings')).toBeOnTheScreen()
  // Without the loaded scoring a request would overwrite values that nobody has seen, so nothing
  // may be sent.
  await pressSave()
  expect(sentWhole()).toEqual([])
})

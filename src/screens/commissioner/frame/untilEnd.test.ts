/*
 * Opens commissioner editors against sample replies and checks when they lock. `open` passes
 * `isFinalPlacesUpdated` into the league's settings, and that flag alone separates a finished
 * season from a running one here. After the season, the tests expect a notice, disabled controls
 * and a save that sends nothing; during it, scoring stays editable under a warning.
 */
import { screen } from '@testing-library/react-native'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { openEditor, pressSave, sentSettings, sentWhole } from '@/testing/league/openEditor'
import { currentGameId, sampleReply } from '@/testing/league/sampleReply'

const WARNING = /^Editing scoring in-season re-calculates previous matchups/
const OVER = 'This league’s season is over.'

/**
 * The id 6 has to match the key in `open`'s `scoring.stats`, and the name becomes part of the
 * label that `touchdowns` looks up.
 */
const stats = { 6: { id: '6', name: 'Passing Touchdowns', scoringType: 'points' } }
const config = sampleReply(
  { [currentGameId]: [] },
  { positionCategories: {}, rosterSlots: {}, stats },
)

const open = (route: string, isFinalPlacesUpdated: boolean) =>
  openEditor(route, {
    answers: { 'game/rosterslots': config, 'game/stats': config },
    catalogue: {
      numWaiverDays: { options: { 0: 'None', 1: 'One day' } },
      playoffSegmentSize: { options: { one: 'One Week', two: 'Two Weeks' } },
    },
    settings: { isFinalPlacesUpdated, scoring: { stats: { 6: '4' } } },
  })

/**
 * A function, because the field exists only after `open` has drawn the editor.
 */
const touchdowns = () => screen.getByLabelText('Passing Touchdowns text field')

test.each([
  [
    'scoring',
    SCREENS.COMMISSIONER_TOOLS_SCORING.KEY,
    () => expect(touchdowns()).toHaveProp('editable', false),
  ],
  [
    'waivers',
    SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY,
    () => {
      expect(screen.getByRole('button', { name: 'One day' })).toBeDisabled()
      expect(screen.getByLabelText(/^Top players undroppable toggle/)).toBeDisabled()
    },
  ],
  [
    'playoffs',
    SCREENS.COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES.KEY,
    () => expect(screen.getByRole('button', { name: 'Two Weeks' })).toBeDisabled(),
  ],
])('after the season, the editor of %s is locked and says why', async (_name, route, isLocked) => {
  await open(route, true)
  expect(screen.getByText(OVER)).toBeOnTheScreen()
  isLocked()
  await pressSave()
  expect(showDialog).toHaveBeenLastCalledWith({ title: 'Error', message: OVER })
  // Disabled controls don't stop the header's save, so both kinds of request are checked.
  expect([...sentSettings(), ...sentWhole()]).toEqual([])
})

test('during the season, the scoring can change, with a warning about decided matchups', async () => {
  await open(SCREENS.COMMISSIONER_TOOLS_SCORING.KEY, false)
  expect(screen.getByText(WARNING)).toBeOnTheScreen()
  expect(touchdowns()).toHaveProp('editable', true)
})

/*
 * Tests the keeper settings from the list of lock days to the saved attributes. The first test
 * calls `getLockDays` alone. The second goes through the screen, saves twice with different locks,
 * then opens the note's screen and saves there too.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { SCREENS } from '@/navigation/screens'
import { openEditor, pressSave, sentSettings } from '@/testing/league/openEditor'
import { settle } from '@/testing/steps'
import { getLockDays } from './keeperRules'

// Month 7 is August, so it is 21:00 on August 30, 2026. The late hour shows that today is still
// offered, because `getLockDays` counts from midnight.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 7, 30, 21) }))

// The limit itself is not offered: September 1 gives August 30 and 31, and a limit of today gives
// no days.
test.each([
  ['two days ahead', '2026-09-01', ['2026-08-30', '2026-08-31']],
  ['today', '2026-08-30', []],
  ['missing', undefined, []],
  ['unreadable', 'soon', []],
])('the days offered for locking keepers when the limit is %s', (_name, bound, days) => {
  expect(getLockDays(bound, new Date()).map(({ value }) => value)).toEqual(days)
})

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('a league that allows keepers can set a lock date and a note', async () => {
  await openEditor(SCREENS.COMMISSIONER_TOOLS_KEEPER_SETTINGS.KEY, {
    answers: { 'leagues/7/settings': {} },
    catalogue: {
      keeperLockType: { options: { draft_date: 'At the Draft', other_date: 'On a Date' } },
      numKeeperPlayers: { options: { 0: 'None', 1: 'One' } },
    },
    settings: { maxKeeperLockDate: '2026-09-01', numKeeperPlayers: '0' },
  })
  // With 0 keepers there is nothing to lock, so the lock fields are hidden until the stepper goes
  // to 1.
  expect(screen.queryByText('Keeper Lock Date')).toBeNull()
  press('More')
  // The catalogue's highest option is 1, so one step reaches the limit.
  expect(screen.getByRole('button', { name: 'More' })).toBeDisabled()
  press('On a Date')
  await pressSave()
  press('At the Draft')
  await pressSave()

  fireEvent.press(screen.getByText('Note To Managers'))
  await settle()
  fireEvent.changeText(screen.getByLabelText('Keeper note text field'), 'One each.\nNo rookies.')
  await pressSave()
  // Both saves of the rules contain the number of keepers. The second has no date, because a lock
  // at the draft clears it.
  const kept = { numKeeperPlayers: 1 }
  expect(sentSettings()).toEqual(
    [
      { ...kept, keeperLockDate: '2026-08-30', keeperLockType: 'other_date' },
      { ...kept, keeperLockType: 'draft_date' },
      { keeperLmNote: 'One each.\nNo rookies.' },
    ].map((draftSettings) => ({ draftSettings })),
  )
})

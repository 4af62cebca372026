/*
 * Follows one edit of the playoff and tie settings from the loaded league to the request and the
 * dialog after a refusal. It covers what happens between fields: new weeks take the rest of the
 * plan along, and the tiebreaker appears only once ties are off.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { openEditor, pressSave, sentSettings } from '@/testing/league/openEditor'
import { press } from '@/testing/steps'

test('new playoff weeks are sent with the whole plan, and a refusal is explained', async () => {
  // Only the first reason has no pointer to a setting, and only that one is expected in the
  // dialog.
  const errors = [
    { detail: 'Too late.' },
    { detail: 'Weeks.', source: { pointer: '/data/attributes/scheduleSettings' } },
  ]
  await openEditor(SCREENS.COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES.KEY, {
    answers: { 'leagues/7/settings': { status: 400, body: { errors } } },
    catalogue: {
      playoffs: { options: { '': 'None', '15-16-4': '', '16-17-4': '', '15-17-6': '' } },
      weeklyTiebreaker: { options: { bench: 'Bench Points' } },
    },
    settings: { playoffSegmentSize: 'one', playoffs: '15-16-4', weeklyTiesAllowed: '1' },
  })
  expect(screen.getByRole('button', { name: '15 & 16' })).toBeSelected()
  await press('16 & 17')
  // Ties are allowed at first, so there is nothing to break and the field is hidden.
  expect(screen.queryByText('Matchup Tiebreaker')).toBeNull()
  fireEvent(screen.getByLabelText('Allow matchup ties toggle on'), 'valueChange', false)
  expect(screen.getByRole('button', { name: 'Bench Points' })).toBeSelected()
  await pressSave()
  // The plan goes out whole although only its weeks were changed. The tiebreaker is shown as
  // selected but was not chosen by the user, so it is not sent.
  expect(sentSettings()).toEqual([
    {
      scheduleSettings: {
        numPlayoffTeams: '4',
        playoffEndWeek: '17',
        playoffSegmentSize: 'one',
        playoffStartWeek: '16',
      },
      scoringSettings: { isWeeklyTiesAllowed: false },
    },
  ])
  expect(showDialog).toHaveBeenCalledWith({ title: 'Error', message: 'Too late.' })
})

/*
 * Checks the team size editor against a fake backend: which size it shows and sends once the
 * league has changed elsewhere, and what stays locked after the draft.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { SCREENS } from '@/navigation/screens'
import { openEditor, pressSave, sentSettings } from '@/testing/league/openEditor'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { reloadLeague } from '../frame/saveSettings'

test('after teams are removed, the next save doesn’t restore the league’s old size', async () => {
  let maxTeams = '10'
  // A function, so that each reply carries the current `maxTeams`.
  const league = () =>
    sampleReply(
      { [currentGameId]: [sampleLeague('7', { draftStatus: 'predraft', settings: { maxTeams } })] },
      { settings: { maxTeams: { options: { 8: '8', 10: '10', 12: '12' } } } },
    )
  const store = await openEditor(SCREENS.COMMISSIONER_TOOLS_TEAMS.KEY, {
    answers: {
      'game/settings': league,
      'league/settings': league,
      'league/standings': league,
      'leagues/7/settings': () => {
        // Plays the server's part in saving, so that later loads report 12.
        maxTeams = '12'
        return {}
      },
    },
  })
  fireEvent.press(screen.getByRole('button', { name: '12' }))
  await pressSave()
  expect(screen.getByRole('button', { name: '12' })).toBeSelected()

  // Shrinks the league as a removal of two teams would. The reload then has to replace the 12 that
  // was saved here.
  maxTeams = '10'
  act(() => {
    store.dispatch(reloadLeague('7'))
  })
  await settle()
  expect(screen.getByRole('button', { name: '10' })).toBeSelected()
  await pressSave()
  // The second save sends no size. Sending 12 again would undo the removal.
  expect(sentSettings()).toEqual([{ basicSettings: { maxTeams: '12' } }, { basicSettings: {} }])
})

test('after the draft, teams can’t be added or removed', async () => {
  await openEditor(SCREENS.COMMISSIONER_TOOLS_TEAMS.KEY, {
    catalogue: { maxTeams: { options: { 10: '10', 12: '12' } } },
    league: { draftStatus: 'postdraft' },
    settings: { maxTeams: '10' },
  })
  expect(screen.getByText('This can only be changed before the draft.')).toBeOnTheScreen()
  // The press must have no effect, which the empty settings below confirm.
  fireEvent.press(screen.getByLabelText('12'))
  await pressSave()
  expect(sentSettings()).toEqual([{ basicSettings: {} }])
  expect(screen.getByText('Remove Teams')).toBeOnTheScreen()
  // The row's title is still shown, but not as a button.
  expect(screen.queryByRole('button', { name: 'Remove Teams' })).toBeNull()
})

/*
 * Plays a refused save and its repair through the whole screen: switch divisions on, save, read
 * the error, move a team and save again. It covers the path from the server's pointer to the text
 * on the screen and in the dialog.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { openEditor, pressSave, sentWhole } from '@/testing/league/openEditor'
import { sampleTeam } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'

/**
 * One division counts as divisions being switched off, so the test starts with the toggle off.
 */
const league = {
  divisions: { 1: { divisionId: '1', name: 'All' } },
  teams: {
    1: sampleTeam('1', '1', { divisionId: '1' }),
    2: sampleTeam('2', '2', { divisionId: '1' }),
  },
}

/**
 * A division in the shape in which the request sends it.
 */
const division = (name: string, ...teamIds: string[]) => ({
  attributes: { name },
  relationships: { teams: { data: teamIds.map((id) => ({ id, type: 'league-teams' })) } },
  type: 'league-divisions',
})

test('a division without teams can’t be saved, and shows why', async () => {
  const detail = 'There must be a minimum of 1 items in the array'
  // The 1 in the pointer is a position counted from zero, so the reason is about Division 2.
  const errors = [{ detail, source: { pointer: '/data/1/relationships/teams/data' } }]
  await openEditor(SCREENS.COMMISSIONER_TOOLS_DIVISIONS.KEY, {
    answers: { 'leagues/7/divisions': { status: 400, body: { errors } } },
    league,
  })
  fireEvent(screen.getByLabelText('Divisions toggle off'), 'valueChange', true)
  await pressSave()
  const reason = 'Divisions must have at least one team'
  expect(screen.getByRole('alert')).toHaveTextContent(reason)
  const message = `Failed to save league divisions.\n${reason}`
  expect(showDialog).toHaveBeenCalledWith({ title: 'Error', message })

  // Both teams are still in Division 1, so the second button belongs to team 2.
  const [, move] = screen.getAllByRole('button', { name: 'Move button' })
  if (move) fireEvent.press(move)
  await settle()
  fireEvent.press(screen.getByRole('radio', { name: 'Division 2' }))
  await settle()
  await pressSave()
  // The first request holds the empty Division 2 that was refused, the second one has team 2 in
  // it. The name "All" is gone because switching on brings new names.
  expect(sentWhole()).toEqual([
    [division('Division 1', '1', '2'), division('Division 2')],
    [division('Division 1', '1'), division('Division 2', '2')],
  ])
})

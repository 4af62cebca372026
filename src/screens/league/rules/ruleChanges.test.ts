/*
 * Checks that deleting a league opens home from the rules screen, but causes no navigation once
 * the draft room is showing.
 */
import { NavigationService } from '@/navigation/NavigationService'
import { backend, openStore } from '@/testing/fakeBackend'
import { showScreen } from '@/testing/showScreen'
import { removeLeague } from './ruleChanges'

test.each([
  ['opens home', 'rules', [['home']]],
  ['doesn’t lead a user away who has entered a draft meanwhile', 'draft-room', []],
])('the deletion of a league %s', async (_name, screen, jumps) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReset()
  backend({ 'league/deleteleague': {} })
  showScreen('rules')
  // Not awaited yet, so that the next screen appears while the deletion is still under way.
  const deletion = openStore().dispatch(removeLeague('7'))
  showScreen(screen)
  expect(await deletion).toBe(true)
  expect(navigate.mock.calls).toEqual(jumps)
})

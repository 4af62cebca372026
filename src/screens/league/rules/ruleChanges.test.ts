import { NavigationService } from '@/navigation/NavigationService'
import { backend, openStore } from '@/testing/fakeBackend'
import { removeLeague } from './ruleChanges'

const open = (key: string) => {
  const state = { index: 0, routes: [{ key, name: key }] }
  jest.spyOn(NavigationService, 'getRootState').mockReturnValue(state)
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key })
}

test.each([
  ['opens home', 'rules', [['home']]],
  ['doesn’t lead a user away who has entered a draft meanwhile', 'draft-room', []],
])('the deletion of a league %s', async (_name, screen, jumps) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReset()
  backend({ 'league/deleteleague': {} })
  open('rules')
  const deletion = openStore().dispatch(removeLeague('7'))
  open(screen)
  expect(await deletion).toBe(true)
  expect(navigate.mock.calls).toEqual(jumps)
})

/*
 * Runs the team editor against a fake backend, for a changed name and for a new logo, which are
 * saved through the same endpoint. `open` loads a league with one team called "Aces"; each test
 * sets the next answer before it saves. Whether text is unsaved is read from the `isChanged`
 * function that the screen puts into its route parameters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { NavigationService } from '@/navigation/NavigationService'
import { paramsOf } from '@/navigation/withRouteParams'
import { choosePhoto } from '@/platform/system/photos/choosePhoto'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { photoToEdit } from '../photoEditor/photoToEdit'
import { EditTeamScreen } from './EditTeamScreen'

/**
 * The name has to begin with "mock": Jest moves `jest.mock` calls to the top of the file and lets
 * their factories use only outside variables named like that.
 */
const mockSetParams = jest.fn()

jest.mock('@/platform/network/multipartForm', () => ({ multipartForm: async () => 'form' }))
jest.mock('@/platform/system/photos/choosePhoto')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The screen is rendered without a navigator, so its focus and `setParams` are supplied here.
  useIsFocused: () => true,
  useNavigation: () => ({ setParams: mockSetParams }),
}))

/**
 * The same league and team each time, with only the name differing, so a reply with another name
 * stands for a saved change.
 */
const replyWith = (name: string) =>
  sampleReply(
    { [currentGameId]: [sampleLeague('7', { teams: { 1: sampleTeam('1', '1', { name }) } })] },
    { leagueIds: ['7'] },
  )

const open = async () => {
  backend({ 'user/leagues': replyWith('Aces'), 'league/settings': replyWith('Aces') })
  const store = openStore()
  // The league is loaded and selected before the render, so the name field starts with the stored
  // name.
  await store.dispatch(getUserLeaguesAndSettings(store.getState().leagueState))
  store.dispatch(setLeagueId('7'))
  render(
    <Provider store={store}>
      <EditTeamScreen />
    </Provider>,
  )
  return { toasts: () => store.getState().flowState.alerts.map(({ message }) => message) }
}

const nameField = () => screen.getByTestId('EDIT_TEAM_NAME_TEXT_FIELD')
const saveButton = () => screen.getByRole('button', { name: 'Save' })
const save = async () => {
  fireEvent.press(saveButton())
  await settle()
}
/**
 * Calls the last function passed to `setParams`, so the answer is that of the moment of asking.
 */
const hasUnsavedText = () => mockSetParams.mock.lastCall?.[0].isChanged()

test('a refused name stays in its field with the reason, and can be corrected and saved', async () => {
  const { toasts } = await open()
  expect(nameField()).toHaveProp('value', 'Aces')
  // Nothing has been changed yet, so there is nothing to save.
  expect(saveButton()).toBeDisabled()

  // The error's `id` names the refused field, and its message is expected both beside the field
  // and as a toast.
  const errors = [{ id: 'teamName', message: 'No special characters.' }]
  backend({ 'league/team/editsettings': { status: 400, body: { errors } } })
  fireEvent.changeText(nameField(), 'Kings$')
  await save()
  expect(requests().at(-1)).toBe(
    'league/team/editsettings?leagueId=7&teamId=1&teamName=Kings$&userDisplayName=Ann',
  )
  expect(screen.getByText('No special characters.')).toBeOnTheScreen()
  expect(nameField()).toHaveProp('value', 'Kings$')
  expect(hasUnsavedText()).toBe(true)

  backend({ 'league/team/editsettings': replyWith('Kings') })
  // Typed with a leading space, but the field should show "Kings" without it once the save has
  // succeeded.
  fireEvent.changeText(nameField(), ' Kings')
  await save()
  expect(screen.queryByText('No special characters.')).toBeNull()
  expect(nameField()).toHaveProp('value', 'Kings')
  expect(hasUnsavedText()).toBe(false)
  // The toasts add up over the test: one for the refusal, then one for the save.
  expect(toasts()).toEqual(['No special characters.', 'Team settings updated'])
})

test('saving a new logo keeps the unsaved name', async () => {
  const { toasts } = await open()
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  const photo = { fileName: 'me.png', height: 500, type: 'image/png', uri: 'file:1', width: 1000 }
  jest.mocked(choosePhoto).mockResolvedValue(photo)
  // The reply to the logo's save still says "Aces", while the field holds "Queens". If the screen
  // took the name from this reply, the user's text would be lost.
  backend({ 'league/team/editsettings': replyWith('Aces') })

  fireEvent.changeText(nameField(), 'Queens')
  fireEvent.press(screen.getByRole('button', { name: 'Change team logo' }))
  fireEvent.press(screen.getByText('Choose From Library'))
  await settle()
  const [route, opened] = navigate.mock.lastCall ?? []
  // The photo's `fileName` becomes `name`, and its size of 1000 by 500 travels beside the image,
  // not within it.
  const image = { name: 'me.png', type: 'image/png', uri: 'file:1' }
  expect([route, opened]).toEqual([
    'photo-editor',
    { height: 500, image, onSubmit: expect.any(Function), width: 1000 },
  ])
  // Calls `onSubmit` from the route's parameters, as a submit in the photo editor would, without
  // drawing that screen.
  await act(async () => photoToEdit(paramsOf('photo-editor', opened)).onSubmit?.(image))
  expect(toasts()).toEqual(['Team settings updated'])
  expect(nameField()).toHaveProp('value', 'Queens')
  expect(saveButton()).toBeEnabled()
})

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/domain/league/sampleReply'
import { NavigationService } from '@/navigation/NavigationService'
import { paramsOf } from '@/navigation/withRouteParams'
import { choosePhoto } from '@/platform/system/photos/choosePhoto'
import { setLeagueId } from '@/store/selectedSlice'
import { photoToEdit } from '../photoEditor/photoToEdit'
import { EditTeamScreen } from './EditTeamScreen'

const mockSetParams = jest.fn()

jest.mock('@/platform/network/http')
jest.mock('@/platform/network/multipartForm', () => ({ multipartForm: async () => 'form' }))
jest.mock('@/platform/system/photos/choosePhoto')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ setParams: mockSetParams }),
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Past what counts as one double tap. */
const letPass = () => act(() => jest.advanceTimersByTimeAsync(500))

const replyWith = (name: string) =>
  sampleReply(
    { [currentGameId]: [sampleLeague('7', { teams: { 1: sampleTeam('1', '1', { name }) } })] },
    { leagueIds: ['7'] },
  )

const open = async () => {
  backend({ 'user/leagues': replyWith('Aces'), 'league/settings': replyWith('Aces') })
  const store = openStore()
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
  await letPass()
}
const hasUnsavedText = () => mockSetParams.mock.lastCall?.[0].isChanged()

test('a refused name stays with the reason below it, and is saved once it is mended', async () => {
  const { toasts } = await open()
  expect(nameField()).toHaveProp('value', 'Aces')
  expect(saveButton()).toBeDisabled()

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
  fireEvent.changeText(nameField(), ' Kings')
  await save()
  expect(screen.queryByText('No special characters.')).toBeNull()
  expect(nameField()).toHaveProp('value', 'Kings')
  expect(hasUnsavedText()).toBe(false)
  expect(toasts()).toEqual(['No special characters.', 'Team settings updated'])
})

test('a new logo leaves the name that is being typed', async () => {
  const { toasts } = await open()
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  const photo = { fileName: 'me.png', height: 500, type: 'image/png', uri: 'file:1', width: 1000 }
  jest.mocked(choosePhoto).mockResolvedValue(photo)
  backend({ 'league/team/editsettings': replyWith('Aces') })

  fireEvent.changeText(nameField(), 'Queens')
  fireEvent.press(screen.getByRole('button', { name: 'Change team logo' }))
  fireEvent.press(screen.getByText('Choose From Library'))
  await letPass()
  const [route, opened] = navigate.mock.lastCall ?? []
  const image = { name: 'me.png', type: 'image/png', uri: 'file:1' }
  expect([route, opened]).toEqual([
    'photo-editor',
    { height: 500, image, onSubmit: expect.any(Function), width: 1000 },
  ])
  await act(async () => photoToEdit(paramsOf('photo-editor', opened)).onSubmit?.(image))
  expect(toasts()).toEqual(['Team settings updated'])
  expect(nameField()).toHaveProp('value', 'Queens')
  expect(saveButton()).toBeEnabled()
})

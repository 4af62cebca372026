import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { setLeagueId } from '@/store/selectedSlice'
import { LeaguePublishScreen } from './LeaguePublishScreen'

jest.mock('@/platform/network/http')
jest.mock('@/platform/views/dialog')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))
const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()

const listed = sampleReply({
  [currentGameId]: [
    sampleLeague('7', { settings: { publishNote: 'Welcome', publishType: 'private' } }),
  ],
})
const password = { data: { attributes: { password: 'blue42' } } }

const open = async (answers: Parameters<typeof backend>[0] = {}) => {
  backend({
    'league/editpublishsettings': {},
    'league/settings': listed,
    'leagues/7/password': password,
    ...answers,
  })
  const store = openStore()
  store.dispatch(setLeagueId('7'))
  // The store knows of the league before its settings have come.
  render(
    <Provider store={store}>
      <LeaguePublishScreen />
    </Provider>,
  )
  await settle()
  return store
}

const choose = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const save = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'Save changes' }))
  await settle()
}
const sent = () =>
  requests().flatMap((request) => {
    const [endpoint, query] = request.split('?')
    return endpoint === 'league/editpublishsettings' ? [query] : []
  })

test('a league without its password loaded keeps the one it has', async () => {
  await open({ 'leagues/7/password': 500 })
  fireEvent.changeText(screen.getByLabelText(/^Note to fans/), 'Hello')
  await save()
  expect(sent()).toEqual(['leagueId=7&publishType=private&publishNote=Hello'])
})

test.each([
  ['taken out', 'Visible in League Directory: No', 'leagueId=7', 'unpublished'],
  [
    'open to all',
    'Needs Password to Join: No',
    'leagueId=7&publishType=open&publishNote=Welcome',
    'published',
  ],
])('a league that is %s says no more than that', async (_name, choice, query, done) => {
  const store = await open()
  expect(screen.getByLabelText('League password text field')).toHaveProp('value', 'blue42')
  choose(choice)
  await save()
  expect(sent()).toEqual([query])
  expect(goBack).toHaveBeenCalledWith('league-publish')
  expect(store.getState().flowState.alerts).toMatchObject([
    { message: `League ${done} successfully` },
  ])
})

test('a refusal is told, and the form stays as it was', async () => {
  goBack.mockClear()
  const errors = [{ id: 'leaguePassword', message: 'Letters and numbers only.' }]
  await open({ 'league/editpublishsettings': { status: 400, body: { errors } } })
  fireEvent.changeText(screen.getByLabelText('League password text field'), 'blue 42')
  await save()
  expect(showDialog).toHaveBeenCalledWith({ title: 'Error', message: 'Letters and numbers only.' })
  expect(screen.getByLabelText('League password text field')).toHaveProp('value', 'blue 42')
  expect(screen.getByRole('button', { name: 'Save changes' })).toBeEnabled()
  expect(goBack).not.toHaveBeenCalled()
})

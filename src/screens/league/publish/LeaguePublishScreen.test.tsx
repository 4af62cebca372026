/*
 * Runs the publish screen in a real stack navigator and store, with a fake backend. The tests
 * change the form as a user would, save, and then check the request that was sent, the message
 * shown and the screen in view.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { LeaguePublishScreen } from './LeaguePublishScreen'

/**
 * An empty screen below the form in the stack, there so that leaving the form has somewhere to
 * lead.
 */
const League = () => null
const Stack = createStackNavigatorWithErrorBoundary()

/**
 * A private league with a note, which is what the form starts from. The password isn't part of
 * this reply and has a request of its own.
 */
const listed = sampleReply({
  [currentGameId]: [
    sampleLeague('7', { settings: { publishNote: 'Welcome', publishType: 'private' } }),
  ],
})
const password = { data: { attributes: { password: 'blue42' } } }

/**
 * Opens the form for league 7. `answers` is spread last, so a test can replace single replies,
 * such as the password's with a 500.
 */
const open = async (answers: Parameters<typeof backend>[0] = {}) => {
  backend({
    'league/editpublishsettings': {},
    'league/settings': listed,
    'leagues/7/password': password,
    ...answers,
  })
  const store = openStore()
  store.dispatch(setLeagueId('7'))
  const container = createNavigationContainerRef()
  // The league is selected, but it isn't in the store yet.
  render(
    <Provider store={store}>
      <NavigationContainer
        initialState={{ routes: [{ name: 'league-standings' }, { name: 'league-publish' }] }}
        onReady={() => NavigationService.setTopLevelNavigator(container)}
        ref={container}
      >
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen component={League} name="league-standings" />
          <Stack.Screen component={LeaguePublishScreen} name="league-publish" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // Lets the settings and the password load, so that the tests find the form and not the loading
  // state.
  await settle()
  return store
}

const inView = () => NavigationService.getCurrentRoute().name
const choose = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const save = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'Save changes' }))
  await settle()
}
/**
 * The query strings of the save requests alone. Loads are dropped, so an exact comparison also
 * shows that the form was saved just once.
 */
const sent = () =>
  requests().flatMap((request) => {
    const [endpoint, query] = request.split('?')
    return endpoint === 'league/editpublishsettings' ? [query] : []
  })

test('saving without a loaded password keeps the league’s password', async () => {
  // The password field is empty after this failure. Sending it as it is would look like a wish to
  // clear the password, so the request must not mention it.
  await open({ 'leagues/7/password': 500 })
  fireEvent.changeText(screen.getByLabelText(/^Note to fans/), 'Hello')
  await save()
  expect(sent()).toEqual(['leagueId=7&publishType=private&publishNote=Hello'])
})

// An unlisted league sends nothing but its id, and an open one leaves out the password.
test.each([
  ['removed from the directory', 'Visible in League Directory: No', 'leagueId=7', 'unpublished'],
  [
    'open to all',
    'Needs Password to Join: No',
    'leagueId=7&publishType=open&publishNote=Welcome',
    'published',
  ],
])(
  'saving a league that is %s sends only the settings that matter',
  async (_name, choice, query, done) => {
    const store = await open()
    // Proves that the password has loaded. If it is absent from the request below, that is due to
    // the choice and not to a failed load.
    expect(screen.getByLabelText('League password text field')).toHaveProp('value', 'blue42')
    choose(choice)
    await save()
    expect(sent()).toEqual([query])
    expect(inView()).toBe('league-standings')
    expect(store.getState().flowState.alerts).toMatchObject([
      { message: `League ${done} successfully` },
    ])
  },
)

test('a refused save shows the reason, and a dialog asks before the changes are lost', async () => {
  const errors = [{ id: 'leaguePassword', message: 'Letters and numbers only.' }]
  // The refusal carries its reason in the body, and the dialog has to show that text.
  await open({ 'league/editpublishsettings': { status: 400, body: { errors } } })
  fireEvent.changeText(screen.getByLabelText('League password text field'), 'blue 42')
  await save()
  expect(showDialog).toHaveBeenCalledWith({ title: 'Error', message: 'Letters and numbers only.' })
  // The rejected text stays in the field and still counts as a change, so the user can correct it
  // and save again.
  expect(screen.getByLabelText('League password text field')).toHaveProp('value', 'blue 42')
  expect(screen.getByRole('button', { name: 'Save changes' })).toBeEnabled()

  // Going back is held up: the dialog opens, and the form stays in view until the user answers.
  act(() => NavigationService.goBack())
  // The last call is the one to look at, since the refused save has already opened a dialog.
  const question = jest.mocked(showDialog).mock.lastCall?.[0]
  expect(question?.title).toBe('Discard Changes?')
  expect(inView()).toBe('league-publish')
  // The second button gives up the changes and lets the user leave.
  act(() => question?.buttons?.[1]?.onPress?.())
  expect(inView()).toBe('league-standings')
})

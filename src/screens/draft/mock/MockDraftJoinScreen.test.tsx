/*
 * Checks the choice of a team in a mock draft: taking a place, being refused, entering again and
 * finding the draft full or gone. The fake server decides each case by its list of leagues and its
 * answer to a join. The tests then look at the requests, the navigation and the dialog.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { RefreshControl } from 'react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { askedEndpoints, backend, openStore } from '@/testing/fakeBackend'
import { settle } from '@/testing/steps'
import { MockDraftJoinScreen } from './MockDraftJoinScreen'

jest.mock('@/navigation/NavigationService')

const LIST = 'game/mockdraftleagues'
const JOIN = 'game/joinmockdraftleague'

beforeEach(() => {
  jest.clearAllMocks()
  // The screen remembers its place before it joins and compares it afterwards; an unchanging route
  // means that the user has stayed.
  jest.mocked(NavigationService.getCurrentRoute).mockReturnValue({})
})

/**
 * League 900 has a team of another user, a second team that is open unless an owner is given, and
 * a third that is open. The number of teams is set apart from this list, because the screen
 * compares `numTeams` with `maxTeams` to tell whether the league is full.
 */
const leagues = (numTeams: number, ownerOfSecond = '') => ({
  games: {
    1: {
      mockDraftLeagueIds: ['900'],
      mockDraftLeagues: {
        900: {
          maxTeams: 10,
          mockLeagueId: '900',
          numTeams,
          teams: [
            { isOpen: false, managerUserId: '2', name: 'Atlas', teamId: '1' },
            { isOpen: !ownerOfSecond, managerUserId: ownerOfSecond, name: 'Bravo', teamId: '2' },
            { isOpen: true, managerUserId: '', name: '', teamId: '3' },
          ],
        },
      },
    },
  },
  systemConfig: { currentGameId: '1' },
})

/**
 * The user has the ID '1', so a second team owned by '1' is the user's own.
 */
const open = async () => {
  render(
    <Provider store={openStore('1')}>
      <MockDraftJoinScreen mockDraftLeagueId="900" />
    </Provider>,
  )
  await settle()
}

const room = (teamId: string) => [
  'draft-client-navigator',
  { leagueId: '900', mockDraft: true, teamId },
]

const list = ['mock-draft-navigator', { screen: 'mock-draft' }] as const

const refusal = {
  body: {
    errors: [
      { id: 'a', message: 'Too late.' },
      { id: 'b', message: 'Choose another.' },
    ],
  },
  status: 400,
}

// Each case gives the server's answer to the join and the message expected for it; no message
// means that the place was taken.
test.each([
  ['is taken only once if it is pressed twice', {}, undefined],
  [
    'can’t be taken if another user was quicker, and a message says why',
    refusal,
    'Too late.\nChoose another.',
  ],
  [
    'can’t be taken while offline',
    new Error('Network request failed'),
    'Please check your connection and try again.',
  ],
])('a place %s', async (_name, answer, message) => {
  backend({ [JOIN]: answer, [LIST]: leagues(5) })
  await open()
  // The first open place is Bravo, team 2, which is why the draft opens with '2'.
  const [place] = screen.getAllByRole('button', { name: 'Open' })
  if (place) {
    fireEvent.press(place)
    // The second press comes while the first request is still under way and must not send another.
    fireEvent.press(place)
  }
  await settle()
  expect(askedEndpoints().filter((endpoint) => endpoint === JOIN)).toHaveLength(1)
  const { calls } = jest.mocked(NavigationService.navigate).mock
  expect(calls).toEqual(message ? [] : [room('2')])
  // When the join works, no dialog opens, so both sides are undefined.
  expect(jest.mocked(showDialog).mock.lastCall?.[0].message).toBe(message)
})

// With 10 teams the league is full, and it must still not count as closed for a user who has a
// team in it.
test.each([5, 10])(
  'with %i of 10 teams taken, a user with a team can enter the draft but take no other team',
  async (numTeams) => {
    backend({ [LIST]: leagues(numTeams, '1') })
    await open()
    expect(showDialog).not.toHaveBeenCalled()
    expect(screen.queryByRole('button', { name: 'Open' })).toBeNull()
    fireEvent.press(screen.getByText('Bravo (You)'))
    await settle()
    // The user's own team leads straight into the draft, without a request to join.
    expect(askedEndpoints()).not.toContain(JOIN)
    expect(NavigationService.navigate).toHaveBeenCalledWith(...room('2'))
  },
)

test('a user who returns from a draft that has ended is taken to the list', async () => {
  backend({ [LIST]: leagues(10, '1') })
  await open()
  fireEvent.press(screen.getByText('Bravo (You)'))
  // From now on the list is empty, as it is once the draft has ended.
  backend({ [LIST]: { games: { 1: { mockDraftLeagueIds: [], mockDraftLeagues: {} } } } })
  // Pulling to refresh loads the list again, in place of a real return to the screen.
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  await settle()
  // The press above entered the draft, so the user goes to the list without an error message.
  expect(showDialog).not.toHaveBeenCalled()
  expect(NavigationService.navigate).toHaveBeenLastCalledWith(...list)
})

test('a full draft shows a message that leads back to the list', async () => {
  backend({ [LIST]: leagues(10) })
  await open()
  expect(showDialog).toHaveBeenCalledTimes(1)
  const dialog = jest.mocked(showDialog).mock.lastCall?.[0]
  expect(dialog?.message).toBe('This league is now closed')
  // Calls the handler of the dialog's button, as a press on OK would.
  dialog?.buttons?.[0]?.onPress?.()
  expect(NavigationService.navigate).toHaveBeenCalledWith(...list)
})

/*
 * Takes an invitation through the form with a fake backend and a real store: typing, continuing,
 * leaving and coming back. It compares a plain return, which keeps both texts, with a return after
 * a refused password, which empties that field alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { leagueActions } from '@/store/actionTypes/league'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { ReceivedInviteScreen } from './ReceivedInviteScreen'

beforeAll(speakEnglish)

/**
 * Navigation does nothing here, so the screen stays mounted and `show` has to play the change of
 * focus.
 */
const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

const field = (name: string) => screen.getByLabelText(`League ${name} text field`)
const typed = () => [field('ID').props.value, field('Password').props.value]

test('an invitation opens its league, and a refused password can be typed again', async () => {
  backend({
    'league/settings': sampleReply({ [currentGameId]: [sampleLeague('7', { settings: {} })] }),
  })
  const store = openStore()
  // The league ID prop is empty, so an ID that is still there later can only come from what was
  // typed.
  const invite = (isFocused: boolean) => (
    <Provider store={store}>
      <ReceivedInviteScreen isFocused={isFocused} leagueId="" teamName="" />
    </Provider>
  )
  render(invite(true))
  // Rerendering the same tree keeps the component's state, as going to another screen and back
  // does.
  const show = async (isFocused: boolean) => {
    screen.rerender(invite(isFocused))
    await settle()
  }
  fireEvent.changeText(field('ID'), '7')
  fireEvent.changeText(field('Password'), 'red')
  fireEvent.press(screen.getByLabelText('Continue'))
  await settle()
  expect(navigate).toHaveBeenCalledWith('join-league-summary', {
    leagueId: '7',
    leaguePassword: 'red',
  })

  await show(false)
  await show(true)
  expect(typed()).toEqual(['7', 'red'])

  await show(false)
  // The refusal arrives while the screen is out of focus, since the password is checked on
  // joining.
  const errors = [{ id: 'leaguePassword', message: 'Wrong password' }]
  act(() => {
    store.dispatch({ type: leagueActions.JOIN_LEAGUE_FAILURE, payload: { data: { errors } } })
  })
  await show(true)
  expect(typed()).toEqual(['7', ''])
  expect(screen.getByText('Wrong password')).toBeOnTheScreen()
})

/*
 * Follows chat text between the field, a fake connection and the message list. The tests type with
 * `write`, press a control, then read `newest().sent` for what went out or feed server messages in
 * with `say`. Results are checked on the screen, in the sent data and in the store's alerts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { BackHandler, DeviceEventEmitter } from 'react-native'
import { draftActions } from '@/store/actionTypes/draft'
import { answer, HISTORY_OVER, newest, say, success } from '@/testing/draft/fakeDraft'
import { openDraftTab } from '@/testing/draft/openDraftTab'
import { pass, settle } from '@/testing/steps'
import { DraftChatScreen } from './DraftChatScreen'

const field = () => screen.getByLabelText('modal text field')
/**
 * The focus event has to come first, since the screen ignores changed text until the field has had
 * the focus.
 */
const write = (text: string) => {
  fireEvent(field(), 'focus')
  fireEvent.changeText(field(), text)
}

test('a message stays in the field until sent, and shows once the server confirms it', async () => {
  await openDraftTab(DraftChatScreen)
  write('Good luck')
  newest().isOpen = false
  fireEvent.press(screen.getByLabelText('Post'))
  await settle()
  expect(field()).toHaveProp('value', 'Good luck')

  newest().isOpen = true
  fireEvent.press(screen.getByLabelText('Post'))
  expect(newest().sent.at(-1)).toEqual({ message: 'Good luck', op: 'chat' })
  expect(field()).toHaveProp('value', '')
  // The screen waits for the server's copy, so the sent message isn't in the list yet.
  expect(screen.getByText('No one is talking')).toBeOnTheScreen()

  act(() =>
    say({ message: 'Good luck', op: 'chat', team: 1 }, { message: 'You too', op: 'chat', team: 2 }),
  )
  expect(screen.getByText('Good luck')).toBeOnTheScreen()
  expect(screen.getByText('You too')).toBeOnTheScreen()
})

test('messages that the connection loses return to the field, and the user is told', async () => {
  const { dispatch, getState } = await openDraftTab(DraftChatScreen)
  const post = (text: string) => {
    write(text)
    fireEvent.press(screen.getByLabelText('Post'))
  }
  const arrived = { message: 'One', op: 'chat', team: 1, time: 1000 }
  post('One')
  act(() => say(arrived))
  post('Two')
  post('Three')
  write('Four')
  await pass(8000)
  // No new login has been answered yet, so nothing counts as lost.
  expect(getState().flowState.alerts).toEqual([])

  // "One" had arrived before "Two" was posted, so the count of own messages was 1 when "Two" and
  // "Three" were remembered. The new history brings it to 2, which confirms the first of the two
  // and leaves "Three", placed before the unsent "Four".
  act(() => {
    answer()
    say(success(), arrived, { ...arrived, message: 'Two', time: 2000 }, HISTORY_OVER)
    dispatch({ type: draftActions.GET_DRAFT_PLAYERS_SUCCESS, payload: {} })
  })
  expect(field()).toHaveProp('value', 'Three\nFour')
  expect(getState().flowState.alerts).toMatchObject([
    { message: 'Your message didn’t arrive. You can post it again.' },
  ])
})

test('an ice breaker is sent at once, and the text in the field stays', async () => {
  await openDraftTab(DraftChatScreen)
  write('Well')
  await settle()
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  fireEvent.press(screen.getByLabelText('Who else loves draft day default message'))
  expect(newest().sent.at(-1)).toEqual({ message: 'Who else loves draft day?', op: 'chat' })
  expect(field()).toHaveProp('value', 'Well')
})

test('the back button closes the field, but not after the user has opened another tab', async () => {
  // `BackHandler` calls `exitApp` when no listener has handled the press, so the spy shows whether
  // the field took it.
  const goBack = jest.spyOn(BackHandler, 'exitApp')
  const pressBack = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'))
  let openOtherTab: () => void = () => undefined
  await openDraftTab(() => {
    const [isFocused, setFocused] = useState(true)
    openOtherTab = () => setFocused(false)
    return <DraftChatScreen isFocused={isFocused} />
  })
  write('Well')
  pressBack()
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull()
  expect(goBack).not.toHaveBeenCalled()

  write('Well')
  // The field is open at this point. Losing the focus has to close it, or it would swallow the
  // next press.
  act(openOtherTab)
  pressBack()
  expect(goBack).toHaveBeenCalledTimes(1)
})

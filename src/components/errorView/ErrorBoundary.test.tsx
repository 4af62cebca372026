/*
 * Runs nested error boundaries against a real store, and checks that an error covers the screens
 * and that they come back afterwards. A test either dispatches an error or makes `Standings`
 * throw. It then removes the cause through a retry, a wait or a new connection, and looks for the
 * text typed before. `failure` is read while drawing, so it has to be set before `redraw` or a
 * retry.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Component, useEffect, useState } from 'react'
import { Text, TextInput } from 'react-native'
import { Provider } from 'react-redux'
import { updateConnectionType } from '@/config/preferences/actions'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { errorActions } from '@/store/actionTypes/error'
import { networkError, serverError } from '@/store/errorSlice'
import { createVuzazadStore } from '@/store/getStore'
import { pass } from '@/testing/steps'
import { ErrorBoundary } from './ErrorBoundary'

const load = jest.fn()
/** The error that `Standings` throws, if any. */
let failure = ''

const Form = () => {
  const [text, setText] = useState('')
  // Runs on mount, and again whenever a hidden `Activity` becomes visible, since hiding it cleans
  // up its effects. The tests count these runs as loads of the screen.
  useEffect(load, [])
  return <TextInput onChangeText={setText} testID="form" value={text} />
}

class Standings extends Component {
  override render() {
    if (failure) throw new Error(failure)
    return <Text>Standings</Text>
  }
}

/** Draws a form, and beside it `Standings` in an error boundary of its own. */
const open = () => {
  const store = createVuzazadStore()
  // The spy still passes actions on to the store. It has to be in place before the render, because
  // `connect` binds its actions to the `dispatch` it finds then.
  const dispatch = jest.spyOn(store, 'dispatch')
  // Makes new elements on each call, because React would skip the redraw if it got the very same
  // element again.
  const tree = () => (
    <Provider store={store}>
      <ErrorBoundary>
        <Form />
        <ErrorBoundary>
          <Standings />
        </ErrorBoundary>
      </ErrorBoundary>
    </Provider>
  )
  const { rerender } = render(tree())
  fireEvent.changeText(screen.getByTestId('form'), 'Puffins')
  // Forgets the load on mount, so that tests count only the later ones.
  load.mockClear()
  return { dispatch, redraw: () => rerender(tree()), store }
}

/** The visible part of the tree, without the hidden screens. */
const view = () => JSON.stringify(screen.toJSON())

const tryAgain = () => {
  // With an error in the store, both boundaries have a button, but the inner one is hidden with
  // the outer one's children. The outer error view is drawn after those children, so the last
  // match is the one in view.
  const [inView] = screen.getAllByLabelText('Try again').reverse()
  if (inView) fireEvent.press(inView)
}

const expectFormAsLeft = () => {
  expect(view()).not.toContain('errorComponent')
  expect(view()).toContain('Puffins')
  expect(view()).toContain('Standings')
}

beforeEach(() => {
  failure = ''
})

test('after a server error, an error view covers the screens until the user tries again', () => {
  const { store } = open()
  act(() => void store.dispatch(serverError()))
  expect(view()).toContain('Something went wrong')
  expect(view()).not.toContain('Puffins')
  tryAgain()
  expect(load).toHaveBeenCalledTimes(1)
  expectFormAsLeft()
})

test('after a server error, the screens are tried again by themselves', async () => {
  const { store } = open()
  act(() => void store.dispatch(serverError()))
  // As long as the delay in `LoadError`, so the timer fires just at the end of the wait.
  await pass(30_000)
  expect(load).toHaveBeenCalledTimes(1)
  expectFormAsLeft()
})

test('the offline view disappears when the connection returns', () => {
  const { store } = open()
  act(() => {
    store.dispatch(updateConnectionType('none'))
    store.dispatch(networkError())
  })
  expect(screen.getByText("You're offline")).toBeVisible()
  expect(screen.getByText('Check your connection and try again.')).toBeVisible()
  // The boundary itself doesn't react to a new connection. It uncovers the screens only because
  // this action also clears the error in the store.
  act(() => void store.dispatch(updateConnectionType('wifi')))
  expectFormAsLeft()
})

test('a screen whose code could not load offline appears when the connection returns', () => {
  // React logs errors even if a boundary catches them. This keeps the expected ones out of the
  // test's output.
  jest.spyOn(console, 'error').mockImplementation()
  const { redraw, store } = open()
  act(() => void store.dispatch(updateConnectionType('none')))
  // With this message, the boundary dispatches a network error instead of an app error.
  failure = NETWORK_FAILURE
  redraw()
  expect(view()).toContain("You're offline")

  // Has to come before the new connection, which draws `Standings` again at once.
  failure = ''
  act(() => void store.dispatch(updateConnectionType('wifi')))
  expectFormAsLeft()
})

test('each failure to draw a screen is reported once, and "Try Again" draws it again', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const { dispatch, redraw } = open()
  const reports = () =>
    dispatch.mock.calls.filter(
      ([action]) => 'type' in action && action.type === errorActions.APP_ERROR,
    )
  failure = 'No standings'
  redraw()
  expect(view()).toContain('Something went wrong')
  expect(reports()).toHaveLength(1)

  tryAgain()
  expect(view()).toContain('Something went wrong')
  // The retry drew `Standings` while `failure` was still set, so it threw anew and was reported a
  // second time.
  expect(reports()).toHaveLength(2)

  failure = ''
  tryAgain()
  expectFormAsLeft()
})

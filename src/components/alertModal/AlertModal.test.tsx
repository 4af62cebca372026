/*
 * Tests alerts from the call of `AlertModal.alert` to what `AlertModalProvider` draws. The alerts
 * live in the module-level `openAlerts`, outside React, so they outlast an unmounted provider and
 * would also leak from test to test without the cleanup. Fake timers control the delay between
 * dismissing an alert and removing it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import type { ReactTestRendererJSON } from 'react-test-renderer'
import { AlertModal } from './AlertModal'
import { AlertModalProvider } from './AlertModalProvider'
import { openAlerts } from './openAlerts'

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  act(() => {
    // `dismiss` replaces the list instead of changing it, so this loop safely walks the old one.
    // It only marks the alerts; running the timers then removes them.
    for (const { id } of openAlerts.all()) openAlerts.dismiss(id)
    jest.runAllTimers()
  })
})

const raise = (...alert: Parameters<typeof AlertModal.alert>) =>
  act(() => AlertModal.alert(...alert))

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

const titles = () => screen.queryAllByRole('header').map(({ props }) => props.children)

test('alerts wait for an `AlertModalProvider`, and keep their order', () => {
  raise('Create a password')
  raise('Signed out')
  const { unmount } = render(<AlertModalProvider />)
  expect(titles()).toEqual(['Create a password', 'Signed out'])

  unmount()
  // Raised while no provider is mounted. The next one must draw it after the two older alerts,
  // which nobody has dismissed.
  raise('Lineup saved')
  render(<AlertModalProvider />)
  expect(titles()).toEqual(['Create a password', 'Signed out', 'Lineup saved'])
})

test.each([
  ['two presses on a button count once', 'SAVE', 2, {}, ['saved']],
  ['a press beside the alert dismisses it', 'Dismiss Modal', 1, {}, ['dismissed']],
  ['an uncancelable alert stays open', 'Dismiss Modal', 1, { uncancelable: true }, []],
])('%s', (_name, target, presses, options, told) => {
  const heard: string[] = []
  render(<AlertModalProvider />)
  raise(
    'Save the lineup?',
    'The early games start soon.',
    [{ text: 'SAVE', onPress: () => heard.push('saved') }],
    { ...options, onDismiss: () => heard.push('dismissed') },
  )
  // Looked up once, before the presses, because a query may not find the button after the alert
  // has closed.
  const area = screen.getByRole('button', { name: target })
  for (let count = 0; count < presses; count++) fireEvent.press(area)
  // A button press must not report "dismissed" as well, since `onDismiss` is only for closing
  // without a button.
  expect(heard).toEqual(told)
  expect(titles()).toEqual(told.length ? [] : ['Save the lineup?'])
})

type Drawn = ReactTestRendererJSON | string

/**
 * Plain text and views without a `zIndex` count as 0, so the backdrop with -1 is the lowest.
 */
const depthOf = (drawn: Drawn): number =>
  typeof drawn === 'string' ? 0 : (StyleSheet.flatten(drawn.props.style)?.zIndex ?? 0)

/** What Android's screen reader says. React Native gives it the lowest views first. */
const readOut = (drawn: Drawn): readonly string[] => {
  if (typeof drawn === 'string') return [drawn]
  const { accessibilityLabel, accessible, importantForAccessibility } = drawn.props
  if (importantForAccessibility === 'no') return []
  // The label of an accessible view is read in place of its children, so "DROP" is heard once, not
  // twice.
  if (accessible && accessibilityLabel) return [accessibilityLabel]
  const parts: readonly Drawn[] = drawn.children ?? []
  // The sort is stable: views of equal depth keep their order. Depths of 0 and -1 swap, which puts
  // the backdrop first although it is drawn last in the tree.
  return parts.toSorted((one, other) => depthOf(one) - depthOf(other)).flatMap(readOut)
}

test('Android’s screen reader begins with the question', () => {
  render(<AlertModalProvider />)
  raise('Drop player?', 'He is in your lineup.', [{ text: 'DROP' }, { text: 'CANCEL' }])
  // `toJSON` gives null, one node or an array, and all three become a flat list here.
  const said = [screen.toJSON() ?? []].flat().flatMap(readOut)
  expect(said).toEqual(['Drop player?', 'He is in your lineup.', 'DROP', 'CANCEL'])
})

test('a button of an alert can open another one', () => {
  render(<AlertModalProvider />)
  raise('Drop player?', '', [
    { text: 'DROP', onPress: () => AlertModal.alert('Player dropped') },
    { text: 'CANCEL', style: 'tertiary' },
  ])
  press('DROP')
  expect(titles()).toEqual(['Player dropped'])
  // The removal timer of "Drop player?" runs now. It filters the current list by id, so the alert
  // that was added in the meantime must survive.
  act(() => jest.runAllTimers())
  expect(titles()).toEqual(['Player dropped'])
  // This alert was raised without buttons and got the default one.
  press('OK')
  expect(titles()).toEqual([])
})

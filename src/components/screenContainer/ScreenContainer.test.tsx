/*
 * Checks which edges the container keeps clear of notches and system bars, and when it shows a
 * spinner or a refresh control. `HeightBelowScreen` supplies the height of what lies below the
 * screen, such as a tab bar.
 */
import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { RefreshControl } from 'react-native'
import { SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context'
import { HeightBelowScreen } from '../scroll/spaceAtEnd'
import { Text } from '../text/Text'
import { ScreenContainer } from './ScreenContainer'

const show = (props: ComponentProps<typeof ScreenContainer>, heightBelow = 0) =>
  render(
    <HeightBelowScreen value={heightBelow}>
      <ScreenContainer {...props}>
        <Text>Standings</Text>
      </ScreenContainer>
    </HeightBelowScreen>,
  )

/**
 * Gives one text for each `SafeAreaView`, in the order of the tree. The edges are joined as the
 * container passes them, so the expected texts depend on their order too.
 */
const safeEdges = () =>
  screen.UNSAFE_getAllByType(SafeAreaView).map((view) => view.props.edges.join(' '))

const footer = <Text>Join league</Text>
const TAB_BAR = 64

// With a footer there are two safe areas, and the bottom edge moves from the content to the
// footer. With a tab bar below, neither needs it, unless `safeBottom` asks for it.
test.each([
  ['all but the top', 0, {}, ['left right bottom']],
  ['a tab bar takes over the bottom', TAB_BAR, { scroll: true }, ['left right']],
  ['a footer takes over the bottom', 0, { footer }, ['left right', 'left right bottom']],
  ['a footer keeps its sides', TAB_BAR, { footer, safeSides: false }, ['', 'left right']],
  [
    'top and bottom only',
    TAB_BAR,
    { safeBottom: true, safeSides: false, safeTop: true },
    ['bottom top'],
  ],
])('safe edges: %s', (_name, heightBelow, props, edges) => {
  show(props, heightBelow)
  expect(safeEdges()).toEqual(edges)
})

// The outer container comes first in the result and keeps the bottom edge. The inner one leaves it
// out, but still has its sides.
test('inside another container, nothing is added at the bottom', () => {
  const insets = { bottom: 48, left: 0, right: 0, top: 24 }
  render(
    <SafeAreaInsetsContext value={insets}>
      <ScreenContainer>
        <ScreenContainer />
      </ScreenContainer>
    </SafeAreaInsetsContext>,
  )
  expect(safeEdges()).toEqual(['left right bottom', 'left right'])
})

// Loading takes precedence over the footer as well as the content.
test('a loading screen only shows a spinner', () => {
  show({ footer, loading: true })
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  expect(screen.queryByText(/Standings|Join league/)).toBeNull()
})

// `false` means an idle control that is still there to be pulled, so it must not be treated like
// `undefined`, which removes the control even though `onRefresh` is given.
test.each([
  [undefined, []],
  [false, [false]],
  [true, [true]],
])('a refresh control is shown unless `refreshing` is undefined: %s', (refreshing, shown) => {
  show({ onRefresh: jest.fn(), refreshing, scroll: true })
  const controls = screen.UNSAFE_queryAllByType(RefreshControl)
  expect(controls.map(({ props }) => props.refreshing)).toEqual(shown)
})

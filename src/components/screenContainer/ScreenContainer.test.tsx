import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { RefreshControl } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Text } from '../text/Text'
import { ScreenContainer } from './ScreenContainer'

const show = (props: ComponentProps<typeof ScreenContainer>) =>
  render(
    <ScreenContainer {...props}>
      <Text>Standings</Text>
    </ScreenContainer>,
  )

const footer = <Text>Join league</Text>

test.each([
  ['the sides are the default', {}, ['left right']],
  ['top and bottom only', { safeBottom: true, safeSides: false, safeTop: true }, ['bottom top']],
  ['a scrolling screen', { safeBottom: true, scroll: true }, ['left right bottom']],
  [
    'a footer takes over the bottom',
    { footer, safeBottomAndroid: true },
    ['left right', 'left right bottom'],
  ],
  ['a footer keeps its sides', { footer, safeSides: false }, ['', 'left right']],
])('safe edges: %s', (_name, props, edges) => {
  show(props)
  const views = screen.UNSAFE_getAllByType(SafeAreaView)
  expect(views.map((view) => view.props.edges.join(' '))).toEqual(edges)
})

test('a loading screen only shows a spinner', () => {
  show({ footer, loading: true })
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  expect(screen.queryByText(/Standings|Join league/)).toBeNull()
})

test.each([
  [undefined, []],
  [false, [false]],
  [true, [true]],
])('a refresh control is shown unless `refreshing` is undefined: %s', (refreshing, shown) => {
  show({ onRefresh: jest.fn(), refreshing, scroll: true })
  const controls = screen.UNSAFE_queryAllByType(RefreshControl)
  expect(controls.map(({ props }) => props.refreshing)).toEqual(shown)
})

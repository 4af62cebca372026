/*
 * Renders the tab bar and the page view tracker on their own. The bar is checked by its label
 * colours, its selected tab and the key passed to `jumpTo`, the tracker by its calls to a mocked
 * `Analytics`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Animated, StyleSheet } from 'react-native'
import { Analytics } from '@/config/analytics/Analytics'
import { TabTracker } from './TabTracker'
import { TopTabBar, type TopTabBarProps } from './TopTabBar'

const TITLES = ['Overview', 'Stats', 'Film Room']

/**
 * Keys are the titles in lower case, so a press on 'Stats' calls `jumpTo` with 'stats'. `props`
 * come last and can override the defaults.
 */
const showBar = (index: number, props: Partial<TopTabBarProps> = {}) => {
  const jumpTo = jest.fn()
  const routes = TITLES.map((title) => ({ key: title.toLowerCase(), title }))
  render(
    <TopTabBar
      jumpTo={jumpTo}
      layout={{ height: 48, width: 360 }}
      navigationState={{ index, routes }}
      position={new Animated.Value(index)}
      {...props}
    />,
  )
  return jumpTo
}

/**
 * The label's style is an array, so it is flattened to get the colour that wins.
 */
const colorOf = (title: string) => StyleSheet.flatten(screen.getByTestId(title).props.style).color

test('the current tab is highlighted in normal and premium bars, and a press opens another', () => {
  const jumpTo = showBar(2)
  expect(TITLES.map(colorOf)).toEqual(['#5E5E5E', '#5E5E5E', '#333333'])
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Film Room')
  fireEvent.press(screen.getByRole('tab', { name: 'Stats' }))
  expect(jumpTo).toHaveBeenCalledWith('stats')

  screen.unmount()
  showBar(0, { premium: true })
  expect(TITLES.map(colorOf)).toEqual(['#FFFFFF', '#CCCCCC', '#CCCCCC'])
})

test('a page view is reported each time its tab comes into view', () => {
  // The mock keeps the real tracking from running.
  const track = jest.spyOn(Analytics.shared, 'trackViewWithRecomputedPropertiesCheck')
  track.mockImplementation(() => undefined)
  const tab = (isFocused: boolean, pageDetail = 'scoring') => (
    <TabTracker
      isFocused={isFocused}
      pageAnalytics={{ pageDetail, siteSection: 'league', siteSubsection: 'league rules' }}
    />
  )
  render(tab(false))
  expect(track).not.toHaveBeenCalled()
  for (const next of [tab(true), tab(true, 'draft'), tab(false), tab(true)]) screen.rerender(next)
  // Showing the tab reports 'scoring'. The change to 'draft' reports nothing, as the tab is
  // already in view. Hiding and showing it again gives the second 'scoring'.
  expect(track.mock.calls.map(([view]) => view.pageDetail)).toEqual(['scoring', 'scoring'])
})

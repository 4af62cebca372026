/*
 * Adapts the library's tab bar to the app's look. It supplies the tabs, their labels and, for tabs
 * of equal width, the indicator, each through a callback that is kept until a prop it uses
 * changes. Premium colours are laid over the normal styles.
 */
import { memo, type ReactNode, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Route, TabBar, type TabBarItemProps, type TabBarProps } from 'react-native-tab-view'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { Tab } from './Tab'
import { styles, TOP_TABS_HEIGHT } from './tabBarStyles'

interface TabLabel {
  readonly route: Route
  readonly focused: boolean
}

export interface TopTabBarProps extends Omit<TabBarProps<Route>, 'options' | 'renderTabBarItem'> {
  readonly height?: number | undefined
  readonly premium?: boolean | undefined
  /**
   * Replaces the standard label entirely, including its premium colours.
   */
  readonly renderLabel?: ((tab: TabLabel) => ReactNode) | undefined
}

/** The bar with the titles of the tabs, for `renderTabBar` of a tab view. */
export const TopTabBar = memo((props: TopTabBarProps) => {
  const { height = TOP_TABS_HEIGHT, premium, renderLabel, ...bar } = props

  // The title is also the label's `testID`, by which tests find it.
  const renderOwnLabel = useCallback(
    ({ focused, route }: TabLabel) => (
      <Text
        numberOfLines={1}
        style={[
          focused ? styles.tabBarLabelSelected : styles.tabBarLabelNormal,
          premium &&
            (focused ? styles.tabBarLabelSelectedPremium : styles.tabBarLabelNormalPremium),
        ]}
        testID={route.title}
      >
        {route.title}
      </Text>
    ),
    [premium],
  )

  // `key` is taken out because React wants it passed directly, not as part of spread props.
  const renderTab = useCallback(
    ({ key, ...tab }: TabBarItemProps<Route> & { key: string }) => (
      <Tab height={height} key={key} renderLabel={renderLabel ?? renderOwnLabel} {...tab} />
    ),
    [height, renderLabel, renderOwnLabel],
  )

  // Placed by index and in percent, so it needs no measured width. It doesn't read `position` and
  // therefore doesn't follow a swipe.
  const renderIndicator = useCallback(
    ({ navigationState: { index, routes } }: Pick<TopTabBarProps, 'navigationState'>) => {
      // With three tabs, each has a share of 33.3%, and the indicator for index 2 starts at 66.7%.
      const share = 100 / routes.length
      return (
        <View
          style={[
            styles.tabBarIndicator,
            { left: `${share * index}%`, width: `${share}%` },
            premium && styles.tabBarIndicatorPremium,
          ]}
        />
      )
    },
    [premium],
  )

  // If the tabs have different widths, the library's own indicator is needed, which measures them.
  const hasEqualTabs = StyleSheet.flatten(bar.tabStyle)?.width !== 'auto'

  // `bar` is spread last, so a prop from the caller replaces the one set here as a whole: a
  // `style` of its own drops the height and the premium background.
  return (
    <TabBar
      indicatorStyle={[
        styles.tabBarIndicator,
        { opacity: bar.layout.width > 0 ? 1 : 0 },
        premium && styles.tabBarIndicatorPremium,
      ]}
      pressColor={COLORS.CERULEAN}
      pressOpacity={0.7}
      renderTabBarItem={renderTab}
      style={[styles.tabBar, { height }, premium && styles.tabBarPremium]}
      {...(hasEqualTabs && { renderIndicator })}
      {...bar}
    />
  )
})

/** For tab views with the standard bar: `<TabView renderTabBar={renderTabBar} />`. */
export const renderTabBar = (props: TopTabBarProps) => <TopTabBar {...props} />

import { TopTabBar, type TopTabBarProps } from './TopTabBar'

/** For tab views whose bar needs nothing special: `<TabView renderTabBar={renderTabBar} />`. */
export const renderTabBar = (props: TopTabBarProps) => <TopTabBar {...props} />

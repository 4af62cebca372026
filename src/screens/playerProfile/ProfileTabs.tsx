/*
 * Holds the list of a profile's tabs, the bar that switches between them and the scenes below.
 * Neither part owns the selection: the bar reports a press through `onSelect`, and the parent
 * passes the new tab to both as `selected`.
 */
import { memo, type ReactNode, useMemo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { TopTabBar } from '@/components/tabs/TopTabBar'
import { TAB_BAR_HEIGHT } from './profileLayout'

/**
 * The order here is the order in the bar. `as const` keeps the keys literal, so `ProfileTab`
 * follows from this list.
 */
export const PROFILE_TABS = [
  { key: 'overview', title: 'Overview' },
  { key: 'stats', title: 'Stats' },
  { key: 'filmroom', title: 'Film Room' },
] as const

export type ProfileTab = (typeof PROFILE_TABS)[number]['key']

interface BarProps {
  readonly onSelect: (tab: ProfileTab) => void
  readonly selected: ProfileTab
  readonly width: number
}

const isTab =
  (wanted: string) =>
  ({ key }: (typeof PROFILE_TABS)[number]) =>
    key === wanted

export const ProfileTabBar = memo(({ onSelect, selected, width }: BarProps) => {
  const index = PROFILE_TABS.findIndex(isTab(selected))
  // The function form creates the animated value once per mounted bar and not on each render.
  const [position] = useState(() => new Animated.Value(0))
  // Keeps its identity until another tab is selected. The routes are copied because the constant
  // list is read-only.
  const navigationState = useMemo(() => ({ index, routes: [...PROFILE_TABS] }), [index])
  const jumpTo = (key: string) => {
    // The bar reports any string. The lookup narrows it to a known tab and ignores other keys.
    const tab = PROFILE_TABS.find(isTab(key))
    if (tab) onSelect(tab.key)
  }
  return (
    <TopTabBar
      height={TAB_BAR_HEIGHT}
      jumpTo={jumpTo}
      layout={{ height: TAB_BAR_HEIGHT, width }}
      navigationState={navigationState}
      position={position}
    />
  )
})

interface SceneProps {
  readonly draw: (tab: ProfileTab) => ReactNode
  readonly selected: ProfileTab
}

/** Draws a tab when it is first selected. While another one is selected, it is only hidden. */
export const ProfileScenes = ({ draw, selected }: SceneProps) => {
  const [opened, setOpened] = useState<readonly ProfileTab[]>([selected])
  // Setting state while rendering makes React render again at once, and the check ends the loop.
  // From ['overview'], selecting 'stats' gives ['overview', 'stats']; going back adds nothing, and
  // the hidden scene keeps its state.
  if (!opened.includes(selected)) setOpened([...opened, selected])
  return opened.map((tab) => (
    <View key={tab} style={tab !== selected && styles.hidden}>
      {draw(tab)}
    </View>
  ))
}

const styles = StyleSheet.create({ hidden: { display: 'none' } })

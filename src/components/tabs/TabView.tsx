/*
 * Wraps each scene so that the ones out of view are inert and the content gets the bar's height
 * through `BelowBar`. The caller can override `animationEnabled`, which precedes the spread props,
 * but not the wrapping.
 */
import { StyleSheet, View } from 'react-native'
import { TabView as PagedTabs, type Route, type TabViewProps } from 'react-native-tab-view'
import { inert } from '@/platform/system/keyboard'
import { hasMotion } from '@/platform/system/motion'
import { BelowBar } from '../screenContainer/KeyboardFrame'
import { TOP_TABS_HEIGHT } from './tabBarStyles'

/** Tabs to swipe between. The keyboard only reaches the current one. */
export const TabView = <Tab extends Route>({ renderScene, ...tabs }: TabViewProps<Tab>) => {
  // Scenes are compared with the current route by identity.
  const { index, routes } = tabs.navigationState
  return (
    <PagedTabs
      animationEnabled={hasMotion()}
      {...tabs}
      renderScene={(scene) => (
        <View {...inert(scene.route !== routes[index])} style={styles.scene}>
          <BelowBar height={TOP_TABS_HEIGHT}>{renderScene(scene)}</BelowBar>
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({ scene: { flex: 1 } })

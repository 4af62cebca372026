import { type ReactNode, useContext } from 'react'
import { View } from 'react-native'
import { SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { ScreenScroll, type ScreenScrollProps } from '@/components/screenContainer/ScreenScroll'
import { HeightBelowScreen } from '@/components/scroll/spaceAtEnd'
import { COLORS } from '@/components/theme/colors'
import { inert } from '@/platform/system/keyboard'
import { watchScreenStyles as styles } from './watchScreenStyles'

interface Props extends Pick<ScreenScrollProps, 'onRefresh' | 'refreshing'> {
  readonly channels: ReactNode
  /** Only the player is visible. */
  readonly isAlone: boolean
  /** The selected league's matchups; missing when signed out. */
  readonly matchups: ReactNode
  readonly player: ReactNode
}

/**
 * The player is at the top, or at the side in wide windows. It keeps its place in the view tree, so
 * that it plays on when the layout changes.
 */
export const WatchLayout = ({ channels, isAlone, matchups, player, ...refresh }: Props) => {
  const { isTablet, window } = useContext(LayoutContext)
  const { bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {}
  const isWide = window.width > window.height
  // A phone in landscape has no room below the picture.
  const areChannelsBelow = isTablet && isWide
  const scroll = { ...refresh, refreshTintColor: COLORS.SCORPION, scroll: true }
  // The page stays drawn behind a full-screen player, so that it keeps its scroll position.
  const covered = { ...inert(isAlone), 'aria-hidden': isAlone }
  return (
    <HeightBelowScreen value={isAlone ? 0 : bottom}>
      <SafeAreaView
        edges={isAlone ? [] : ['left', 'right', 'bottom']}
        style={isWide ? styles.splitViewContainer : styles.oneColumnViewContainer}
      >
        <View
          style={[isWide && styles.splitViewGamesContainer, isAlone && styles.fullScreenContainer]}
        >
          {player}
          {areChannelsBelow ? (
            <View {...covered} style={styles.screenContainer}>
              <ScreenScroll {...scroll}>{channels}</ScreenScroll>
            </View>
          ) : null}
        </View>
        {!areChannelsBelow || matchups ? (
          <View
            {...covered}
            style={isWide ? styles.splitViewMatchupContainer : styles.screenContainer}
          >
            <ScreenScroll {...scroll}>
              {areChannelsBelow ? null : channels}
              {matchups}
            </ScreenScroll>
          </View>
        ) : null}
      </SafeAreaView>
    </HeightBelowScreen>
  )
}

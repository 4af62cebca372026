import { type ReactNode, useContext } from 'react'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { ScreenScroll, type ScreenScrollProps } from '@/components/screenContainer/ScreenScroll'
import { COLORS } from '@/components/theme/colors'
import { watchScreenStyles as styles } from './watchScreenStyles'

interface Props extends Pick<ScreenScrollProps, 'onRefresh' | 'refreshing'> {
  readonly channels: ReactNode
  /** The player has the screen for itself. */
  readonly isAlone: boolean
  /** Of the signed-in user. */
  readonly matchups: ReactNode
  readonly player: ReactNode
}

/**
 * The picture above everything else or, where there is more width than height, beside it. It stays
 * at the same place among the views, so that it plays on however the screen is arranged.
 */
export const WatchLayout = ({ channels, isAlone, matchups, player, ...refresh }: Props) => {
  const { isTablet, window } = useContext(LayoutContext)
  const isWide = window.width > window.height
  // A phone that lies on its side has no room left below the picture.
  const areChannelsBelow = isTablet && isWide
  const scroll = { ...refresh, refreshTintColor: COLORS.SCORPION, scroll: true }
  const hasColumn = !isAlone && (!areChannelsBelow || matchups)
  return (
    <SafeAreaView
      edges={isAlone ? [] : ['left', 'right']}
      style={isWide ? styles.splitViewContainer : styles.oneColumnViewContainer}
    >
      <View style={(isWide || isAlone) && styles.splitViewGamesContainer}>
        {player}
        {areChannelsBelow && !isAlone ? <ScreenScroll {...scroll}>{channels}</ScreenScroll> : null}
      </View>
      {hasColumn ? (
        <View style={isWide ? styles.splitViewMatchupContainer : styles.screenContainer}>
          <ScreenScroll {...scroll}>
            {areChannelsBelow ? null : channels}
            {matchups}
          </ScreenScroll>
        </View>
      ) : null}
    </SafeAreaView>
  )
}

import { type ComponentProps, useMemo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { DEFAULT_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import { narrowColumn } from '../card/cardColumn'
import { COLORS } from '../theme/colors'
import { ComparePlayerTab } from './ComparePlayerTab'
import { headerSlide } from './headerSlide'

type TabProps = ComponentProps<typeof ComparePlayerTab>

interface Props
  extends Pick<TabProps, 'adConfig' | 'analytics'>,
    Omit<Parameters<typeof headerSlide>[0], 'height'> {
  readonly leftPlayer?: TabProps['player']
  readonly leftPlayerColor?: string | undefined
  readonly rightPlayer?: TabProps['player']
  readonly rightPlayerColor?: string | undefined
  /** How far the page has scrolled. */
  readonly scrollOffset: AnimatedNumber
  /** Lets the header be wider than a phone, like the page below it. */
  readonly wide?: boolean | undefined
}

/** Shows the two compared players at the top of the page once it has scrolled. */
export const PlayerComparisonHeader = ({
  leftPlayer,
  leftPlayerColor,
  rightPlayer,
  rightPlayerColor,
  scrollEnd,
  scrollOffset,
  scrollStart,
  wide = false,
  ...ofStories
}: Props) => {
  const [height, setHeight] = useState(0)
  const translateY = useMemo(
    () => scrollOffset.interpolate(headerSlide({ height, scrollEnd, scrollStart })),
    [height, scrollEnd, scrollOffset, scrollStart],
  )
  return (
    <View style={styles.area}>
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.header, wide && styles.wide, { transform: [{ translateY }] }]}
      >
        <ComparePlayerTab
          {...ofStories}
          color={leftPlayerColor}
          key={leftPlayer?.playerId ?? 'a'}
          player={leftPlayer}
        />
        <View style={styles.separator} />
        <ComparePlayerTab
          {...ofStories}
          color={rightPlayerColor}
          key={rightPlayer?.playerId ?? 'b'}
          player={rightPlayer}
          right
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  // Cuts off the header while it slides in, and lets presses through to the page.
  area: {
    left: 0,
    overflow: 'hidden',
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    top: 0,
  },
  header: { ...narrowColumn, backgroundColor: COLORS.WHITE, flexDirection: 'row' },
  wide: { maxWidth: DEFAULT_CONTAINER_MAX_WIDTH },
  separator: {
    backgroundColor: COLORS.GALLERY,
    height: 48,
    marginHorizontal: 1,
    marginVertical: 8,
    width: 1,
  },
})

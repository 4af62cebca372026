import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { Avatar } from '../avatar/Avatar'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

/** "active" if there are unwatched stories, "inactive" if all are watched. */
export type RingType = 'active' | 'inactive' | 'none'

const RING_COLORS: Readonly<Record<RingType, string>> = {
  active: COLORS.CORN,
  inactive: rgba(COLORS.BLACK, 0.24),
  none: COLORS.TRANSPARENT,
}

export const getRingColor = (type: RingType) => RING_COLORS[type]

interface Props extends ComponentProps<typeof Avatar> {
  readonly type: RingType
}

const RING_WIDTH = 2
/** Distance from the edge to the picture: the ring and a gap on each side of it. */
const INSET = 4

/** An avatar with a ring if there are stories. Without them, its size is the same. */
export const AvatarWithRing = ({ size = 40, type, ...avatar }: Props) => {
  const centre = size / 2
  return (
    <View style={[styles.box, { height: size, width: size }]}>
      {type === 'none' ? null : (
        <Svg height={size} style={styles.ring} width={size}>
          <Circle
            cx={centre}
            cy={centre}
            fill="none"
            r={centre - RING_WIDTH}
            stroke={getRingColor(type)}
            strokeWidth={RING_WIDTH}
          />
        </Svg>
      )}
      <Avatar {...avatar} size={size - 2 * INSET} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { padding: INSET },
  ring: { left: 0, position: 'absolute', top: 0 },
})

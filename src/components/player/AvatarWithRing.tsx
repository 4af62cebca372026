import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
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

interface Props extends Omit<ComponentProps<typeof Avatar>, 'backdrop' | 'style'> {
  readonly type: RingType
}

const RING_WIDTH = 2
/** Distance from the edge to the picture: the ring and a gap on each side of it. */
const INSET = 4

/** An avatar with a ring if there are stories. Without them, its size is the same. */
export const AvatarWithRing = ({ size = 40, type, ...avatar }: Props) => {
  const centre = size / 2
  const diameter = size - 2 * INSET
  const ring =
    type === 'none' ? null : (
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
    )
  return (
    <Avatar
      {...avatar}
      backdrop={ring}
      size={diameter}
      style={[styles.avatar, { height: diameter, width: diameter }]}
    />
  )
}

const styles = StyleSheet.create({
  avatar: { margin: INSET },
  ring: { left: -INSET, position: 'absolute', top: -INSET },
})

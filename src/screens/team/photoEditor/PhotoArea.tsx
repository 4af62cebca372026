import { useRef, useState } from 'react'
import { type GestureResponderEvent, Image, PanResponder, StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { dragHandleStyle } from '@/platform/views/touches'
import { CropCircle } from './CropCircle'
import { type Change, getImageSize, type Placement } from './cropGeometry'
import { followTouches } from './followTouches'
import type { PickedPhoto } from './pickPhoto'

interface Size {
  readonly height: number
  readonly width: number
}

interface Props {
  readonly area: Size
  readonly onChange: (change: Change) => void
  readonly onLayout: (area: Size) => void
  readonly photo: PickedPhoto
  readonly placement: Placement
}

/** A finger that moves no further taps. */
const TAP = 2

/** How far a mouse's wheel turns for a photo to grow by some 2.7. */
const WHEEL_TURN = 500

interface WheelEvent {
  readonly deltaY: number
}

/** A mouse has no second finger to zoom with; a browser tells of its wheel. */
const wheelZoom = (onChange: Props['onChange']): object => ({
  onWheel: ({ deltaY }: WheelEvent) => onChange({ dScale: Math.exp(-deltaY / WHEEL_TURN) }),
})

/** The photo under the circle that will be cut out, moved and zoomed by the fingers. */
export const PhotoArea = ({ area, onChange, onLayout, photo, placement }: Props) => {
  const latest = useRef(onChange)
  latest.current = onChange

  const [{ panHandlers }] = useState(() => {
    let follow = followTouches()
    const move = ({ nativeEvent }: GestureResponderEvent) =>
      latest.current(follow(nativeEvent.touches))
    return PanResponder.create({
      onMoveShouldSetPanResponder: ({ nativeEvent }, { dx, dy }) =>
        nativeEvent.touches.length === 2 || Math.max(Math.abs(dx), Math.abs(dy)) > TAP,
      onPanResponderGrant: (event) => {
        follow = followTouches()
        move(event)
      },
      onPanResponderMove: move,
      onShouldBlockNativeResponder: () => false,
    })
  })

  const { offsetX, offsetY, scale } = placement
  const { height, width } = getImageSize({ area, photo })
  const transform = [{ translateX: offsetX }, { translateY: offsetY }, { scale }]
  return (
    <View
      {...panHandlers}
      {...wheelZoom(onChange)}
      onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout)}
      style={[styles.area, dragHandleStyle]}
      testID="photoArea"
    >
      {area.height > 0 && area.width > 0 ? (
        <>
          <Image
            accessibilityLabel="Your photo"
            source={{ uri: photo.image.uri }}
            style={{ height, transform, width }}
          />
          <CropCircle {...area} />
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    backgroundColor: COLORS.BLACK,
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
  },
})

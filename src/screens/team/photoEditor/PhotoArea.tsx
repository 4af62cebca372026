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

/** In points. A finger that moves no further than this is a tap. */
const TAP = 2

/**
 * Android decodes a photo at the size that its view has without zoom. This doubles that size.
 * React Native's types lack the property, and browsers ignore it.
 */
const sharpWhenZoomed: object = { resizeMultiplier: 2 }

/** The `deltaY` of a mouse wheel that zooms the photo by a factor of about 2.7. */
const WHEEL_TURN = 500

interface WheelEvent {
  readonly deltaY: number
}

/** In a browser, the mouse wheel zooms the photo. */
const wheelZoom = (onChange: Props['onChange']): object => ({
  onWheel: ({ deltaY }: WheelEvent) => onChange({ dScale: Math.exp(-deltaY / WHEEL_TURN) }),
})

/** The photo, which can be moved and zoomed. A circle marks the part that the logo will show. */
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
            {...sharpWhenZoomed}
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

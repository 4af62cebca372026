import { useEffect, useRef, useState } from 'react'
import { Animated, PanResponder } from 'react-native'
import { glide } from '@/platform/views/glide'
import { clamp } from '@/util/values'
import { type HeroSize, heroes } from './heroes'
import type { Place } from './heroPlaces'

/** In points. A drag starts after this distance. */
const BEGINNING = 12
/**
 * In points and points per ms. When released after this distance or at this speed, the player
 * docks.
 */
const FAR = 120
const QUICK = 0.5

interface Motion {
  readonly canDrag: boolean
  readonly docked: Place
  /** Vertical offset of the docked player; negative if the user has moved it up. */
  readonly lift: Animated.Value
  readonly picture: Place
  readonly size: HeroSize
}

/**
 * Moves the picture between its open and its docked position, as an animation or with the finger.
 */
export const useHeroMotion = ({ canDrag, docked, lift, picture, size }: Motion) => {
  // 0: open, 1: docked.
  const [way] = useState(() => new Animated.Value(0))
  const latest = useRef({ canDrag, distance: 1 })
  latest.current = { canDrag, distance: Math.max(1, docked.top - picture.top) }

  useEffect(() => {
    if (size === 'dragged') return
    const toValue = size === 'docked' ? 1 : 0
    const going = glide(way, { duration: 220, toValue })
    going.start()
    return () => going.stop()
  }, [size, way])

  const [{ panHandlers }] = useState(() => {
    const end = (isDocked: boolean) => {
      if (isDocked) heroes.dock()
      else heroes.undock()
    }
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        latest.current.canDrag && dy > BEGINNING && dy > 2 * Math.abs(dx) && heroes.drag(),
      onPanResponderMove: (_event, { dy }) =>
        way.setValue(clamp(dy / latest.current.distance, { max: 1, min: 0 })),
      onPanResponderRelease: (_event, { dy, vy }) => end(vy > QUICK || (vy > -QUICK && dy > FAR)),
      onPanResponderTerminate: () => end(false),
    })
  })

  const between = (open: number, small: number) =>
    way.interpolate({ extrapolate: 'clamp', inputRange: [0, 1], outputRange: [open, small] })
  const middle = ({ left, width }: Place) => left + width / 2
  const centre = ({ height, top }: Place) => top + height / 2
  return {
    /** Opacity of the docked player's strip. */
    dockedOpacity: way,
    panHandlers,
    /** Opacity of everything around the open player's picture. */
    opacity: between(1, 0),
    transform: [
      { translateX: between(0, middle(docked) - middle(picture)) },
      { translateY: Animated.add(between(0, centre(docked) - centre(picture)), lift) },
      { scale: between(1, docked.width / picture.width) },
    ],
  }
}

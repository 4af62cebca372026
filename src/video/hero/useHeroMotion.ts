import { useEffect, useRef, useState } from 'react'
import { Animated, PanResponder } from 'react-native'
import { glide } from '@/platform/views/glide'
import { clamp } from '@/util/values'
import { type HeroSize, heroes } from './heroes'
import type { Place } from './heroPlaces'

/** How far a finger moves before it drags. */
const BEGINNING = 12
/** Let go after so far a way, or faster than this, it docks. */
const FAR = 120
const QUICK = 0.5

interface Motion {
  readonly canDrag: boolean
  readonly docked: Place
  /** How far the docked picture has been pushed up. */
  readonly lift: Animated.Value
  readonly picture: Place
  readonly size: HeroSize
}

/** Leads the picture between its two places, by itself or under a finger. */
export const useHeroMotion = ({ canDrag, docked, lift, picture, size }: Motion) => {
  // 0 where it lies open, 1 where it is docked.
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
    /** Of what goes with the docked picture. */
    dockedOpacity: way,
    panHandlers,
    /** Of what lies around the picture. */
    opacity: between(1, 0),
    transform: [
      { translateX: between(0, middle(docked) - middle(picture)) },
      { translateY: Animated.add(between(0, centre(docked) - centre(picture)), lift) },
      { scale: between(1, docked.width / picture.width) },
    ],
  }
}

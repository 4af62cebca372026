import { useEffect, useRef, useState } from 'react'
import { Animated, PanResponder } from 'react-native'
import { glide } from '@/platform/views/glide'
import { clamp } from '@/util/values'
import { heroes } from './heroes'

const BEGINNING = 8

interface Way {
  readonly isDocked: boolean
  /** How far up the player can be moved, in points. */
  readonly room: number
}

/** Lets the user move the docked player up, away from what it covers. */
export const useDockDrag = ({ isDocked, room }: Way) => {
  const [lift] = useState(() => new Animated.Value(0))
  const latest = useRef({ isMoving: false, room, start: 0, y: 0 })
  latest.current.room = room

  useEffect(() => {
    const toValue = isDocked ? Math.max(latest.current.y, -room) : 0
    if (toValue === latest.current.y) return
    latest.current.y = toValue
    glide(lift, { duration: 220, toValue }).start()
  }, [isDocked, lift, room])

  const [{ panHandlers }] = useState(() => {
    const end = () => {
      // Android's buttons take taps where the last animation has ended, not where a drag has.
      glide(lift, { duration: 0, toValue: latest.current.y }).start()
      // At the end of a drag a mouse also clicks, which must not open the player.
      setTimeout(() => {
        latest.current.isMoving = false
      })
    }
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dy }) => Math.abs(dy) > BEGINNING,
      onPanResponderGrant: () => {
        latest.current.isMoving = true
        latest.current.start = latest.current.y
      },
      onPanResponderMove: (_event, { dy }) => {
        const { room, start } = latest.current
        latest.current.y = clamp(start + dy, { max: 0, min: -room })
        lift.setValue(latest.current.y)
      },
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    })
  })

  const open = () => {
    if (!latest.current.isMoving) heroes.undock()
  }
  return { lift, open, panHandlers }
}

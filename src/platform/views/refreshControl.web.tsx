import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native'
import { clamp } from '@/util/values'

/** In points. Pulling a list down this far loads it again. */
const FAR_ENOUGH = 80
// How much of a finger's and a mouse wheel's movement counts as pulling.
const FINGER_GRIP = 0.5
const WHEEL_GRIP = 0.25
/** In ms. A longer pause means that the wheel has stopped. */
const WHEEL_REST = 250

/** Whether an element inside the list uses the movement itself, to scroll up or to be dragged. */
const isTaken = (target: EventTarget | null, list: Element) => {
  for (let part = target; part instanceof Element && part !== list; part = part.parentElement) {
    if (part.scrollTop > 0 || getComputedStyle(part).touchAction === 'none') return true
  }
  return false
}

interface Pull {
  readonly move: (distance: number) => void
  readonly release: () => void
}

const followFinger = (list: HTMLElement, { move, release }: Pull, signal: AbortSignal) => {
  let start: Touch | undefined
  let isPulling = false
  const end = () => {
    start = undefined
    if (isPulling) release()
    isPulling = false
  }
  const begin = ({ target, touches }: TouchEvent) => {
    const isAtTop = touches.length === 1 && list.scrollTop <= 0 && !isTaken(target, list)
    start = isAtTop ? touches[0] : undefined
  }
  const follow = (event: TouchEvent) => {
    const [finger] = event.touches
    if (!start || !finger) return
    const down = finger.clientY - start.clientY
    // The first movement decides: only a downward one pulls the list.
    if (!isPulling && down <= Math.abs(finger.clientX - start.clientX)) {
      start = undefined
      return
    }
    isPulling = true
    if (event.cancelable) event.preventDefault()
    move(down * FINGER_GRIP)
  }
  // This listener delays the browser's scrolling, so it is only active at the top of the list.
  const followAtTop = () => {
    if (list.scrollTop > 0) list.removeEventListener('touchmove', follow)
    else list.addEventListener('touchmove', follow, { passive: false, signal })
  }
  followAtTop()
  // `capture` makes this run before other listeners: after they have changed the page, reading
  // `scrollTop` would force a layout.
  list.addEventListener('scroll', followAtTop, { capture: true, passive: true, signal })
  list.addEventListener('touchstart', begin, { passive: true, signal })
  list.addEventListener('touchend', end, { signal })
  list.addEventListener('touchcancel', end, { signal })
}

/** The wheel pulls only if it starts at the top. Scrolling up to the top doesn't pull. */
const followWheel = (list: HTMLElement, { move, release }: Pull, signal: AbortSignal) => {
  let rest: ReturnType<typeof setTimeout> | undefined
  let distance: number | undefined
  const stop = () => {
    rest = undefined
    if (distance) release()
  }
  const turn = ({ ctrlKey, deltaY, target }: WheelEvent) => {
    if (rest === undefined) distance = list.scrollTop <= 0 && !isTaken(target, list) ? 0 : undefined
    clearTimeout(rest)
    rest = setTimeout(stop, WHEEL_REST)
    if (distance === undefined || ctrlKey) return
    distance = Math.max(0, distance - deltaY * WHEEL_GRIP)
    move(distance)
  }
  list.addEventListener('wheel', turn, { passive: true, signal })
}

/**
 * Pull to refresh for browsers, with a finger or a mouse wheel. The build replaces the empty
 * `RefreshControl` of React Native for the web with this one.
 */
const RefreshControl = ({ children, onRefresh, refreshing, style }: RefreshControlProps) => {
  const frame = useRef<ComponentRef<typeof View>>(null)
  const [pulled, setPulled] = useState(0)
  const release = useEffectEvent((distance: number) => {
    setPulled(0)
    if (distance >= FAR_ENOUGH && !refreshing) onRefresh?.()
  })

  useEffect(() => {
    const list = frame.current instanceof HTMLElement && frame.current.firstElementChild
    if (!(list instanceof HTMLElement)) return
    const listening = new AbortController()
    let distance = 0
    const pull: Pull = {
      move: (next) => {
        distance = clamp(next, { min: 0, max: FAR_ENOUGH })
        setPulled(distance)
      },
      release: () => release(distance),
    }
    followFinger(list, pull, listening.signal)
    followWheel(list, pull, listening.signal)
    return () => listening.abort()
  }, [])

  const share = refreshing ? 1 : pulled / FAR_ENOUGH
  return (
    <View ref={frame} style={style}>
      {children}
      {share > 0 ? (
        <View
          pointerEvents="none"
          style={[
            styles.sign,
            { opacity: share, transform: [{ translateY: share * 16 }, { rotate: `${share}turn` }] },
          ]}
        >
          <ActivityIndicator
            accessibilityLabel="Loading"
            animating={refreshing}
            hidesWhenStopped={false}
            color="#00AACC"
          />
        </View>
      ) : null}
    </View>
  )
}

export default RefreshControl

const styles = StyleSheet.create({
  sign: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: 'white',
    borderRadius: 20,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    height: 40,
    justifyContent: 'center',
    position: 'absolute',
    top: 0,
    width: 40,
  },
})

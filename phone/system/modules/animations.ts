/*
 * Skips the motion of native animations and reports only their outcome. Starting one sets a timer;
 * when that fires, a listened-to node sends its final value and the callback hears that the
 * animation finished. `running` keeps the timer and callback by animation id so that a stop can
 * cancel them, and `heard` holds the tags of the nodes that the app listens to.
 */
import { emitDeviceEvent } from '../app'
import { timerFunctions } from '../timers'
import { EVENTS, type Members, silent } from './members'

interface Animation {
  /** The value in each frame of a timed animation. Springs have none. */
  readonly frames?: readonly number[]
  /** A negative number repeats the animation for ever. */
  readonly iterations?: number
  readonly toValue?: number
}

type OnEnd = (result: { readonly finished: boolean; readonly value?: number }) => void

const FRAME = 1000 / 60
const SPRING = 300

const running = new Map<number, { readonly onEnd: OnEnd; readonly timer: number }>()
const heard = new Set<number>()

/** Animations only report their end here, after the time that they take. */
export const animations: Members = {
  ...EVENTS,
  ...silent(
    'addAnimatedEventToView',
    'connectAnimatedNodeToShadowNodeFamily',
    'connectAnimatedNodeToView',
    'connectAnimatedNodes',
    'createAnimatedNode',
    'disconnectAnimatedNodeFromView',
    'disconnectAnimatedNodes',
    'dropAnimatedNode',
    'extractAnimatedNodeOffset',
    'finishOperationBatch',
    'flattenAnimatedNodeOffset',
    'getValue',
    'removeAnimatedEventFromView',
    'restoreDefaultValues',
    'setAnimatedNodeOffset',
    'setAnimatedNodeValue',
    'startOperationBatch',
    'updateAnimatedNodeConfig',
  ),
  startAnimatingNode: (id: number, tag: number, animation: Animation, onEnd: OnEnd) => {
    const { frames, iterations = 1, toValue: value = 0 } = animation
    // An endless animation gets no timer and no entry in `running`, so stopping it later doesn't
    // call `onEnd` either.
    if (iterations < 0) return
    const end = () => {
      running.delete(id)
      if (heard.has(tag)) emitDeviceEvent('onAnimatedValueUpdate', { offset: 0, tag, value })
      onEnd({ finished: true, value })
    }
    // For example, 60 frames with 2 iterations take 60 × 16.67 × 2, or about 2000 ms. A spring
    // takes 300 ms whatever its iterations.
    const time = frames ? frames.length * FRAME * iterations : SPRING
    running.set(id, { onEnd, timer: timerFunctions.setTimeout(end, time) })
  },
  startListeningToAnimatedNodeValue: (tag: number) => heard.add(tag),
  stopAnimation: (id: number) => {
    const animation = running.get(id)
    // The entry goes before the callback runs, so stopping the same id again, even from within
    // `onEnd`, does nothing.
    running.delete(id)
    timerFunctions.clearTimeout(animation?.timer)
    animation?.onEnd({ finished: false })
  },
  stopListeningToAnimatedNodeValue: (tag: number) => heard.delete(tag),
}

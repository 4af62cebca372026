import { queueTask } from '../turns'
import type { View } from './viewTree'

type Handler = (handle: unknown, event: string, value: object) => void

let handler: Handler | undefined

export const registerEventHandler = (next: Handler) => {
  handler = next
}

const NONE = 0
const DISCRETE = 1

let priority = NONE

/** With the discrete priority, React draws an event's changes before the next event. */
export const eventPriorities = {
  unstable_ContinuousEventPriority: 2,
  unstable_DefaultEventPriority: NONE,
  unstable_DiscreteEventPriority: DISCRETE,
  unstable_IdleEventPriority: 3,
  unstable_getCurrentEventPriority: () => priority,
}

/** Sends the app an event of a view, such as "topLayout". */
export const sendEvent = (view: View, event: string, value: object = {}) =>
  queueTask(() => {
    if (!view.drawn) return
    priority = DISCRETE
    try {
      handler?.(view.handle, event, { ...value, target: view.tag })
    } finally {
      priority = NONE
    }
  })

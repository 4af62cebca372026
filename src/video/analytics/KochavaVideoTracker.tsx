import { useEffect } from 'react'
import { attribution } from '@/platform/services/attribution'
import { isTelevision } from '@/platform/system/device'
import type { EventEmitter } from '../framework/EventEmitter'
import { EVENTS } from '../framework/events'

interface Props {
  readonly eventEmitter: EventEmitter
}

/**
 * Tells the attribution service when a video starts, except on televisions. `VideoPlayer` draws
 * this only for live games.
 */
export const KochavaVideoTracker = ({ eventEmitter }: Props) => {
  useEffect(() => {
    if (isTelevision) return
    const beginning = {
      callback: () => attribution.sendEventWithPayload('live video begin', ''),
      e: EVENTS.PLAYER.STARTED,
    }
    eventEmitter.on(beginning)
    return () => eventEmitter.off(beginning)
  }, [eventEmitter])
  return null
}

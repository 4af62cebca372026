import { heroes } from '../hero/heroes'
import { trackEvent } from '../tracking'

/** Reports what becomes of a player over the app, until it is closed. */
export const trackWindow = (): (() => void) => {
  let wasDocked = heroes.getSize() === 'docked'
  const end = heroes.subscribe(() => {
    const size = heroes.getShown()?.size
    const isDocked = size === 'docked'
    // Under a finger it may still go back to where it was.
    if (!size || size === 'dragged' || isDocked === wasDocked) return
    wasDocked = isDocked
    trackEvent(isDocked ? 'Docked video player' : 'Undocked video player')
  })
  return () => {
    end()
    trackEvent('Dismiss video player')
  }
}

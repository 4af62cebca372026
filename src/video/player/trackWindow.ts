import { heroes } from '../hero/heroes'
import { trackEvent } from '../tracking'

/** Tracks when a player over the app is docked, opened again and closed. */
export const trackWindow = (): (() => void) => {
  let wasDocked = heroes.getSize() === 'docked'
  const end = heroes.subscribe(() => {
    const size = heroes.getShown()?.size
    const isDocked = size === 'docked'
    // A dragged player can still return to its last position.
    if (!size || size === 'dragged' || isDocked === wasDocked) return
    wasDocked = isDocked
    trackEvent(isDocked ? 'Docked video player' : 'Undocked video player')
  })
  return () => {
    end()
    trackEvent('Dismiss video player')
  }
}

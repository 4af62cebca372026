import { closeOnBack } from '@/platform/system/browserHistory'
import { heroes } from '../hero/heroes'

/** Closes a panel in a player when the user goes back, in the browser or on the device. */
export const closeOnAnyBack = (close: () => void) => {
  const endings = [closeOnBack(close), heroes.addBackStep(close)]
  return () => {
    for (const end of endings) end()
  }
}

import { closeOnBack } from '@/platform/system/browserHistory'
import { heroes } from '../hero/heroes'

/** What lies open in a player closes by the browser's way back, and by the device's. */
export const closeOnAnyBack = (close: () => void) => {
  const endings = [closeOnBack(close), heroes.addBackStep(close)]
  return () => {
    for (const end of endings) end()
  }
}

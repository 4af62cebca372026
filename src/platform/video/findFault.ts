import { httpRequest } from '../network/http'
import { MEDIA_ERRORS } from './media'

const PATIENCE = 5000

/** A player that got nothing to play can't say whether the network or the address is to blame. */
export const findFault = async (address: string): Promise<string> => {
  try {
    await httpRequest(address, { method: 'HEAD', timeout: PATIENCE })
    return MEDIA_ERRORS.source
  } catch {
    return MEDIA_ERRORS.network
  }
}

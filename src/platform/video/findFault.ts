import { httpRequest } from '../network/http'
import { MEDIA_ERRORS } from './media'

const PATIENCE = 5000

/** Finds out whether the network or the address is the reason, since players don't tell. */
export const findFault = async (address: string): Promise<string> => {
  try {
    await httpRequest(address, { method: 'HEAD', timeout: PATIENCE })
    return MEDIA_ERRORS.source
  } catch {
    return MEDIA_ERRORS.network
  }
}

import { httpRequest } from '../network/http'
import { MEDIA_ERRORS } from './media'

const PATIENCE = 5000

/** Finds out whether a video failed because of its address or the network. Players don't tell. */
export const findFault = async (address: string): Promise<string> => {
  try {
    await httpRequest(address, { method: 'HEAD', timeout: PATIENCE })
    return MEDIA_ERRORS.source
  } catch {
    return MEDIA_ERRORS.network
  }
}

import { httpRequest } from '../network/http'
import { MEDIA_ERRORS } from './media'

const PATIENCE = 5000

/**
 * Finds out whether a video failed because of its address or the network. Players don't tell.
 * `codeOf` returns the error code for the status with which the address answers.
 */
export const findFault = async (
  address: string,
  codeOf = (_status: number): string => MEDIA_ERRORS.source,
): Promise<string> => {
  try {
    const { status } = await httpRequest(address, { method: 'HEAD', timeout: PATIENCE })
    return codeOf(status)
  } catch {
    return MEDIA_ERRORS.network
  }
}

import { leagueApi, setting } from '@/config/environment/hosts'
import { httpRequest } from '@/platform/network/http'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/** This service answers with the IP address that a request came from. */
const addressEcho = setting('ADDRESS_ECHO', `${leagueApi}/address`)

/** In ms. */
const PATIENCE = 2000

/** The viewer's IP address, for the services that put ads into streams. */
export const getUserIPAddress = async (): Promise<string | undefined> => {
  try {
    const reply = await httpRequest(`${addressEcho}?format=json`, { timeout: PATIENCE })
    return textOrEmpty(recordAt(await reply.json()).ip) || undefined
  } catch {
    return undefined
  }
}

import { leagueApi, setting } from '@/config/environment/hosts'
import { httpRequest } from '@/platform/network/http'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/** Tells whoever asks by which address he comes. */
const addressEcho = setting('ADDRESS_ECHO', `${leagueApi}/address`)

/** In milliseconds. */
const PATIENCE = 2000

/** Where the viewer's line ends, for those who put ads into his stream; they do without it, too. */
export const getUserIPAddress = async (): Promise<string | undefined> => {
  try {
    const reply = await httpRequest(`${addressEcho}?format=json`, { timeout: PATIENCE })
    return textOrEmpty(recordAt(await reply.json()).ip) || undefined
  } catch {
    return undefined
  }
}

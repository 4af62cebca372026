import { httpRequest } from '@/platform/network/http'
import { configActions } from '@/store/actionTypes/config'
import type { Bootstrap } from '@/store/configSlice'
import type { AppThunk } from '@/store/types'
import { isRecord } from '@/util/values'
import { PavixConfig, sanitizeUrl } from '../pavixConfig'
import { asyncUnifiedResponse } from '../pavixResponse'

/** A successful reply that isn't JSON comes back as `text`. */
const isText = ({ success, text }: Bootstrap) => success === true && typeof text === 'string'

const request = async (context: string): Promise<Bootstrap> => {
  const path = `/v1/config?c=${encodeURIComponent(context)}`
  const reply = await httpRequest(sanitizeUrl(`${PavixConfig.getApiPath()}${path}`), {
    credentials: 'omit',
    headers: { 'Content-Type': 'application/json; charset=UTF-8' },
  })
  const body = await asyncUnifiedResponse(reply)
  // Public Wi-Fi may answer with a web page where users have to sign in.
  if (!isRecord(body) || isText(body)) throw new Error('The answer holds no settings')
  if (body.errorStatus) return body
  const place = (name: string) => reply.headers.get(`QOR_GEO_${name}`) ?? undefined
  return { ...body, geo: { country: place('COUNTRY'), dma: place('DMA'), zip: place('ZIP') } }
}

export const Config = {
  /** Never rejects: without an answer the result is an error record without settings. */
  getBootstrap: async (context = '/public/web'): Promise<Bootstrap> => {
    try {
      return await request(context)
    } catch (error) {
      // biome-ignore lint/suspicious/noConsole: the app starts anyway, so nothing else reports it
      console.log(`The configuration failed to load: ${error}`)
      const failure = await asyncUnifiedResponse({ status: 503 })
      return isRecord(failure) ? failure : {}
    }
  },
}

/**
 * Dispatches the success type even if the load fails: a starting app then uses its defaults, and a
 * running app keeps its settings.
 */
export const getBootstrap =
  (context?: string): AppThunk<Promise<{ readonly payload: Bootstrap }>> =>
  async (dispatch, getState) => {
    dispatch({ type: configActions.GET_BOOTSTRAP_PENDING })
    const answer = await Config.getBootstrap(context)
    const held = getState().configState.bootstrap
    const bootstrap = (answer.errorCode && held) || answer
    dispatch({ type: configActions.GET_BOOTSTRAP_SUCCESS, payload: { bootstrap } })
    return { payload: { ...bootstrap } }
  }

/** For developers: shows the app as users in another country see it. */
export const setCountry =
  (code: string): AppThunk<Promise<{ readonly payload: { readonly code: string } }>> =>
  async (dispatch) => {
    const payload = { code }
    dispatch({ type: configActions.SET_COUNTRY_SUCCESS, payload })
    return { payload }
  }

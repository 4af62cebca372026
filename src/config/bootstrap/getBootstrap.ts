import { httpRequest } from '@/platform/network/http'
import { configActions } from '@/store/actionTypes/config'
import type { Bootstrap } from '@/store/configSlice'
import type { AppThunk } from '@/store/types'
import { isRecord } from '@/util/values'
import { PavixConfig, sanitizeUrl } from '../pavixConfig'
import { asyncUnifiedResponse } from '../pavixResponse'

/** What the platform's clients make of a good reply that isn't JSON. */
const isText = ({ success, text }: Bootstrap) => success === true && typeof text === 'string'

const request = async (context: string): Promise<Bootstrap> => {
  const path = `/v1/config?c=${encodeURIComponent(context)}`
  const reply = await httpRequest(sanitizeUrl(`${PavixConfig.getApiPath()}${path}`), {
    credentials: 'omit',
    headers: { 'Content-Type': 'application/json; charset=UTF-8' },
  })
  const body = await asyncUnifiedResponse(reply)
  // A network that asks for a sign-in of its own answers with its page.
  if (!isRecord(body) || isText(body)) throw new Error('The answer holds no settings')
  if (body.errorStatus) return body
  const place = (name: string) => reply.headers.get(`QOR_GEO_${name}`) ?? undefined
  return { ...body, geo: { country: place('COUNTRY'), dma: place('DMA'), zip: place('ZIP') } }
}

export const Config = {
  /** Never rejects: without an answer the record tells of an error and holds no settings. */
  getBootstrap: async (context = '/public/web'): Promise<Bootstrap> => {
    try {
      return await request(context)
    } catch (error) {
      // biome-ignore lint/suspicious/noConsole: the app starts all the same, so nobody else tells
      console.log(`The configuration failed to load: ${error}`)
      const failure = await asyncUnifiedResponse({ status: 503 })
      return isRecord(failure) ? failure : {}
    }
  },
}

/**
 * The app starts with its defaults when the configuration fails, so this counts as a success. One
 * that runs keeps the settings that it has.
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

/** Lets a developer see the app as users in another country do. */
export const setCountry =
  (code: string): AppThunk<Promise<{ readonly payload: { readonly code: string } }>> =>
  async (dispatch) => {
    const payload = { code }
    dispatch({ type: configActions.SET_COUNTRY_SUCCESS, payload })
    return { payload }
  }

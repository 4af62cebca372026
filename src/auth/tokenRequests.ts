import { base64Encode } from '@/platform/system/base64'
import { doesExist } from '@/util/values'
import type { AuthToken } from './authToken'
import { getDeviceInfo } from './deviceInfo'
import { getCurrentLocation } from './location'
import { QORRefreshableToken, type TokenRequest } from './QORRefreshableToken'

/** The device's location, if it is found within three seconds. */
const findPosition = () =>
  getCurrentLocation({ enableHighAccuracy: false, timeout: 3000 }).catch(() => undefined)

/** Adds the device's description, and its location unless the caller gives one. */
const shapeRequestParams = async (params: TokenRequest): Promise<TokenRequest> => {
  const [position, { deviceInfo }] = await Promise.all([
    doesExist(params.latitude) ? undefined : findPosition(),
    getDeviceInfo(),
  ])
  return {
    ...params,
    ...position,
    deviceInfo: base64Encode(JSON.stringify(deviceInfo)),
    networkType: deviceInfo.networkType,
  }
}

const fetchWith =
  (ask: (request: TokenRequest) => Promise<AuthToken>) =>
  async (params: TokenRequest): Promise<AuthToken> => ({
    ...(await ask(await shapeRequestParams(params))),
    claims: QORRefreshableToken.claimsFromParams(params),
  })

export const fetchRefreshableQORToken = fetchWith(QORRefreshableToken.getToken)
export const fetchRefreshableQORRefreshToken = fetchWith(QORRefreshableToken.refreshToken)

import { getDeviceInfo } from '@/auth/deviceInfo'
import { getGUID } from '@/auth/guid'
import type { Mvpd } from '@/auth/userRecords'
import { leagueSite } from '@/config/environment/hosts'
import { base64Encode } from '@/platform/system/base64'
import { wayBack } from '@/platform/system/links'
import { usesPicker } from './providerLists'
import { Synacor } from './services/Synacor'
import { checkAdobePassLogin, generateAuthenticateLink } from './services/signIn'
import { readCallback } from './signInEnd'
import type { TvProvider } from './tvProvider'

/** With whom the user signs in, and how the device is connected meanwhile. */
export interface SignInChoice {
  readonly networkType: string
  readonly providerData: TvProvider
  readonly shouldOpenInBrowser: boolean
}

interface SignInPath {
  /** Whether the provider's pages open outside the app. */
  readonly isOutside: (choice: SignInChoice) => boolean
  readonly makeAddress: (choice: SignInChoice) => Promise<string>
  /**
   * Who has signed the user in; null as long as nobody has. The pages may have led to an address
   * that tells it.
   */
  readonly readResult: (choice: SignInChoice, address: string) => Promise<Mvpd | null>
}

/** The service tells who has signed in on this device. */
const adobePass: SignInPath = {
  isOutside: ({ shouldOpenInBrowser }) => shouldOpenInBrowser,

  makeAddress: async ({ networkType, providerData }) =>
    generateAuthenticateLink({
      ...(await getDeviceInfo()),
      adobeMsoId: providerData.adobeMsoId ?? '',
      deviceId: getGUID(),
      networkType,
      redirectUrl: 'about:blank',
    }),

  readResult: async ({ networkType, providerData }) => {
    const { deviceInfo } = await getDeviceInfo()
    const device = { deviceId: getGUID(), deviceInfo, networkType }
    return checkAdobePassLogin({ ...device, identityProvider: providerData })
  },
}

/** This provider's sign-in leads back into the app by a link. */
const isLinked = ({ bridge_identifier }: TvProvider) => bridge_identifier === 'youtube'

/**
 * The last page's address tells who has signed in. The app never learns it from a browser, so that
 * only the provider whose link leads back signs in there.
 */
const picker: SignInPath = {
  isOutside: ({ providerData }) => isLinked(providerData),

  makeAddress: async ({ providerData }) => {
    const { bridge_identifier: idp = '' } = providerData
    const redirectUrl = isLinked(providerData) ? wayBack : `${leagueSite}/`
    const partnerPayload = base64Encode(JSON.stringify({ idp, redirectUrl }))
    return Synacor.generateLoginUrl({ idp, partnerPayload })
  },

  readResult: async ({ providerData }, address) => {
    const callback = readCallback(address, providerData)
    if (!callback) return null
    const { expiryTimestamp, idp, userId, uuid } = callback
    const expires = Number(expiryTimestamp) * 1000
    const { adobe_identifier, logo, name } = providerData
    return {
      authentication: {
        id: userId,
        idp,
        userId,
        uuid,
        ...(adobe_identifier && { adobeIDPId: adobe_identifier }),
        ...(Number.isInteger(expires) && { expires: String(expires) }),
        ...(logo && { logoUrl: logo }),
        ...(name && { name }),
      },
    }
  },
}

export const signInPath = () => (usesPicker() ? picker : adobePass)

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

export interface SignInChoice {
  /** The device's connection type. */
  readonly networkType: string
  readonly providerData: TvProvider
  readonly shouldOpenInBrowser: boolean
}

interface SignInPath {
  /** Whether the provider's pages open outside the app. */
  readonly isOutside: (choice: SignInChoice) => boolean
  readonly makeAddress: (choice: SignInChoice) => Promise<string>
  /**
   * The provider that has signed the user in; `null` if none has. `address` is the last page, which
   * may contain the result.
   */
  readonly readResult: (choice: SignInChoice, address: string) => Promise<Mvpd | null>
}

/** The sign-in without the picker: a service knows who has signed in on this device. */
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

/** Whether the provider's sign-in ends with a link back into the app. */
const isLinked = ({ bridge_identifier }: TvProvider) => bridge_identifier === 'youtube'

/**
 * The sign-in with the provider picker. The last page's address contains the result. The app can't
 * read addresses in a browser, so only the provider that links back into the app opens there.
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

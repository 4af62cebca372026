import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { trackingAppName } from '@/config/environment/constants'
import { environmentOf } from '@/config/environment/environmentConfig'
import { signatureOf } from './accountProfile'
import { Gigya } from './Gigya'

interface AccountPage {
  readonly environment: string
  /** The page's path on the account site, such as "/account". */
  readonly path: string
  readonly params?: Readonly<Record<string, string>>
}

/** The address of an account page, on which the user is already signed in. */
export const getSSOProxyUrl = async ({ environment, path, params }: AccountPage) => {
  const { gigyaApiKey, qorIdPath } = environmentOf(environment)
  const [account, destination] = await Promise.all([
    Gigya.getAccount(),
    AdobeOmniture.visitorAppend(`${qorIdPath}${path}?gig_apiKey=${gigyaApiKey}`),
  ])
  const { gigyaUID, signatureTimestamp, UIDSignature } = signatureOf(account)
  const query = {
    apiKey: gigyaApiKey,
    destination: encodeURIComponent(destination),
    partner: 'qor',
    signatureTimestamp,
    siteName: encodeURIComponent(trackingAppName),
    uid: gigyaUID,
    uidSignature: UIDSignature,
    ...params,
  }
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${value}`)
  return `${qorIdPath}/sso/proxy?${pairs.join('&')}`
}

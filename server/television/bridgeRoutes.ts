import { randomUUID } from 'node:crypto'
import { isRecord } from '@/util/values'
import { fieldsOf, readJson } from '../http/fields'
import type { Route } from '../http/routes'
import type { Television } from './passRoutes'
import { createSignInDesk, type PageCall } from './signInDesk'

/** Base64 whose plus signs a query has turned into blanks. */
const readPayload = (text: string) => {
  const payload = readJson(Buffer.from(text.replaceAll(' ', '+'), 'base64').toString())
  return isRecord(payload) ? payload : {}
}

/** The other way to sign in: the provider's page leads back to an address that names the customer. */
export const createBridgeRoutes = ({
  isPassword,
  viewers,
}: Television): readonly Route<PageCall>[] => {
  const path = '/saml/module.php/bridge/login/index.php'
  const desk = createSignInDesk({
    admit: (provider, { address }) => {
      const { expires, userId } = viewers.signIn(provider)
      // In this order, and without anything that would have to be decoded.
      const told = { expiryTimestamp: expires / 1000, idp: provider.id, userId, uuid: randomUUID() }
      const query = Object.entries(told).map(([name, value]) => `${name}=${value}`)
      return `${address}?${query.join('&')}`
    },
    isCode: () => true,
    isPassword,
    path,
  })

  const openSignIn = (call: PageCall) => {
    const fields = fieldsOf(call.request)
    const { redirectUrl } = readPayload(fields.text('partner_payload'))
    return desk.show(call, { address: String(redirectUrl), code: '', provider: fields.text('idp') })
  }

  return [
    ['GET', path, openSignIn],
    ['POST', path, desk.receive],
  ]
}

import { randomUUID } from 'node:crypto'
import { isRecord } from '@/util/values'
import { fieldsOf, readJson } from '../http/fields'
import type { Route } from '../http/routes'
import type { Television } from './passRoutes'
import { createSignInDesk, type PageCall } from './signInDesk'

/** Reads base64. Its plus signs arrive as spaces, because the query was decoded. */
const readPayload = (text: string) => {
  const payload = readJson(Buffer.from(text.replaceAll(' ', '+'), 'base64').toString())
  return isRecord(payload) ? payload : {}
}

/**
 * Signs in with a TV provider without a device code, unlike `passRoutes.ts`: the provider's page
 * returns to an address with the customer's id.
 */
export const createBridgeRoutes = ({
  isPassword,
  viewers,
}: Television): readonly Route<PageCall>[] => {
  const path = '/saml/module.php/bridge/login/index.php'
  const desk = createSignInDesk({
    admit: (provider, { address }) => {
      const { expires, userId } = viewers.signIn(provider)
      // The app doesn't decode these values, so they aren't encoded.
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

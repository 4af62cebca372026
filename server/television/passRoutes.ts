/*
 * Links a device that asks for a code with a sign-in that happens on a web page. The code is a
 * token that carries the device's id, so the desk can turn it back into that id and store the
 * outcome in `viewers`. The device then asks for the outcome by its own id.
 */
import { fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { TV_PROVIDERS } from './providers'
import { requireSignedHeader } from './signedHeader'
import { createSignInDesk, type PageCall } from './signInDesk'
import type { Viewers } from './viewers'

export interface Television {
  /**
   * Gives epoch milliseconds. It must agree with the clock of `viewers`, because expiry times made
   * there are compared with it here.
   */
  readonly clock: () => number
  readonly isPassword: (password: string) => boolean
  readonly viewers: Viewers
}

/**
 * Both the default and the upper limit of a code's `ttl`.
 */
const DAY_IN_SECONDS = 24 * 60 * 60

/**
 * The service that signs devices in with a TV provider. The app gets a code and opens the
 * provider's page with it. Afterwards it asks whether the device is signed in.
 */
export const createPassRoutes = ({
  clock,
  isPassword,
  viewers,
}: Television): readonly Route<PageCall>[] => {
  const signed =
    (answer: (call: PageCall) => unknown) =>
    (call: PageCall): unknown => {
      // Throws before `answer` runs, so a badly signed request changes nothing.
      requireSignedHeader(call.request, clock())
      return answer(call)
    }

  const register = ({ request }: PageCall) => {
    const fields = fieldsOf(request)
    // `ttl` is in seconds but `expires` in milliseconds: 1800 gives a time 1,800,000 ms from now.
    const seconds = fields.integer('ttl', DAY_IN_SECONDS, [1, DAY_IN_SECONDS])
    return {
      code: viewers.makeCode(fields.text('deviceId'), seconds),
      expires: clock() + seconds * 1000,
      requestor: 'QOR',
    }
  }

  const authentication = ({ request }: PageCall) => {
    const outcome = viewers.outcomeOn(fieldsOf(request).text('deviceId'))
    if (!outcome) throw new RequestError(404, 'notYet', 'Nobody has signed in on this device.')
    const { expires, provider, userId } = outcome
    // Comes before the expiry check, so refused customers still get the reason after their session
    // has run out.
    if (provider.refusal) throw new RequestError(403, 'refused', provider.refusal)
    if (expires <= clock()) throw new RequestError(410, 'expired', 'The sign-in has expired.')
    return { expires: String(expires), mvpd: provider.id, requestor: 'QOR', userId }
  }

  const checkCode = ({ request }: PageCall) => {
    const code = fieldsOf(request).text('*')
    if (viewers.deviceOf(code) !== undefined) return { code, requestor: 'QOR' }
    throw new RequestError(404, 'noCode', 'Nobody can sign in with this code.')
  }

  const describeCustomer = (call: PageCall) => {
    // Throws the same 404, 403 or 410 as the authentication route if there is no usable sign-in.
    const { mvpd, userId } = authentication(call)
    return { data: { mvpd, userID: userId }, updated: clock() }
  }

  const describeProviders = () => ({
    requestor: {
      id: 'QOR',
      mvpds: TV_PROVIDERS.map(({ id, name }) => ({ displayName: name, id })),
    },
  })

  const signOut = ({ reply, request }: PageCall) => {
    // Also invalidates the customer's id. A device without a sign-in gets 204 too.
    viewers.signOutOn(fieldsOf(request).text('deviceId'))
    return reply.code(204).send()
  }

  const path = '/api/v1/authenticate'
  const desk = createSignInDesk({
    admit: (provider, { address, code }) => {
      // The desk has already checked the code with `isCode`; the fallback satisfies the type.
      viewers.signInOn(viewers.deviceOf(code) ?? '', provider)
      return address
    },
    isCode: (code) => viewers.deviceOf(code) !== undefined,
    isPassword,
    path,
  })

  const openSignIn = (call: PageCall) => {
    const fields = fieldsOf(call.request)
    return desk.show(call, {
      address: fields.text('redirect_url'),
      code: fields.maybe('reg_code') ?? '',
      provider: fields.text('mso_id'),
    })
  }

  return [
    ['POST', '/reggie/v1/QOR/regcode', signed(register)],
    ['GET', '/reggie/v1/QOR/regcode/*', checkCode],
    ['GET', '/api/v1/tokens/authn', signed(authentication)],
    ['GET', '/api/v1/tokens/usermetadata', signed(describeCustomer)],
    ['GET', '/api/v1/config/QOR', describeProviders],
    ['DELETE', '/api/v1/logout', signed(signOut)],
    ['GET', path, openSignIn],
    ['POST', path, desk.receive],
  ]
}

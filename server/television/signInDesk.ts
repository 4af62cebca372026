import type { FastifyReply, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { originOf } from '../http/fields'
import { textIn } from '../http/forms'
import { RequestError } from '../http/RequestError'
import { findProvider, type TvProvider } from './providers'
import { type Attempt, writeDeadEnd, writeRefusal, writeSignIn, writeWayOn } from './signInPages'

export interface PageCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

interface Visit {
  /** Leads the user back to the app. */
  readonly address: string
  /** Code of the device that signs in; empty for sign-ins through `bridgeRoutes.ts`. */
  readonly code: string
  readonly provider: string
}

interface Desk {
  readonly isPassword: (password: string) => boolean
  /** Path to which the forms are sent. */
  readonly path: string
  readonly isCode: (code: string) => boolean
  /** Signs the user in, even if the provider has a `refusal`, and returns the next address. */
  readonly admit: (provider: TvProvider, visit: Visit) => string
}

/** Refuses foreign addresses, so that no other site learns who has signed in. */
const requireWayBack = (request: FastifyRequest, address: string) => {
  const origin = originOf(request)
  const ofBrowserApp = `${origin}/signed-in.html`
  const site = `${origin}${LOCAL_LEAGUE.sitePath}/`
  if (['about:blank', 'qorff://', ofBrowserApp, site].includes(address)) return
  throw new RequestError(400, 'wayBack', 'A sign-in can’t lead to this address.')
}

const sendPage = ({ reply }: PageCall, page: string, status = 200) =>
  reply.code(status).type('text/html').send(page)

/** Shows the providers' sign-in pages and handles their forms. */
export const createSignInDesk = ({ admit, isCode, isPassword, path }: Desk) => {
  const show = (call: PageCall, visit: Visit, attempt?: Attempt) => {
    const provider = findProvider(visit.provider)
    if (!provider || !isCode(visit.code)) return sendPage(call, writeDeadEnd(), 404)
    requireWayBack(call.request, visit.address)
    const page = writeSignIn(provider, { action: path, fields: { ...visit } }, attempt)
    return sendPage(call, page, attempt ? 403 : 200)
  }

  const receive = (call: PageCall) => {
    const { body } = call.request
    const visit = {
      address: textIn(body, 'address'),
      code: textIn(body, 'code'),
      provider: textIn(body, 'provider'),
    }
    const provider = findProvider(visit.provider)
    if (!provider || !isCode(visit.code)) return show(call, visit)
    const name = textIn(body, 'name').trim()
    const isKnown = name !== '' && isPassword(textIn(body, 'password').trim())
    if (provider.signIn === 'password' && !isKnown) {
      return show(call, visit, {
        message: 'That name or password isn’t right. Please try again.',
        name,
      })
    }
    requireWayBack(call.request, visit.address)
    const address = admit(provider, visit)
    const { refusal } = provider
    return sendPage(
      call,
      refusal ? writeRefusal(provider, refusal, visit.address) : writeWayOn(provider, address),
    )
  }

  return { receive, show }
}

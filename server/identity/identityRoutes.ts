/*
 * Gives the app an access token and a refresh token, in return for a signed proof of an account or
 * an earlier refresh token. `toTokenCall` first checks the app's own key and secret and wraps the
 * rest of the body in fields. The route then looks for the session, and `grant` makes both tokens
 * from it. Without a session the same path leads to tokens for a device on which nobody has signed
 * in.
 */
import type { FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import type { Accounts } from '../accounts/accounts'
import type { Session } from '../accounts/sessions'
import { bodyOf, createFields, type Fields } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import type { Settings } from '../settings'
import type { Viewers } from '../television/viewers'
import type { Signer } from './signer'

interface Services {
  readonly accounts: Accounts
  readonly signer: Signer
  readonly settings: Settings
  readonly viewers: Viewers
}

interface TokenCall extends Services {
  readonly fields: Fields
}

const refuse = (id: string, message: string) => new RequestError(401, id, message)

/** The session whose signature the request has; undefined if nobody has signed in on the device. */
const provenSession = ({ accounts, fields }: TokenCall) => {
  const uid = fields.maybe('uid')
  if (!uid) return undefined
  const [timestamp, signature] = [fields.maybe('signatureTimestamp'), fields.maybe('uidSignature')]
  const session = accounts.signedSession(uid, timestamp ?? '', signature ?? '')
  if (session) return session
  throw refuse('badSignature', "The account's signature is not valid.")
}

/**
 * A refresh token with a good signature isn't enough: the session behind it must still exist, so
 * signing out also stops renewals.
 */
const renewedSession = ({ accounts, fields, signer }: TokenCall) => {
  const claims = signer.readToken('refresh', fields.text('refreshToken'))
  const uid = fields.maybe('uid')
  // The app may leave out `uid`. If it sends one, it must match the token, and the token of a
  // guest has none to match.
  if (uid && uid !== claims.uid) {
    throw refuse('foreignToken', 'The refresh token belongs to another account.')
  }
  // Guests renew their tokens too, and remain guests.
  if (!claims.uid) return undefined
  const session = accounts.sessionBehind(claims)
  if (session) return session
  throw refuse('endedToken', 'You’ve been signed out. Please sign in again.')
}

/**
 * The app has two ways to sign in with a TV provider. Each sends the viewer's id in a different
 * field.
 */
const viewerIn = ({ fields, viewers }: TokenCall) =>
  [fields.maybe('authorizationProviderUserId'), fields.maybe('mvpdUserId')].find(viewers.isCustomer)

/**
 * The claims about the device come after the owner's, so they win if both have the same name.
 */
const grant = (call: TokenCall, session?: Session) => {
  const { accounts, fields, settings, signer } = call
  const { accessTokenSeconds, country, dma, refreshTokenSeconds } = settings
  const owner = session ? accounts.claimsOf(session) : {}
  const claims = {
    ...owner,
    deviceId: fields.maybe('deviceId') ?? '',
    networkType: fields.maybe('networkType') ?? '',
    countryCode: country,
    dmaCode: dma,
    viewerId: viewerIn(call),
    hmaTeams: [],
    networks: [],
  }
  // The refresh token holds only the owner's claims. A renewal must therefore send the device and
  // viewer fields again to keep them in the access token. It also starts a new period of
  // `refreshTokenSeconds`.
  return {
    accessToken: signer.makeToken('access', accessTokenSeconds, claims),
    refreshToken: signer.makeToken('refresh', refreshTokenSeconds, owner),
    expiresIn: accessTokenSeconds,
  }
}

export const IDENTITY_ROUTES: readonly Route<TokenCall>[] = [
  ['POST', '/identity/v3/token', (call) => grant(call, provenSession(call))],
  ['POST', '/identity/v3/token/refresh', (call) => grant(call, renewedSession(call))],
]

export const toTokenCall =
  (services: Services) =>
  (request: FastifyRequest): TokenCall => {
    // The app's credentials are taken out here, so the fields that the routes read don't include
    // them.
    const { clientKey, clientSecret, ...body } = bodyOf(request)
    const { key, secret } = LOCAL_LEAGUE.client
    if (clientKey !== key || clientSecret !== secret) {
      throw refuse('unknownClient', 'This app is not known to the identity service.')
    }
    return { ...services, fields: createFields(body) }
  }

/*
 * Answers token requests in the style of OAuth, with form fields coming in and an access token
 * going out. `serveTokenService` sets up the form parser and turns each request into a `Call`. A
 * route first checks the client, by its id and secret or by its domain, and then `grant` picks the
 * token's owner by the grant type. No refresh token is given, so clients ask again when theirs
 * expires.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import type { Accounts } from '../accounts/accounts'
import { bodyFields, type Fields } from '../http/fields'
import { RequestError } from '../http/RequestError'
import { type Route, serveRoutes } from '../http/routes'
import type { Settings } from '../settings'
import type { Signer } from './signer'

interface Services {
  readonly accounts: Accounts
  readonly settings: Settings
  readonly signer: Signer
}

interface Call extends Services {
  readonly domainId: string
  readonly fields: Fields
}

const refuse = (message: string) => new RequestError(401, 'invalid_client', message)

/**
 * Returns nothing if the client is known and throws otherwise, so it has to run before `grant`.
 */
const requireClient = ({ fields }: Call) => {
  const { id, secret } = LOCAL_LEAGUE.pavixClient
  if (fields.maybe('client_id') === id && fields.maybe('client_secret') === secret) return
  throw refuse('This client is not known to the identity platform.')
}

/** Grant type → the token's owner: nobody, or the user whose account signature the request has. */
const OWNERS: Readonly<Record<string, (call: Call) => object>> = {
  // Without a `uid` among its claims, the token counts as a guest's.
  client_credentials: () => ({}),
  gigya_signature: ({ accounts, fields }) => {
    // The names are in the order of the variables on the left. `signedSession` takes the timestamp
    // before the signature, so the order changes below.
    const [uid, signature, timestamp] = ['UID', 'signature', 'signature_timestamp'].map((name) =>
      fields.text(`gigya_${name}`),
    )
    const session = accounts.signedSession(uid ?? '', timestamp ?? '', signature ?? '')
    if (!session) throw refuse("The account's signature is not valid.")
    return accounts.claimsOf(session)
  },
}

const grant = (call: Call) => {
  const { fields, settings, signer } = call
  const type = fields.text('grant_type')
  // `hasOwn` keeps out names that objects inherit, such as `constructor`. They get the same
  // refusal as an unknown grant.
  const owner = Object.hasOwn(OWNERS, type) ? OWNERS[type] : undefined
  if (!owner) throw new RequestError(400, 'unsupported_grant_type', 'There is no such grant.')
  const { accessTokenSeconds: seconds, country: countryCode, dma: dmaCode } = settings
  const device = { countryCode, deviceId: fields.maybe('device_id') ?? '', dmaCode }
  // An owner's function can throw, in which case no token is made.
  const claims = { ...device, ...owner(call) }
  return {
    access_token: signer.makeToken('access', seconds, claims),
    expires_in: seconds,
    token_type: 'Bearer',
  }
}

const ROUTES: readonly Route<Call>[] = [
  [
    'POST',
    '/v1/oauth/token',
    (call) => {
      requireClient(call)
      return grant(call)
    },
  ],
  [
    'POST',
    '/v1/reroute',
    (call) => {
      if (call.domainId === '100') return grant(call)
      throw refuse('No client is known for this domain.')
    },
  ],
]

/** Tokens of the identity platform, whose clients send URL-encoded forms. */
export const serveTokenService = async (server: FastifyInstance, services: Services) => {
  // Fastify doesn't accept a second parser for the same content type, so one that exists must go
  // first.
  server.removeContentTypeParser('application/x-www-form-urlencoded')
  // If a form has a field twice, its last value counts.
  server.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    async (_request: FastifyRequest, body: string) => Object.fromEntries(new URLSearchParams(body)),
  )
  // Without the header, the domain becomes the text "undefined", which matches no domain.
  serveRoutes(server, ROUTES, ({ body, headers }) => ({
    ...services,
    domainId: String(headers['x-domain-id']),
    fields: bodyFields(body),
  }))
}

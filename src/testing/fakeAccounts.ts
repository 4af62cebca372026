/*
 * Plays the servers behind a sign-in with an `httpRequest` that looks up the URL's path in
 * `answers`. Each request is added to `sent` before its answer is worked out, and the length of
 * `sent` numbers the tokens. `life` is read at each token request, so a test can change it in
 * between. A test gets the live `sent`, `life` and `answers`, not copies.
 */
import type { HttpReply, HttpRequest } from '@/platform/network/http'
import { base64Encode } from '@/platform/system/base64'

// The services that a sign-in needs: identity, accounts and the game’s backend.

type Members = Readonly<Record<string, unknown>>
type Answer = readonly [status: number, body: unknown] | Error

interface Sent {
  readonly path: string
  readonly body: Members
  readonly headers: Readonly<Record<string, string>>
}

const HOUR = 3600

interface Life {
  seconds: number
  /** How far the service’s clock is ahead of the device’s, in seconds. */
  ahead: number
}

const tokenFor = (uid: unknown, { ahead, seconds }: Life, count: number) => {
  // `ahead` shifts both times: with 3600 seconds of life and 60 ahead, a token is issued 60
  // seconds from now by the device's clock and expires in 3660.
  const iat = Date.now() / 1000 + ahead
  // Without a `uid` the claim is left out, and the refresh token has an empty middle, as in
  // `refresh::1`.
  const claims = { iat, exp: iat + seconds, ...(uid ? { uid } : undefined) }
  return {
    accessToken: `head.${base64Encode(JSON.stringify(claims))}.secret-${count}`,
    refreshToken: `refresh:${uid ?? ''}:${count}`,
  }
}

const userOf = (userId: string) => ({
  loginUser: {
    isUserLoggedIn: true,
    vuzazadUser: { userId },
    qorUser: { emailAddress: `${userId}@league.test` },
  },
})

export const createServices = () => {
  const sent: Sent[] = []
  const life: Life = { seconds: HOUR, ahead: 0 }

  // A first token names a user only if the request has a `uidSignature`. A refresh reads the user
  // back from the middle of the refresh token.
  const answers: Record<string, (request: Sent) => Answer | Promise<Answer>> = {
    '/identity/v3/token': ({ body }) => [
      200,
      tokenFor(body.uidSignature && body.uid, life, sent.length),
    ],
    '/identity/v3/token/refresh': ({ body }) => [
      200,
      tokenFor(String(body.refreshToken).split(':')[1], life, sent.length),
    ],
    '/accounts/getAccount': ({ body }) => [
      200,
      { UID: body.uid, UIDSignature: 'signature', signatureTimestamp: '1' },
    ],
    '/accounts/logout': () => [200, {}],
    '/v2/user': ({ headers }) => [200, userOf(headers['X-QOR-Razedod-Impersonate-User'] ?? '1')],
    '/v3/users/sessions': () => [200, {}],
  }

  return {
    sent,
    life,
    /** The answer for each path. A test can replace it. */
    answers,
    paths: () => sent.map(({ path }) => path),

    httpRequest: async (url: string, request: HttpRequest = {}): Promise<HttpReply> => {
      const { pathname } = new URL(url)
      const body: Members = typeof request.body === 'string' ? JSON.parse(request.body) : {}
      const one = { path: pathname, body, headers: request.headers ?? {} }
      sent.push(one)
      // A path without an entry gets 404.
      const answer = await (answers[pathname]?.(one) ?? [404, {}])
      if (answer instanceof Error) throw answer
      const [status, reply] = answer
      return {
        status,
        url,
        headers: { get: () => null },
        text: async () => JSON.stringify(reply),
        json: async () => reply,
      }
    },
  }
}

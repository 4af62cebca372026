/*
 * Builds a whole server around a clock that stands still until a test moves it, and passes
 * requests in with `inject`, so no port is opened. `openTestServer` makes the season, then the
 * leagues on top of it, and gives the server the same objects that the test gets back. The request
 * helpers all go through `ask`, and `signIn` chains them: log in, take the signature from the
 * reply, trade it for an access token. `writeForm` and `game` prepare bodies and addresses for
 * such requests.
 */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { createEndings } from '../accounts/endings'
import { createServer } from '../createServer'
import type { Method } from '../http/routes'
import { createLeagues } from '../leagues/leagues'
import { createSeason } from '../season/season'
import { readSettings, type Settings } from '../settings'

/**
 * `Date.UTC` counts months from zero, so 9 is October.
 */
const SUNDAY_EVENING = Date.UTC(2026, 9, 25, 22)

interface Ask {
  readonly token?: string | undefined
  readonly headers?: Readonly<Record<string, string>>
  readonly body?: object | string
}

/** A server for tests, with a clock that they can put forward. */
export const openTestServer = async (
  settings: Partial<Settings> = {},
  webRoot?: string,
  endings = createEndings(),
) => {
  // The season gets a function that reads `now`, not the number itself, so assigning `clock.now`
  // moves the time of a running server.
  const clock = { now: SUNDAY_EVENING }
  const { seasonStart: start } = settings
  const season = createSeason({ clock: () => clock.now, ...(start && { start }) })
  const leagues = createLeagues(season)
  const world = { endings, leagues, season, settings }
  const server = await createServer({ ...world, ...(webRoot && { webRoot }) })

  // The caller's `headers` come last and can replace the `authorization` made from `token`. An
  // empty string as `body` counts as no body.
  const ask = async (method: Method, url: string, { token, headers, body }: Ask = {}) => {
    const reply = await server.inject({
      method,
      url,
      headers: { ...(token && { authorization: `Bearer ${token}` }), ...headers },
      ...(body && { payload: body }),
    })
    // Replies of another type, such as playlists, give null as `data`, because parsing them as
    // JSON would throw.
    const isJson = reply.headers['content-type']?.toString().includes('json')
    return { status: reply.statusCode, headers: reply.headers, data: isJson ? reply.json() : null }
  }

  const { id: _id, key: clientKey, secret: clientSecret } = LOCAL_LEAGUE.client
  // `body` is spread last, so a test can replace the key, the secret or the device.
  const askForToken = (body: object, operation = 'token') =>
    ask('POST', `/identity/v3/${operation}`, {
      body: { clientKey, clientSecret, deviceId: 'device', ...body },
    })

  const askAccounts = (operation: string, body: object, token?: string) =>
    ask('POST', `/accounts/${operation}`, {
      token,
      body: { apiKey: LOCAL_LEAGUE.accountApiKey, ...body },
    })

  // The default password comes from `readSettings({})`, not from the `settings` of this server.
  const login = (loginID: string, password = readSettings({}).demoPassword) =>
    askAccounts('login', { loginID, password })

  /** Signature of the account, which the identity service exchanges for a token. */
  const proofOf = async (email: string) => {
    const { data } = await login(email)
    const { UID: uid, UIDSignature: uidSignature, signatureTimestamp } = data
    return { uid, uidSignature, signatureTimestamp }
  }

  return {
    server,
    season,
    leagues,
    clock,
    ask,
    askForToken,
    askAccounts,
    login,
    proofOf,
    signIn: async (email: string): Promise<string> =>
      (await askForToken(await proofOf(email))).data.accessToken,
  }
}

/** A field can have several values. */
export const writeForm = (fields: Readonly<Record<string, string | readonly string[]>>) => {
  // A single value becomes a list of one. `{ a: ['1', '2'] }` gives two parts named "a", each with
  // four lines: delimiter, header, blank line and value.
  const parts = Object.entries(fields).flatMap(([name, values]) =>
    [values]
      .flat()
      .flatMap((value) => ['--form', `Content-Disposition: form-data; name="${name}"`, '', value]),
  )
  // The boundary has to match the `--form` delimiters, and the empty last entry ends the body with
  // a line break.
  return {
    headers: { 'content-type': 'multipart/form-data; boundary=form' },
    payload: [...parts, '--form--', ''].join('\r\n'),
  }
}

/** An address of the game's backend, with the app's key. */
export const game = (endpoint: string, query: Readonly<Record<string, string>> = {}) =>
  `/${endpoint}?${new URLSearchParams({ appKey: LOCAL_LEAGUE.appKey, ...query })}`

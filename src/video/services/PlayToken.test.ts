/*
 * Checks what PlayToken and UserHistory send to the gateway and what they make of its replies.
 * Each test queues a reply with `answer`, calls the service, then reads the address and body from
 * the last call of the mocked httpRequest. Everything between the service and that function runs
 * for real, including the token header and the reading of replies.
 */
import { httpRequest } from '@/platform/network/http'
import { PlayToken } from './PlayToken'
import { UserHistory } from './UserHistory'

/**
 * jest.mocked only changes the type, so httpRequest has to be a mock already.
 */
const request = jest.mocked(httpRequest)

const answer = (status: number, body: unknown) => {
  // JSON.stringify returns undefined for a missing body, which becomes an empty text here, as in a
  // 204 reply.
  const text = JSON.stringify(body) ?? ''
  // Serves a single request, so each expected request needs its own `answer` beforehand.
  request.mockResolvedValueOnce({
    headers: { get: () => null },
    json: async () => body,
    status,
    text: async () => text,
    url: '',
  })
}

const authToken = { accessToken: 'secret', uid: 'robin' }

const ask = (video: { readonly mcpID: string }) =>
  PlayToken.getAsset({
    authToken,
    dev: false,
    live: false,
    userStateMvpd: { authentication: { id: 'cable', userId: 'robin at home' } },
    video: { ...video, networks: ['ESPN', 'ABC'] },
  })

test('a stream is requested with the user’s token and provider', async () => {
  answer(200, { accessUrl: '/clip.m3u8', init: { features: {} }, metadata: { event: {} } })
  expect(await ask({ mcpID: 'a/../b' })).toMatchObject({ accessUrl: '/clip.m3u8' })
  const [address, sent] = request.mock.lastCall ?? []
  // The slashes are escaped, so the id stays one segment of the path and can't lead to another
  // address.
  expect(address).toMatch(/\/play\/v1\/asset\/a%2F\.\.%2Fb$/)
  expect(sent).toMatchObject({ headers: { Authorization: 'Bearer secret' }, method: 'POST' })
  // Unset fields such as `nonce` vanish in JSON. `hostNetwork` falls back to the first of the
  // networks.
  expect(JSON.parse(String(sent?.body))).toEqual({
    anvatoBeaconingVersion: '1.0.1',
    anvatoConnectorVersion: '0.16.0',
    dev: false,
    deviceInfo: expect.any(String),
    hostNetwork: 'ESPN',
    identityProviderId: 'cable',
    init: true,
    live: false,
    mvpdUserId: 'robin at home',
    networks: 'ESPN,ABC',
    playerVersion: '6.6.0',
  })
})

test.each([
  [403, { errorMessage: 'For subscribers' }, { errorCode: 403, message: 'For subscribers' }],
  [404, { errorReason: 'gone', message: 'No such video' }, { errorCode: 404, errorReason: 'gone' }],
  [500, undefined, { errorCode: 500, message: 'An unspecified error occurred' }],
])('a refusal with status %d is returned, not thrown', async (status, body, refusal) => {
  answer(status, body)
  expect(await ask({ mcpID: 'clip' })).toMatchObject(refusal)
})

// Only undefined options are left out: `false` is sent, and without options there is no question
// mark either.
test.each([
  [{ includeFinished: true, limit: 20 }, /\/history\/robin\?limit=20&includeFinished=true$/],
  [{ includeFinished: false }, /\/history\/robin\?includeFinished=false$/],
  [{}, /\/history\/robin$/],
])('the history is requested with %j', async (wanted, address) => {
  answer(200, [{ id: 'game' }])
  expect(await UserHistory.getHistory({ ...wanted, authToken, uid: 'robin' })).toEqual([
    { id: 'game' },
  ])
  expect(request.mock.lastCall?.[0]).toMatch(address)
})

test('the user’s time in a video is saved', async () => {
  const entry = { finished: false, id: 'game', time: 75, type: 'replays', uid: 'robin' }
  answer(204, undefined)
  await UserHistory.setHistoryEntry({ ...entry, authToken })
  const [address, sent] = request.mock.lastCall ?? []
  expect(address).toMatch(/\/utilities\/v1\/history$/)
  // An exact comparison, which also shows that `authToken` doesn't end up in the body.
  expect(JSON.parse(String(sent?.body))).toEqual(entry)
})

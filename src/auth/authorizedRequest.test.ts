import { QORAPIConfig } from '@/config/QORAPIConfig'
import { type HttpReply, httpRequest } from '@/platform/network/http'
import { authorizedRequest } from './authorizedRequest'

const send = jest.mocked(httpRequest)

const NEW = 'Bearer new'
const OLD = 'Bearer old'

/** The service accepts only the token `NEW`. */
beforeEach(() => {
  send.mockReset()
  send.mockImplementation(async (url, { headers } = {}) => {
    const reply: Partial<HttpReply> = { url, status: headers?.Authorization === NEW ? 200 : 401 }
    return reply as HttpReply
  })
})

test.each([
  ['is renewed, and the request repeated', 'new', 'robin', 200, [OLD, NEW]],
  [
    'is renewed only once, even if the new one is refused',
    'newer',
    'robin',
    401,
    [OLD, 'Bearer newer'],
  ],
  ['that can’t be renewed is sent once', 'old', 'robin', 401, [OLD]],
  ['isn’t replaced by the token of a user who has signed in since', 'new', 'sam', 401, [OLD]],
])('a refused token %s', async (_name, accessToken, uid, status, sent) => {
  const getAuthToken = jest.fn(async () => ({ accessToken, uid }))
  QORAPIConfig.register({ getAuthToken })
  const bearer = { accessToken: 'old', uid: 'robin' }
  const request = { method: 'POST', body: 'drop', headers: { 'X-League': '7' } } as const
  expect(await authorizedRequest(bearer, 'https://league.test', request)).toMatchObject({ status })
  expect(getAuthToken).toHaveBeenCalledWith('old')
  expect(send.mock.calls.map(([, one]) => one)).toEqual(
    sent.map((Authorization) => ({ ...request, headers: { 'X-League': '7', Authorization } })),
  )
})

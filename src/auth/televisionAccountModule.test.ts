import { type HttpReply, httpRequest, NETWORK_FAILURE } from '@/platform/network/http'
import { televisionModule } from './televisionAccountModule'

const send = jest.mocked(httpRequest)

const answer = (body: unknown) => {
  const reply: Partial<HttpReply> = { status: 200, json: async () => body }
  send.mockResolvedValueOnce(reply as HttpReply)
}

beforeEach(() => televisionModule.initSDK('site', 'us.test', ''))

test('account operations reject after a refusal or without a reply', async () => {
  answer({ UID: 'robin', errorCode: 0 })
  expect(await televisionModule.getAccount({ uid: 'robin' })).toMatchObject({ UID: 'robin' })
  answer({ errorCode: 403042, errorDetails: 'Wrong password' })
  await expect(televisionModule.login('robin', 'p', {})).rejects.toMatchObject({
    code: '403042',
    message: expect.stringContaining('Wrong password'),
  })
  send.mockRejectedValueOnce(new Error(NETWORK_FAILURE))
  await expect(televisionModule.verifyLogin({ UID: 'robin' })).rejects.toThrow('gave no answer')
})

test('a registration is finished with the given token', async () => {
  answer({ UID: 'robin' })
  await televisionModule.finalizeRegistration({ regToken: 'open' })
  expect(send.mock.lastCall?.[0]).toContain('regToken=open')
})

/*
 * Tests how `Gigya` waits for its start, treats failed changes and repeats the consent request,
 * with the account SDK mocked. The start is state of the module that all tests share, so the first
 * test must run before anything else calls `init`.
 */
import { AccountFailure } from '@/platform/account/AccountFailure'
import * as accountSdk from '@/platform/account/accountSdk'
import { Gigya } from './Gigya'

jest.mock('@/platform/account/accountSdk')

const sdk = jest.mocked(accountSdk)
const init = () => Gigya.init('key', 'league.test', '')

test('calls wait until the service has started, and a failed start can be repeated', async () => {
  sdk.getAccount.mockResolvedValue({ UID: 'robin' })
  // Sent before any `init`, so it waits on the promise that the first start settles, and fails
  // with that start.
  const early = Gigya.getAccount()
  sdk.initSDK.mockRejectedValueOnce(new Error('No such service'))
  await expect(init()).rejects.toThrow('No such service')
  await expect(early).rejects.toThrow('No such service')
  expect(sdk.getAccount).not.toHaveBeenCalled()

  // A new start replaces the failed one for later calls; `early` stays rejected.
  await init()
  await expect(Gigya.getAccount()).resolves.toEqual({ UID: 'robin' })
})

test.each([
  [
    'an unfinished registration resolves with null for most codes',
    { regToken: 'open' },
    '400003',
    null,
  ],
  [
    'an unfinished registration rejects if the code is 403007',
    { regToken: 'open' },
    '403007',
    '403007',
  ],
  ['an account rejects', {}, '400003', '400003'],
])('a failed change to %s', async (_name, record, code, outcome) => {
  await init()
  sdk.setAccount.mockRejectedValueOnce(new AccountFailure(code, '{}'))
  // Turns a rejection into its code, so one `expect` covers both null and failure.
  const result = await Gigya.setAccount({ UID: 'robin', ...record }).catch(
    (error) => error._originalError.code,
  )
  expect(result).toBe(outcome)
  expect(sdk.setAccount).toHaveBeenLastCalledWith({ uid: 'robin', ...record })
})

test('consents are loaded a second time if the first reply lacks them', async () => {
  jest.useFakeTimers()
  const given = { results: [{ privacy: { qorprivacypolicy2023: { isConsentGranted: true } } }] }
  sdk.getAccountAdditionalData.mockResolvedValueOnce({ results: [] }).mockResolvedValue(given)
  const reading = Gigya.getAccountAdditionalData()
  // Covers the 6000 ms pause between the tries. The async variant also lets promises settle, which
  // matters because the pause begins only after the first reply.
  await jest.advanceTimersByTimeAsync(6000)
  expect(await reading).toBe(given)
  expect(sdk.getAccountAdditionalData).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})

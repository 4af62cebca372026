/*
 * Checks what `findAccountPage` does with a valid session, an ended session, a lost connection and
 * a broken service. Each case sets the result of the login check, then compares the returned
 * address, the sign-in state, the prompts and the error messages.
 */
import { AccountOperationError, Gigya } from '@/auth/Gigya'
import { getSSOProxyUrl } from '@/auth/ssoProxyUrl'
import { AccountFailure, NO_REPLY } from '@/platform/account/AccountFailure'
import { showDialog } from '@/platform/views/dialog'
import { promptUserToSignInAfterGettingLoggedOut } from '@/screens/webView/accountPrompts'
import { isLoggedIn } from '@/store/userSelectors'
import { openStore } from '@/testing/fakeBackend'
import { findAccountPage } from './accountPages'

jest.mock('@/auth/ssoProxyUrl')
jest.mock('@/screens/webView/accountPrompts')

const ADDRESS = 'https://account.test/sso/proxy'

/**
 * The code sits in an inner failure, because `findAccountPage` looks for it in the original error
 * and not in the operation error around it.
 */
const failure = (code: string) => new AccountOperationError({}, new AccountFailure(code, ''))

// Clears the recorded calls, so the counts below belong to one case. Implementations survive this,
// which is why each case sets its own.
beforeEach(() => jest.clearAllMocks())

// "403005" begins with 403, so it leads to a logout and a sign-in prompt with no error message.
// "500001" doesn't, so the user stays signed in and gets one message.
test.each([
  ['works with a valid session', undefined, { address: ADDRESS, isSignedIn: true, told: 0 }],
  ['signs out a user whose session ended', failure('403005'), { isSignedIn: false, told: 0 }],
  ['tells the user about a lost connection', failure(NO_REPLY), { isSignedIn: true, told: 1 }],
  ['tells the user about a broken service', failure('500001'), { isSignedIn: true, told: 1 }],
])('opening an account page %s', async (_name, refusal, { address, isSignedIn, told }: Outcome) => {
  const { dispatch, getState } = openStore()
  jest.mocked(getSSOProxyUrl).mockResolvedValue(ADDRESS)
  jest.spyOn(Gigya, 'logout').mockResolvedValue({})
  const verify = jest.spyOn(Gigya, 'verifyLogin')
  if (refusal) verify.mockRejectedValue(refusal)
  else verify.mockResolvedValue({})

  // The failing cases leave `address` out, so this also checks that they return undefined.
  expect(await dispatch(findAccountPage({ path: '/account' }))).toBe(address)
  expect(isLoggedIn(getState().userState)).toBe(isSignedIn)
  // The prompt and the error message exclude each other: a signed-out user gets the prompt, and
  // one who is still signed in doesn't.
  expect(promptUserToSignInAfterGettingLoggedOut).toHaveBeenCalledTimes(isSignedIn ? 0 : 1)
  expect(showDialog).toHaveBeenCalledTimes(told)
})

interface Outcome {
  readonly address?: string
  readonly isSignedIn: boolean
  /** Number of error messages shown to the user. */
  readonly told: number
}

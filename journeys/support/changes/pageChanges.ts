/*
 * Lists the requests that the account service's pages make, calling the service directly instead
 * of dispatching app actions. The entries depend on their order: the login stores the account,
 * whose signature opens the page's session, and the logout and the deletion use the tokens of
 * these two sessions. None has a count, so success shows just in whether the call resolves.
 */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { valueAt } from '@/util/shapeRecord'
import { createAccountService } from '../../../server/accounts/pages/accountService'
import { FOUNDER, NEWCOMER } from '../../../server/leagues/owners'
import { readSettings } from '../../../server/settings'
import type { Change, World } from './world'

const apiKey = LOCAL_LEAGUE.accountApiKey
const ask = createAccountService('http://league.test', apiKey)

/** The secret part of the link with which a user sets a new password. */
const askForLink = async ({ network }: World, loginID: string) => {
  const payload = { apiKey, loginID }
  await network.deliver({ method: 'POST', payload, url: '/accounts/forgotPassword' })
  const letter = await network.deliver({ url: '/league-site/mail/password-1' })
  // The token is what follows the "#" in the letter: "#ab-1" gives "ab-1". Without a match the
  // result is undefined.
  return /#([\w-]+)/.exec(letter.body)?.[1]
}

/** Changes that users make on the account service's own pages. The others are in `userChanges`. */
export const pageChanges = async (world: World): Promise<readonly Change[]> => {
  // The link is the founder's, while the login and the deletion concern the newcomer, so deleting
  // that account doesn't affect the reset.
  const token = await askForLink(world, FOUNDER.email)
  const password = readSettings({}).demoPassword
  let account: unknown
  let page: unknown
  const sessionOf = (opened: unknown) => String(valueAt(opened, 'sessionInfo', 'token'))

  return [
    [
      'POST /accounts/login',
      async () => {
        account = await ask('login', { loginID: NEWCOMER.email, password })
      },
    ],
    [
      'POST /accounts/openSession',
      async () => {
        // This session is separate from that of the login. The logout uses its token, and the
        // deletion uses the login's.
        page = await ask('openSession', {
          signatureTimestamp: valueAt(account, 'signatureTimestamp'),
          uid: NEWCOMER.gigyaUID,
          uidSignature: valueAt(account, 'UIDSignature'),
        })
      },
    ],
    ['POST /accounts/logout', () => ask('logout', {}, sessionOf(page))],
    ['POST /accounts/deleteAccount', () => ask('deleteAccount', { password }, sessionOf(account))],
    [
      'POST /accounts/resetPassword',
      () => ask('resetPassword', { newPassword: 'a new one', token }),
    ],
  ]
}

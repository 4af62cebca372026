/*
 * Lists the requests that register a device for notifications, sign it out, and create or change
 * accounts through the app's own account code. One registration is started while the list is built
 * and left unfinished, because finalizing needs its token. Changes of names are counted among the
 * league's people, and the other entries have no count.
 */
import { UserV3 } from '@/api/vuzazad/services/UserV3'
import { Gigya } from '@/auth/Gigya'
import { initiatePushNotifications } from '@/auth/pushRegistration'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { MAIN_USER } from '../../../server/leagues/owners'
import { type Change, userId, type World } from './world'

/**
 * Both session requests use this device, so signing out concerns the one registered just before.
 */
const device = { deviceId: 'this device', userId }

/**
 * The first name also makes the address, so "Half" and "Whole" are two accounts that don't
 * collide.
 */
const newUser = (firstName: string) => ({
  ...{ birthDay: 2, birthMonth: 3, birthYear: 1990, country: 'US' },
  ...{ email: `${firstName}@league.test`, firstName, lastName: 'New', password: 'goodEnough1' },
  ...{ optIn: false, regSource: 'app' },
})

/** Changes to accounts, and to the devices that get a user's notifications. */
export const userChanges = async ({ leagues, network }: World): Promise<readonly Change[]> => {
  // The request takes the address and password on their own, and everything else goes into the
  // profile.
  const { email, password, ...profile } = newUser('Half')
  const payload = { apiKey: LOCAL_LEAGUE.accountApiKey, email, password, profile }
  const unfinished = await network.deliver({ method: 'POST', payload, url: '/accounts/register' })
  const { regToken } = unfinished.json()
  // Compares full names: the first name "Robin" and the last name "Dale" count as "Robin Dale".
  const called = (wanted: string) => () =>
    leagues.people.filter(({ name }) => name === wanted).length

  return [
    [
      'POST /v3/users/sessions',
      () =>
        initiatePushNotifications({
          ...{ hasNotificationPermission: true, isLoggedIn: true },
          ...{ oneSignalUserId: device.deviceId, platform: 'android', userId },
        }),
    ],
    [
      'DELETE /v3/users/sessions',
      // `logout` sends this, too, but waits only three seconds for the answer.
      async () => UserV3.signOut({ params: device, userToken: await QORAPIConfig.getAuthToken() }),
    ],
    ['POST /accounts/forgotPassword', () => Gigya.forgotPassword({ loginID: MAIN_USER.email })],
    [
      'POST /accounts/setAccount',
      () => Gigya.setAccount({ profile: { firstName: 'Robin', lastName: 'Dale' } }),
      called('Robin Dale'),
    ],
    ['POST /accounts/register', () => Gigya.register(newUser('Whole')), called('Whole New')],
    ['POST /accounts/finalizeRegistration', () => Gigya.finalizeRegistration(regToken)],
  ]
}

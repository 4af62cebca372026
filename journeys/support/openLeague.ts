import { registerEnvironment } from '@/app/splash/registerEnvironment'
import { startUp } from '@/app/splash/startUp'
import { login } from '@/auth/session'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { accountPage } from '@/platform/account/accountPage'
import { getStore } from '@/store/getStore'
import { createServer } from '../../server/createServer'
import { createLeagues } from '../../server/leagues/leagues'
import { createSeason } from '../../server/season/season'
import type { SeasonStart } from '../../server/season/types'
import { readSettings } from '../../server/settings'
import { connect } from './network'

// Journeys take long, especially while other checks run.
jest.setTimeout(60_000)

const NOW = Date.UTC(2026, 9, 25, 22)

/** Functions that stay real, because the league's server needs them. */
const REAL: FakeableAPI[] = ['hrtime', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate']

/**
 * Opens the app's store and a local league with a common clock, which only moves when the test
 * moves it. `seed` varies the other users and what they do.
 */
export const openLeague = async (start: SeasonStart, seed?: number) => {
  jest.useFakeTimers({ now: NOW, doNotFake: REAL })
  const realLeague = createSeason({ clock: () => Date.now(), start })
  const leagues = createLeagues(realLeague, seed)
  const settings = { ...readSettings({}), signingKey: 'journeys' }
  const server = await createServer({ season: realLeague, leagues, settings })
  const network = connect(server)
  jest.spyOn(globalThis, 'fetch').mockImplementation(network.send)

  const { dispatch, getState } = getStore()
  dispatch(registerEnvironment())

  /** The account service's reply to a sign-in. The sign-in page sends it on to the app. */
  const readAccount = async (loginID: string) => {
    const apiKey = LOCAL_LEAGUE.accountApiKey
    const payload = { apiKey, loginID, password: settings.demoPassword }
    return (await network.deliver({ method: 'POST', url: '/accounts/login', payload })).json()
  }

  return {
    dispatch,
    getState,
    leagues,
    network,
    realLeague,
    server,
    launch: () => dispatch(startUp()),
    /** Signs in on the page that the app opens. */
    signIn: async (email: string) => {
      const reply = await readAccount(email)
      const signedIn = dispatch(login())
      await network.quiet()
      const page = accountPage.current()
      const data = JSON.stringify({ type: 'account-signed-in', reply })
      page?.onMessage({ data, url: page.uri })
      await signedIn
    },
  }
}

export type OpenLeague = Awaited<ReturnType<typeof openLeague>>

/** @jest-environment node */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { MAIN_USER } from '../leagues/owners'
import { openTestServer, writeForm } from '../testing/testServer'

const opened = openTestServer()
afterAll(async () => (await opened).server.close())

const PAGE = `${LOCAL_LEAGUE.otherGamesPath}/sunday-picks`

/**
 * The pick isn't one of the offered answers. The entry counts all the same, because the server
 * doesn't read the picks.
 */
const enter = async (password: string) => {
  const { server } = await opened
  const form = writeForm({ email: MAIN_USER.email, password, pick0: 'Anybody' })
  return server.inject({ method: 'POST', url: PAGE, ...form })
}

/**
 * Gives "yes" or "no", or the status code if the request was refused. The key in the address has
 * no hyphen, unlike the name of the game's page.
 */
const played = async (credential: string = LOCAL_LEAGUE.gamesPartnerCredential) => {
  const { ask } = await opened
  const { data, status } = await ask(
    'GET',
    `${LOCAL_LEAGUE.otherGamesPath}/user-entries/sundaypicks/${MAIN_USER.gigyaUID}`,
    { headers: { authorization: `Basic ${credential}` } },
  )
  return status === 200 ? data.content.played_sundaypicks : status
}

test('users enter a game with their password; only partners can ask who has entered', async () => {
  expect(await played()).toBe('no')
  expect((await enter('a guess')).statusCode).toBe(403)
  expect(await played()).toBe('no')
  expect((await enter('touchdown')).statusCode).toBe(200)
  // The second call uses a different credential, so it is refused although the user has entered by
  // then.
  expect([await played(), await played('bWU6bWU=')]).toEqual(['yes', 401])
})

/*
 * Starts a test league server, signs the main user in and fills a store through the app's own
 * actions, then fetches the same week once more as plain JSON and pads it with copied players. The
 * actions find the server through the two registered configs, so those come before the first
 * dispatch. The selectors need the game and league state, so the roster is requested last, for a
 * team whose draft is over. The server is closed before returning, so callers work with the store
 * and reply alone.
 */
import { getQorSchedule } from '@/api/realLeague/actions'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { getCurrentSeason } from '@/domain/game/selectors'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { createVuzazadStore } from '@/store/getStore'
import { MAIN_USER } from '../../server/leagues/owners'
import { openTestServer } from '../../server/testing/testServer'

const PLAYERS = 2000
const FIRST_ID = 2001

/**
 * Returns a store with a team's live week, and a reply with the players' latest statistics. With
 * `hasLookedBack`, the store also has the week before.
 */
export const openWeek = async ({ hasLookedBack }: { readonly hasLookedBack: boolean }) => {
  const { server, signIn } = await openTestServer()
  // With port 0 the system picks a free port, so the address is known only once the server
  // listens.
  const origin = await server.listen({ host: '127.0.0.1', port: 0 })
  const authToken = { accessToken: await signIn(MAIN_USER.email) }
  VuzazadConfig.register({ apiPath: origin, appKey: LOCAL_LEAGUE.appKey })
  QORAPIConfig.register({ baseUrl: origin, getAuthToken: async () => authToken })

  const store = createVuzazadStore()
  await store.dispatch(getUserLeaguesAndSettings({}))
  await Promise.all([store.dispatch(getState()), store.dispatch(getQorSchedule())])
  const { gameState, leagueState } = store.getState()
  const season = getCurrentSeason(gameState)
  const teams = getLeagueTeamsByUserId({ leagueState, userId: MAIN_USER.userId })
  const playing = teams.find(({ league }) => league.draftStatus === 'postdraft')
  if (!playing) throw new Error('The user has no team in a running league')
  const [leagueId, teamId] = [playing.league.id, playing.team.id]
  await store.dispatch(getTeamRoster({ leagueId, season, teamId }))

  const week = gameState.vuzazad?.currentWeek ?? 1
  if (hasLookedBack) {
    const statUpdateId = null
    const weekBefore = { positionCategories: [], season, statUpdateId, week: week - 1 }
    await store.dispatch(getPlayerWeekStats(weekBefore))
  }

  const query = new URLSearchParams({ appKey: LOCAL_LEAGUE.appKey, season, week: String(week) })
  const reply = await (await fetch(`${origin}/v2/players/weekstats?${query}`)).json()
  const game = reply.games[reply.systemConfig.currentGameId]
  // Listed before the loop adds anything, so only the server's own players are copied. With 300 of
  // them, id 2001 copies the one at index 2001 % 300 = 201.
  const played = Object.values<object>(game.players)
  // Copies players under new ids until the reply has `PLAYERS` of them.
  for (let id = FIRST_ID; Object.keys(game.players).length < PLAYERS; id += 1) {
    // An id that is already taken keeps its player. The count then stays the same and the loop
    // goes on to the next id.
    game.players[id] ??= { ...structuredClone(played[id % played.length]), playerId: String(id) }
  }
  await server.close()
  return { id: { leagueId, season, teamId, week }, reply, store }
}

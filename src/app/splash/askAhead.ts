import { accessOf, fetchCurrentWeek, fetchSeasonTeams } from '@/api/realLeague/footballData'
import { Game } from '@/api/vuzazad/services/Game'
import { League } from '@/api/vuzazad/services/League'
import { Qor } from '@/api/vuzazad/services/Qor'
import { User } from '@/api/vuzazad/services/User'
import type { AuthToken } from '@/auth/authToken'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_SERVER_MAINTENANCE } from '@/config/features/features'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { leagueReducer } from '@/domain/league/leagueSlice'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { getCurrentSeasonGame } from '@/domain/replies/gamesEnvelope'
import { leagueActions } from '@/store/actionTypes/league'
import type { AppThunk, RootState } from '@/store/types'
import { getUserId, isLoggedIn } from '@/store/userSelectors'
import { integer } from '@/util/conversions'

/** Failures don't matter here: the start-up step that needs the reply sends the request again. */
const ask = (questions: readonly Promise<unknown>[]) => {
  for (const question of questions) question.catch(() => undefined)
}

/** Requests the settings of the leagues in `leaguesResponse`, before the store has the leagues. */
const askAboutLeagues = ({ leagueState, userState }: RootState, leaguesResponse: unknown) => {
  const type = leagueActions.GET_USER_LEAGUES_SUCCESS
  const own = getLeagueTeamsByUserId({
    leagueState: leagueReducer(leagueState, { type, payload: { leaguesResponse } }),
    userId: getUserId(userState),
  })
  ask(own.map(({ league }) => League.settings({ params: { leagueId: league.id } })))
}

/** Requests the season's clubs. The game state names the season before `fetchCurrentWeek` does. */
const askAboutClubs = async (access: AuthToken, gameState: Promise<unknown>) => {
  const season = integer(getCurrentSeasonGame(await gameState)?.season)
  if (season) await fetchSeasonTeams(access, season)
}

const isOpen = async () => {
  await FeatureService.shared.ready
  return !FeatureService.shared.isKeyEnabled(FEATURE_SERVER_MAINTENANCE)
}

/**
 * Sends the requests of the start-up steps as early as possible. Each step then uses the reply that
 * is already on its way, and nothing takes effect before its turn.
 */
export const askAhead = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const state = getState()
  const isUser = isLoggedIn(state.userState)
  // A guest's requests wait until maintenance is ruled out. Those of signed-in users go at once,
  // except for the league settings.
  if (!isUser && !(await isOpen())) return
  // Browsers have few connections to a server, so requests that others depend on go first.
  const token = QORAPIConfig.getAuthToken()
  const gameState = Game.state()
  ask([gameState, Qor.schedule()])
  const userToken = await token
  if (isUser && !userToken.uid) return
  const leagues = User.leagues({ params: { previousGame: 1 }, userToken })
  const access = accessOf(userToken)
  ask([leagues, fetchCurrentWeek(access), askAboutClubs(access, gameState), Game.notifications()])
  const reply = await leagues
  if (await isOpen()) askAboutLeagues(state, reply)
}

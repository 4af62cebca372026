import { accessOf, fetchPresentTeams } from '@/api/realLeague/footballData'
import { Game } from '@/api/vuzazad/services/Game'
import { League } from '@/api/vuzazad/services/League'
import { Qor } from '@/api/vuzazad/services/Qor'
import { User } from '@/api/vuzazad/services/User'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { getUserId, isLoggedIn } from '@/auth/userSelectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_SERVER_MAINTENANCE } from '@/config/features/features'
import { leagueReducer } from '@/domain/league/leagueSlice'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { leagueActions } from '@/store/actionTypes/league'
import type { AppThunk, RootState } from '@/store/types'

/** The step that needs the answer asks again when there is none, and judges what it gets. */
const ask = (questions: readonly Promise<unknown>[]) => {
  for (const question of questions) question.catch(() => undefined)
}

/** What the cards show of the user's leagues, which the reply names before the store knows them. */
const askAboutLeagues = ({ leagueState, userState }: RootState, leaguesResponse: unknown) => {
  const type = leagueActions.GET_USER_LEAGUES_SUCCESS
  const own = getLeagueTeamsByUserId({
    leagueState: leagueReducer(leagueState, { type, payload: { leaguesResponse } }),
    userId: getUserId(userState),
  })
  ask(own.map(({ league }) => League.settings({ params: { leagueId: league.id } })))
}

const isOpen = async (services: Promise<void>) => {
  await services
  return !FeatureService.shared.isKeyEnabled(FEATURE_SERVER_MAINTENANCE)
}

/**
 * Sends what the steps of start-up will ask for as soon as it can be asked. Each step then finds its
 * answer under way, and nothing takes effect before its turn. `services` are there with the league's
 * configuration.
 */
export const askAhead =
  (services: Promise<void>): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const state = getState()
    const isUser = isLoggedIn(state.userState)
    // Only a user is sure to have a token, and a league that is closed is asked for none.
    if (!isUser && !(await isOpen(services))) return
    ask([Game.state(), Game.notifications(), Qor.schedule()])
    const userToken = await QORAPIConfig.getAuthToken()
    if (isUser && !userToken.uid) return
    ask([fetchPresentTeams(accessOf(userToken))])
    const leagues = await User.leagues({ params: { previousGame: 1 }, userToken })
    if (await isOpen(services)) askAboutLeagues(state, leagues)
  }

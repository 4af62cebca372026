/*
 * Builds the loads for home's less urgent sections: stories, playoff results and the tournament.
 * Each load is a thunk that resolves to a boolean, so a caller can treat them alike, even when
 * there is nothing to load. Data that rarely changes goes through one wrapper, which caches it
 * under a name for a fixed time.
 */
import { getMixedContent } from '@/api/vuzazad/actions/content'
import { getLeaderboard } from '@/api/vuzazad/actions/leaderboard'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_FREE_TO_PLAY_GAMES } from '@/config/features/features'
import { getCurrentSeason, getCurrentWeek } from '@/domain/game/selectors'
import { leaderboardCount, qorEmployeeSiteId } from '@/domain/leaderboard/selectors'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { isPlayoffs } from '@/domain/league/weeks'
import { allWorked } from '@/store/allWorked'
import { createApiThunk } from '@/store/apiThunk'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { FRESH_FOR } from './freshFor'
import { HOME_FEED, hasHomeContent } from './homeContent'

type Load = AppThunk<Promise<boolean>>

/**
 * Stands in for a load when there is nothing to do, and counts as a success.
 */
const done: Load = async () => true

/** Wraps a load of rarely changing data. `name` identifies it in the cache. */
const rareLoad = (name: string, load: Load) =>
  sectionLoad(createApiThunk({ key: `HOME ${name}`, thunk: load, ttl: FRESH_FOR }))

/** Id of the editorial list with QOR's other free games. */
export const OTHER_GAMES = 'vuzazad-app-more-ways-to-play'

const PAGE = 100

const loadPage = (offset: number) =>
  getMixedContent({ limit: PAGE, offset, slug: HOME_FEED }, { quietly: true })

const loadFirstPage: Load = async (dispatch) => {
  // Both requests run side by side, but only the first result is kept. With the feature off, the
  // second entry is just false, which Promise.all accepts.
  const [hasStories] = await Promise.all([
    dispatch(loadPage(0)),
    // The other games are optional, so their failure doesn't count.
    FeatureService.shared.isKeyEnabled(FEATURE_FREE_TO_PLAY_GAMES) &&
      dispatch(getMixedContent({ slug: OTHER_GAMES }, { quietly: true })),
  ])
  return hasStories
}

/** Loads the news from `offset` on. The first page also loads QOR's other free games. */
export const loadStories = (offset = 0): Load => {
  if (!hasHomeContent()) return done
  // Offset 0 takes the named cache entry and brings the other games along. Offset 100, the second
  // page, loads only stories and doesn't use that entry.
  return offset ? sectionLoad(loadPage(offset)) : rareLoad('stories', loadFirstPage)
}

/** Loads the playoff results for the league cards. */
export const loadPlayoffs = (): Load => (dispatch, getState) => {
  const { gameState, leagueState, userState } = getState()
  const userId = getUserId(userState)
  const week = getCurrentWeek(gameState)
  const leagueIds = getLeagueTeamsByUserId({ leagueState, userId })
    .map(({ league }) => league)
    .filter(({ settings }) => isPlayoffs({ leagueSettings: settings, state: gameState.vuzazad }))
    .map(({ id }) => id)
  // Without a week or a league in the playoffs there is nothing to ask for, so no cache entry is
  // made either.
  if (!week || !leagueIds.length) return dispatch(done)

  const season = getCurrentSeason(gameState)
  const options = { includePlayerPoints: false }
  // One request per league. The thunk doesn't use its own arguments, as it closes over the outer
  // dispatch and the values read above.
  const loadMatchups: Load = () =>
    allWorked(
      leagueIds.map((leagueId) =>
        dispatch(getGameMatchup({ leagueId, options, season, userId, week }, { quietly: true })),
      ),
    )
  // The key holds all that the answer depends on here. Week 15 with leagues 7 and 8 gives "HOME
  // playoffs 15 7,8", so a new week or another league leads to a new load instead of an old
  // result.
  return dispatch(rareLoad(`playoffs ${week} ${leagueIds}`, loadMatchups))
}

export const loadTournament = () =>
  rareLoad('tournament', getLeaderboard({ count: leaderboardCount, siteId: qorEmployeeSiteId }))

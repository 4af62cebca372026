/*
 * Joins the slices into the app's state and adds a rule that spans two of them: a selected week is
 * dropped when it ends. Every action goes through the slices first; then the current week from
 * `gameState` is compared before and after it. If the selected week is the one that ended,
 * `selectedReducer` runs once more on the new state. The rule lives here because `combineReducers`
 * shows each slice only its own part.
 */
import { combineReducers } from 'redux'
import { contentReducer } from '@/domain/content/contentSlice'
import { draftReducer } from '@/domain/draft/draftSlice'
import { draftPicksReducer } from '@/domain/draftPicks/draftPicksSlice'
import { draftTimesReducer } from '@/domain/draftTimes/draftTimesSlice'
import { feedReducer } from '@/domain/feed/feedSlice'
import { gameReducer } from '@/domain/game/gameSlice'
import { getCurrentWeek } from '@/domain/game/selectors'
import { invitationReducer } from '@/domain/invitation/invitationSlice'
import { leaderboardReducer } from '@/domain/leaderboard/leaderboardSlice'
import { leagueReducer } from '@/domain/league/leagueSlice'
import { liveDraftLobbyReducer } from '@/domain/liveDraftLobby/liveDraftLobbySlice'
import { liveVideoReducer } from '@/domain/liveVideo/liveVideoSlice'
import { matchupReducer } from '@/domain/matchup/matchupSlice'
import { playerReducer } from '@/domain/player/playerSlice'
import { playerStatsReducer } from '@/domain/playerStats/playerStatsSlice'
import { playerVideosReducer } from '@/domain/playerVideos/playerVideosSlice'
import { qorReducer } from '@/domain/qor/qorSlice'
import { teamReducer } from '@/domain/team/teamSlice'
import { teamRosterReducer } from '@/domain/teamRoster/teamRosterSlice'
import { tradeReducer } from '@/domain/trade/tradeSlice'
import { waiverReducer } from '@/domain/waiver/waiverSlice'
import { actionCacheReducer } from './actionCacheSlice'
import { appStateReducer } from './appStateSlice'
import { configReducer } from './configSlice'
import { countryCodesReducer } from './countryCodesSlice'
import { currentReducer } from './currentSlice'
import { debugReducer } from './debugSlice'
import { errorReducer } from './errorSlice'
import { eventStreamReducer } from './eventStreamSlice'
import { flowReducer } from './flowSlice'
import { homeReducer } from './homeSlice'
import { listReducer } from './listSlice'
import { offlineReducer } from './offlineSlice'
import { selectedReducer, setWeek } from './selectedSlice'
import { userPreferenceReducer } from './userPreferenceSlice'
import { userReducer } from './userSlice'

/**
 * Stored data is found by these names, too. If a slice that `persistence.ts` stores gets a new
 * name, what was stored under the old one is no longer restored.
 */
const slices = combineReducers({
  actionCacheState: actionCacheReducer,
  appState: appStateReducer,
  configState: configReducer,
  contentState: contentReducer,
  countryCodesState: countryCodesReducer,
  currentState: currentReducer,
  debugState: debugReducer,
  draftState: draftReducer,
  draftPicksState: draftPicksReducer,
  draftTimesState: draftTimesReducer,
  errorState: errorReducer,
  eventStreamState: eventStreamReducer,
  feedState: feedReducer,
  flowState: flowReducer,
  gameState: gameReducer,
  homeState: homeReducer,
  invitationState: invitationReducer,
  leagueState: leagueReducer,
  leaderboardState: leaderboardReducer,
  listState: listReducer,
  liveDraftLobbyState: liveDraftLobbyReducer,
  liveVideoState: liveVideoReducer,
  matchupState: matchupReducer,
  offline: offlineReducer,
  qorState: qorReducer,
  playerState: playerReducer,
  playerStatsState: playerStatsReducer,
  playerVideosState: playerVideosReducer,
  selectedState: selectedReducer,
  teamState: teamReducer,
  teamRosterState: teamRosterReducer,
  tradeState: tradeReducer,
  userState: userReducer,
  userPreferenceState: userPreferenceReducer,
  waiverState: waiverReducer,
})

/**
 * All slices. If the selected week ends, the selection is cleared, so that the screens show the
 * next week.
 */
export const rootReducer: typeof slices = (state, action) => {
  const next = slices(state, action)
  // The store's first action has no former state, so there is no last week and nothing is cleared.
  const lastWeek = state?.gameState && getCurrentWeek(state.gameState)
  const currentWeek = getCurrentWeek(next.gameState)
  // Both weeks must be known. When the game data first arrives and the week goes from unknown to
  // 5, the selection stays.
  const hasMovedOn = lastWeek && currentWeek && lastWeek !== currentWeek
  // When the current week goes from 5 to 6, a selected 5 is cleared, but a selected 3 or 8 is
  // kept. Returning `next` itself keeps the state the same object after an action that changed no
  // slice.
  if (!hasMovedOn || next.selectedState.week !== lastWeek) return next
  // Calls the reducer directly, since a reducer must not dispatch. Subscribers get the new week
  // and the cleared selection in one state.
  return { ...next, selectedState: selectedReducer(next.selectedState, setWeek()) }
}

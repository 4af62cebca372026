// What this app offers to the league's other apps without using it itself. `npm test -- unused`
// fails for any other file or export that only tests use, or nothing.

export * as schemaQueries from './api/cms/queries'
export * as schemaNames from './api/cms/schemaNames'
export { API_PATH_STORIES } from './api/gateway/content/apiPath'
export * as contentConstants from './api/gateway/content/contentConstants'
export { FORM_FACTORS, PLATFORMS } from './api/gateway/gatewayConstants'
export * as runtimeExtras from './api/gateway/runtimeExtras'
export * as identityPlatform from './api/identityPlatform/index'
export * as seasonFacade from './api/realLeague/facade'
export * as stagingGames from './api/realLeague/stagingGames'
export * as seasonStatistics from './api/realLeague/statistics'
export { purgeAll as purgeRealLeague } from './api/realLeague/weekActions'
export { purgeAll as purgeFeed } from './api/vuzazad/actions/feed'
export { purgeAll as purgeGame } from './api/vuzazad/actions/game'
export { purgeAll as purgeLeaderboard } from './api/vuzazad/actions/leaderboard'
export { purgeAll as purgeLeagues } from './api/vuzazad/actions/league'
export { purgeAll as purgeMatchups } from './api/vuzazad/actions/matchup'
export { purgeAll as purgePlayers } from './api/vuzazad/actions/player'
export { purgeAll as purgePlayerStats } from './api/vuzazad/actions/playerStats'
export { joinLiveDraftLobbyLeague } from './api/vuzazad/actions/registration'
export { purgeAll as purgeTeams, purgeErrors as purgeTeamErrors } from './api/vuzazad/actions/team'
export {
  purgeAll as purgeTeamRosters,
  purgeErrors as purgeTeamRosterErrors,
} from './api/vuzazad/actions/teamRoster'
export { purgeAll as purgeTrades } from './api/vuzazad/actions/trades'
export { purgeAll as purgeWaivers } from './api/vuzazad/actions/waivers'
export type { CelebrationAnimation } from './app/celebrations/celebration'
export { celebrationEvents } from './app/celebrations/celebrationEvents'
export { QORID_WEBVIEW_EVENTS } from './auth/accountPageEvents'
export { _setGUID } from './auth/cachedGuid'
export * as accountConsent from './auth/consent'
export {
  GIGYA_CANCELED_ERROR_CODE,
  GIGYA_EXISTING_LOGIN_ERROR_CODE,
  GIGYA_INCOMPLETE_REGISTRATION_ERROR_CODE,
} from './auth/Gigya'
export * as keyStoreNames from './auth/keyStoreNames'
export { purgeErrors as purgeUserErrors, setUserAppTracking } from './auth/session'
export { isTokenExpired } from './auth/tokenPayload'
export * as layout from './components/layout/LayoutConsumer'
export { rgb } from './components/theme/rgba'
export * as breakpoints from './components/theme/tokens/breakpoints'
export * as combineGrade from './components/theme/tokens/combineGrade'
export * as gradients from './components/theme/tokens/gradients'
export * as pictures from './components/theme/tokens/pictures'
export * as shadows from './components/theme/tokens/shadows'
export * as socialProviders from './components/theme/tokens/socialProviders'
export { getLocation } from './config/abtests/AdobeTarget'
export * as registration from './config/bootstrap/registration'
export { getOrderedObjectKeys } from './config/bootstrap/selectors'
export { listenForConsentChanges, showConsentScreen } from './config/consent/consent'
export * as adobeIdentityConstants from './config/constants/adobeIdentity'
export * as alertConstants from './config/constants/alerts'
export * as fallbackClubs from './config/constants/fallbackClubs'
export * as gameConstants from './config/constants/games'
export { ALFRESCO_ID_REGEX, networkScheduleUrl } from './config/constants/links'
export * as liveStreamConstants from './config/constants/liveStreams'
export * as tokenConstants from './config/constants/tokens'
export * as userConstants from './config/constants/users'
export * as webAnalytics from './config/constants/webAnalytics'
export { codepushDeploymentKey, iOSAppStoreLink } from './config/environment/constants'
export { URLS } from './config/urls'
export { setSortStatId } from './domain/draft/draftRoomActions'
export type { PositionCategoryConfig } from './domain/game/types'
export { doesUserHaveLeagues, getTopFreeAgentPlayerIds } from './domain/league/selectors'
export { getLeagueSettingsPlayoffsEndWeek } from './domain/league/weekSelectors'
export { getCurrentLeagueWeek, getWeekArray } from './domain/league/weeks'
export { getMatchup, getMatchupHomeAwayTeam } from './domain/matchup/sides'
export type { PlayerFeedCardProps } from './domain/player/cards'
export { getPlayerNameSlug } from './domain/player/selectors'
export * as weekNames from './domain/qor/weekNames'
export { getPlayersByIds, type MatchupPlayers } from './domain/roster/rosterPlayers'
export { eventStreamKeyToStatId } from './domain/stats/columns'
export type { PositionalStatGroup } from './domain/stats/gameLog'
export { navigateToVelora } from './navigation/navigationFunctions'
export * as screenComponents from './screens/components'
export * as draftTimer from './screens/draft/room/DraftTimerContext'
export { dispatchAction } from './store/failures'
export { purgeAll as purgeFlow } from './store/flowSlice'
export { purgeAll as purgeSelection } from './store/selectedSlice'
export { getName } from './store/userSelectors'
export * as pageTracking from './tracking/withPageTracking'
export {
  dayMonthFormattedDate,
  getDateInWords,
  getDayAbbreviation,
  getMonthAbbreviation,
} from './util/calendar'
export { formatSeconds } from './util/clockTime'
export { forwardedPromise } from './util/coordination'
export { calculateAge, compareDates, dayWindow, isSameDay } from './util/dateRanges'
export { toCurrentTimezoneDate } from './util/localTime'
export { memoizeSuccessWithTimeout } from './util/memoize'
export { formattedNumber } from './util/numbers'
export { fromNow } from './util/timeAgo'
export { resetVideosWatched } from './video/ads/adFrequency'
export * as poster from './video/cards/Poster'
export * as deviceCapabilities from './video/controls/television/deviceCapabilities'
export { setDefaultMuted } from './video/framework/ControlsStore'
export * as clubColors from './video/theme/clubColors'
export * as formFactor from './video/theme/formFactor'
export { useResponsiveStyles } from './video/theme/styleTables'
export { themedColor, useThemeProvider } from './video/theme/themes'
export { getHBReportSuite } from './video/tracking'
export * as liveStreams from './watch/catalogue/fetchLiveStreams'
export * as gameVideoTexts from './watch/gameVideoTexts'
export * as liveGameStreams from './watch/streams/fetchLiveGameStreams'
export { liveStreamDataTypeToLiveType } from './watch/streams/liveGameStream'
export {
  GameTerritory,
  getStreamNetworkProviderLogo,
  Market,
  PossessionStates,
} from './watch/streams/networks'
export {
  getPostGameShowStreams,
  getPreGameShowStreams,
  getPremiumSpecialStreams,
  getQORNetworkBrivioStream,
  getSpecialStreams,
} from './watch/streams/playingStreams'
export { sortLiveStreamsByNetworks } from './watch/streams/streamOrder'
export { getStreamSubtitle } from './watch/streams/streamTitles'
export { StreamingType } from './watch/tvProviders/services/selectProviders'
export {
  generateCreateAuth,
  verifyDeviceLoggedInWithHeaders,
} from './watch/tvProviders/services/signIn'

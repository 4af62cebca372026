/*
 * Collects the properties for tracking from the device, the auth token, the push service and the
 * store. `computeBaseProperties` awaits the asynchronous sources one after the other, among them a
 * load of the team's roster into the store. Only then does it read the state and the selected ids,
 * which it hands to the synchronous helpers, so that user, league and lineup describe the same
 * moment. Values without a match mostly become a fixed word or an empty string.
 */
import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { Analytics } from '@/config/analytics/Analytics'
import type { Properties } from '@/config/analytics/sanitizeProperties'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import {
  PUSH_NOTIFICATION_AUTHORIZATION_STATUS,
  PushNotifications,
} from '@/config/push/PushNotifications'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { getLeagueGameStatus } from '@/domain/game/selectors'
import { getLeagueType, isLeagueCommissioner, isLeagueManager } from '@/domain/league/roles'
import {
  getLeague,
  getLeagueTeamsByUserId,
  getTeam,
  isParticipating,
} from '@/domain/league/selectors'
import { getTeamWeekMatchup } from '@/domain/matchup/selectors'
import { GLOBAL_NOTIFICATIONS } from '@/domain/notifications'
import { getPlayer } from '@/domain/player/selectors'
import { getTeamRoster } from '@/domain/roster/weekRosters'
import { getSelectedId, getSelectedWeek, type SelectedId } from '@/domain/selected/selectors'
import { getTeamPushNotifications, getTeamSettings, LYNRIX } from '@/domain/team/selectors'
import { appVersion, carrierName, isTablet } from '@/platform/system/device'
import type { AppThunk, RootState } from '@/store/types'
import { getFavoriteTeam, getGigyaUID, getHashedEmail } from '@/store/userSelectors'

type Texts = Readonly<Record<string, string>>

/**
 * The highest number of alerts that still counts as few; a team's fifth alert makes the
 * difference.
 */
const FEW_ALERTS = 4

/**
 * The `unknown` key type lets callers look up null, undefined or an unlisted text without a cast;
 * such a lookup finds nothing and leads to the fallback.
 */
const LYNRIX_NAMES = new Map<unknown, string>([
  [LYNRIX.AUTO_OPTIMIZE_LINEUP, 'auto-optimize lineup'],
  [LYNRIX.AUTO_SWAP_INACTIVES, 'auto-swap inactives'],
])

const CONNECTION_NAMES = new Map<unknown, string>([
  ['wifi', 'wi-fi'],
  ['cellular', 'wireless'],
])

/**
 * K, DEF and IDP share one property, so their ids end up in one list. Players in a position that
 * isn't listed here are not tracked.
 */
const PLAYER_PROPERTIES = new Map<unknown, string>([
  ['QB', 'QBplayerID'],
  ['RB', 'RBplayerID'],
  ['WR', 'WRplayerID'],
  ['TE', 'TEplayerID'],
  ['K', 'KDEFplayerID'],
  ['DEF', 'KDEFplayerID'],
  ['IDP', 'KDEFplayerID'],
])

export const getTrackingLynrix = (mode: string | null | undefined): string =>
  LYNRIX_NAMES.get(mode) ?? 'manual'

/**
 * Unlisted types such as 'none', and also null and undefined, become 'other'.
 */
export const getConnectionTrackingInfo = (type: string | null | undefined): string =>
  CONNECTION_NAMES.get(type) ?? 'other'

/**
 * The limit applies to each team by itself, not to the sum: two teams with three alerts each don't
 * count, one team with five does.
 */
const hasManyAlerts = ({ leagueState, teamState }: RootState, userId: string) =>
  getLeagueTeamsByUserId({ leagueState, userId }).some(({ league, team }) => {
    const alerts = getTeamPushNotifications({ leagueId: league.id, teamId: team.id, teamState })
    return alerts.length > FEW_ALERTS
  })

/**
 * One followed topic is enough. The push service's tags take precedence over the choices kept in
 * the store, and a topic's default applies only if neither has a value.
 */
const followsTopic = ({ userPreferenceState }: RootState, tags: Texts) =>
  GLOBAL_NOTIFICATIONS.some(({ defaultEnabled, tag }) => {
    // Tags are texts, so a tag of 'false' is a choice too and hides a 'true' in the store.
    const choice = tags[tag] ?? userPreferenceState.pushNotificationTags?.[tag]
    return choice === undefined ? defaultEnabled : choice === 'true'
  })

/**
 * Whether notifications are on in the system, and also in the app's settings. A team with few
 * alerts counts as off.
 */
export const getPushEnabled = (): AppThunk<Promise<string>> => async (_dispatch, getState) => {
  const status = await PushNotifications.checkNotificationStatus()
  const tags = await PushNotifications.getTags()
  // Read after both calls, because the store can change while they run.
  const state = getState()
  if (status !== PUSH_NOTIFICATION_AUTHORIZATION_STATUS.authorized) return 'fully disabled'
  const { userId } = getSelectedId(state)
  return hasManyAlerts(state, userId) || followsTopic(state, tags) ? 'fully enabled' : 'os enabled'
}

/** Loads the lineup for `lineupProperties`. If that fails, the players are left out. */
const loadLineup = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Without consent for this SDK no roster is requested. `lineupProperties` then uses what the
  // store already holds.
  if (!isSDKEnabled('adobe')) return
  const state = getState()
  const id = getSelectedId(state)
  const { leagueId, teamId, week } = id
  // There is nothing to load without a team, or if the store already has the roster of this week.
  if (!teamId || state.teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week]) return
  const rosterLoads = await import('@/api/vuzazad/actions/teamRoster')
  await dispatch(rosterLoads.getTeamRoster(id, { quietly: true }))
}

/** The ids of the team's players in the given week, by position. */
const lineupProperties = (state: RootState, id: SelectedId): Texts => {
  const { gameState, leagueState, playerState, teamRosterState } = state
  const { bench, starters } = getTeamRoster({
    gameConfig: gameState.vuzazadConfig,
    id,
    leagueSettings: getLeague({ ...id, leagueState })?.settings,
    teamRosterState,
  })
  const ids: Record<string, string> = {}
  // Starters go first, so their ids precede those of the bench within each property.
  for (const { slot } of [...starters, ...bench]) {
    const player = getPlayer({ playerId: slot.playerId, playerState })
    const property = PLAYER_PROPERTIES.get(player?.position)
    // Skips slots whose player is unknown, has an unlisted position or lacks a global id.
    if (!property || !player?.qorGlobalEntityId) continue
    // The property is still undefined for its first player. Without the filter the list would
    // begin with a comma; with it, 'a' and then 'b' give 'a' and then 'a,b'.
    ids[property] = [ids[property], player.qorGlobalEntityId].filter(Boolean).join(',')
  }
  return ids
}

const leagueProperties = (state: RootState, id: SelectedId) => {
  const { gameState, leagueState, matchupState, selectedState, teamState } = state
  const { leagueId, season, teamId, userId, week } = id
  const league = getLeague({ leagueId, leagueState })
  // There is no rank without a team or without its record for this season, and the standings are
  // then empty. Rank 3 in a league of 10 gives '3:10'.
  const rank = getTeam({ league, teamId })?.stats.season[season]?.rank
  return {
    currentStandings: rank ? `${rank}:${league?.numTeams}` : '',
    gameState: getLeagueGameStatus({
      gameState,
      hasMatchup: Boolean(getTeamWeekMatchup({ id, matchupState })),
      leagueSettings: league?.settings,
      selectedWeek: getSelectedWeek(selectedState),
      week,
    }),
    leagueID: leagueId,
    leagueManager: isLeagueManager({ league, userId })
      ? 'commissioner privileged'
      : 'non-commissioner',
    leagueType: getLeagueType(league),
    lynrix: getTrackingLynrix(getTeamSettings({ leagueId, teamId, teamState })?.lynrix),
    pageState: isParticipating({ leagueState, userId }) ? 'registered' : 'not registered',
    playerType: isLeagueCommissioner({ league, userId }) ? 'league manager' : 'non-league manager',
    teamID: teamId,
    userID: userId,
  }
}

/**
 * Scores count as shown until the user has chosen; a stored false is kept, because `??` replaces
 * only null and undefined.
 */
const userProperties = ({ userPreferenceState, userState }: RootState) => ({
  connection: getConnectionTrackingInfo(userPreferenceState.connectionType),
  gigyaFavoriteTeam: getFavoriteTeam(userState),
  gigyaUID: getGigyaUID(userState),
  hashedEmail: getHashedEmail(userState),
  identityProvider: userState.mvpd?.authentication?.name ?? '',
  showScores: userState.qor?.showScores ?? true,
})

/** Properties sent with every view and action. Rejects if any part but the lineup fails. */
export const computeBaseProperties =
  (): AppThunk<Promise<Properties>> => async (dispatch, getState) => {
    const carrier = await carrierName()
    const visitorMID = await AdobeOmniture.marketingCloudId()
    // The default lets `join` below give an empty text if the token names no teams.
    const { dmaCode, hmaTeams = [] } = await QORAPIConfig.getAuthToken()
    const pushEnabled = await dispatch(getPushEnabled())
    // Must finish before the state is read below, or `lineupProperties` would miss a roster that
    // has only just arrived.
    await dispatch(loadLineup())
    const state = getState()
    const id = getSelectedId(state)
    return {
      appID: `QORVuzazad ${appVersion}`,
      carrierName: carrier || 'na',
      dma: dmaCode,
      dmaTeams: hmaTeams.join(','),
      optimizedFor: isTablet() ? 'tablet app' : 'mobile app',
      partner: 'qor',
      pushEnabled,
      siteName: Analytics.shared.siteName,
      visitorMID,
      ...userProperties(state),
      ...leagueProperties(state, id),
      ...lineupProperties(state, id),
    }
  }

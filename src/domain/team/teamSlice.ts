/*
 * Keeps the settings, names and images of teams, the logos on offer, the errors of refused changes
 * and the notifications that are still being saved. Replies come in two forms: one nests the team
 * under game and league, the other sends bare settings with the ids in the request's `params`.
 * Both end in `withTeam`, which lays the new fields over those already held. Notifications take a
 * second path: `wantAlerts` records the manager's choice first and is dispatched again without ids
 * once saving has ended, so that readers fall back to the saved settings.
 */
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { getFirstGame } from '@/domain/replies/gamesEnvelope'
import { teamActions } from '@/store/actionTypes/team'
import { withErrorList } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { text, textOrEmpty, textsOrNone } from '@/util/conversions'
import { keepUnchanged } from '@/util/deepMerge'
import {
  always,
  type ReplyRecord,
  recordAt,
  recordsOf,
  type Shaped,
  shapeRecord,
  whenPresent,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

/**
 * Anything other than a record counts as no apps at all.
 */
const notificationIds = (sent: unknown): Readonly<Record<string, readonly string[]>> =>
  Object.fromEntries(
    Object.entries(isRecord(sent) ? sent : {}).map(([app, ids]) => [app, textsOrNone(ids)]),
  )

/**
 * A field that a reply lacks is left out of the shaped record instead of being set to undefined.
 * The merge in `withTeam` relies on this, as an undefined value would overwrite the one held.
 */
const TEAM_SETTINGS = {
  /** The lineup optimizer's mode, or null for a lineup set by hand. */
  lynrix: whenPresent(text),
  /** App id → ids of the notifications that are on. */
  notifications: whenPresent(notificationIds),
}

const TEAM = {
  imageUrl: whenPresent(text),
  imageUrlLarge: whenPresent(text),
  name: whenPresent(text),
}

export type TeamSettings = Shaped<typeof TEAM_SETTINGS>
/**
 * `settings` is present even if the server sent none, and is then an empty object.
 */
type TeamEntry = Shaped<typeof TEAM> & { readonly settings: TeamSettings }

const LOGO = { logoId: always(textOrEmpty), logoImageUrl: always(textOrEmpty) }

/**
 * Shapes two levels at once: each category carries its own list of logos, shaped by `LOGO`.
 */
const LOGO_CATEGORY = {
  categoryImageUrl: always(textOrEmpty),
  categoryName: always(textOrEmpty),
  logos: always((logos) => recordsOf(logos).map(([, logo]) => shapeRecord(LOGO, logo))),
}

export type TeamLogoCategory = Shaped<typeof LOGO_CATEGORY>

/** League id → team id → team. */
type TeamsByLeague = Readonly<Record<string, Readonly<Record<string, TeamEntry>>>>

/** League id → team id → ids of notifications. */
type WantedAlerts = Readonly<
  Record<string, Readonly<Record<string, readonly string[] | undefined>>>
>

export interface TeamState {
  readonly status: string
  /** The server's errors for the last refused change. */
  readonly errors?: readonly ReplyRecord[] | undefined
  /**
   * Absent until the logos have been loaded.
   */
  readonly teamLogos?: readonly TeamLogoCategory[]
  readonly teamSettings: TeamsByLeague
  /** Notifications that the manager has chosen and the server hasn't saved yet. */
  readonly wantedAlerts: WantedAlerts
}

/** `notificationIds` is missing when saving has ended, even if it failed. */
interface AlertsOfTeam extends OfTeam {
  readonly notificationIds?: readonly string[]
}

export const wantAlerts = (payload: AlertsOfTeam) => ({ type: teamActions.WANT_ALERTS, payload })

export const getInitialTeamState = (): TeamState => ({
  status: teamActions.START,
  teamSettings: {},
  wantedAlerts: {},
})

/** Merges a team's new data into the old. Other teams of the league are removed. */
const withTeam = (
  teams: TeamsByLeague,
  { leagueId, teamId }: OfTeam,
  team: ReplyRecord,
  settings: ReplyRecord,
): TeamsByLeague => {
  const held = teams[leagueId]?.[teamId]
  // Settings are merged on their own, because the outer spread would replace them as a whole. If
  // the entry holds `lynrix: 'auto_swap_inactives'` and the reply has only notifications, the
  // result has both. The merge stops there: a new `notifications` map replaces the old one,
  // including apps that it doesn't name.
  const entry = {
    ...held,
    ...shapeRecord(TEAM, team),
    settings: { ...held?.settings, ...shapeRecord(TEAM_SETTINGS, settings) },
  }
  // Comparing with the old value lets a reply without news keep the objects already in the state.
  return keepUnchanged(teams, { ...teams, [leagueId]: { [teamId]: entry } })
}

interface TeamReply extends OfTeam {
  readonly previousTeamSettings: TeamsByLeague
  readonly response: unknown
}

/**
 * The rest property `team` carries the league and team ids, which locate the team in the reply and
 * then its entry in the state.
 */
const reduceTeamSettings = ({ previousTeamSettings, response, ...team }: TeamReply) => {
  const sent = recordAt(getFirstGame(response), 'leagues', team.leagueId, 'teams', team.teamId)
  return withTeam(previousTeamSettings, team, sent, recordAt(sent, 'settings'))
}

const takeReply = (state: TeamState, { leagueId, teamId }: OfTeam, response: unknown) => {
  // Without both ids the entry would be filed under a key such as "undefined", so no new state is
  // built.
  if (!response || !leagueId || !teamId) return null
  const previousTeamSettings = state.teamSettings
  const teamSettings = reduceTeamSettings({ leagueId, previousTeamSettings, response, teamId })
  return { ...state, teamSettings }
}

const takeSettings = (
  state: TeamState,
  { teamSettingsResponse, ...team }: OfTeam & { readonly teamSettingsResponse: unknown },
) => takeReply(state, team, teamSettingsResponse)

const takeSettingsV3 = (
  state: TeamState,
  { params, response }: { readonly params: OfTeam; readonly response: unknown },
) => {
  if (!response || !params.leagueId || !params.teamId) return null
  // These attributes hold no name or images, hence the empty record for the team below: fields
  // already held stay, and a team not seen before gets an entry with settings only.
  const settings = recordAt(response, 'data', 'attributes')
  return { ...state, teamSettings: withTeam(state.teamSettings, params, {}, settings) }
}

/**
 * Removes the key itself, so the state looks as if there had never been an error.
 */
const withoutErrors = ({ errors: _cleared, ...state }: TeamState): TeamState => state

/**
 * An error from inviting or removing a manager lasts until the next attempt starts, or until a
 * purge.
 */
const managerChange = {
  pending: withoutErrors,
  success: withoutErrors,
  failure: withErrorList,
  onReturn: null,
}

export const teamReducer = sliceReducer<TeamState>({
  initial: getInitialTeamState,
  operations: operations(teamActions, {
    GET_LEAGUE_TEAM_SETTINGS: { success: takeSettings },
    EDIT_LEAGUE_TEAM_SETTINGS: { success: takeSettings, failure: withErrorList },
    EDIT_LEAGUE_TEAM_ALERTS: {
      // The saved alerts arrive in the same nested form as the settings. This doesn't touch
      // `wantedAlerts`, which only a later `WANT_ALERTS` without ids gives up.
      success: (
        state,
        { editTeamAlertsResponse, ...team }: OfTeam & { readonly editTeamAlertsResponse: unknown },
      ) => takeReply(state, team, editTeamAlertsResponse),
    },
    GET_TEAM_LOGOS: {
      // The new list replaces the old one completely.
      success: (state, { logos }: { readonly logos: unknown }) => ({
        ...state,
        teamLogos: recordsOf(logos).map(([, category]) => shapeRecord(LOGO_CATEGORY, category)),
      }),
      onReturn: null,
    },
    INVITE_TEAM_MANAGER: managerChange,
    REMOVE_TEAM_MANAGER: managerChange,
  }),
  on: {
    [teamActions.GET_LEAGUE_TEAM_SETTINGS_V3_SUCCESS]: takeSettingsV3,
    [teamActions.EDIT_LEAGUE_TEAM_SETTINGS_V3_SUCCESS]: takeSettingsV3,
    // Without `notificationIds` the team's key stays with the value undefined, which
    // `getWantedAlerts` treats as no choice. An empty list is different: it means that the manager
    // wants none, and it holds.
    [teamActions.WANT_ALERTS]: (state, { leagueId, notificationIds, teamId }: AlertsOfTeam) => ({
      ...state,
      wantedAlerts: {
        ...state.wantedAlerts,
        [leagueId]: { ...state.wantedAlerts[leagueId], [teamId]: notificationIds },
      },
    }),
    [teamActions.PURGE_ERRORS]: withoutErrors,
    // Names only what to reset, so any field added to the state survives a purge unless it is
    // listed here.
    [teamActions.PURGE_ALL]: (state) => ({
      ...withoutErrors(state),
      teamSettings: {},
      wantedAlerts: {},
    }),
  },
})

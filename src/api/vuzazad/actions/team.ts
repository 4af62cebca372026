/*
 * Loads and changes the settings of a league's teams, their alerts and their managers. The older
 * settings calls go through `withTeam`, which checks that the reply has the requested team, and
 * put the reply into the payload beside the team's ids. The V3 calls and those for managers use
 * `send` instead. Loads and edits of settings name the league work they do in `ofLeague`, as
 * `load` or `change`.
 */
import { PUSH_NOTIFICATION_APP_ID } from '@/domain/notifications'
import { getFirstGame } from '@/domain/replies/gamesEnvelope'
import { teamActions } from '@/store/actionTypes/team'
import { asyncAction } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import { valueAt } from '@/util/shapeRecord'
import type { OfTeam, ParamsOf } from '../services/endpoint'
import { Game } from '../services/Game'
import { League } from '../services/League'
import { Leagues } from '../services/Leagues'
import { send } from './operation'

export const purgeAll = () => ({ type: teamActions.PURGE_ALL })
export const purgeErrors = () => ({ type: teamActions.PURGE_ERRORS })

const teamOperation = (operation: OperationOf<typeof teamActions>) =>
  operationTypes(teamActions, operation)

/** Rejects if the reply lacks the requested team. */
const withTeam = async <Reply>({ leagueId, teamId }: OfTeam, request: Promise<Reply>) => {
  const reply = await request
  // For league 7 and team 1, the reply's first game must have `leagues`, `7`, `teams`, `1`. The
  // team only has to be there: its contents aren't checked, and the whole reply is returned.
  if (valueAt(getFirstGame(reply), 'leagues', leagueId, 'teams', teamId)) return reply
  throw new Error('response is missing team')
}

export const getLeagueTeamSettings = asyncAction({
  types: teamOperation('GET_LEAGUE_TEAM_SETTINGS'),
  call: (params: OfTeam, { userToken }) =>
    withTeam(params, League.teamSettings({ params, userToken })),
  // The ids go along so that a reducer knows which team of the reply was meant.
  toPayload: (teamSettingsResponse, params) => ({ ...params, teamSettingsResponse }),
  failure: 'silent',
  // The slice has space for one team per league.
  newestOf: ({ leagueId }) => leagueId,
  ofLeague: 'load',
})

export const editLeagueTeamSettings = asyncAction({
  types: teamOperation('EDIT_LEAGUE_TEAM_SETTINGS'),
  call: (params: ParamsOf<typeof League.teamEditSettings>, { userToken }) =>
    withTeam(params, League.teamEditSettings({ params, userToken })),
  // All params are spread into the payload, so besides the ids it has the settings that were sent.
  toPayload: (teamSettingsResponse, params) => ({ ...params, teamSettingsResponse }),
  ofLeague: 'change',
})

export const editLeagueTeamAlerts = asyncAction({
  types: teamOperation('EDIT_LEAGUE_TEAM_ALERTS'),
  call: (
    { leagueId, notificationIds, teamId }: OfTeam & { readonly notificationIds: readonly string[] },
    { userToken },
  ) => {
    // The app id is added here, so callers pass only the team and its notifications.
    // `notificationIds` must be the full list, because the save replaces the old one.
    const notificationAppId = PUSH_NOTIFICATION_APP_ID
    const params = { leagueId, notificationAppId, notificationIds, teamId }
    return withTeam(params, League.editLeagueTeamAlerts({ params, userToken }))
  },
  // Names the ids instead of spreading the params, which keeps the sent `notificationIds` out of
  // the payload.
  toPayload: (editTeamAlertsResponse, { leagueId, teamId }) => ({
    leagueId,
    teamId,
    editTeamAlertsResponse,
  }),
  failure: 'silent',
  ofLeague: 'change',
})

export const getTeamSettingsV3 = asyncAction<OfTeam, unknown>({
  types: teamOperation('GET_LEAGUE_TEAM_SETTINGS_V3'),
  call: send(Leagues.teamSettings, 'data'),
  failure: 'silent',
  // As with the older settings, loads for two teams of one league compete, and the newer one
  // counts.
  newestOf: ({ leagueId }) => leagueId,
  ofLeague: 'load',
})

export const editTeamSettingsV3 = asyncAction({
  types: teamOperation('EDIT_LEAGUE_TEAM_SETTINGS_V3'),
  call: send(Leagues.editTeamSettings, 'data'),
  failure: 'silent',
  ofLeague: 'change',
})

export const getTeamLogos = asyncAction({
  types: teamOperation('GET_TEAM_LOGOS'),
  withToken: false,
  call: () => Game.teamLogos(),
  // A reply without logos is a success with an empty list.
  toPayload: (reply) => ({ logos: valueAt(getFirstGame(reply), 'teamLogos') ?? [] }),
  failure: 'silent',
})

/**
 * With `rejectsWith: 'body'`, a caller has to handle the rejection, unlike with the silent actions
 * above.
 */
export const inviteTeamManager = asyncAction({
  types: teamOperation('INVITE_TEAM_MANAGER'),
  call: send(Leagues.inviteTeamManager),
  rejectsWith: 'body',
})

export const removeTeamManager = asyncAction({
  types: teamOperation('REMOVE_TEAM_MANAGER'),
  call: send(Leagues.removeTeamManager),
  rejectsWith: 'body',
  ofLeague: 'change',
})

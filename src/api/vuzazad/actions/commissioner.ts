import { QORAPIConfig } from '@/config/QORAPIConfig'
import { asyncAction } from '@/store/asyncAction'
import { recordAt, valueAt } from '@/util/shapeRecord'
import type { Fields, OfLeague, OfTeam } from '../services/endpoint'
import { League } from '../services/League'
import { Leagues } from '../services/Leagues'
import { User } from '../services/User'
import { getLeagueSettings, getLeagueStandings } from './league'
import { leagueOperation, send } from './operation'

// Changes to a league by its commissioner, and to the user's list of leagues.

export const editSettings = asyncAction({
  types: leagueOperation('EDIT_SETTINGS'),
  call: send(League.editSettings),
  toPayload: (editSettingsResponse) => ({ editSettingsResponse }),
  afterwards: ({ leagueId }: OfLeague & Fields, { dispatch }) =>
    dispatch(getLeagueStandings({ leagueId, shouldFetchSettings: false })),
  rejectsWith: 'body',
  ofLeague: 'change',
})

export const editPublishSettings = asyncAction({
  types: leagueOperation('EDIT_PUBLISH_SETTINGS'),
  call: async (params: OfLeague & Fields, { dispatch, userToken }) => {
    const reply = await League.editPublishSettings({ params, userToken })
    // The screen closes on success, and the one below needs the new settings.
    await dispatch(getLeagueSettings({ leagueId: params.leagueId, withAuthToken: true }))
    return reply
  },
  toPayload: (editPublishSettingsResponse) => ({ editPublishSettingsResponse }),
  ofLeague: 'change',
})

export const editSettingsV3 = asyncAction({
  types: leagueOperation('EDIT_SETTINGS_V3'),
  call: send(Leagues.editSettings),
  rejectsWith: 'body',
  ofLeague: 'change',
})

export const editScoringV3 = asyncAction({
  types: leagueOperation('EDIT_SCORING_V3'),
  call: send(Leagues.editScoring),
  rejectsWith: 'body',
  ofLeague: 'change',
})

export const editLeagueDivisions = asyncAction({
  types: leagueOperation('EDIT_DIVISIONS'),
  call: send(Leagues.editDivisions),
  rejectsWith: 'body',
  ofLeague: 'change',
})

export const deleteTeams = asyncAction({
  types: leagueOperation('DELETE_TEAMS'),
  call: send(Leagues.deleteTeams),
  rejectsWith: 'body',
  ofLeague: 'change',
})

export const deleteLeague = asyncAction({
  types: leagueOperation('DELETE_LEAGUE'),
  call: async (leagueId: string, { userToken }) => {
    const reply = await League.deleteLeague({ params: { leagueId }, userToken })
    const errors = valueAt(reply, 'errors')
    if (!Array.isArray(errors)) return reply
    // The server sends refusals with a successful status.
    throw new Error(String(valueAt(errors[0], 'message') || 'Error deleting league'))
  },
  toPayload: (reply, leagueId) => ({ ...recordAt(reply), leagueId }),
  failure: 'silent',
  rejectsWith: 'error',
})

/** `leaguesOrder` is a JSON list of {leagueId, order}; `order` starts at 1. */
export const editLeaguesOrder = asyncAction({
  types: leagueOperation('EDIT_LEAGUES_ORDER'),
  call: (leaguesOrder: string, { userToken }) =>
    User.editleaguesorder({ params: { leaguesOrder }, userToken }),
  toPayload: (leaguesResponse) => ({ leaguesResponse }),
})

/** Returns the password to the screen that shows it. The store doesn't keep it. */
export const getLeaguePassword = (leagueId: string) => async () => {
  const userToken = await QORAPIConfig.getAuthToken()
  return Leagues.leaguePassword({ params: { leagueId }, userToken })
}

/** Returns the team's open invitations for managers to the screen that shows them. */
export const getManagerInvitations = (params: OfTeam) => async () => {
  const userToken = await QORAPIConfig.getAuthToken()
  return Leagues.managerInvitations({ params, userToken })
}

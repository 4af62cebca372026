/*
 * Creates two leagues directly on the server side and lists a commissioner's requests against
 * them, each with a check on the live league object. One league takes the edits and the other
 * exists just to be deleted. A second user joins the first league while the list is built, so that
 * there is a manager to remove. Ids and scoring values are read at that moment, while the checks
 * read the league when they are called.
 */
import {
  deleteLeague,
  deleteTeams,
  editLeagueDivisions,
  editPublishSettings,
  editScoringV3,
  editSettings,
  editSettingsV3,
} from '@/api/vuzazad/actions/commissioner'
import { inviteTeamManager, removeTeamManager } from '@/api/vuzazad/actions/team'
import { openPlaces } from '../../../server/leagues/divisions'
import { NEWCOMER } from '../../../server/leagues/owners'
import { type Change, userId, type World } from './world'

/** A commissioner's changes to a league before its draft, when everything can be changed. */
export const leagueChanges = ({ leagues }: World): readonly Change[] => {
  const [league, deleted] = ['Practice Squad', 'Short Story'].map((name) =>
    leagues.createLeague({ name, password: 'open', userId }),
  )
  if (!deleted || !league) throw new Error('The leagues were not created')
  const { id: leagueId } = league
  leagues.joinLeague({ leagueId, password: 'open', userId: NEWCOMER.userId })
  // Looked up on each call: the request needs the team's id while the newcomer still manages it,
  // and the check expects no team once he is removed.
  const newcomersTeam = () => leagues.teamOf(leagueId, NEWCOMER.userId)
  // Places that nobody has taken count as teams here, too. The last two ids are deleted near the
  // end, and that check halves the number of removed ids, so 2 / 2 counts as one change.
  const teamIds = [...league.teams, ...openPlaces(league)].map(({ id }) => id)
  // For ids a, b, c and d, `last` is d and `others` is c, b, a. The two divisions thus cover every
  // place once.
  const [last = '', ...others] = teamIds.toReversed()
  // The whole scoring is sent with one value replaced: statistic 5 becomes 50 and the others keep
  // their points. The keys come out as strings, which serve as `statId`.
  const points = Object.entries({ ...league.scoring.values, 5: 50 })

  return [
    [
      'POST /v2/league/editsettings',
      editSettings({ leagueId, leagueName: 'Taxi Squad' }),
      () => league.name === 'Taxi Squad',
    ],
    [
      'POST /v2/league/editpublishsettings',
      editPublishSettings({ leagueId, publishNote: 'Come in!', publishType: 'open' }),
      () => league.settings.publishNote === 'Come in!',
    ],
    [
      'PATCH /v3/leagues/:leagueId/settings',
      editSettingsV3({ attributes: { tradeSettings: { tradeReviewType: 'league' } }, leagueId }),
      () => league.settings.tradeReviewType === 'league',
    ],
    [
      'PUT /v3/leagues/:leagueId/settings/scoring',
      editScoringV3({
        ...{ fractionalPts: true, leagueId, negativePts: true },
        stats: points.map(([statId, modifier]) => ({ modifier, statId })),
      }),
      () => league.scoring.values[5] === 50,
    ],
    [
      'PUT /v3/leagues/:leagueId/divisions',
      editLeagueDivisions({
        divisions: [
          { name: 'North', teamIds: [last] },
          { name: 'South', teamIds: others },
        ],
        leagueId,
      }),
      () => league.divisions.filter(({ name }) => name === 'South').length,
    ],
    [
      'POST /v3/leagues/:leagueId/teams/:teamId/invitemanager',
      inviteTeamManager({
        ...{ leagueId, managerType: 'manager', teamId: last },
        email: 'friend@league.test',
      }),
      () => leagues.invitations.of(leagueId).length,
    ],
    [
      'POST /v3/leagues/:leagueId/teams/:teamId/removemanager',
      removeTeamManager({
        ...{ leagueId, userId: NEWCOMER.userId },
        teamId: newcomersTeam()?.id ?? '',
      }),
      () => !newcomersTeam(),
    ],
    [
      'DELETE /v3/leagues/:leagueId/teams',
      deleteTeams({ leagueId, teamIds: teamIds.slice(-2) }),
      () => league.removedTeamIds.length / 2,
    ],
    ['GET /v2/league/deleteleague', deleteLeague(deleted.id), () => !leagues.all.includes(deleted)],
  ]
}

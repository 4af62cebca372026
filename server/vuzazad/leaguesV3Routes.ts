/*
 * Serves a league's points, projections, invitation link and password as resource documents. The
 * two points routes start from `leagueOfMember` and a week, and share `playerPoints` to build
 * their lists of players. The link and the password do their own checks of who is asking, and
 * refuse with a 403 error.
 */
import { RequestError } from '../http/RequestError'
import { invitationPath } from '../leagues/invitations'
import { weeksToCome } from '../leagues/outlook'
import { type GameCall, type GameRoute, leagueOf, weekOf } from './call'
import { related, resource } from './documents'
import { playersInLeague } from './playerRecords'
import { leagueOfMember } from './rights'
import { rounded } from './rounded'

/**
 * `pointsOf` gets the game's own player id, as does the resource id, but the `playerId` attribute
 * holds the `qorGlobalEntityId`. Players without that id are skipped, and `pointsOf` isn't called
 * for them.
 */
const playerPoints = (
  { season }: GameCall,
  type: string,
  playerIds: readonly string[],
  pointsOf: (playerId: string) => object & { readonly points: number },
) =>
  playerIds.flatMap((id) => {
    const playerId = season.player(id)?.qorGlobalEntityId
    return playerId ? [resource(type, `${type}-${id}`, { playerId, ...pointsOf(id) })] : []
  })

const points = (call: GameCall) => {
  const { leagues, season } = call
  const [league, week] = [leagueOfMember(call), weekOf(call)]
  // Only the team's total is rounded, and the week is part of the id, so the same team has a
  // different resource for each week.
  const data = league.teams.map(({ id }) =>
    resource(
      'league-team-week-points',
      `${league.id}-${id}-${week}`,
      { activePoints: rounded(leagues.points(league.id, id, week)), season: season.year, week },
      { relationships: { team: related('league-teams', id) } },
    ),
  )
  // Takes everybody with statistics in that week, whether or not a team in this league has them.
  const playing = [...season.weekStats(week).keys()]
  // Not rounded, so that the starters' sum equals the team's points.
  const included = playerPoints(call, 'player-week-points', playing, (playerId) => ({
    week,
    points: leagues.playerPoints(league.id, playerId, week),
  }))
  return { data, included }
}

const projectedPoints = (call: GameCall) => {
  const { fields, leagues, season } = call
  const [league, week] = [leagueOfMember(call), weekOf(call)]
  // Both intervals list the same players, those of the requested week, even though the rest of the
  // season is counted from the current week.
  const players = playersInLeague(call, league, week)
  const projected = (playerId: string, ofWeek: number) =>
    leagues.projectedPlayerPoints(league.id, playerId, ofWeek)

  if (fields.maybe('interval') === 'rest_of_season') {
    const weeks = [season.currentWeek(), league.calendar.endWeek] as const
    const type = 'player-rest-of-season-projected-points'
    const included = playerPoints(call, type, players, (playerId) => {
      const club = season.player(playerId)?.clubAbbreviation ?? ''
      // Adds up one projection for each week that `weeksToCome` gives for the player's club. With
      // projections of 10.5, 8 and 12.25 the result is 30.75, and without any weeks it's 0.
      const points = weeksToCome(season, club, weeks, season.now()).reduce(
        (sum, ofWeek) => sum + projected(playerId, ofWeek),
        0,
      )
      // The app shows these points as they are, so they're rounded here.
      return { points: rounded(points) }
    })
    return { data: [], included }
  }
  // Unlike the sums for the rest of the season, these points are sent unrounded.
  const type = 'player-week-projected-points'
  const included = playerPoints(call, type, players, (playerId) => ({
    week,
    points: projected(playerId, week),
  }))
  return { data: [], included }
}

/** Anybody with the link can join. Only members get it; in some leagues, only the commissioner. */
const invitation = (call: GameCall) => {
  const league = leagueOf(call)
  const { id, managerUserIds, settings } = league
  const { userId } = call.user()
  // Comes before the commissioner check, so somebody outside the league is told about membership
  // and not about the league's invitation setting.
  if (!call.leagues.teamOf(id, userId)) {
    throw new RequestError(403, 'notAMember', 'Only members can invite people to this league.')
  }
  // With `isMembersInvite` on, any member gets past this check. With it off, the user's id must be
  // among the league's managers.
  if (!settings.isMembersInvite && !managerUserIds.includes(userId)) {
    throw new RequestError(
      403,
      'notCommissioner',
      'Only the commissioner can invite people to this league.',
    )
  }
  const url = `${call.origin}${invitationPath(league)}`
  return { data: resource('league-join-urls', id, { url }) }
}

const password = (call: GameCall) => {
  const { id, managerUserIds, password: word } = leagueOf(call)
  if (managerUserIds.includes(call.user().userId)) {
    // A league without a password gives the commissioner an empty string, not an error.
    return { data: resource('league-passwords', id, { password: word ?? '' }) }
  }
  throw new RequestError(
    403,
    'notCommissioner',
    'Only the commissioner can see the league password.',
  )
}

export const LEAGUES_V3_ROUTES: readonly GameRoute[] = [
  ['GET', '/leagues/:leagueId/points', points],
  ['GET', '/leagues/:leagueId/projectedpoints', projectedPoints],
  ['GET', '/leagues/:leagueId/joinleagueurl', invitation],
  ['GET', '/leagues/:leagueId/password', password],
]

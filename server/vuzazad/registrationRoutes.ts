/*
 * Answers the app's requests for finding, creating, joining and renewing leagues. Each handler
 * reads its fields from the call, leaves the change and its rules to the league store, and replies
 * with the user's leagues when these may have changed, or with a bare status. Renewals and
 * reminders start from last season's leagues, which are held apart from the current ones. The
 * directory and its list of draft dates filter the same listed leagues with the same search, so a
 * date on offer leads to leagues that the directory can show.
 */
import { createFields } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Listed } from '../leagues/directory/directory'
import { draftTimes } from '../leagues/drafts/draftTimes'
import { dayOf, inNewYork } from '../leagues/newYorkTime'
import type { League } from '../leagues/types'
import type { GameCall, GameRoute } from './call'
import { echoOf, finds } from './directorySearch'
import { envelope } from './envelope'
import { userLeagues } from './userRoutes'

const LEAGUES_PER_PAGE = 20
const MOST_LEAGUES = 100

/** Last season's league, if the user had a team in it. */
const oldLeagueOf = ({ fields, lastSeason, user }: GameCall): League => {
  // An unknown league and one in which the user had no team get the same refusal. A renewed league
  // is deleted from this collection, so a second attempt ends here too, which is why the message
  // says that it is already active.
  const league = lastSeason.leagues.get(fields.text('leagueId'))
  const { userId } = user()
  if (league?.teams.some(({ ownerUserId }) => ownerUserId === userId)) return league
  throw new RequestError(404, 'leagueNotFound', 'This league is already active.')
}

/** Renews last season's league, with its commissioner as the first member. */
const activateLeague = (call: GameCall) => {
  const { userId } = call.user()
  const { id, imageUrl, name, ownerUserId, teams } = oldLeagueOf(call)
  if (ownerUserId !== userId) {
    throw new RequestError(
      403,
      'notCommissioner',
      'Only the commissioner can activate this league.',
    )
  }
  const old = teams.find((team) => team.ownerUserId === userId)
  // The new league has as many places as the old one had teams: ten teams give `maxTeams` 10. Only
  // the commissioner's team is carried over, by name.
  const league = call.leagues.createLeague({
    ...{ imageUrl, name, userId },
    isRenewed: true,
    maxTeams: teams.length,
    ...(old && { teamName: old.name }),
  })
  // The new league already contains its owner's team, so the old picture can be put on it
  // afterwards.
  const team = call.leagues.teamOf(league.id, userId)
  if (old && team) team.imageUrl = old.imageUrl
  // The old league goes only after the new one exists. If creating it throws, the old one is still
  // there to be renewed.
  call.lastSeason.leagues.delete(id)
  call.pastSeasons.continue(id, league.id)
  return userLeagues(call, { status: 'success', data: { leagueId: league.id } })
}

const remindCommissioner = (call: GameCall) => {
  const note = call.fields.maybe('reminderNote') ?? ''
  // `oldLeagueOf` runs before the push, so a user without a team in the old league is refused and
  // no reminder is stored.
  call.lastSeason.reminders.push({ league: oldLeagueOf(call), note, person: call.user() })
  return envelope(call.season, {}, { results: { status: 'success' } })
}

const createLeague = (call: GameCall) => {
  const { fields, leagues, user } = call
  const password = fields.maybe('leaguePassword')
  // A missing name is passed on as empty text for the store to judge, while an empty password is
  // left out altogether.
  const league = leagues.createLeague({
    userId: user().userId,
    name: fields.maybe('leagueName') ?? '',
    ...(password && { password }),
    wantsMail: fields.flag('emailEvents'),
  })
  return userLeagues(call, { status: 'success', data: { leagueId: league.id } })
}

const createAutopick = (call: GameCall) => {
  // The id returned here is also the id of the league in which the user later gets a team.
  const { id } = call.leagues.createAutopick(call.user().userId)
  return userLeagues(call, { status: 'success', data: { autopickId: id } })
}

const joinLeague = (call: GameCall) => {
  const { fields, leagues, user } = call
  // Password, invitation and team are all optional here; the store decides which of them the
  // league needs and throws the refusal.
  const { id } = leagues.joinLeague({
    leagueId: fields.text('leagueId'),
    userId: user().userId,
    inviteCode: fields.maybe('inviteCode'),
    password: fields.maybe('leaguePassword'),
    teamId: fields.maybe('teamId'),
    teamName: fields.maybe('teamName'),
    wantsMail: fields.flag('emailEvents'),
  })
  return userLeagues(call, { status: 'success', data: { leagueId: id } })
}

/** The commissioner answers later. */
const applyToLeague = (call: GameCall) => {
  const { fields, leagues, user } = call
  leagues.applyToLeague({
    leagueId: fields.text('leagueId'),
    userId: user().userId,
    note: fields.maybe('applyNote') ?? '',
  })
  return envelope(call.season, {}, { results: { status: 'success' } })
}

/**
 * Team counts are sent as text. A league without a draft time has null as its `draftDateTime`.
 */
const directoryRecord = ({ league, numTeams }: Listed) => ({
  leagueId: league.id,
  name: league.name,
  // The app finds the leagues of a day by the beginning of this text.
  draftDateTime: league.draftAt && inNewYork(league.draftAt),
  draftFormat: league.settings.draftFormat,
  draftType: league.settings.draftType,
  maxTeams: String(league.maxTeams),
  numTeams: String(numTeams),
  note: league.settings.publishNote,
  positions: league.slots,
  scoring: league.scoring.values,
})

const directory = ({ fields, leagues, season }: GameCall) => {
  const count = fields.integer('count', LEAGUES_PER_PAGE, [1, MOST_LEAGUES])
  const offset = fields.integer('offset', 0, [0, Infinity])
  const all = leagues.listed().filter(finds(fields))
  // The search is applied before the page is cut, so the total counts all matches. With 230
  // matches, offset 200 and count 100, the page has 30 leagues and the total is 230. An offset
  // past the end gives an empty page.
  const page = all.slice(offset, offset + count)
  // Objects with numeric keys lose their insertion order, so the order of the page is kept in
  // `publishedLeagueIds`.
  return envelope(season, {
    publishedLeagues: Object.fromEntries(page.map((one) => [one.league.id, directoryRecord(one)])),
    searchResults: {
      registrationLeagueDirectory: {
        publishedLeagueIds: page.map(({ league }) => league.id),
        params: { ...echoOf(fields), count, offset },
        totalPublishLeagueCount: all.length,
      },
    },
  })
}

const draftDates = ({ fields, leagues, season }: GameCall) => {
  // Renames the request's fields to those of the directory, so that `finds` can serve both.
  const wanted = createFields({
    leagueType: fields.maybe('leagueType'),
    filterDraftFormat: fields.maybe('draftFormat'),
  })
  // Leagues without a draft time add nothing to the list. The set then removes days that several
  // leagues share.
  const dates = leagues
    .listed()
    .filter(finds(wanted))
    .flatMap(({ league }) => (league.draftAt ? dayOf(league.draftAt) : []))
  return envelope(season, { publishedLeaguesDraftDates: [...new Set(dates)].sort() })
}

export const REGISTRATION_ROUTES: readonly GameRoute[] = [
  ['POST', '/registration/activateleague', activateLeague],
  ['POST', '/registration/reminderactivateleague', remindCommissioner],
  ['GET', '/registration/createleague', createLeague],
  ['POST', '/registration/joinleague', joinLeague],
  ['POST', '/registration/applyjoinleague', applyToLeague],
  ['POST', '/registration/createautopick', createAutopick],
  [
    'GET',
    '/registration/drafttimes',
    ({ season }) => envelope(season, { draftTimes: draftTimes(season.now()) }),
  ],
  ['GET', '/registration/leaguedirectory', directory],
  ['GET', '/registration/leaguedirectorydraftdates', draftDates],
]

import { RequestError } from '../http/RequestError'
import { draftTimes } from '../leagues/draftTimes'
import { isListed } from '../leagues/publishing'
import type { League } from '../leagues/types'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { userLeagues } from './userRoutes'

const LEAGUES_PER_PAGE = 20
const MOST_LEAGUES = 100

/** Last season's league, asked for by somebody who had a team in it. */
const oldLeagueOf = ({ fields, lastSeason, user }: GameCall): League => {
  const league = lastSeason.leagues.get(fields.text('leagueId'))
  const { userId } = user()
  if (league?.teams.some(({ ownerUserId }) => ownerUserId === userId)) return league
  throw new RequestError(404, 'leagueNotFound', 'This league does not wait to be activated.')
}

/** Brings last season's league back, with its commissioner as the first to join. */
const activateLeague = (call: GameCall) => {
  const { userId } = call.user()
  const { id, name, ownerUserId, teams } = oldLeagueOf(call)
  if (ownerUserId !== userId) {
    throw new RequestError(403, 'notCommissioner', 'Only its commissioner can activate a league.')
  }
  const teamName = teams.find((team) => team.ownerUserId === userId)?.name
  const league = call.leagues.createLeague({
    userId,
    name,
    maxTeams: teams.length,
    ...(teamName && { teamName }),
  })
  call.lastSeason.leagues.delete(id)
  call.pastSeasons.continue(id, league.id)
  return userLeagues(call, { status: 'success', data: { leagueId: league.id } })
}

const remindCommissioner = (call: GameCall) => {
  oldLeagueOf(call)
  return envelope(call.season, {}, { results: { status: 'success' } })
}

const createLeague = (call: GameCall) => {
  const { fields, leagues, user } = call
  const password = fields.maybe('leaguePassword')
  const league = leagues.createLeague({
    userId: user().userId,
    name: fields.maybe('leagueName') ?? '',
    ...(password && { password }),
  })
  return userLeagues(call, { status: 'success', data: { leagueId: league.id } })
}

const joinLeague = (call: GameCall) => {
  const { fields, leagues, user } = call
  const [password, teamName] = [fields.maybe('leaguePassword'), fields.maybe('teamName')]
  const { id } = leagues.joinLeague({
    leagueId: fields.text('leagueId'),
    userId: user().userId,
    ...(password && { password }),
    ...(teamName && { teamName }),
  })
  return userLeagues(call, { status: 'success', data: { leagueId: id } })
}

const openLeagues = ({ fields, leagues }: GameCall): League[] => {
  const type = fields.maybe('leagueType') ?? 'public'
  const listing = fields.maybe('publishType')
  const wanted = (fields.maybe('searchQuery') ?? '').toLowerCase()
  return leagues.all.filter(
    (league) =>
      league.type === type &&
      isListed(league) &&
      (type === 'public' || !listing || league.settings.publishType === listing) &&
      !league.isDrafted &&
      league.teams.length < league.maxTeams &&
      league.name.toLowerCase().includes(wanted),
  )
}

const draftTimeOf = ({ draftAt }: League) => (draftAt ? new Date(draftAt).toISOString() : null)

const directoryRecord = (league: League) => ({
  leagueId: league.id,
  name: league.name,
  draftDateTime: draftTimeOf(league),
  draftFormat: league.settings.draftFormat,
  draftType: league.settings.draftType,
  maxTeams: String(league.maxTeams),
  numTeams: String(league.teams.length),
  note: league.settings.publishNote,
})

const SEARCH_FIELDS = [
  'leagueType',
  'publishType',
  'searchQuery',
  'filterDraftDate',
  'filterDraftFormat',
  'filterDraftType',
  'filterWinnersLeague',
] as const

const directory = (call: GameCall) => {
  const { fields, season } = call
  const count = fields.integer('count', LEAGUES_PER_PAGE, [1, MOST_LEAGUES])
  const offset = fields.integer('offset', 0, [0, Infinity])
  const all = openLeagues(call)
  const page = all.slice(offset, offset + count)
  const asked = SEARCH_FIELDS.map((name) => [name, fields.maybe(name) ?? ''])
  return envelope(season, {
    publishedLeagues: Object.fromEntries(page.map((one) => [one.id, directoryRecord(one)])),
    searchResults: {
      registrationLeagueDirectory: {
        publishedLeagueIds: page.map(({ id }) => id),
        params: { ...Object.fromEntries(asked), count, offset },
        totalPublishLeagueCount: all.length,
      },
    },
  })
}

const draftDates = (call: GameCall) => {
  const dates = openLeagues(call).flatMap((league) => draftTimeOf(league)?.slice(0, 10) ?? [])
  return envelope(call.season, { publishedLeaguesDraftDates: [...new Set(dates)].sort() })
}

export const REGISTRATION_ROUTES: readonly GameRoute[] = [
  ['POST', '/registration/activateleague', activateLeague],
  ['POST', '/registration/reminderactivateleague', remindCommissioner],
  ['GET', '/registration/createleague', createLeague],
  ['POST', '/registration/joinleague', joinLeague],
  [
    'GET',
    '/registration/drafttimes',
    ({ season }) => envelope(season, { draftTimes: draftTimes(season.now()) }),
  ],
  ['GET', '/registration/leaguedirectory', directory],
  ['GET', '/registration/leaguedirectorydraftdates', draftDates],
]

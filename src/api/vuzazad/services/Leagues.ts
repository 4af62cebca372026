import { endpoints, joined, type Maybe, type OfLeague, type OfTeam } from './endpoint'

const { get, patch, post, put, remove } = endpoints('v3')

const resources = (type: string, ids: readonly string[]) => ids.map((id) => ({ type, id }))

interface Division {
  readonly name: string
  readonly teamIds: readonly string[]
}

interface Scoring {
  readonly fractionalPts: boolean
  readonly negativePts: boolean
  readonly stats: readonly { readonly statId: string; readonly modifier: number }[]
}

interface ManagerInvitation extends OfTeam {
  readonly email: string
  readonly managerType: string
}

type PlayerSearch = OfLeague &
  Maybe<{
    readonly count: number
    readonly include: readonly string[]
    readonly page: number
    readonly pageToken: string
    readonly playerIds: readonly string[]
    readonly playerStatus: string
    readonly position: string
    readonly positionCategory: string
    readonly sort: string
    readonly teamId: string
  }>

type Points = OfLeague & Maybe<{ interval: string; season: string; week: number | string }>

/** Parameters of Claimix, the waiver tool. */
type Claimix = OfTeam &
  Maybe<{
    readonly cacheBuster: number
    readonly interval: string
    readonly playerStatus: string
    readonly positionId: string
    readonly sort: string
    readonly week: number | string
  }>

const claimixFilters = ({ interval, playerStatus, week }: Claimix) => ({
  'filter[playerStatus]': playerStatus,
  'filter[interval]': interval,
  'filter[week]': week,
})

export const Leagues = {
  draftConnection: get<OfLeague>('leagues/{leagueId}/draftconnection'),
  editDivisions: put<OfLeague & { readonly divisions: readonly Division[] }>(
    'leagues/{leagueId}/divisions',
    {
      body: ({ divisions }) => ({
        data: divisions.map(({ name, teamIds }) => ({
          type: 'league-divisions',
          attributes: { name },
          relationships: { teams: { data: resources('league-teams', teamIds) } },
        })),
      }),
    },
  ),
  editScoring: put<OfLeague & Scoring>('leagues/{leagueId}/settings/scoring', {
    body: ({ fractionalPts, negativePts, stats }) => ({
      data: { fractionalPts, negativePts, stats },
    }),
  }),
  editSettings: patch<OfLeague & { readonly attributes: object }>('leagues/{leagueId}/settings', {
    body: ({ attributes, leagueId }) => ({
      data: { type: 'league-settings', id: leagueId, attributes },
    }),
  }),
  editTeamAutoSwapPlayers: put<OfTeam & { readonly playerIds: readonly string[] }>(
    'leagues/{leagueId}/teams/{teamId}/autoswapplayers',
    { body: ({ playerIds }) => ({ data: resources('players', playerIds) }) },
  ),
  editTeamSettings: patch<OfTeam & { readonly attributes: object }>(
    'leagues/{leagueId}/teams/{teamId}/settings',
    { body: ({ attributes }) => ({ data: { type: 'league-team-settings', attributes } }) },
  ),
  inviteTeamManager: post<ManagerInvitation>('leagues/{leagueId}/teams/{teamId}/invitemanager', {
    body: ({ email, managerType }) => ({
      data: { type: 'league-team-invite-manager', attributes: { email, managerType } },
    }),
  }),
  managerInvitations: get<OfTeam>('leagues/{leagueId}/teams/{teamId}/invitemanager'),
  removeTeamManager: post<OfTeam & { readonly userId: string }>(
    'leagues/{leagueId}/teams/{teamId}/removemanager',
  ),
  joinLeagueUrl: get<OfLeague>('leagues/{leagueId}/joinleagueurl'),
  leaguePassword: get<OfLeague>('leagues/{leagueId}/password'),
  matchups: get<OfLeague & Maybe<{ week: number | string }>>('leagues/{leagueId}/matchups'),
  players: get<PlayerSearch>('leagues/{leagueId}/players', {
    query: ({ count, include, page, pageToken, playerIds, sort, ...filters }) => ({
      'filter[playerIds]': joined(playerIds) || undefined,
      'filter[playerStatus]': filters.playerStatus,
      'filter[position]': filters.position,
      'filter[positionCategory]': filters.positionCategory,
      'filter[teamId]': filters.teamId,
      include: joined(include) || undefined,
      'page[number]': page,
      'page[size]': count,
      pageToken,
      sort,
    }),
  }),
  playerPoints: get<Points>('leagues/{leagueId}/points'),
  playerProjectedPoints: get<Points>('leagues/{leagueId}/projectedpoints'),
  deleteTeams: remove<OfLeague & { readonly teamIds: readonly string[] }>(
    'leagues/{leagueId}/teams',
    { body: ({ teamIds }) => ({ data: resources('league-teams', teamIds) }) },
  ),
  rosters: get<OfLeague & Maybe<{ include: string; week: number | string }>>(
    'leagues/{leagueId}/rosters',
    { query: ({ include, week }) => ({ include, 'filter[week]': week }) },
  ),
  settings: get<OfLeague>('leagues/{leagueId}/settings'),
  teams: get<OfLeague>('leagues/{leagueId}/teams'),
  teamAutoSwapPlayers: get<OfTeam>('leagues/{leagueId}/teams/{teamId}/autoswapplayers'),
  teamSettings: get<OfTeam>('leagues/{leagueId}/teams/{teamId}/settings'),
  teamDraftExtraPlayerStats: get<OfTeam>('leagues/{leagueId}/teams/{teamId}/draftextraplayerstats'),
  teamTradeCoach: get<OfTeam>('leagues/{leagueId}/teams/{teamId}/tradecoach'),
  teamClaimixLineup: get<Claimix>('leagues/{leagueId}/teams/{teamId}/claimixlineup', {
    query: claimixFilters,
  }),
  teamClaimixPlayers: get<Claimix>('leagues/{leagueId}/teams/{teamId}/claimixplayers', {
    query: (params) => ({
      ...claimixFilters(params),
      'filter[positionId]': params.positionId,
      sort: params.sort,
    }),
  }),
  teamClaimixPlayersPerPosition: get<Claimix>(
    'leagues/{leagueId}/teams/{teamId}/claimixplayersperposition',
    {
      query: (params) => ({
        ...claimixFilters(params),
        cacheBuster: params.cacheBuster,
        sort: params.sort,
      }),
    },
  ),
}

import { multipartForm, type PickedFile } from '@/platform/network/multipartForm'
import { doesExist } from '@/util/values'
import { endpoints, type Fields, joined, type Maybe, type OfLeague, type OfTeam } from './endpoint'

const { change, get, getOpen, post, tell } = endpoints('v2')

type Ids = readonly (string | number)[]
type Week = number | string

interface OfTrade extends OfLeague {
  readonly tradeId: string
}

interface OfTeamTrade extends OfTeam, OfTrade {}

interface OfWaiver extends OfTeam {
  readonly waiverRequestId: string
}

type Page = Maybe<{ count: number; offset: number }>
type Bustable = Maybe<{ cacheBuster: number }>

interface PlayerDetails extends OfLeague {
  readonly includeAdvanced: boolean
  readonly includePreviousSeason: boolean
  readonly playerId: string
  readonly season?: string | undefined
  readonly week?: Week | undefined
}

type PlayerSearch = OfLeague &
  Page &
  Bustable &
  Maybe<{
    playerStatus: string
    position: string
    query: string
    resetCache: boolean
    /** The statistic and week to sort by. */
    sort: object
    sortOrder: string
    /** Statistics to include for each player. */
    stats: readonly object[]
  }>

type TopPlayers = Maybe<{
  count: number
  leagueId: string
  position: string
  season: string
  statId: string
  statsType: string
  week: Week
}>

type TeamChanges = OfTeam &
  Maybe<{ logoImage: PickedFile; teamLogoId: string; teamName: string; userDisplayName: string }>

type PlayerMove = OfTeam &
  Maybe<{
    addPlayerId: string
    dropPlayerId: string
    dropPlayerIds: Ids
    returnWeek: Week
    waiverBid: string
    waiverRequest: boolean
  }>

interface TradeProposal extends OfLeague {
  readonly tradeeDraftPicks: Ids
  readonly tradeePlayerIds: Ids
  readonly tradeeTeamId: string
  readonly traderComments?: string | undefined
  readonly traderDraftPicks: Ids
  readonly traderDropPlayerIds?: Ids | undefined
  readonly traderPlayerIds: Ids
  readonly traderTeamId: string
}

const jsonText = (value: object | null | undefined) => (value ? JSON.stringify(value) : undefined)

const topPlayersQuery = ({ season, statId, statsType, week, ...others }: TopPlayers) => {
  const isOfStats = [season, statsType, week].some(doesExist)
  const stats = Object.entries({ season, week, type: statsType, statId }).filter(([, value]) =>
    doesExist(value),
  )
  return { ...others, stats: isOfStats ? jsonText(Object.fromEntries(stats)) : undefined }
}

const imageForm = ({ type, ...file }: PickedFile) =>
  multipartForm({ logoImage: { ...file, type: type === 'jpeg' ? 'image/jpeg' : type } })

export const League = {
  acceptedTrades: get<OfLeague>('league/acceptedtrades'),
  almanac: getOpen<OfLeague>('league/almanac'),
  approveTrade: post<OfTrade>('league/approvetrade'),
  deleteLeague: change<OfLeague>('league/deleteleague'),
  draftInfo: get<OfLeague>('league/draftinfo'),
  draftPicks: get<OfLeague>('league/draftpicks'),
  editLeagueTeamAlerts: change<OfTeam & { notificationAppId: string; notificationIds: Ids }>(
    'league/team/editalerts',
    { query: (params) => ({ ...params, notificationIds: joined(params.notificationIds) }) },
  ),
  editPublishSettings: post<OfLeague & Fields>('league/editpublishsettings'),
  editSettings: post<OfLeague & Fields>('league/editsettings'),
  feed: get<OfLeague & Page & Maybe<{ feedType: string }>>('league/feed'),
  feedItemComments: get<Fields>('league/feeditemcomments'),
  matchups: get<OfLeague & Maybe<{ forcePlayoffs: 1; includeRosters: 1; week: Week }>>(
    'league/matchups',
  ),
  messages: get<OfLeague & { messageId: string; includeResponses: 1 }>('league/messages'),
  messageComments: get<OfLeague & Page & { parentMessageId: string; sort: 1 }>(
    'league/messagecomments',
  ),
  players: get<PlayerSearch>('league/players', {
    query: ({ sort, stats, ...others }) => ({
      ...others,
      sort: jsonText(sort),
      stats: jsonText(stats),
    }),
  }),
  playerDetails: getOpen<PlayerDetails>('league/playerdetails'),
  postMessage: tell<
    OfLeague & { messageBody: string } & Maybe<{
        parentFeedItemId: string
        parentMessageId: string
      }>
  >('league/postmessage'),
  settings: get<OfLeague & Bustable>('league/settings'),
  standings: get<OfLeague & Bustable & Maybe<{ gameId: string }>>('league/standings'),
  teamAcceptTrade: post<OfTeamTrade & Maybe<{ tradeeDropPlayerIds: Ids }>>(
    'league/team/accepttrade',
    { query: (params) => ({ ...params, tradeeDropPlayerIds: joined(params.tradeeDropPlayerIds) }) },
  ),
  teamAddPlayer: post<PlayerMove>('league/team/addplayer'),
  teamCancelTrade: post<OfTeamTrade>('league/team/canceltrade'),
  teamDeleteWaiverRequest: change<OfWaiver>('league/team/deletewaiverrequest'),
  teamDropPlayer: post<PlayerMove>('league/team/dropplayer'),
  teamEditRoster: post<OfTeam & { week: string } & Readonly<Record<string, string>>>(
    'league/team/editroster',
  ),
  teamEditSettings: post<TeamChanges>('league/team/editsettings', {
    query: ({ logoImage, ...others }) => ({
      ...others,
      ...(logoImage && { teamLogoId: 'custom' }),
    }),
    body: ({ logoImage }) => (logoImage ? imageForm(logoImage) : undefined),
  }),
  teamEditWaiverRequestBudget: change<OfWaiver & { waiverBudget: string }>(
    'league/team/editwaiverrequestbudget',
  ),
  teamGameCenter: get<OfTeam & { stats: string; week: string }>('league/team/gamecenter'),
  teamMatchupRecap: get<OfTeam & { week: Week }>('league/team/matchuprecap'),
  teamOptimizeLineup: post<OfTeam & { week: string }>('league/team/optimizelineup'),
  teamProposeTrade: post<TradeProposal>('league/team/proposetrade', {
    query: (params) => ({
      ...params,
      tradeeDraftPicks: joined(params.tradeeDraftPicks),
      tradeePlayerIds: joined(params.tradeePlayerIds),
      traderDraftPicks: joined(params.traderDraftPicks),
      traderDropPlayerIds: joined(params.traderDropPlayerIds),
      traderPlayerIds: joined(params.traderPlayerIds),
    }),
  }),
  teamProposedTrades: get<OfTeam>('league/team/proposedtrades'),
  teamRejectTrade: post<OfTeamTrade>('league/team/rejecttrade'),
  teamReorderWaiverRequests: change<OfTeam & { waiverRequestIds: string }>(
    'league/team/reorderwaiverrequests',
  ),
  teams: get<OfLeague>('league/teams'),
  teamSettings: get<OfTeam>('league/team/settings'),
  teamWaiverRequests: get<
    OfTeam & Bustable & Maybe<{ bustCache: boolean; status: 'pending' | 'completed' }>
  >('league/team/waiverrequests'),
  teamWatchlist: get<OfTeam & Maybe<{ idOnly: boolean }>>('league/team/watchlist'),
  teamEditWatchlist: change<OfTeam & Maybe<{ addPlayerId: string; dropPlayerId: string }>>(
    'league/team/editwatchlist',
  ),
  teamVoteAgainstTrade: post<OfTeamTrade>('league/team/voteagainsttrade'),
  topFreeAgents: get<OfLeague & { week: Week }>('league/topfreeagents'),
  topPlayers: get<TopPlayers>('league/topplayers', { query: topPlayersQuery }),
  vetoTrade: post<OfTrade>('league/vetotrade'),
}

/*
 * Turns feed items into the plain props that cards display. getFeedSources gathers what is needed
 * from the store into one object, and the shaping functions take it along with an item. They look
 * up users, teams and players by id, and what can't be found mostly becomes an empty string or
 * undefined, so a card can be shaped from partial data. Trades and waiver runs involve several
 * teams or claims, so their headers are shaped apart from their sections and players.
 */
import type { FeedCardPlayer } from '@/components/feedCards/types'
import { QOR_ADMIN_USER } from '@/domain/feed/feedTypes'
import { getFeedLeague } from '@/domain/feed/selectors'
import type { FeedItem } from '@/domain/feed/types'
import { getCurrentSeason, hidesPlayerRank } from '@/domain/game/selectors'
import { getLeagueTeamImageUrl } from '@/domain/league/names'
import { getLeague, getTeam, getTeamByUserId, getUser } from '@/domain/league/selectors'
import type { VuzazadTeam } from '@/domain/league/types'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { isTablet } from '@/platform/system/device'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'
import type { DisplayedItem } from './feedItems'

/** The data that cards need. */
export interface FeedSources {
  /**
   * May be undefined, so it is read with optional chaining throughout.
   */
  readonly feed: ReturnType<typeof getFeedLeague>
  readonly hidePlayerRank: boolean
  readonly league: ReturnType<typeof getLeague>
  readonly players: RootState['feedState']['players']
  /**
   * Picks the rank out of the ranks that a player has by season.
   */
  readonly season: string
  readonly users: RootState['leagueState']['users']
}

/**
 * The memo wraps a function that returns its argument, so what it keeps is the sources object
 * itself. The discussion screen compares sources by identity, and a new object for each call would
 * defeat that.
 */
const hold = memoize((sources: FeedSources) => sources)

/** Returns the same object until something in it changes. */
export const getFeedSources = ({ feedState, gameState, leagueState, selectedState }: RootState) => {
  // The sources follow the selected league, so they change when the user selects another one.
  const leagueId = getSelectedLeagueId(selectedState)
  return hold({
    feed: getFeedLeague({ feedState, leagueId }),
    hidePlayerRank: hidesPlayerRank(gameState),
    league: getLeague({ leagueId, leagueState }),
    players: feedState.players,
    season: getCurrentSeason(gameState),
    users: leagueState.users,
  })
}

/**
 * The name comes from the user, and the picture and team name from the team. Each is looked up on
 * its own, so a user without a team still has a name.
 */
const managerOf = (
  { users }: FeedSources,
  userId: string | null | undefined,
  team: VuzazadTeam | undefined,
) => ({
  managerImageUrl: team?.imageUrl ?? '',
  managerName: getUser({ userId, users })?.name ?? '',
  teamName: team?.name ?? '',
})

/**
 * For events that say who acted but not for which team.
 */
const managerWithOwnTeam = (sources: FeedSources, userId: string | undefined) =>
  managerOf(sources, userId, getTeamByUserId(sources.league, userId))

/**
 * The poster's team is taken from the item's own team id, not looked up through the user.
 */
export const shapeDiscussionCard = (item: FeedItem, sources: FeedSources) => {
  const { feed, league } = sources
  const { body = '', teamId, userId } = item.data
  const poster = managerOf(sources, userId, getTeam({ league, teamId }))
  // The last id is the latest reply. Its comment may be missing from the feed; the quote is then
  // empty, while the response count still shows the item's total.
  const latest = feed?.comments?.[item.commentIds.at(-1) ?? '']
  const respondent = managerOf(sources, latest?.userId, getTeam({ league, teamId: latest?.teamId }))
  return {
    ...poster,
    discussionTopic: body,
    reply: latest?.body ?? '',
    respondentImageUrl: respondent.managerImageUrl,
    respondentName: respondent.managerName,
    respondentTeamName: respondent.teamName,
    respondentTimestamp: latest?.createdTimestamp,
    responseCount: item.totalCommentCount,
    timestamp: item.createdTimestamp,
  }
}

type PlayerRow = Pick<FeedCardPlayer, 'playerId' | 'type'>

/**
 * Gives a row even for an unknown player: the id and the type are kept, and the rest is empty or
 * undefined. Club and position are shown together or not at all, as in "MRB - QB".
 */
export const getPlayer = ({ playerId, type }: PlayerRow, sources: FeedSources): FeedCardPlayer => {
  const { feed, players, season } = sources
  const player = players?.[playerId]
  const { position, qorTeamAbbr } = player ?? {}
  return {
    imageUrl: player?.imageUrl ?? '',
    name: player?.name ?? '',
    playerId,
    qorGlobalEntityId: player?.qorGlobalEntityId ?? '',
    rank: feed?.playerRanks?.[playerId]?.ranks.season[season]?.rank ?? undefined,
    status: player?.injuryGameStatus ?? undefined,
    teamAndPosition: qorTeamAbbr && position ? `${qorTeamAbbr} - ${position}` : '',
    type,
  }
}

/**
 * Maps the type of a transaction to its moves, in the order in which they are shown. A move also
 * forms the name of the field with the player: "add" reads addPlayerId. A type that isn't listed
 * here gives no players.
 */
const MOVES: Readonly<Record<string, readonly ('add' | 'drop')[]>> = {
  add: ['add'],
  drop: ['drop'],
  add_drop: ['add', 'drop'],
}

/** The added player and the dropped one. */
const movedPlayers = ({ data }: FeedItem, sources: FeedSources) =>
  (MOVES[data.type ?? ''] ?? []).map((type) =>
    getPlayer({ playerId: data[`${type}PlayerId`] ?? '', type }, sources),
  )

export const shapePlayerFlowCard = (item: FeedItem, sources: FeedSources) => ({
  ...managerWithOwnTeam(sources, item.data.userId),
  managerAction: item.data.type ?? '',
  players: movedPlayers(item, sources),
  timestamp: item.createdTimestamp,
})

const changeText = ({ description = '', fromValue, toValue }: FeedItem['data']) => {
  // Without a description or without values there is no change to spell out, so the description
  // stands as it is. "Roster Size" with 15 and 16 becomes "Changed Roster Size from 15 to 16".
  if (!description || !(fromValue || toValue)) return description
  const from = fromValue ? `from ${fromValue}` : ''
  const to = toValue ? `to ${toValue}` : ''
  return `Changed ${description} ${from} ${to}`
}

/** Changes by an administrator or an unknown user are shown as the game's own. */
export const shapeLeagueManagerCard = (item: FeedItem, sources: FeedSources) => {
  const { fromValue, toValue, userId, userType } = item.data
  // A missing user type counts as a manager too.
  const isManager = userType !== 'admin'
  // An administrator may also have a team in the league, so both the team and the user id are
  // withheld, or the card would show that person's own name.
  const team = isManager ? getTeamByUserId(sources.league, userId) : undefined
  const { managerName, teamName } = managerOf(sources, isManager ? userId : undefined, team)
  // An administrator's item with a value is a changed setting, and only one without values is an
  // announcement.
  const isNews = !(isManager || fromValue || toValue)
  return {
    headerText: isNews ? 'League News' : undefined,
    imageUrl: getLeagueTeamImageUrl(team) || QOR_ADMIN_USER.imageUrl(isTablet()),
    managerName: managerName || QOR_ADMIN_USER.managerName,
    teamName: teamName || QOR_ADMIN_USER.teamName,
    timestamp: item.createdTimestamp,
    transactionText: changeText(item.data),
  }
}

/**
 * Every type but a veto counts as processed.
 */
export const shapeTradeCard = (item: FeedItem) => ({
  headerText: item.data.type === 'trade_veto' ? 'Trade Vetoed' : 'Trade Processed',
  timestamp: item.createdTimestamp,
})

/** First what each side receives, then the players that it drops and the picks that it gives. */
const TRADE_SECTIONS = [
  {
    team: 'tradeeTeamId',
    managerAction: 'trade',
    players: 'traderPlayerIds',
    draftPicks: 'traderDraftPicks',
    otherPlayers: 'tradeePlayerIds',
  },
  {
    team: 'traderTeamId',
    managerAction: 'trade',
    players: 'tradeePlayerIds',
    draftPicks: 'tradeeDraftPicks',
    otherPlayers: 'tradeePlayerIds',
  },
  {
    team: 'tradeeTeamId',
    managerAction: 'trade_with_drop',
    players: 'tradeeDropPlayer',
    draftPicks: 'tradeeDraftPicks',
    otherPlayers: 'tradeeDropPlayer',
  },
  {
    team: 'traderTeamId',
    managerAction: 'trade_with_drop',
    players: 'traderDropPlayer',
    draftPicks: 'traderDraftPicks',
    otherPlayers: 'traderDropPlayer',
  },
] as const

/**
 * One section of a trade card: a team, with what it receives or drops.
 */
interface TeamInTrade {
  readonly draftPickDetails: FeedItem['data']['traderDraftPicks']
  /** The players in the carousel that a tap on a player opens. */
  readonly eventPlayerIds: readonly string[]
  /**
   * Also becomes the type of each player in the section.
   */
  readonly managerAction: string
  readonly playerIds: readonly string[]
  readonly teamId: string
}

/**
 * A trade names teams and not users, so the manager is found through the team, the other way round
 * from managerWithOwnTeam.
 */
export const shapeTradeTeamTransaction = (
  { draftPickDetails = [], eventPlayerIds, managerAction, playerIds, teamId }: TeamInTrade,
  sources: FeedSources,
) => {
  const { league } = sources
  const team = getTeam({ league, teamId })
  return {
    ...managerOf(sources, team?.managerUserId, team),
    draftPicks: draftPickDetails.map((pick) => ({
      headerText: `${pick.season} Draft Pick: Round ${pick.round}`,
      id: pick.id,
      teamName: getTeam({ league, teamId: pick.teamId })?.name ?? '',
    })),
    eventPlayers: eventPlayerIds.map((playerId) => getPlayer({ playerId, type: 'trade' }, sources)),
    managerAction,
    players: playerIds.map((playerId) => getPlayer({ playerId, type: managerAction }, sources)),
  }
}

/**
 * Goes through the table in order and reads the fields that each row names. If team 1 as the
 * trader gives player 5 for player 6 of team 2, the first section is team 2 with player 5, and the
 * second is team 1 with player 6.
 */
export const shapeTradeSections = ({ data }: FeedItem, sources: FeedSources) =>
  TRADE_SECTIONS.flatMap(({ draftPicks, managerAction, otherPlayers, players, team }) => {
    const playerIds = data[players]
    const teamId = data[team]
    // A trade section stays even if its list of players is empty, since a side may receive picks
    // alone. A drop section without players has nothing to show and is left out.
    if (!teamId || !playerIds || (managerAction !== 'trade' && !playerIds.length)) return []
    // The trader's players come first in each section, so a drop of player 8 after a trade of
    // player 5 gives 5, 8.
    const eventPlayerIds = [...(data.traderPlayerIds ?? []), ...(data[otherPlayers] ?? [])]
    const draftPickDetails = data[draftPicks]
    const side = { draftPickDetails, eventPlayerIds, managerAction, playerIds, teamId }
    // A team can have both a trade and a drop section, so the team alone wouldn't tell sections
    // apart. Action and team field together are unique within the table.
    return [{ place: `${managerAction} ${team}`, ...shapeTradeTeamTransaction(side, sources) }]
  })

export const shapeWaiverCard = (item: DisplayedItem) => {
  // An item without claims counts as 0 and gets an empty header, not "0 Waiver Claims".
  const count = item.waiverItems?.length ?? 0
  return {
    headerText: count ? `${count} Waiver Claim${count > 1 ? 's' : ''} Processed` : '',
    timestamp: item.createdTimestamp,
  }
}

/** One claim of a waiver run. */
export const shapeTeamTransaction = (item: FeedItem, sources: FeedSources) => ({
  ...managerWithOwnTeam(sources, item.data.userId),
  managerAction: 'waiver',
  players: movedPlayers(item, sources),
  waiverBudget: item.data.waiverBudget,
})

/** All players that a waiver run moved. */
export const shapeWaiverPlayers = ({ waiverItems = [] }: DisplayedItem, sources: FeedSources) =>
  waiverItems.flatMap(({ data }) =>
    (['add', 'drop'] as const).flatMap((type) => {
      // Goes by the ids that are present, not by the claim's type as movedPlayers does. A player
      // in two claims appears twice.
      const playerId = data[`${type}PlayerId`]
      return playerId ? [getPlayer({ playerId, type }, sources)] : []
    }),
  )

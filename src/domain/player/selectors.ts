import { defaultPlayerImageUrl } from '@/config/constants/defaultPictures'
import { waiver } from '@/domain/constants'
import { getLeague, getLeagueSettings, getTeam, type HeldLeagues } from '@/domain/league/selectors'
import type { LeagueSettings, VuzazadLeague } from '@/domain/league/types'
import { isOffseason } from '@/domain/league/weeks'
import { getHeldLine } from '@/domain/playerStats/heldLines'
import type { PlayerStatsState } from '@/domain/playerStats/types'
import type { QorState } from '@/domain/qor/types'
import { figureOf } from '@/domain/stats/figureOf'
import { getTradingStop, isBeforeSeason } from '@/domain/trade/tradingStop'
import { decimal, integer } from '@/util/conversions'
import { doesExist } from '@/util/values'
import type { PeriodStatistics, PlayerState, VuzazadPlayer } from './types'

type HeldPlayers = Pick<PlayerState, 'globalEntityIds' | 'leaguePlayers' | 'players' | 'topPlayers'>

interface OfPlayer {
  readonly player: VuzazadPlayer | null | undefined
}

interface InSeason {
  readonly season: string | null | undefined
}

interface InWeek {
  readonly week: number | null | undefined
}

interface InLeague {
  readonly leagueId: string | null | undefined
}

interface ByPlayerId {
  readonly playerId: string | null | undefined
  readonly playerState: HeldPlayers
}

interface ByGlobalEntityId {
  readonly qorGlobalEntityId: string | null | undefined
  readonly playerState: HeldPlayers
}

export const getPlayer = ({ playerId, playerState }: ByPlayerId): VuzazadPlayer | undefined =>
  playerId ? playerState.players?.[playerId] : undefined

export const getVuzazadPlayerId = ({ qorGlobalEntityId, playerState }: ByGlobalEntityId) =>
  qorGlobalEntityId ? playerState.globalEntityIds?.[qorGlobalEntityId] : undefined

export const getPlayerByQorGlobalEntityId = (person: ByGlobalEntityId) =>
  getPlayer({ playerId: getVuzazadPlayerId(person), playerState: person.playerState })

type Names = Pick<VuzazadPlayer, 'firstName' | 'lastName'>

/** "J. Doe"; a team's defence goes by the club's name. */
export const getPlayerShortName = (
  player: (Names & Pick<VuzazadPlayer, 'position'>) | null | undefined,
): string => {
  const { firstName, lastName, position } = player ?? {}
  if (position?.toUpperCase() === 'DEF') return lastName ?? ''
  return firstName && lastName ? `${firstName.charAt(0)}. ${lastName}` : ''
}

export const getPlayerImage = (
  player: Pick<VuzazadPlayer, 'imageUrl' | 'imageUrlLarge'> | null | undefined,
): string => player?.imageUrlLarge || player?.imageUrl || defaultPlayerImageUrl

/** How a web address names the player: "mary-ann-smith". */
export const getPlayerNameSlug = ({ firstName, lastName }: Names): string =>
  [firstName, lastName].filter(Boolean).join(' ').replace(/\s/g, '-').toLowerCase()

/** Everything about a player that lists and cards show, without his statistics. */
export const getPlayerDetail = ({ playerId, playerState }: ByPlayerId) => {
  const player = getPlayer({ playerId, playerState })
  return (
    player && {
      byeWeek: integer(player.byeWeek),
      firstName: player.firstName ?? '',
      imageUrl: getPlayerImage(player),
      injuryStatus: player.injuryGameStatus,
      isReserveStatus: player.isReserveStatus,
      isUndroppable: player.isUndroppable,
      lastName: player.lastName ?? '',
      name: player.name ?? '',
      playerId: player.playerId,
      position: player.position ?? '',
      qorGlobalEntityId: player.qorGlobalEntityId ?? '',
      qorTeamAbbr: player.qorTeamAbbr,
      qorTeamId: player.qorTeamId,
      ranks: player.ranks,
      shortName: getPlayerShortName(player),
    }
  )
}

export type PlayerDetail = NonNullable<ReturnType<typeof getPlayerDetail>>

/** What the pages of a carousel of player profiles need to know. */
export const getCarouselPlayers = ({
  players,
}: {
  readonly players: readonly (OfPlayer & { readonly playerId: string })[]
}) =>
  players.map(({ player, playerId }) => ({
    firstName: player?.firstName ?? '',
    lastName: player?.lastName ?? '',
    playerId,
  }))

export const getByeWeek = (player: OfPlayer['player']) => player?.byeWeek

export const getPlayerTeamId = ({ leagueId, player, week }: OfPlayer & InLeague & InWeek) =>
  leagueId && week ? player?.vuzazadTeam?.[leagueId]?.[week] : undefined

export const getPlayerTeam = ({
  league,
  playerTeamId,
}: {
  readonly league: VuzazadLeague | null | undefined
  readonly playerTeamId: string | null | undefined
}) => getTeam({ league, teamId: playerTeamId })

export const getPlayerQorTeam = ({
  player,
  qorState,
}: OfPlayer & { readonly qorState: Pick<QorState, 'qorTeams'> }) => {
  const { qorTeamAbbr, qorTeamId } = player ?? {}
  const clubs = qorState.qorTeams ?? {}
  if (qorTeamId) return clubs[qorTeamId]
  // The list of all players names their clubs by the abbreviation alone.
  return Object.values(clubs).find(({ abbr }) => abbr && abbr === qorTeamAbbr)
}

export const getPlayerQorGame = ({ player, season, week }: OfPlayer & InSeason & InWeek) =>
  season && week ? player?.qorGames?.[season]?.[week] : undefined

const claimType = (settings: Pick<LeagueSettings, 'waiverType'> | null | undefined) =>
  settings?.waiverType === waiver.seasonbudget || settings?.waiverType === waiver.weekbudget
    ? 'CLAIM_BUDGET'
    : 'CLAIM'

export const getPlayerClaimType = (league: InLeague & { readonly leagueState: HeldLeagues }) =>
  claimType(getLeagueSettings(league))

interface TeamInLeague extends InLeague {
  /** His game has begun, or the week's where that locks everybody. */
  readonly isLocked?: boolean | undefined
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
  readonly teamId: string | null | undefined
}

/** Until when he is on waivers in this league, whatever another one has said of him since. */
export const getWaiverEnd = ({ leagueId, player }: OfPlayer & InLeague) => {
  const end = leagueId ? player?.waiverEndDates?.[leagueId] : undefined
  return end === undefined ? player?.waiverEndDate : end
}

/** What the team can do with the player in that week. */
export const getPlayerVuzazadTeamAction = ({
  isLocked = false,
  leagueId,
  leagueSettings,
  player,
  teamId,
  week,
}: OfPlayer & TeamInLeague & InWeek) => {
  const isPlaying = !isBeforeSeason(leagueSettings ?? {}) && !isOffseason({ leagueSettings })
  if (!isPlaying || !player?.vuzazadTeam || !leagueId || !week || !teamId) return 'DISABLED'
  if (getWaiverEnd({ leagueId, player })) return claimType(leagueSettings)
  const ownerId = getPlayerTeamId({ leagueId, player, week })
  if (!ownerId) return isLocked && leagueSettings?.isWaiverLock ? 'LOCKED' : 'ADD'
  if (ownerId !== teamId) return getTradingStop(leagueSettings) ? 'NO_TRADES' : 'TRADE'
  if (leagueSettings?.undroppableList && player.isUndroppable) return 'UNDROPPABLE'
  return isLocked ? 'LOCKED' : 'DROP'
}

const ofSeason = (statistics: PeriodStatistics | undefined, season: InSeason['season']) =>
  season ? statistics?.season?.[season] : undefined

const ofWeek = (
  statistics: PeriodStatistics | undefined,
  season: InSeason['season'],
  week: InWeek['week'],
) => (season && week ? statistics?.week?.[season]?.[week] : undefined)

type PlayerSeason = OfPlayer & InSeason
type PlayerWeek = PlayerSeason & InWeek

export const getSeasonPoints = ({ player, season }: PlayerSeason) =>
  figureOf(ofSeason(player?.stats, season), 'pts')

export const getSeasonAveragePoints = ({ player, season }: PlayerSeason) =>
  figureOf(ofSeason(player?.stats, season), 'averagePts')

export const getSeasonRank = ({ player, season }: PlayerSeason) =>
  figureOf(ofSeason(player?.ranks, season), 'rank')

export const getProjectedRank = ({ player, season }: PlayerSeason) =>
  figureOf(ofSeason(player?.ranks, season), 'projectedRank')

/** What the managers of all leagues think of the player. */
export const getSeasonResearchStats = ({ player, season }: PlayerSeason) =>
  ofSeason(player?.researchStats, season)

export const getAverageDraftPosition = (playerSeason: PlayerSeason) =>
  figureOf(getSeasonResearchStats(playerSeason), 'averageDraftPosition')

export const getWeeklyResearchStats = ({ player, season, week }: PlayerWeek) =>
  ofWeek(player?.researchStats, season, week)

export const getOwnPercentage = (playerWeek: PlayerWeek) =>
  figureOf(getWeeklyResearchStats(playerWeek), 'percentRostered')

export const getStartPercentage = (playerWeek: PlayerWeek) =>
  figureOf(getWeeklyResearchStats(playerWeek), 'percentStarted')

interface Projection extends InSeason {
  readonly playerId?: string | null | undefined
  /** Finds the player where his own id isn't known. */
  readonly qorGlobalEntityId?: string | null | undefined
  readonly playerState: HeldPlayers
  readonly playerStatsState: Pick<PlayerStatsState, 'projectedStats'>
  readonly week?: number | null | undefined
}

/** Of the week, or of the whole season without one. The player's own record counts first. */
export const getProjectedPoints = ({
  playerState,
  playerStatsState,
  qorGlobalEntityId,
  season,
  week,
  ...known
}: Projection): number | undefined => {
  const playerId = known.playerId || getVuzazadPlayerId({ playerState, qorGlobalEntityId })
  if (!playerId || !season) return undefined
  const own = getPlayer({ playerId, playerState })?.projectedStats
  const held = getHeldLine(playerStatsState.projectedStats, { playerId, season, week })
  const lines = [week ? ofWeek(own, season, week) : ofSeason(own, season), held]
  return lines.map((line) => decimal(line?.pts)).find(doesExist)
}

/** What a list of top players was asked for. */
export interface TopPlayersQuery {
  readonly leagueId?: string | null | undefined
  readonly count?: number | null | undefined
  readonly playerStatus?: string | null | undefined
  readonly season?: string | null | undefined
  readonly statId?: string | null | undefined
  readonly statsType?: string | null | undefined
  readonly week?: number | null | undefined
}

/** The key under which the player slice holds the answer to a query. */
export const topPlayersQueryString = (query: TopPlayersQuery): string =>
  [
    query.leagueId,
    query.count,
    query.playerStatus,
    query.season,
    query.statId,
    query.statsType,
    query.week,
  ].join('-')

interface TopPlayersList {
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  readonly playerState: HeldPlayers
  readonly position: string
  readonly query: TopPlayersQuery
}

/** The rows of a list of top players, each with the name of the team that owns him. */
export const getTopPlayers = ({
  leagueId,
  leagueState,
  playerState,
  position,
  query,
}: TopPlayersList) => {
  const league = getLeague({ leagueId, leagueState })
  const entry = playerState.topPlayers?.[topPlayersQueryString(query)]
  return (entry?.positions[position]?.playerIds ?? []).flatMap((playerId) => {
    const detail = getPlayerDetail({ playerId, playerState })
    if (!detail) return []
    const inLeague = playerState.leaguePlayers?.[leagueId]?.[playerId]
    const team = getPlayerTeam({ league, playerTeamId: inLeague?.vuzazadTeamId })
    const teamName = team?.name || (inLeague?.waiverEndDate ? 'Waivers' : 'Free Agent')
    return [{ ...detail, ...inLeague, teamAbbr: detail.qorTeamAbbr ?? '', teamName }]
  })
}

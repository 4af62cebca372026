/*
 * Looks up players in the player slice and derives what screens show of them: name, picture, club,
 * game, waivers and the move that a team can make. Lookups start from a player id, and a QOR
 * person id is first turned into one through `globalEntityIds`. Data that isn't loaded yet gives
 * undefined, an empty string or a default, so callers can use these functions before the replies
 * arrive. The functions keep no state of their own. The larger ones build on the smaller: a row of
 * the top list is a player's detail, overlaid with his data in the league.
 */
import { defaultPlayerImageUrl } from '@/config/constants/defaultPictures'
import { waiver } from '@/domain/constants'
import { isAbandoned } from '@/domain/league/roles'
import { getLeague, getLeagueSettings, getTeam, type HeldLeagues } from '@/domain/league/selectors'
import type { LeagueSettings, VuzazadLeague } from '@/domain/league/types'
import { isOffseason } from '@/domain/league/weeks'
import type { QorState } from '@/domain/qor/types'
import { getTradingStop, isBeforeSeason } from '@/domain/trade/tradingStop'
import { integer } from '@/util/conversions'
import type { PlayerState, VuzazadPlayer } from './types'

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

/**
 * An empty or missing id gives undefined, as does a `players` map that is still null.
 */
export const getPlayer = ({ playerId, playerState }: ByPlayerId): VuzazadPlayer | undefined =>
  playerId ? playerState.players?.[playerId] : undefined

export const getVuzazadPlayerId = ({ qorGlobalEntityId, playerState }: ByGlobalEntityId) =>
  qorGlobalEntityId ? playerState.globalEntityIds?.[qorGlobalEntityId] : undefined

/**
 * Takes two steps, person id to player id and then to the player. The id can be known before the
 * player is held, so a result of undefined doesn't mean that the person is unknown.
 */
export const getPlayerByQorGlobalEntityId = (person: ByGlobalEntityId) =>
  getPlayer({ playerId: getVuzazadPlayerId(person), playerState: person.playerState })

type Names = Pick<VuzazadPlayer, 'firstName' | 'lastName'>

/** For example "J. Doe", or the club's name for a team's defence. */
export const getPlayerShortName = (
  player: (Names & Pick<VuzazadPlayer, 'position'>) | null | undefined,
): string => {
  const { firstName, lastName, position } = player ?? {}
  // This comes before the check for both names, because a defence needs only `lastName`: position
  // "def" with last name "Sharks" gives "Sharks".
  if (position?.toUpperCase() === 'DEF') return lastName ?? ''
  // With either name missing the result is "", never half a name.
  return firstName && lastName ? `${firstName.charAt(0)}. ${lastName}` : ''
}

/**
 * `||` rather than `??` makes an empty address count as missing, so the next picture is tried and
 * the default comes last.
 */
export const getPlayerImage = (
  player: Pick<VuzazadPlayer, 'imageUrl' | 'imageUrlLarge'> | null | undefined,
): string => player?.imageUrlLarge || player?.imageUrl || defaultPlayerImageUrl

/** The player's name in web addresses, such as "mary-ann-smith". */
export const getPlayerNameSlug = ({ firstName, lastName }: Names): string =>
  [firstName, lastName].filter(Boolean).join(' ').replace(/\s/g, '-').toLowerCase()

/** The player's data for lists and cards, without statistics. */
export const getPlayerDetail = ({ playerId, playerState }: ByPlayerId) => {
  // Undefined if the player isn't held; `getTopPlayers` relies on this to leave out the row.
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

/**
 * Keeps an entry for a player who isn't loaded, with empty names and his id, so the result has the
 * length and order of the input.
 */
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

/**
 * Week 0 counts as no week. With `vuzazadTeam` { 7: { 5: '3' } }, league '7' and week 5 give '3'.
 * An empty result also arises when ownership isn't loaded, so check `vuzazadTeam` before taking
 * the player for a free one.
 */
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
  // In the search by abbreviation below, the test for a non-empty `abbr` stops a club without one
  // from matching a player without one.
  const clubs = qorState.qorTeams ?? {}
  // The id decides alone: if no club is held under it, the result is undefined and the
  // abbreviation isn't tried.
  if (qorTeamId) return clubs[qorTeamId]
  // The backend's list of all players has only the abbreviations of clubs.
  return Object.values(clubs).find(({ abbr }) => abbr && abbr === qorTeamAbbr)
}

export const getPlayerQorGame = ({ player, season, week }: OfPlayer & InSeason & InWeek) =>
  season && week ? player?.qorGames?.[season]?.[week] : undefined

/**
 * Both kinds of budget waivers share one result. Any other type, and settings that aren't loaded,
 * give 'CLAIM'.
 */
const claimType = (settings: Pick<LeagueSettings, 'waiverType'> | null | undefined) =>
  settings?.waiverType === waiver.seasonbudget || settings?.waiverType === waiver.weekbudget
    ? 'CLAIM_BUDGET'
    : 'CLAIM'

export const getPlayerClaimType = (league: InLeague & { readonly leagueState: HeldLeagues }) =>
  claimType(getLeagueSettings(league))

interface TeamInLeague extends InLeague {
  /** The player is on waivers until the league's season is over. */
  readonly isClaimTooLate?: boolean | undefined
  /** Whether the player's game has started, or the week's first game if that locks all players. */
  readonly isLocked?: boolean | undefined
  readonly league?: VuzazadLeague | null | undefined
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
  readonly teamId: string | null | undefined
}

/** End of the player's waivers in this league; other leagues have their own. */
export const getWaiverEnd = ({ leagueId, player }: OfPlayer & InLeague) => {
  const end = leagueId ? player?.waiverEndDates?.[leagueId] : undefined
  // Only undefined falls back to the general date. A null under the league's id means that the
  // player is not on waivers there, and must not be replaced by a date that may come from another
  // league.
  return end === undefined ? player?.waiverEndDate : end
}

/** What the team can do with the player in the week. */
export const getPlayerVuzazadTeamAction = ({
  isClaimTooLate = false,
  isLocked = false,
  league,
  leagueId,
  leagueSettings,
  player,
  teamId,
  week,
}: OfPlayer & TeamInLeague & InWeek) => {
  // The checks below run in order and the first that applies decides, so moving one changes the
  // result for players to whom several apply.
  const isPlaying = !isBeforeSeason(leagueSettings ?? {}) && !isOffseason({ leagueSettings })
  // Without `vuzazadTeam` the owner is unknown. Going on would find no owner and offer 'ADD' for a
  // player who may have a team.
  if (!isPlaying || !player?.vuzazadTeam || !leagueId || !week || !teamId) return 'DISABLED'
  // Waivers are checked before ownership. Any non-empty end date counts; it isn't compared with
  // the current time here.
  if (getWaiverEnd({ leagueId, player })) {
    return isClaimTooLate ? 'NO_CLAIMS' : claimType(leagueSettings)
  }
  const ownerId = getPlayerTeamId({ leagueId, player, week })
  // For a free player the lock matters only if the league has `isWaiverLock`; otherwise he can be
  // added even while locked.
  if (!ownerId) return isLocked && leagueSettings?.isWaiverLock ? 'LOCKED' : 'ADD'
  if (ownerId !== teamId) {
    // `isLocked` plays no part for a player of another team; only the trading stop and the owner
    // do.
    if (getTradingStop(leagueSettings)) return 'NO_TRADES'
    const owner = league?.teams[ownerId]
    // An owner that isn't found, for instance because `league` wasn't passed, gives 'TRADE'.
    return owner && isAbandoned(owner) ? 'NO_MANAGER' : 'TRADE'
  }
  // Needs both the league's setting and the player's flag. It precedes the lock, so such a player
  // is 'UNDROPPABLE' during his game too.
  if (leagueSettings?.undroppableList && player.isUndroppable) return 'UNDROPPABLE'
  return isLocked ? 'LOCKED' : 'DROP'
}

/**
 * The fields form the key in `topPlayers`, so a result is found only with the values it was stored
 * under. Null and missing fields both become empty text: league '7', count 25 and week 5 alone
 * give "7-25-----5".
 */
export interface TopPlayersQuery {
  readonly leagueId?: string | null | undefined
  readonly count?: number | null | undefined
  readonly playerStatus?: string | null | undefined
  readonly season?: string | null | undefined
  readonly statId?: string | null | undefined
  readonly statsType?: string | null | undefined
  readonly week?: number | null | undefined
}

/** Key of the query's result in `topPlayers`. */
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

/** The rows of a list of top players, each with the name of the player's team. */
export const getTopPlayers = ({
  leagueId,
  leagueState,
  playerState,
  position,
  query,
}: TopPlayersList) => {
  const league = getLeague({ leagueId, leagueState })
  // Undefined until this query's result has been stored, which then gives an empty list.
  const entry = playerState.topPlayers?.[topPlayersQueryString(query)]
  // `flatMap` lets a player who isn't held vanish from the list, while the others keep the order
  // of `playerIds`.
  return (entry?.positions[position]?.playerIds ?? []).flatMap((playerId) => {
    const detail = getPlayerDetail({ playerId, playerState })
    if (!detail) return []
    const inLeague = playerState.leaguePlayers?.[leagueId]?.[playerId]
    const team = getPlayerTeam({ league, playerTeamId: inLeague?.vuzazadTeamId })
    // A team without a name is treated like no team, and then the waiver date in this league
    // decides the label.
    const teamName = team?.name || (inLeague?.waiverEndDate ? 'Waivers' : 'Free Agent')
    // The order of the spreads matters: the league's fields replace general ones of the same name,
    // and `teamAbbr` and `teamName` come last so that neither can replace them.
    return [{ ...detail, ...inLeague, teamAbbr: detail.qorTeamAbbr ?? '', teamName }]
  })
}

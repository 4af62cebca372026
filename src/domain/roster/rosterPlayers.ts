/*
 * Turns rosters, matchups and plain ids into entries that join a player's id with his details and
 * slot. Empty slots are skipped, while players who haven't loaded keep their entry with a null
 * `player`. Only the list sorted by position leaves those out, since it returns the details
 * themselves.
 */
import type { GameState } from '@/domain/game/gameSlice'
import { getPlayerPositionOrder } from '@/domain/game/selectors'
import type { RosterSlotConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import { getPlayerDetail, type PlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import type { TeamRosterState } from '@/domain/teamRoster/types'
import { doesExist } from '@/util/values'
import type { MatchupRosterLayout } from './layout'
import { isEmptySlot } from './places'
import type { TeamRoster, TeamRosterSlot } from './types'
import { getTeamRoster, type TeamWeek } from './weekRosters'

interface InStore {
  readonly playerState: Pick<PlayerState, 'players'>
}

export interface RosterPlayerEntry {
  /** Null until the player has loaded. */
  readonly player: PlayerDetail | null
  readonly playerId: string
  /**
   * Null if the entry was made from an id alone, without a roster.
   */
  readonly slot: RosterSlotConfig | null
}

/**
 * Takes the store first, so that one prepared function can serve many players.
 */
const entryOf =
  ({ playerState }: InStore) =>
  (playerId: string, slot: RosterSlotConfig | null): RosterPlayerEntry => ({
    player: getPlayerDetail({ playerId, playerState }) ?? null,
    playerId,
    slot,
  })

/**
 * Starters, bench, reserve: the callers' results keep this order.
 */
const everyPlace = ({ bench, reserve, starters }: TeamRoster) => [...starters, ...bench, ...reserve]

export const getRosterPlayers = ({
  playerState,
  teamRoster,
}: InStore & { readonly teamRoster: TeamRoster }): RosterPlayerEntry[] =>
  everyPlace(teamRoster)
    .filter((place) => !isEmptySlot(place))
    .map(({ slot, slotConfig }) => entryOf({ playerState })(slot.playerId, slotConfig))

/**
 * Keeps the order and any duplicates of `playerIds`, and gives an entry for unknown ids too.
 */
export const getPlayersByIds = ({
  playerIds,
  playerState,
}: InStore & { readonly playerIds: readonly string[] }): RosterPlayerEntry[] =>
  playerIds.map((playerId) => entryOf({ playerState })(playerId, null))

/** The players of a matchup. In `playerIds`, each row's away player comes first. */
export const getMatchupPlayers = ({
  matchupRoster,
  playerState,
}: InStore & { readonly matchupRoster: MatchupRosterLayout | null | undefined }) => {
  // Without a matchup there are no rows, so all three lists come out empty.
  const rows = matchupRoster
    ? [...matchupRoster.starters, ...matchupRoster.bench, ...matchupRoster.reserve]
    : []
  const toEntry = entryOf({ playerState })
  const awayPlayers: RosterPlayerEntry[] = []
  const homePlayers: (RosterPlayerEntry & { readonly isHome: true })[] = []
  for (const { awaySlot, homeSlot, rosterSlotConfig } of rows) {
    // The away slot can be missing or empty. Either way the row adds no away player, so the same
    // index in the two lists needn't mean the same row.
    if (awaySlot?.playerId) awayPlayers.push(toEntry(awaySlot.playerId, rosterSlotConfig))
    if (homeSlot.playerId) {
      homePlayers.push({ isHome: true, ...toEntry(homeSlot.playerId, rosterSlotConfig) })
    }
  }
  // For the rows (a1, h1) and (no away slot, h2), `playerIds` is a1, h1, h2.
  return {
    awayPlayers,
    homePlayers,
    playerIds: rows
      .flatMap(({ awaySlot, homeSlot }) => [awaySlot?.playerId, homeSlot.playerId])
      .filter((playerId): playerId is string => Boolean(playerId)),
  }
}

export type MatchupPlayers = ReturnType<typeof getMatchupPlayers>

/** A team's players in a week, sorted by position. */
export const getTeamRosterPlayers = ({
  gameState,
  id,
  leagueSettings,
  playerState,
  teamRosterState,
}: InStore & {
  readonly gameState: Pick<GameState, 'vuzazadConfig'>
  readonly id: TeamWeek
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly teamRosterState: Pick<TeamRosterState, 'teamRosters'>
}): PlayerDetail[] => {
  const gameConfig = gameState.vuzazadConfig
  const teamRoster = getTeamRoster({ gameConfig, id, leagueSettings, teamRosterState })
  const order = getPlayerPositionOrder(gameState)
  // Positions without an order go last. The number is finite because subtracting two infinite ones
  // gives NaN, which is no use for sorting.
  const placeOf = ({ position }: PlayerDetail) => order[position] ?? Number.MAX_SAFE_INTEGER
  // `filter` returns a new array, so sorting in place changes no shared data. Players with equal
  // positions stay in lineup order.
  return getRosterPlayers({ playerState, teamRoster })
    .map(({ player }) => player)
    .filter(doesExist)
    .sort((one, other) => placeOf(one) - placeOf(other))
}

/**
 * False for an empty list as well.
 */
export const hasEmptySlots = (slots: readonly TeamRosterSlot[]): boolean => slots.some(isEmptySlot)

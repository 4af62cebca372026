/*
 * Assembles the properties that player cards and trade rows display. `getPlayerCardProps` finds
 * the player and their game, lets `getPlayerData` describe slot, game state and identity, and then
 * adds opponent, points and season rank. If no player is found, it returns the card of an empty
 * slot instead. Trade rows take a shorter path that needs only the player and fills the gaps with
 * blanks.
 */
import type { RosterSlotConfig } from '@/domain/game/types'
import type { PlayerStatsState } from '@/domain/playerStats/types'
import { hasPossession, isPlayerOnField, isPlayerTeamInBrivio } from '@/domain/points/onTheField'
import { getPlayerPoints, isBye } from '@/domain/points/points'
import type { ScoringConfig } from '@/domain/points/types'
import { isActiveGame, isGameOver, isPreGame } from '@/domain/qor/gameClock'
import { getDisplayPlayerQorGame, getPlayerOpponentDetail } from '@/domain/qor/playerGame'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import type { QorGame, QorState } from '@/domain/qor/types'
import { isBenchSlotId, isReserveSlotId, isStarterSlotId } from '@/domain/roster/slots'
import { getSeasonRank } from './figures'
import { getPlayer, getPlayerImage, getPlayerShortName } from './selectors'
import type { PlayerState, VuzazadPlayer } from './types'

/** Players' cards show these letters in every language. */
const OUTCOME_LETTERS = { win: 'W', loss: 'L' }

/**
 * Both kinds of card spread this in, so the slot fields are there whether or not the slot holds a
 * player. Without a slot, the abbreviation is undefined.
 */
const showSlot = (slotConfig: RosterSlotConfig | undefined) => {
  const slotId = slotConfig?.rosterSlotId
  return {
    starter: isStarterSlotId(slotId),
    bench: isBenchSlotId(slotId),
    reserve: isReserveSlotId(slotId),
    rosterSlotAbbr: slotConfig?.abbr,
  }
}

/**
 * The literal type of `empty` tells the two kinds of card apart: after checking that it is false,
 * TypeScript allows access to `player` and `points`. The flags about the game are all false, so
 * code that reads only those needs no such check.
 */
const emptyCard = (slotConfig: RosterSlotConfig | undefined) => ({
  ...showSlot(slotConfig),
  empty: true as const,
  bye: false,
  pregame: false,
  ingame: false,
  postgame: false,
  onfield: false,
  possession: false,
  brivio: false,
})

interface CardOptions {
  readonly slotConfig?: RosterSlotConfig | undefined
}

/**
 * The caller chooses the game, and `id.week` serves only to decide whether it is the player's bye
 * week. A null game is allowed, as in a bye week.
 */
interface PlayerData extends CardOptions {
  readonly id: { readonly week: number }
  readonly player: VuzazadPlayer
  readonly qorGame: QorGame | null | undefined
}

/** The player with their roster slot and the state of their game. */
export const getPlayerData = ({ id, player, qorGame, slotConfig }: PlayerData) => ({
  ...showSlot(slotConfig),
  playerId: player.playerId,
  qorGlobalEntityId: player.qorGlobalEntityId,
  empty: false as const,
  bye: isBye({ player, week: id.week }),
  game: getDisplayPlayerQorGame({ outcomeLetters: OUTCOME_LETTERS, player, qorGame }),
  pregame: isPreGame(qorGame),
  ingame: isActiveGame(qorGame),
  postgame: isGameOver(qorGame),
  onfield: isPlayerOnField({ player, qorGame }),
  possession: hasPossession({ player, qorGame }),
  brivio: isPlayerTeamInBrivio({ player, qorGame }),
  player: {
    imageUrl: getPlayerImage(player),
    injuryStatus: player.injuryStatus || player.injuryGameStatus,
    injuryGameStatus: player.injuryGameStatus || undefined,
    firstName: player.firstName ?? '',
    lastName: player.lastName ?? '',
    name: player.name ?? '',
    qorTeamAbbr: player.qorTeamAbbr ?? '',
    position: player.position ?? '',
    qorGlobalEntityId: player.qorGlobalEntityId,
    playerId: player.playerId,
    shortName: getPlayerShortName(player),
  },
})

/**
 * Two weeks can be in play: `id.week` is the one whose points count, and `week` can point the game
 * and opponent elsewhere. With 4 and 5, the card shows the game of week 5 beside the points of
 * week 4.
 */
interface PlayerCard extends CardOptions {
  readonly id: { readonly season: string; readonly week: number }
  readonly playerId: string | null | undefined
  readonly playerState: Pick<PlayerState, 'players'>
  readonly playerStatsState: PlayerStatsState
  readonly qorState: QorState
  readonly scoringConfig: ScoringConfig | null | undefined
  /**
   * Week of the game and of the opponent's figures. Without it, the card has the game of `id.week`,
   * and the opponent has only the season's figures.
   */
  readonly week?: number | undefined
}

/** Properties of a player's card, or of the card of an empty slot. */
export const getPlayerCardProps = ({
  playerId,
  playerState,
  playerStatsState,
  qorState,
  scoringConfig,
  week,
  ...card
}: PlayerCard) => {
  // `card` keeps the id and slot together so that they can be passed on to `getPlayerData` as they
  // are.
  const { id, slotConfig } = card
  const { season } = id
  const player = getPlayer({ playerId, playerState })
  // Covers both an empty slot and a player who hasn't loaded; the two give the same card.
  // Returning here also lets the code below rely on a player.
  if (!player) return emptyCard(slotConfig)
  const { qorTeamId } = player
  // A `week` that is undefined or 0 falls back to `id.week`.
  const qorGame = getQorGameByTeamId({ qorState, qorTeamId, season, week: week || id.week })
  // The opponent's details get `week` as it was passed, without the fallback used for the game,
  // since its absence means that only season figures are wanted. The points take `id.week`
  // together with the game chosen above.
  return {
    ...getPlayerData({ ...card, player, qorGame }),
    advanced: { opponent: getPlayerOpponentDetail({ id, player, qorGame, qorState, week }) },
    points: getPlayerPoints({
      playerId,
      playerQorGame: qorGame,
      playerStatsState,
      scoringConfig,
      season,
      week: id.week,
    }),
    seasonRank: getSeasonRank({ player, season }),
  }
}

/**
 * A union of the empty and the filled card, so users have to check `empty` before they read fields
 * that only a filled card has.
 */
export type PlayerCardProps = ReturnType<typeof getPlayerCardProps>

/**
 * `Type` keeps the caller's literal, so a row made with "trade" is typed as "trade" and not as any
 * string.
 */
interface FeedCard<Type> {
  readonly playerId: string
  readonly playerState: Pick<PlayerState, 'players'>
  readonly season: string
  readonly type: Type
}

/** A player's row in the cards of trades. */
export const getPlayerFeedCardProps = <Type extends string>({
  playerId,
  playerState,
  season,
  type,
}: FeedCard<Type>) => {
  // May be undefined while the player loads. The row is still returned, with `playerId` and `type`
  // intact and blanks elsewhere, so a list of rows keeps its length.
  const player = getPlayer({ playerId, playerState })
  return {
    playerId,
    type,
    imageUrl: player?.imageUrl ?? '',
    name: player?.name ?? '',
    qorGlobalEntityId: player?.qorGlobalEntityId ?? '',
    rank: getSeasonRank({ player, season }) || '',
    status: player?.injuryGameStatus ?? '',
    teamAndPosition: `${player?.qorTeamAbbr ?? ''} - ${player?.position ?? ''}`,
  }
}

/**
 * Taken from the generic function without a type argument, so `type` is a plain string here.
 */
export type PlayerFeedCardProps = ReturnType<typeof getPlayerFeedCardProps>

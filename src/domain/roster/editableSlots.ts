/*
 * Decides whether a user may change one roster slot in a given week.
 * `isPlayerTeamRosterSlotEditable` checks the user's role and the week first, then a league-wide
 * lock, then whether the slot is empty, and finally the player. A feature flag picks the judge of
 * that last step: the slot's own `isEditable`, or `isPlayerFree`, which looks at the player's
 * game. The steps return early, so their order is part of the rules.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_ROSTER_SLOT_LOCKED_FROM_BACKEND } from '@/config/features/features'
import type { GameState } from '@/domain/game/gameSlice'
import { hasWeekGamesStarted, hasWeekPassed, isCurrentWeek } from '@/domain/game/selectors'
import { isRosterLockFirstGame } from '@/domain/league/leagueRules'
import { isTeamManagerOrCoManager } from '@/domain/league/roles'
import type { LeagueSettings, VuzazadTeam } from '@/domain/league/types'
import { getPlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isActiveGame, isGameOver, isGameRosterLocked, isPreGame } from '@/domain/qor/gameClock'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import type { QorGame, QorState } from '@/domain/qor/types'
import { isBenchSlot, isEmptySlot, isReserveSlot } from './places'
import type { TeamRosterSlot } from './types'

/** `gameType` of games that don't lock healthy players. */
const UNPLAYED_GAMES: readonly unknown[] = ['TBD', 'CANCELLED', 'POSTPONED']

interface SlotInWeek {
  readonly gameState: GameState
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly playerState: Pick<PlayerState, 'players'>
  readonly qorState: QorState
  readonly rosterSlot: TeamRosterSlot
  readonly season: string
  readonly team: Partial<VuzazadTeam> | null | undefined
  readonly userId: string | null | undefined
  readonly week: number
}

/** Whether the slot allows moves between bench and reserve, which are possible during games. */
const isReserveMove = (place: TeamRosterSlot) =>
  isReserveSlot(place) || (isBenchSlot(place) && place.slot.isReserveStatus)

const isUnlocked = (game: QorGame) =>
  !isGameRosterLocked(game) && !isActiveGame(game) && !isGameOver(game)

const isPlayerFree = ({
  gameState,
  playerState,
  qorState,
  rosterSlot,
  season,
  week,
}: SlotInWeek): boolean => {
  const { isReserveStatus, playerId } = rosterSlot.slot
  const player = getPlayerDetail({ playerId, playerState })
  const game = getQorGameByTeamId({ qorState, qorTeamId: player?.qorTeamId, season, week })
  // Without a game in the week, there is no kickoff that could lock the player.
  if (!game || isCurrentWeek({ gameState, week: player?.byeWeek })) return true
  if (isReserveMove(rosterSlot)) return true
  // Bench players with reserve status have already returned true, so this is about the others,
  // such as an injured starter. A postponed game that is marked as locked gives false here, but
  // true for a healthy player on the next line.
  if (isReserveStatus) return isPreGame(game) && !isGameRosterLocked(game)
  return UNPLAYED_GAMES.includes(game.gameType) || isUnlocked(game)
}

export const isPlayerTeamRosterSlotEditable = (inWeek: SlotInWeek): boolean => {
  const { gameState, leagueSettings, rosterSlot, team, userId, week } = inWeek
  if (!isTeamManagerOrCoManager({ team, userId }) || hasWeekPassed({ gameState, week }))
    return false
  const isLockedWithTheWeek =
    isCurrentWeek({ gameState, week }) &&
    isRosterLockFirstGame({ leagueSettings }) &&
    hasWeekGamesStarted({ gameState })
  // Has to come before the check for empty slots, so that a league that locks with the first game
  // closes these too.
  if (isLockedWithTheWeek && !isReserveMove(rosterSlot)) return false
  // Comes before the flag, so an empty slot stays open even if its `isEditable` is false.
  if (isEmptySlot(rosterSlot)) return true
  return FeatureService.shared.isKeyEnabled(FEATURE_ROSTER_SLOT_LOCKED_FROM_BACKEND)
    ? rosterSlot.slot.isEditable
    : isPlayerFree(inWeek)
}

/*
 * Gathers what a player's card shows in a given week from slices of the store. The base function
 * looks up the player, then the game of his club, and derives points, opponent and the phase flags
 * from both. The roster function adds what depends on the slot: its name and whether it is a
 * starter, bench or reserve place. Both are plain functions that build a new object at every call,
 * so a memoised card needs the caller to keep the result while nothing changes.
 */
import { draftStatus, rosterSlotAbbrNameList } from '@/domain/constants'
import { hasWeekPassed, isCurrentWeek, isFutureWeek } from '@/domain/game/selectors'
import type { RosterSlotConfig } from '@/domain/game/types'
import { getLeague } from '@/domain/league/selectors'
import { getPlayerDetail } from '@/domain/player/selectors'
import { hasPossession, isPlayerOnField, isPlayerTeamInBrivio } from '@/domain/points/onTheField'
import { getPlayerPoints, isBye } from '@/domain/points/points'
import type { ScoringConfig } from '@/domain/points/types'
import { isActiveGame, isGameOver, isPreGame } from '@/domain/qor/gameClock'
import { getDisplayPlayerQorGame, getPlayerOpponentDetail } from '@/domain/qor/playerGame'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import { isBenchSlotId, isReserveSlotId, isStarterSlotId } from '@/domain/roster/slots'
import type { TeamRosterSlot } from '@/domain/roster/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'

type CardSlices = Pick<
  RootState,
  'gameState' | 'leagueState' | 'playerState' | 'playerStatsState' | 'qorState'
>

interface InWeek extends CardSlices {
  /**
   * The week shown, which needn't be the current one; the phase flags below compare it with
   * `gameState`.
   */
  readonly id: Pick<SelectedId, 'leagueId' | 'season' | 'week'>
  readonly scoringConfig: ScoringConfig | null | undefined
}

/** The data of a player's card in a week. For an empty place, there is no `player`. */
export const getBaseMyTeamPlayerCardProps = ({
  gameState,
  id,
  leagueState,
  playerId,
  playerState,
  playerStatsState,
  qorState,
  scoringConfig,
}: InWeek & { readonly playerId: string }) => {
  const { leagueId, season, week } = id
  const player = getPlayerDetail({ playerId, playerState })
  // Undefined for an empty place. The lookups below still run then, so they have to accept a
  // missing club or player.
  const qorTeamId = player?.qorTeamId
  const qorGame = getQorGameByTeamId({ qorState, qorTeamId, season, week })
  const inGame = { player, qorGame }
  const league = getLeague({ leagueId, leagueState })
  // The week can outweigh the game: a future week is always `pregame` and a past one always
  // `postgame`, whatever the game says, while `ingame` needs both the current week and an active
  // game. If the league isn't found, `postdraft` and `predraft` are both false, so one isn't the
  // opposite of the other.
  return {
    player,
    empty: !player,
    game: player && getDisplayPlayerQorGame({ player, qorGame }),
    points: getPlayerPoints({
      playerId,
      playerQorGame: qorGame,
      playerStatsState,
      scoringConfig,
      season,
      week,
    }),
    opponentDetail: getPlayerOpponentDetail({ id, player, qorGame, qorState }),
    bye: isBye({ player, week }),
    ingame: isCurrentWeek({ gameState, week }) && isActiveGame(qorGame),
    pregame: isFutureWeek({ gameState, week }) || isPreGame(qorGame),
    postgame: hasWeekPassed({ gameState, week }) || isGameOver(qorGame),
    onfield: isPlayerOnField(inGame),
    possession: hasPossession(inGame),
    brivio: isPlayerTeamInBrivio(inGame),
    postdraft: league?.draftStatus === draftStatus.postdraft,
    predraft: league?.draftStatus === draftStatus.predraft,
  }
}

const KNOWN_SLOTS = Object.values(rosterSlotAbbrNameList)

/**
 * Slots are matched by abbreviation. A known one is translated through a key built from it, such
 * as `slotPositions.WR` for "WR"; another keeps the name from the league's own configuration,
 * untranslated. The text is fixed at the time of the call, so a change of language shows once the
 * props are built again.
 */
const nameOfSlot = ({ abbr, name }: RosterSlotConfig) => {
  const known = KNOWN_SLOTS.find((slot) => slot.abbr === abbr)
  return known ? i18nService.t(`slotPositions.${known.abbr}`) : name
}

/** The data of a player's card, with the slot in the lineup. */
export const getRosterMyTeamPlayerCardProps = ({
  rosterSlot: { slot, slotConfig },
  ...inWeek
}: InWeek & { readonly rosterSlot: TeamRosterSlot }) => ({
  ...getBaseMyTeamPlayerCardProps({ ...inWeek, playerId: slot.playerId }),
  bench: isBenchSlotId(slot.rosterSlotId),
  reserve: isReserveSlotId(slot.rosterSlotId),
  starter: isStarterSlotId(slot.rosterSlotId),
  slotAbbr: slotConfig.abbr,
  slotName: nameOfSlot(slotConfig),
})

/** Free agents have no slot. */
export type MyTeamPlayerCardProps = ReturnType<typeof getBaseMyTeamPlayerCardProps> &
  Partial<ReturnType<typeof getRosterMyTeamPlayerCardProps>>

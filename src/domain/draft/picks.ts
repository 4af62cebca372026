import { textOrEmpty } from '@/util/conversions'
import { draftStatus } from '../constants'
import { getUpdatedAuctionPicks, KEEPER, updateBudgets } from './auction'
import { getNextPick, getNominationOrder, getServerTime, isSalaryCapDraft } from './selectors'
import type {
  DraftPlayers,
  DraftState,
  DraftTeams,
  LiveDraftPick,
  LiveDraftTeam,
  Picks,
} from './types'

export interface PickedPlayer {
  readonly auctionCost: number | undefined
  readonly pickId: number
  readonly playerId: string
  /** Abbreviation of the roster slot. */
  readonly position: string
  readonly round: number
  readonly teamId: string
  readonly type: string
}

/** How long the room stays open after the last pick, in ms. */
export const OPEN_AFTER_DRAFT = 900_000

/** Removes a drafted or nominated player from the user's queue. */
export const withoutQueued = (teams: DraftTeams, teamId: string, playerId: string): DraftTeams => {
  const own = teams[teamId]
  const queue = own?.draftQueuePlayerIds
  if (!own || !queue?.includes(playerId)) return teams
  const draftQueuePlayerIds = queue.filter((id) => id !== playerId)
  return { ...teams, [teamId]: { ...own, draftQueuePlayerIds } }
}

const takePlayer = (
  state: DraftState,
  team: LiveDraftTeam,
  { pickId, playerId, position }: PickedPlayer,
): LiveDraftTeam => {
  const places = state.rosterSlotIds
    .filter(({ abbr }) => abbr === position)
    .map(({ rosterSlotId }) => rosterSlotId)
  const rosterSlots = team.rosterSlots ?? []
  const free = rosterSlots.findIndex((slot) => !slot.pickId && places.includes(slot.rosterSlotId))
  return {
    ...team,
    draftResultsPickIds: [...(team.draftResultsPickIds ?? []), pickId],
    rosterSlots: rosterSlots.map((slot, index) =>
      index === free ? { ...slot, pickId, playerId } : slot,
    ),
  }
}

const withTaken = (players: DraftPlayers, picks: readonly LiveDraftPick[]): DraftPlayers => ({
  ...players,
  ...Object.fromEntries(
    picks.flatMap(({ pickNumber: pickId, playerId }) =>
      playerId ? [[playerId, { ...(players[playerId] ?? { playerId }), pickId }]] : [],
    ),
  ),
})

/**
 * Called when the server has sent the draft's history. Marks all drafted players in one step,
 * because each marking copies the whole pool.
 */
export const closePast = (state: DraftState): DraftState => ({
  ...(state.draftStatus === draftStatus.draft ? skipKeepers(state) : state),
  isLineLost: false,
  isPastTold: true,
  players: withTaken(state.players, Object.values(state.picks)),
})

const reassign = (state: DraftState, fromPickId: number, picks: Picks, teams: DraftTeams) =>
  getUpdatedAuctionPicks({
    fromPickId,
    nominationOrder: getNominationOrder({ draftState: state }),
    picks,
    rosterSlotPositions: state.rosterSlotPositions,
    teams,
  })

const asText = (pickId: number | undefined) => (pickId === undefined ? undefined : String(pickId))

/** When the room closes; undefined without the server's time, since the device's may be wrong. */
const farewellTime = (state: DraftState) => {
  const now = getServerTime(state)
  return now && now + OPEN_AFTER_DRAFT
}

export const isOverWithoutTime = ({ currentPickTime, draftStatus: phase }: DraftState) =>
  phase === draftStatus.postdraft && !currentPickTime

export const recordPick = (state: DraftState, picked: PickedPlayer): DraftState => {
  const { auctionCost, pickId, playerId, position, round, teamId, type } = picked
  const isAuction = isSalaryCapDraft(state)
  const turn = state.picks[pickId]
  const made: LiveDraftPick = {
    teamId,
    ...turn,
    pickedTeamId: teamId,
    pickNumber: pickId,
    playerId,
    round,
    rosterSlotPosition: position,
    type,
    ...(auctionCost !== undefined && { salary: auctionCost }),
  }
  const picks = { ...state.picks, [pickId]: made }
  const buyer = takePlayer(state, state.teams[teamId] ?? { teamId }, picked)
  const bought = withoutQueued({ ...state.teams, [teamId]: buyer }, state.teamId, playerId)
  const { rosterSlotPositions } = state
  const teams = isAuction ? updateBudgets(bought, { picks, rosterSlotPositions }) : bought
  const after: DraftState = {
    ...state,
    draftResultsPickIds: [...state.draftResultsPickIds, pickId],
    picks,
    players: state.isPastTold ? withTaken(state.players, [made]) : state.players,
    teams,
  }
  const due = Number(state.currentPickId ?? 0)
  if (type === KEEPER) {
    if (!isAuction) return after
    return {
      ...after,
      // The kept player can fill the current pick or a later one.
      currentPickId: asText(getNextPick({ currentPickId: due - 1, state: after })),
      nominatedPlayerId: undefined,
      picks: reassign(after, pickId, picks, teams),
    }
  }
  // This pick comes after `due` if a kept player has filled `due`.
  const next = getNextPick({ currentPickId: Math.max(due, pickId), state: after })
  return {
    ...after,
    autopickPlayerId: undefined,
    currentPickId: asText(next),
    currentPickStarted: false,
    currentPickTime: next ? state.currentPickTime : farewellTime(state),
    draftStatus: next ? draftStatus.draft : draftStatus.postdraft,
    nominatedPlayerId: undefined,
    offerInputValue: '',
    picks: isAuction && next ? reassign(after, next, picks, teams) : picks,
  }
}

/** If a kept player fills the current pick, the clock is for the next free one. */
export const skipKeepers = (state: DraftState): DraftState => {
  const { currentPickId, picks } = state
  if (!currentPickId || !picks[currentPickId]?.playerId) return state
  return { ...state, currentPickId: asText(getNextPick({ currentPickId, state })) }
}

/** The user's move isn't made again after it was undone, even if its answer got lost. */
const moveAfterUndo = ({ move }: DraftState, undoneId: string | undefined) =>
  move?.playerId === undoneId ? undefined : move

const withdrawNomination = (state: DraftState): DraftState => ({
  ...state,
  move: moveAfterUndo(state, state.nominatedPlayerId),
  nominatedPlayerId: undefined,
  teams: Object.fromEntries(
    Object.entries(state.teams).map(([id, team]) => [id, { ...team, currentOffer: 0 }]),
  ),
})

const returnPlayer = (team: LiveDraftTeam, pickId: number): LiveDraftTeam => ({
  ...team,
  draftResultsPickIds: (team.draftResultsPickIds ?? []).filter((id) => id !== pickId),
  rosterSlots: (team.rosterSlots ?? []).map((slot) =>
    slot.pickId === pickId ? { ...slot, pickId: undefined, playerId: '' } : slot,
  ),
})

/** The last pick. Kept players don't count. */
const getLastPickId = ({ draftResultsPickIds, picks }: DraftState) =>
  draftResultsPickIds.findLast((id) => picks[id]?.type !== KEEPER)

/** Id of the player whose nomination or pick `undoPick` would undo. */
export const getUndoablePlayerId = (state: DraftState) =>
  state.nominatedPlayerId || state.picks[getLastPickId(state) ?? '']?.playerId

/** Undoes the open nomination or else the last pick. */
export const undoPick = (state: DraftState): DraftState => {
  const isAuction = isSalaryCapDraft(state)
  if (isAuction && state.nominatedPlayerId) return withdrawNomination(state)
  const pickId = getLastPickId(state)
  const undone = pickId ? state.picks[pickId] : undefined
  if (!pickId || !undone) return state

  const { pickNumber, round, teamId } = undone
  const playerId = textOrEmpty(undone.playerId)
  const pickedTeamId = textOrEmpty(undone.pickedTeamId)
  const picks = { ...state.picks, [pickId]: { pickNumber, round, teamId } }
  const [player, team] = [state.players[playerId], state.teams[pickedTeamId]]
  const returned = team
    ? { ...state.teams, [pickedTeamId]: returnPlayer(team, pickId) }
    : state.teams
  const { rosterSlotPositions } = state
  const teams = isAuction ? updateBudgets(returned, { picks, rosterSlotPositions }) : returned
  return {
    ...state,
    currentPickId: String(pickId),
    draftResultsPickIds: state.draftResultsPickIds.filter((id) => id !== pickId),
    // Undoing the last pick of all reopens the draft.
    draftStatus:
      state.draftStatus === draftStatus.postdraft ? draftStatus.draft : state.draftStatus,
    move: moveAfterUndo(state, playerId),
    nominatedPlayerId: undefined,
    picks: isAuction ? reassign(state, pickId, picks, teams) : picks,
    players: player
      ? { ...state.players, [playerId]: { ...player, pickId: undefined } }
      : state.players,
    teams,
  }
}

import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_VELORA_DRAFT } from '@/config/features/features'
import { textOrEmpty } from '@/util/conversions'
import { memoize } from '@/util/memoize'
import { valueAt } from '@/util/shapeRecord'
import { doesExist } from '@/util/values'
import { draftFormat, draftStatus } from '../constants'
import type {
  DraftPlayers,
  DraftState,
  LiveDraftPick,
  LiveDraftPlayer,
  LiveDraftTeam,
} from './types'

interface OfDraft {
  readonly draftState: DraftState
}

interface OfDraftTeam extends OfDraft {
  readonly teamId: string
}

/** All picks, sorted by number: JavaScript sorts the whole-number keys of an object. */
export const getPickOrder = ({ draftState }: OfDraft): readonly LiveDraftPick[] =>
  Object.values(draftState.picks)

const isRunning = (state: DraftState) => state.draftStatus === draftStatus.draft

/** The current pick, while the draft runs and the connection works. */
export const getCurrentPick = ({ draftState }: OfDraft) =>
  isRunning(draftState) && !draftState.isLineLost && draftState.currentPickId
    ? draftState.picks[draftState.currentPickId]
    : undefined

export const getPreviousPick = ({ draftState }: OfDraft) =>
  isRunning(draftState) ? draftState.picks[Number(draftState.currentPickId ?? 0) - 1] : undefined

/** Number of the first open pick after `currentPickId`. */
export const getNextPick = ({
  currentPickId,
  state,
}: {
  readonly currentPickId: number | string | undefined
  readonly state: Pick<DraftState, 'picks'>
}) => {
  for (let id = Number(currentPickId ?? 0) + 1; state.picks[id]; id++) {
    if (!state.picks[id]?.playerId) return id
  }
  return undefined
}

/** The picks after the current one, without those that kept players have filled. */
const getPicksToCome = ({ draftState }: OfDraft) =>
  getPickOrder({ draftState })
    .slice(Number(draftState.currentPickId ?? 0))
    .filter(({ playerId }) => !playerId)

export const getNextUserPick = ({ draftState, teamId }: OfDraftTeam) =>
  draftState.currentPickId
    ? getPicksToCome({ draftState }).find((pick) => pick.teamId === teamId)
    : undefined

/** How many picks away the team's next turn is: 1 for the next pick, 0 if none is known. */
export const getPicksAway = ({ draftState, teamId }: OfDraftTeam) =>
  getCurrentPick({ draftState })
    ? getPicksToCome({ draftState }).findIndex((pick) => pick.teamId === teamId) + 1
    : 0

export const getRoundPickNumber = ({
  pick,
  roundSize,
}: {
  readonly pick: Pick<LiveDraftPick, 'pickNumber' | 'round'>
  readonly roundSize: number
}) => pick.pickNumber - roundSize * (pick.round - 1)

type Clock = Pick<DraftState, 'currentPickTime' | 'currentTime' | 'currentTimestamp'>

/** The server's time: the last one that it sent, plus the time since then. */
export const getServerTime = ({ currentTime, currentTimestamp }: Omit<Clock, 'currentPickTime'>) =>
  currentTime && currentTimestamp
    ? currentTime + Date.now() - currentTimestamp.getTime()
    : undefined

/** Whole seconds left on the draft's clock; negative when the time is up. */
export const getClockSeconds = ({ draftState }: { readonly draftState: Clock }) => {
  const now = getServerTime(draftState)
  const { currentPickTime } = draftState
  return now && currentPickTime ? Math.floor((currentPickTime - now) / 1000) : 0
}

/** Whether it is the user's turn to draft or nominate a player, even if the draft is paused. */
export const getIsOnClock = (draftState: DraftState) =>
  !draftState.nominatedPlayerId &&
  getCurrentPick({ draftState })?.teamId === draftState.teamId &&
  draftState.teamId !== ''

export const getDraftTeam = ({ draftState, teamId }: OfDraftTeam): LiveDraftTeam | undefined =>
  draftState.teams[teamId]

/** The team that drafted the player. */
export const getTeamOfPlayer = ({
  draftState: { picks, players, teams },
  playerId,
}: OfDraft & { readonly playerId: string }): LiveDraftTeam | undefined =>
  teams[picks[players[playerId]?.pickId ?? '']?.pickedTeamId ?? '']

export const getNumPicksRemaining = ({ draftState }: OfDraft) =>
  draftState.rosterSlotPositions.length -
  (getDraftTeam({ draftState, teamId: draftState.teamId })?.draftResultsPickIds?.length ?? 0)

const NOBODY: readonly string[] = []

export const getDraftPlayerQueue = (ofTeam: OfDraftTeam): readonly string[] =>
  getDraftTeam(ofTeam)?.draftQueuePlayerIds ?? NOBODY

/** Names of the manager and co-manager. */
export const getDraftTeamName = ({
  team: { coManagerUserId, managerUserId },
  users,
}: {
  readonly team: Pick<LiveDraftTeam, 'coManagerUserId' | 'managerUserId'>
  /** User id → user. */
  readonly users: unknown
}) =>
  [managerUserId, coManagerUserId]
    .map((userId) => userId && textOrEmpty(valueAt(users, userId, 'name')))
    .filter(Boolean)
    .join(' & ')

export const isDraftRosterFull = (team: LiveDraftTeam | undefined) => {
  const slots = team?.rosterSlots ?? []
  return slots.length > 0 && slots.every(({ playerId }) => playerId)
}

/** The chat messages, each with its team. */
export const getChat = ({ draftState }: OfDraft) =>
  draftState.chat
    .map((message) => {
      const team = draftState.teams[message.teamId]
      return team && { ...message, team }
    })
    .filter(doesExist)

export const getDraftAuthToken = ({ info }: DraftState) => info?.draftAuthToken
export const getDraftOrderType = ({ draftState }: OfDraft) => draftState.info?.draftOrderType
export const getNominationOrder = ({ draftState }: OfDraft) =>
  draftState.info?.nominationOrder ?? NOBODY
export const getPositionCategories = ({ info }: DraftState) => info?.positionCategories ?? NOBODY

/** The league's settings, with the current status of the draft. */
export const getDraftLeagueSettings = ({ draftState }: OfDraft) =>
  draftState.info?.settings && {
    ...draftState.info.settings,
    draftStatus: draftState.draftStatus || draftStatus.draft,
  }

export const isSalaryCapDraft = ({ info }: Pick<DraftState, 'info'>) =>
  info?.draftFormat === draftFormat.salaryCap

/** Adaptive ranks depend on what the user's roster still needs. */
export const isAdaptiveRankEnabled = ({ draftState }: OfDraft) =>
  draftState.info?.draftFormat === draftFormat.standard &&
  FeatureService.shared.isKeyEnabled(FEATURE_VELORA_DRAFT)

export const shouldShowAdaptiveRank = ({ draftState }: OfDraft) =>
  draftState.userViewAdaptiveRankColumn && isAdaptiveRankEnabled({ draftState })

const LAST_RANK = 99999

export const getAdaptiveRank = (player: LiveDraftPlayer, season: string) =>
  Number(valueAt(player.projectedStats, 'season', season, 'valueBasedRank')) || LAST_RANK

/** The undrafted player with the best adaptive rank; undefined if there are no ranks. */
export const getTopAdaptiveRankedPlayer = memoize(
  (enabled: boolean, season: string, players: DraftPlayers) => {
    if (!enabled || !season) return undefined
    const rankOf = (player: LiveDraftPlayer) => getAdaptiveRank(player, season)
    return Object.values(players).reduce<LiveDraftPlayer | undefined>((best, player) => {
      const isBetter = rankOf(player) < (best ? rankOf(best) : LAST_RANK)
      return isBetter && !player.pickId ? player : best
    }, undefined)
  },
)

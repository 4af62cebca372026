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

/** All picks, the first one first: a record lists its whole numbers rising. */
export const getPickOrder = ({ draftState }: OfDraft): readonly LiveDraftPick[] =>
  Object.values(draftState.picks)

const isRunning = (state: DraftState) => state.draftStatus === draftStatus.draft

/** The pick whose turn it is, while the draft runs and can be followed. */
export const getCurrentPick = ({ draftState }: OfDraft) =>
  isRunning(draftState) && !draftState.isLineLost && draftState.currentPickId
    ? draftState.picks[draftState.currentPickId]
    : undefined

export const getPreviousPick = ({ draftState }: OfDraft) =>
  isRunning(draftState) ? draftState.picks[Number(draftState.currentPickId ?? 0) - 1] : undefined

/** The number of the first pick after that one which is still to be made. */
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

/** Those that are still to be made after the current one: kept players have filled theirs already. */
const getPicksToCome = ({ draftState }: OfDraft) =>
  getPickOrder({ draftState })
    .slice(Number(draftState.currentPickId ?? 0))
    .filter(({ playerId }) => !playerId)

/** The team's next turn after the current one. */
export const getNextUserPick = ({ draftState, teamId }: OfDraftTeam) =>
  draftState.currentPickId
    ? getPicksToCome({ draftState }).find((pick) => pick.teamId === teamId)
    : undefined

/** How many picks are made before the team's next one, with the current one; 0 when it has none. */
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

/** The server's time now: what it said last, and what the device has counted since. */
export const getServerTime = ({ currentTime, currentTimestamp }: Omit<Clock, 'currentPickTime'>) =>
  currentTime && currentTimestamp
    ? currentTime + Date.now() - currentTimestamp.getTime()
    : undefined

/** Whole seconds left on the clock; below 0 once the time is up. */
export const getClockSeconds = ({ draftState }: { readonly draftState: Clock }) => {
  const now = getServerTime(draftState)
  const { currentPickTime } = draftState
  return now && currentPickTime ? Math.floor((currentPickTime - now) / 1000) : 0
}

/** The user may take or nominate somebody now. */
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

/** Those who run the team, by name. */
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

/** The messages with the teams that sent them. */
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

/** The rules of the room's league, as they are while it drafts. */
export const getDraftLeagueSettings = ({ draftState }: OfDraft) =>
  draftState.info?.settings && {
    ...draftState.info.settings,
    draftStatus: draftState.draftStatus || draftStatus.draft,
  }

export const isSalaryCapDraft = ({ info }: Pick<DraftState, 'info'>) =>
  info?.draftFormat === draftFormat.salaryCap

/** Ranks that follow what the user's roster still needs. */
export const isAdaptiveRankEnabled = ({ draftState }: OfDraft) =>
  draftState.info?.draftFormat === draftFormat.standard &&
  FeatureService.shared.isKeyEnabled(FEATURE_VELORA_DRAFT)

export const shouldShowAdaptiveRank = ({ draftState }: OfDraft) =>
  draftState.userViewAdaptiveRankColumn && isAdaptiveRankEnabled({ draftState })

/** Stands for no rank: after everybody who has one. */
const LAST_RANK = 99999

export const getAdaptiveRank = (player: LiveDraftPlayer, season: string) =>
  Number(valueAt(player.projectedStats, 'season', season, 'valueBasedRank')) || LAST_RANK

/** Whom to take next; nobody before ranks have come. */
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

/*
 * Turns the suggestions for one lineup slot into cards that each offer a player to add and a
 * starter to drop. For each metric, the first suggested player who fits the slot is looked up, and
 * `toCard` gathers both players and the figures to show. Swaps that are already claimed, and cards
 * that the user has closed, are then left out. `createSuggestionCards` wraps this for use with the
 * whole store state.
 */
import { getCurrentSeason, getCurrentWeek } from '@/domain/game/selectors'
import type { RosterSlotConfig } from '@/domain/game/types'
import { getProjectedPoints } from '@/domain/player/figures'
import {
  getPlayerByQorGlobalEntityId,
  getPlayerClaimType,
  getPlayerDetail,
} from '@/domain/player/selectors'
import { formatPoints } from '@/domain/points/points'
import { getPendingWaivers } from '@/domain/waiver/selectors'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { doesExist } from '@/util/values'
import { getAddition } from '../openAddition'
import type { Suggestion, Suggestions } from './dashboardLoads'
import { METRICS, type Metric } from './metrics'

/**
 * The card functions get their state as `Slices`, so a selector that needs another slice also
 * needs its name here.
 */
const slicesOf = sliceReader(
  'gameState',
  'leagueState',
  'playerState',
  'playerStatsState',
  'waiverState',
)

type Slices = ReturnType<typeof slicesOf>

export interface OfSlot {
  /** Ids of the cards that the user has closed. */
  readonly dismissed: readonly string[]
  readonly leagueId: string
  readonly slot: RosterSlotConfig
  readonly suggestions: Suggestions
  readonly teamId: string
}

/** The first suggested player who fits the slot. */
const findReplacementForPosition = (
  suggestions: readonly Suggestion[],
  { playerPositions }: RosterSlotConfig,
  { playerState }: Slices,
) => {
  // Suggestions hold person ids, while the rest of the card works with player ids.
  const personOf = (qorGlobalEntityId: string) =>
    getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId })
  for (const { addId, dropId, gain } of suggestions) {
    const player = personOf(addId)
    // Players who are unknown or have no position are passed over.
    if (player?.position && playerPositions.includes(player.position)) {
      // The search ends here whatever the gain is, and `dropPlayer` may be undefined. `toCard`
      // then rejects the result without trying the next suggestion: gains of 0 and 2 for two
      // fitting players give no card.
      return { dropPlayer: personOf(dropId), gain, player }
    }
  }
  return undefined
}

interface Ids {
  readonly leagueId: string
  readonly replacementId: string
  readonly starterId: string
  readonly title: string
}

/**
 * For example, `7-Team Wins-3-1`. `dismissed` is compared with these ids, so if the format
 * changes, cards closed under the old one show again. The title keeps the same swap apart for
 * different metrics.
 */
const getReplacementCardId = ({ leagueId, replacementId, starterId, title }: Ids) =>
  [leagueId, title, replacementId, starterId].join('-')

/**
 * Gives no card if nobody fits, if the gain isn't positive, or if the details of either player are
 * missing.
 */
const toCard = (metric: Metric, { leagueId, slot, suggestions }: OfSlot, slices: Slices) => {
  const { gameState, leagueState, playerState, playerStatsState } = slices
  const found = findReplacementForPosition(suggestions[metric.title] ?? [], slot, slices)
  if (!found || found.gain <= 0) return undefined
  const replacement = getPlayerDetail({ playerId: found.player.playerId, playerState })
  const starter = getPlayerDetail({ playerId: found.dropPlayer?.playerId, playerState })
  if (!replacement?.playerId || !starter?.playerId) return undefined

  // This is the starter's projection for the current week. A missing one is shown as 0 points.
  const points = getProjectedPoints({
    playerId: starter.playerId,
    playerState,
    playerStatsState,
    season: getCurrentSeason(gameState),
    week: getCurrentWeek(gameState),
  })
  const ids = { leagueId, replacementId: replacement.playerId, starterId: starter.playerId }
  return {
    addition: getAddition(
      { leagueId, player: found.player },
      getPlayerClaimType({ leagueId, leagueState }),
    ),
    id: getReplacementCardId({ ...ids, title: metric.title }),
    replacement,
    // Points are rounded like those of `starterValue`, which the card shows beside them.
    replacementValue: `+${metric.hasPoints ? formatPoints(found.gain) : found.gain}`,
    starter,
    starterValue: metric.hasPoints ? formatPoints(points ?? 0) : '-',
    titleKey: metric.titleKey,
  }
}

export type SuggestionCard = NonNullable<ReturnType<typeof toCard>>

/** Players to add for a lineup slot, at most one for each metric. */
export const getSuggestionCards = (ofSlot: OfSlot, slices: Slices): readonly SuggestionCard[] => {
  // Only pending claims count, so a swap can be suggested again once its claim has been decided.
  const { waiverRequests } = getPendingWaivers({ ...ofSlot, waiverState: slices.waiverState })
  // A team with a free place can claim a player without dropping any.
  const isClaimed = ({ replacement, starter }: SuggestionCard) =>
    Object.values(waiverRequests).some(
      ({ addPlayerId, dropPlayerId }) =>
        addPlayerId === replacement.playerId &&
        (!dropPlayerId || dropPlayerId === starter.playerId),
    )
  // Metrics without a card have to go first, since `isClaimed` reads the players of each card. A
  // card that is left out isn't replaced by the metric's next suggestion.
  return METRICS.map((metric) => toCard(metric, ofSlot, slices))
    .filter(doesExist)
    .filter((card) => !isClaimed(card) && !ofSlot.dismissed.includes(card.id))
}

/**
 * Each call creates its own `keptView`, so callers don't share one. The argument is rebuilt from
 * the named fields, which keeps other props of a wider object away from `update`.
 */
export const createSuggestionCards = () => {
  const update = keptView(getSuggestionCards)
  return (state: RootState, { dismissed, leagueId, slot, suggestions, teamId }: OfSlot) =>
    update({ dismissed, leagueId, slot, suggestions, teamId }, slicesOf(state))
}

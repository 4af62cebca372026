/*
 * Answers questions about the season from the game slice: which week it is, whether a week's games
 * are ahead, running or over, and how roster slots and positions are ordered. The flags for a
 * week's games describe the current week, so selectors that get a week compare it with the current
 * one before they rely on them. Until the season has loaded, the answers are false, empty or
 * undefined.
 */
import type { RootState } from '@/store/types'
import { draftStatus } from '../constants'
import type { LeagueSettings } from '../league/types'

/** The part of `gameState` that the selectors need. */
export type SeasonState = Partial<Pick<RootState['gameState'], 'vuzazad' | 'vuzazadConfig'>>

/**
 * A week that is null or undefined is neither current, future nor past.
 */
interface WeekOfSeason {
  readonly gameState: SeasonState
  readonly week: number | null | undefined
}

/**
 * Falls back to an empty text, unlike the previous season and the current week, which are
 * undefined until loaded.
 */
export const getCurrentSeason = ({ vuzazad }: SeasonState) => vuzazad?.currentSeason ?? ''
export const getPreviousSeason = ({ vuzazad }: SeasonState) => vuzazad?.previousSeason
export const getCurrentWeek = ({ vuzazad }: SeasonState) => vuzazad?.currentWeek

/** In week 1 players have no meaningful ranks yet, whichever week is shown. */
export const hidesPlayerRank = (gameState: SeasonState) => getCurrentWeek(gameState) === 1

// The season's flags are false until its state has loaded.
export const isSeasonStarted = ({ vuzazad }: SeasonState) => vuzazad?.isSeasonStarted ?? false
export const isLiveDraftLobbyOpen = ({ vuzazad }: SeasonState) =>
  vuzazad?.isLiveDraftLobbyOpen ?? false
export const isMockDraftLobbyOpen = ({ vuzazad }: SeasonState) =>
  vuzazad?.isMockDraftLobbyOpen ?? false
export const isRegistrationOpen = ({ vuzazad }: SeasonState) => vuzazad?.isRegistrationOpen ?? false
/**
 * Not the opposite of `isRegistrationOpen`: before the season has loaded, both are false. Once it
 * has loaded, a missing flag counts as closed.
 */
export const isRegistrationClosed = ({ vuzazad }: SeasonState) =>
  Boolean(vuzazad && !vuzazad.isRegistrationOpen)
export const isSeasonProjectedStatsAvailable = ({ vuzazad }: SeasonState) =>
  vuzazad?.isSeasonProjectedStatsAvailable ?? false

/**
 * Takes no week and speaks of the current one. Callers that deal with other weeks have to compare
 * the week first, as `isPregame` does.
 */
export const hasWeekGamesStarted = ({ gameState }: { readonly gameState: SeasonState }) =>
  gameState.vuzazad?.isWeekGamesStarted ?? false
export const hasWeekGamesCompleted = ({ gameState }: { readonly gameState: SeasonState }) =>
  gameState.vuzazad?.isWeekGamesCompleted ?? false

/**
 * Without the check of `week`, an undefined week would equal a current week that hasn't loaded.
 */
export const isCurrentWeek = ({ gameState, week }: WeekOfSeason) =>
  Boolean(week) && week === getCurrentWeek(gameState)

export const isFutureWeek = ({ gameState, week }: WeekOfSeason) => {
  const current = getCurrentWeek(gameState)
  return Boolean(current && week && week > current)
}

/**
 * A missing week is replaced by the current one, which isn't greater than itself, so the answer is
 * false.
 */
export const hasWeekPassed = ({ gameState, week }: WeekOfSeason) => {
  const current = getCurrentWeek(gameState)
  return Boolean(current && current > (week ?? current))
}

/**
 * A future week is pregame whatever the flags say. They count only if the week is the current one.
 */
export const isPregame = ({ gameState, week }: WeekOfSeason) =>
  isFutureWeek({ gameState, week }) ||
  (isCurrentWeek({ gameState, week }) && !hasWeekGamesStarted({ gameState }))

/**
 * Stricter than `isWeekUnderWay`, which is also true before the week's first game and while no
 * game is live.
 */
export const hasWeekGamesRunning = ({ gameState, week }: WeekOfSeason) =>
  isCurrentWeek({ gameState, week }) &&
  isSeasonStarted(gameState) &&
  Boolean(gameState.vuzazad?.isLiveGames) &&
  hasWeekGamesStarted({ gameState }) &&
  !hasWeekGamesCompleted({ gameState })

/** Whether the current week's points can still change. False for other weeks. */
export const isWeekUnderWay = ({ gameState, week }: WeekOfSeason) =>
  isCurrentWeek({ gameState, week }) &&
  isSeasonStarted(gameState) &&
  !hasWeekGamesCompleted({ gameState })

export const getGameRosterSlots = (gameState: SeasonState | null | undefined) =>
  gameState?.vuzazadConfig?.rosterSlots

type RosterSlots = NonNullable<ReturnType<typeof getGameRosterSlots>>

/**
 * Compares the keys as numbers, since as texts '10' would come before '2'.
 */
const inSlotOrder = (rosterSlots: RosterSlots) =>
  Object.entries(rosterSlots)
    .sort(([one], [other]) => Number(one) - Number(other))
    .map(([, slot]) => slot)

/** Position → its number in lists, from 1, in the order of the roster's slots. */
export const getPlayerPositionOrder = (gameState: SeasonState): Record<string, number> => {
  // A position can be in several slots. The set keeps its first appearance, so slots with QB, RB
  // and then RB, WR give QB 1, RB 2 and WR 3.
  const positions = inSlotOrder(getGameRosterSlots(gameState) ?? {}).flatMap(
    ({ playerPositions }) => playerPositions,
  )
  return Object.fromEntries([...new Set(positions)].map((position, index) => [position, index + 1]))
}

export const getRosterSlotByAbbr = ({
  abbr,
  rosterSlots,
}: {
  readonly abbr: string | null | undefined
  /**
   * If several slots share the abbreviation, the one with the lowest number is found.
   */
  readonly rosterSlots: RosterSlots | null | undefined
}) => (abbr ? inSlotOrder(rosterSlots ?? {}).find((slot) => slot.abbr === abbr) : undefined)

/** Status of the league's week, as analytics expects it. */
export const getLeagueGameStatus = ({
  gameState,
  hasMatchup,
  leagueSettings,
  selectedWeek,
  week,
}: WeekOfSeason & {
  /** Null if unknown. */
  readonly hasMatchup: boolean | null | undefined
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
  readonly selectedWeek: number | null | undefined
}) => {
  // The order of the checks below matters, since the first that applies decides. A league before
  // its draft is in 'preseason' even while games are running.
  const haveGamesStarted = hasWeekGamesStarted({ gameState })
  const isPreDraft = leagueSettings?.draftStatus === draftStatus.predraft
  if (isPreDraft || (week === 1 && !haveGamesStarted)) return 'preseason'
  // Null skips this check, so an unknown matchup isn't reported as a bye.
  if (hasMatchup !== null && !hasMatchup) return 'bye week'
  // Another week is judged by its number alone, before the flags are used: with week 5, a selected
  // week 7 is 'pre-game' and 3 is 'post-game'.
  if (week && selectedWeek && selectedWeek !== week) {
    return selectedWeek > week ? 'pre-game' : 'post-game'
  }
  if (!haveGamesStarted) return 'pre-game'
  return hasWeekGamesCompleted({ gameState }) ? 'post-game' : 'in-game'
}

/*
 * Derives what the user is looking at from the league, selection, user and game state: the league,
 * the user's own team in it, and the week. The small getters turn missing state into '' or
 * undefined, and the larger functions build on them. `getSelectedId` joins the results into one id
 * and takes the week from `determineDefaultWeek`, which keeps to the league's viewable range once
 * its settings have loaded.
 */
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { getCurrentSeason, getCurrentWeek, type SeasonState } from '../game/selectors'
import {
  findTeamForUserId,
  getLeague,
  getLeagueTeam,
  type HeldLeagues,
  hasLeagueSettings,
} from '../league/selectors'
import { getLeagueViewableWeeks } from '../league/weekSelectors'

type Selected = Pick<RootState['selectedState'], 'leagueId' | 'week'>

interface Selection {
  readonly leagueState: HeldLeagues
  readonly selectedState: Selected
  readonly userState: RootState['userState']
}

export const getSelectedLeagueId = (selectedState: Selected | null | undefined) =>
  selectedState?.leagueId ?? ''

/**
 * Week 0 counts as no selection too, because of `||`.
 */
export const getSelectedWeek = (selectedState: Selected | null | undefined) =>
  selectedState?.week || undefined

export const getSelectedLeague = ({
  leagueState,
  selectedState,
}: Pick<Selection, 'leagueState' | 'selectedState'>) =>
  getLeague({ leagueId: getSelectedLeagueId(selectedState), leagueState })

/**
 * Looks up the user's team in the selected league. The team id is '' if there is none, for example
 * while nobody is logged in.
 */
export const getSelectedLeagueTeamUserId = ({
  leagueState,
  selectedState,
  userState,
}: Selection) => {
  const leagueId = getSelectedLeagueId(selectedState)
  const userId = getUserId(userState)
  const own = findTeamForUserId({ leagueId, leagueState, userId })
  return { leagueId, teamId: own?.id ?? '', userId }
}

export const getSelectedLeagueTeam = (selection: Selection) =>
  getLeagueTeam({
    id: getSelectedLeagueTeamUserId(selection),
    leagueState: selection.leagueState,
  })

/** The selected week if viewable, otherwise the viewable week closest to the current one. */
export const determineDefaultWeek = ({
  gameState,
  leagueId,
  leagueState,
  selectedWeek,
}: {
  readonly gameState: SeasonState
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  readonly selectedWeek?: number | null | undefined
}): number => {
  const current = getCurrentWeek(gameState)
  if (!hasLeagueSettings({ leagueId, leagueState })) return current || 1
  // The range depends on the game state as well as the settings, so it can move during the season.
  const { startWeek, endWeek } = getLeagueViewableWeeks({ gameState, leagueId, leagueState })
  // Both ends of the range are viewable; null, undefined and 0 are not.
  const isViewable = (week: number | null | undefined): week is number =>
    Boolean(week) && Number(week) >= startWeek && Number(week) <= endWeek
  if (isViewable(selectedWeek)) return selectedWeek
  if (isViewable(current)) return current
  // Current week 18 with a last viewable week of 17 gives 17. Week 1 with a first viewable week of
  // 2 gives 2, and so does a missing current week.
  return current && current > endWeek ? endWeek : startWeek
}

export interface SelectedId {
  readonly leagueId: string
  readonly season: string
  readonly teamId: string
  readonly userId: string
  readonly week: number
}

export const getSelectedId = ({
  gameState,
  useSelectedWeek = false,
  ...selection
}: Selection & {
  readonly gameState: SeasonState
  /** Whether to use the week that the user selected. Default: the league's current week. */
  readonly useSelectedWeek?: boolean
}): SelectedId => {
  const { leagueState, selectedState } = selection
  const selected = getSelectedLeagueTeamUserId(selection)
  const week = determineDefaultWeek({
    gameState,
    leagueId: selected.leagueId,
    leagueState,
    selectedWeek: useSelectedWeek ? getSelectedWeek(selectedState) : undefined,
  })
  return { ...selected, season: getCurrentSeason(gameState), week }
}

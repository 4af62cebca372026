/*
 * Defines how suggestions can be filtered and sorted, and builds the labelled options for the
 * menus. The constant tables pair translation keys with values, and the types are derived from
 * them, so a new row extends type and menu together. Labels are translated when a builder is
 * called, so options have to be built again after a change of language. A duration is a single
 * string for either a named period or a week, and `getSelectedWeek` tells them apart.
 */
import { rosterSlotPositionIds } from '@/domain/constants'
import { i18nService } from '@/i18n/i18nService'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { integer } from '@/util/conversions'
import { range } from '@/util/values'

/** How the best available players can be sorted. `gain` is the field with the figure to show. */
const SORTS = [
  { gain: 'deltaWins', text: 'teamWins', value: 'teamWinsChange' },
  { gain: 'deltaStarterPts', text: 'starterPoints', value: 'starterPointsPercentChange' },
  { gain: 'deltaBenchPts', text: 'benchPoints', value: 'benchPointsPercentChange' },
] as const

const STATUSES = [
  { text: 'allAvailable', value: 'available' },
  { text: 'freeAgents', value: 'free' },
  { text: 'waivers', value: 'waivers' },
] as const

export type ClaimixSort = (typeof SORTS)[number]['value']

/**
 * Stands for no position filter; `loadClaimix` sends `undefined` in its place.
 */
export const ALL_POSITIONS = 'all'

export interface ClaimixFilters {
  /** "restOfSeason", "playoffs" or a week. */
  readonly duration: string
  readonly playerStatus: (typeof STATUSES)[number]['value']
  readonly positionId: string
  readonly sort: ClaimixSort
}

/** The selected week; `undefined` for a longer period. */
export const getSelectedWeek = (duration: string) => integer(duration)

/**
 * Finds the field that belongs to a sort: 'teamWinsChange' gives 'deltaWins'. A value that isn't
 * in the table falls back to the starter points.
 */
export const gainOf = (sort: ClaimixSort) =>
  SORTS.find(({ value }) => value === sort)?.gain ?? 'deltaStarterPts'

/** The first filters of the screen, from its route. */
export const claimixOf = ({ initialPositionId, initialSort }: ParamsOf<'claimix'>) => ({
  initialPositionId: initialPositionId || ALL_POSITIONS,
  initialSort:
    SORTS.find(({ value }) => value === initialSort)?.value ?? 'starterPointsPercentChange',
})

/**
 * Both fields are filled in: an empty or missing position becomes ALL_POSITIONS, and an unknown
 * sort becomes the one by starter points.
 */
export type ClaimixRoute = ReturnType<typeof claimixOf>

export const getSorts = () =>
  SORTS.map(({ text, value }) => ({
    detail: i18nService.t(`velora.claimix.sortOptions.${text}.description`),
    label: i18nService.t(`velora.claimix.sortOptions.${text}.title`),
    value,
  }))

export const getStatuses = () =>
  STATUSES.map(({ text, value }) => ({
    label: i18nService.t(`velora.claimix.statuses.${text}`),
    value,
  }))

/**
 * An id without a name gives an empty array, which `flatMap` drops, so the menu gets no blank
 * entry.
 */
export const getPositions = (positionIds: readonly string[]) => [
  { label: i18nService.t('global.all'), value: ALL_POSITIONS },
  ...positionIds.flatMap((value) => {
    const label = rosterSlotPositionIds[value]
    return label ? [{ label, value }] : []
  }),
]

interface Weeks {
  readonly endWeek: number
  readonly startWeek: number
  /** The league's current week. */
  readonly week: number
}

/**
 * Starts at the later of the first week and the current one, so past weeks are left out. With
 * startWeek 1 and week 6 the first option is week 6, labelled as this week; with startWeek 3 and
 * week 1 it is week 3 with its number. Values are strings, to fit `duration`.
 */
export const getWeeks = ({ endWeek, startWeek, week }: Weeks) =>
  range(Math.max(startWeek, week), endWeek).map((shown) => ({
    label:
      shown === week
        ? i18nService.t('global.thisWeek')
        : i18nService.t('global.weekNumber', { week: shown }),
    value: String(shown),
  }))

/**
 * Only the first option has a `shortLabel`, so whoever shows these needs a fallback to `label`.
 */
export const getDurations = (weeks: Weeks) => [
  { label: i18nService.t('playerFilter.restOfSeason'), shortLabel: 'ROS', value: 'restOfSeason' },
  { label: i18nService.t('leagueState.playoffs'), value: 'playoffs' },
  ...getWeeks(weeks),
]

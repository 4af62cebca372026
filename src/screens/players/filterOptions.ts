/*
 * Builds the options of the player filters from the league's positions, teams and weeks. The
 * functions keep no state, and labels are translated at each call. An option's value is what the
 * filters store and other code tests, so its format matters more than its label. Which periods
 * exist, and which one is preselected, depends on the type of statistics.
 */
import { rosterSlotPositionIds } from '@/domain/constants'
import { i18nService } from '@/i18n/i18nService'
import { range } from '@/util/values'

interface FilterOption {
  readonly label: string
  readonly value: string
  /** Whether this period is selected when the user changes the type of statistics. */
  readonly selected?: boolean
}

const STATS_TYPES = ['projectedStats', 'stats', 'researchStats'] as const
const STATUSES = ['available', 'all', 'watchlist', 'rostered', 'free', 'waivers'] as const

export const getStatsTypes = () =>
  STATS_TYPES.map((value) => ({ label: i18nService.t(`playerFilter.statTypes.${value}`), value }))

export const getPositions = (positionIds: readonly string[]) => [
  { label: i18nService.t('global.all'), value: 'ALL' },
  ...positionIds.flatMap((value) => {
    // A slot without a known position is left out, so the user can't choose a filter that has no
    // name.
    const label = rosterSlotPositionIds[value]
    return label ? [{ label, value }] : []
  }),
]

interface TeamOption {
  readonly id: string
  readonly name?: string | null | undefined
}

/**
 * The prefix keeps team values apart from the fixed statuses: team 7 becomes `team-7`. A team
 * without a name still gets an option, with an empty label.
 */
export const getStatuses = (teams: readonly TeamOption[]) => [
  ...STATUSES.map((value) => ({ label: i18nService.t(`playerFilter.statuses.${value}`), value })),
  ...teams.map(({ id, name }) => ({ label: name ?? '', value: `team-${id}` })),
]

export interface SeasonOfFilters {
  /** The league's current week. */
  readonly currentWeek: number
  readonly startWeek: number
  readonly endWeek: number
  readonly season: string
}

/** The periods for which there are statistics of this type. */
export const getTimeFilters = (statsType: string, of: SeasonOfFilters): readonly FilterOption[] => {
  const { currentWeek, endWeek, season, startWeek } = of
  const seasonOption = (year: number | string) => ({
    label: `${year} Season`,
    value: `season-${year}`,
  })
  // The results table recognises weekly statistics by the `week-` prefix, so the two must change
  // together. The same holds for `twoWeekStats` and `fourWeekStats` below.
  const weekOption = (week: number) => ({
    label: i18nService.t(week === currentWeek ? 'global.weekCurrent' : 'global.weekNumber', {
      week,
    }),
    value: `week-${week}`,
  })
  const lastWeeks = (weeks: string, value: string) => ({
    label: i18nService.t('playerFilter.lastNWeeks', { weeks }),
    value,
  })

  // Projections cover all weeks of the league, including past ones, and the current week is
  // preselected.
  if (statsType === 'projectedStats') {
    return [
      seasonOption(season),
      { label: i18nService.t('playerFilter.restOfSeason'), value: 'restOfSeasonProjectedStats' },
      ...range(startWeek, endWeek).map((week) => ({
        ...weekOption(week),
        selected: week === currentWeek,
      })),
    ]
  }
  if (statsType === 'stats') {
    // Actual statistics stop at the current week. In week 5 of season 2024 that gives
    // `season-2024`, preselected, then weeks 1 to 5 if the league starts in week 1, the two spans
    // of recent weeks and `season-2023`.
    return [
      { ...seasonOption(season), selected: true },
      ...range(startWeek, currentWeek).map(weekOption),
      lastWeeks('2', 'twoWeekStats'),
      lastWeeks('4', 'fourWeekStats'),
      seasonOption(Number(season) - 1),
    ]
  }
  // Every other type has just the current week, whatever the league's range is.
  return [{ ...weekOption(currentWeek), selected: true }]
}

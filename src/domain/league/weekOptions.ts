/*
 * Builds the entries of a week picker with translated labels, and caches them so that equal
 * arguments give the same array.
 */
import { i18nService } from '@/i18n/i18nService'
import { memoize } from '@/util/memoize'

// `_language` is an argument so that a new language makes new labels.
const optionsIn = memoize(
  (weeks: readonly number[], currentWeek: number | null | undefined, _language: string) =>
    weeks.map((week) => {
      const label = `${i18nService.t('rosterScreen.week')} ${week}`
      // A current week of null, undefined or 0 marks no option.
      const isCurrent = Boolean(currentWeek) && week === currentWeek
      // The key doesn't change with the language; only the label does.
      return {
        key: `Week ${week}`,
        label: isCurrent ? `${label} - ${i18nService.t('rosterScreen.current')}` : label,
        value: week,
      }
    }),
)

export const weekOptions = (weeks: readonly number[], currentWeek: number | null | undefined) =>
  optionsIn(weeks, currentWeek, i18nService.language())

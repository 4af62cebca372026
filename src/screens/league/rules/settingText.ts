import { formattedDate } from '@/util/dates'
import type { SettingRow } from './settingCards'
import type { RulesDesk } from './settingChange'
import { endOfDay, type SettingValues } from './settingValues'

/** A rule in words; none where another rule has made it idle, or the catalogue has no word for it. */
export const getSettingText = (
  row: Exclude<SettingRow, { readonly control: 'switch' }>,
  values: SettingValues,
  desk: RulesDesk,
) => {
  if (row.isEnabled?.(values) === false) return ''
  const held = values[row.key]
  if (row.control === 'text') return String(held)
  if (row.control === 'day') return formattedDate(endOfDay(values[row.key]), 'MM/dd/yyyy')
  return row.getChoices(values, desk, row.key).find(({ value }) => value === held)?.label ?? ''
}

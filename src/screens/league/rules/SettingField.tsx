/*
 * Draws one rule of the league with the control that its row asks for. SettingField decides
 * whether the rule is shown, editable and enabled, then hands over to a control or to plain text
 * from getSettingText. The controls keep no values of their own: they read from values and report
 * through onValueChange(row.key).
 */
import { StyleSheet, View } from 'react-native'
import { DatePicker } from '@/components/datePicker/DatePicker'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { formattedDate, formattedFullDate } from '@/util/dates'
import { RuleValue } from '../RuleValue'
import {
  type ChoiceRow,
  canStillChange,
  type DayRow,
  type SettingRow,
  type SwitchRow,
  type TextRow,
} from './settingCards'
import type { RulesDesk } from './settingChange'
import { endOfDay, type SettingKey, type SettingValues } from './settingValues'

type Value = SettingValues[SettingKey]

/**
 * onValueChange takes the key first and returns a handler, which can be given to a control
 * directly.
 */
export interface RulesFormProps {
  readonly desk: RulesDesk
  readonly isManager: boolean
  readonly onValueChange: (key: SettingKey) => (value: Value) => void
  readonly values: SettingValues
}

/**
 * isManager is left out because enabled already includes that decision.
 */
interface Props<Row> extends Omit<RulesFormProps, 'isManager'> {
  readonly enabled: boolean
  readonly row: Row
}

/**
 * The choices are worked out on each render from all the values, so the options of one rule can
 * depend on another.
 */
const Choice = ({ desk, enabled, onValueChange, row, values }: Props<ChoiceRow>) => (
  <Dropdown
    accessibilityLabel={row.accessibilityLabel}
    enabled={enabled}
    label={row.label}
    onValueChange={onValueChange(row.key)}
    selectedValue={values[row.key]}
  >
    {row.getChoices(values, desk, row.key).map(({ label, value }) => (
      <Dropdown.Option key={value} label={label} value={value} />
    ))}
  </Dropdown>
)

const TextField = ({ enabled, onValueChange, row, values }: Props<TextRow>) => (
  <TextInput
    accessibilityLabel={row.accessibilityLabel}
    editable={enabled}
    label={row.label}
    onChangeText={onValueChange(row.key)}
    value={values[row.key]}
  />
)

/**
 * The picker needs a date, so a value without one shows today. That alone doesn't change the rule:
 * a new day is stored only through valueChanged, as text from formattedFullDate. Without a last
 * day there is no upper limit.
 */
const Day = ({ desk, enabled, onValueChange, row, values }: Props<DayRow>) => (
  <DatePicker
    enabled={enabled}
    label={row.label}
    maximumDate={endOfDay(row.getLastDay(desk)) ?? undefined}
    selectedValue={endOfDay(values[row.key]) ?? new Date()}
    valueChanged={(day) => onValueChange(row.key)(formattedFullDate(day))}
  />
)

const Switch = ({ enabled, onValueChange, row, values }: Props<SwitchRow>) => (
  <View>
    <View style={styles.switch}>
      <ToggleWithWords
        accessibilityLabel={row.accessibilityLabel}
        disabled={!enabled}
        onValueChange={onValueChange(row.key)}
        value={values[row.key]}
      >
        <Text style={styles.label}>{row.label}</Text>
      </ToggleWithWords>
    </View>
    <Text sentences style={styles.explanation}>
      {row.explanation}
    </Text>
  </View>
)

/** A rule's value as text. Empty if another rule disables it or no choice has this value. */
const getSettingText = (
  row: Exclude<SettingRow, { readonly control: 'switch' }>,
  values: SettingValues,
  desk: RulesDesk,
) => {
  // Compares with false because isEnabled is optional: a row without it gives undefined and counts
  // as enabled.
  if (row.isEnabled?.(values) === false) return ''
  const held = values[row.key]
  if (row.control === 'text') return String(held)
  if (row.control === 'day') return formattedDate(endOfDay(values[row.key]), 'MM/dd/yyyy')
  // Finds the label of the held value: with the choices '10' and '2', a held '10' gives '10
  // teams'. The comparison is strict, so a number 10 wouldn't match the text '10'.
  return row.getChoices(values, desk, row.key).find(({ value }) => value === held)?.label ?? ''
}

/**
 * One rule: a control for commissioners. Other members see text or a disabled switch, and so do
 * commissioners after the season.
 */
export const SettingField = ({
  isManager,
  row,
  ...form
}: RulesFormProps & { readonly row: SettingRow }) => {
  const { desk, values } = form
  // Being a manager isn't enough: canStillChange can close a row, as it does for the team limit
  // after the season.
  const isEditable = isManager && canStillChange(row, desk)
  // Applies to commissioners and members alike, before a control is chosen.
  if (row.isShown?.(values) === false) return null
  // An editable row that another rule disables keeps its control, with enabled false. In the text
  // branch below, such a row disappears instead.
  const field = { ...form, enabled: isEditable && row.isEnabled?.(values) !== false }
  // Must come before the text branch, since getSettingText doesn't accept switch rows.
  if (row.control === 'switch') return <Switch {...field} row={row} />
  if (!isEditable) {
    const text = getSettingText(row, values, desk)
    return text ? <RuleValue name={row.label} value={text} /> : null
  }
  // From here on the row is editable, and the two checks leave only choices for the last branch.
  if (row.control === 'text') return <TextField {...field} row={row} />
  return row.control === 'day' ? <Day {...field} row={row} /> : <Choice {...field} row={row} />
}

const styles = StyleSheet.create({
  switch: { alignItems: 'center', flexDirection: 'row' },
  label: { fontFamily: FONTS.TITILLIUM_WEB_BOLD },
  explanation: { ...LETTERING.caption, color: COLORS.SCORPION },
})

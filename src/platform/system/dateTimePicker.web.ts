/*
 * Asks for a day or a time with the browser's own input field in a dialog, and takes the other
 * half from the initial value.
 */
import { formattedDate } from '@/util/dates'
import { showInDialog } from '../views/pageDialog'
import type { PickerOptions } from './dateTimePicker'

const FORMATS = { date: 'yyyy-MM-dd', time: 'HH:mm' }
const TITLES = { date: 'Choose a date', time: 'Choose a time' }

export const pickDateTime = async ({
  maximumDate,
  mode,
  value,
}: PickerOptions): Promise<Date | undefined> => {
  const title = TITLES[mode]
  const field = document.createElement('input')
  Object.assign(field, {
    ariaLabel: title,
    max: mode === 'date' ? formattedDate(maximumDate, FORMATS.date) : '',
    required: true,
    type: mode,
    value: formattedDate(value, FORMATS[mode]),
  })
  field.dataset.testid = 'dateTimePicker'
  if (!(await showInDialog({ confirm: 'OK', content: field, title }))) return undefined
  const day = mode === 'date' ? field.value : formattedDate(value, FORMATS.date)
  const time = mode === 'time' ? field.value : formattedDate(value, 'HH:mm:ss')
  // Without a zone, the text is read as local time. With an initial time of 18:45:30, picking 2
  // September 2026 gives "2026-09-02T18:45:30".
  return new Date(`${day}T${time}`)
}

import { dateOption, parseDateWithNoTime } from '@/util/dateOptions'
import { parseDate } from '@/util/dates'
import { zoneClock } from '@/util/zoneClock'

const pacific = zoneClock('America/Los_Angeles')

/** Automatic drafts start at 3 a.m. Pacific time. */
export const momentOfAutoDraft = (day: string) => {
  const shown = parseDate(`${day}T03:00:00Z`)
  return shown && pacific.momentOf(shown)
}

/** The draft's date in Pacific time, which users see in every time zone. */
export const dayOfAutoDraft = (moment: Date) => pacific.read(moment).toISOString().slice(0, 10)

export const autoDraftOption = (moment: Date) =>
  dateOption(parseDateWithNoTime(dayOfAutoDraft(moment)))

import { dateOption, parseDateWithNoTime } from '@/util/dateOptions'
import { parseDate } from '@/util/dates'
import { zoneClock } from '@/util/zoneClock'

const pacific = zoneClock('America/Los_Angeles')

/** Automatic drafts are held at three in the night there. */
export const momentOfAutoDraft = (day: string) => {
  const shown = parseDate(`${day}T03:00:00Z`)
  return shown && pacific.momentOf(shown)
}

/** The day by which the league calls an automatic draft, whatever the date is here by then. */
export const dayOfAutoDraft = (moment: Date) => pacific.read(moment).toISOString().slice(0, 10)

export const autoDraftOption = (moment: Date) =>
  dateOption(parseDateWithNoTime(dayOfAutoDraft(moment)))

import type { CalendarEvent } from './calendar'
import { calendarFile } from './calendarFile'

/** Browsers can't access the calendar, so this downloads a calendar file. */
export const addToCalendar = async (event: CalendarEvent): Promise<void> => {
  const file = document.createElement('a')
  file.href = `data:text/calendar;charset=utf-8,${encodeURIComponent(calendarFile(event, new Date()))}`
  file.download = `${event.title}.ics`
  file.click()
}

// The newer functions need one of the user's calendars, and so the permission to read them.
import { createEventInCalendarAsync } from 'expo-calendar/legacy'

export interface CalendarEvent {
  readonly title: string
  readonly start: Date
  readonly end: Date
  readonly notes: string
}

/** Opens the calendar's form with the event filled in. The user can save it there. */
export const addToCalendar = async ({ end, notes, start, title }: CalendarEvent): Promise<void> => {
  await createEventInCalendarAsync({ endDate: end, notes, startDate: start, title })
}

// The newer functions write to the calendar themselves, and need a permission for it.
import { createEventInCalendarAsync } from 'expo-calendar/legacy'

export interface CalendarEvent {
  readonly title: string
  readonly start: Date
  readonly end: Date
  readonly notes: string
}

/** Opens the calendar's own form with the event filled in; the user saves it there, or doesn't. */
export const addToCalendar = async ({ end, notes, start, title }: CalendarEvent): Promise<void> => {
  await createEventInCalendarAsync({ endDate: end, notes, startDate: start, title })
}

import type { CalendarEvent } from './calendar'

const BREAK = '\r\n'
const LONGEST_LINE = 75

/** Such as "20261223T180000Z". */
const stamp = (moment: Date) => moment.toISOString().replace(/[-:]|\.\d+/g, '')

const quoted = (text: string) => text.replace(/[\\,;]/g, '\\$&').replace(/\r\n|\r|\n/g, '\\n')

const bytesOf = (text: string) => new TextEncoder().encode(text).length

/** Splits a line that has too many bytes. Each further line begins with a space. */
const fold = (line: string) => {
  let length = 0
  const parts = Array.from(line, (character) => {
    const bytes = bytesOf(character)
    length += bytes
    if (length <= LONGEST_LINE) return character
    length = 1 + bytes
    return `${BREAK} ${character}`
  })
  return parts.join('')
}

/** An event as a calendar file (RFC 5545). Opening it twice adds one event. */
export const calendarFile = ({ end, notes, start, title }: CalendarEvent, now: Date): string =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//QOR Razedod//Drafts//EN',
    'BEGIN:VEVENT',
    `UID:${stamp(start)}-${encodeURIComponent(title)}@razedod`,
    `DTSTAMP:${stamp(now)}`,
    `DTSTART:${stamp(start)}`,
    `DTEND:${stamp(end)}`,
    `SUMMARY:${quoted(title)}`,
    `DESCRIPTION:${quoted(notes)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ]
    .map(fold)
    .join(BREAK)

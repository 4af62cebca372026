/*
 * Checks the text from `calendarFile`, first as a whole file and then line by line for texts that
 * need escaping or folding, with `write` fixing the current time so that the results don't vary.
 */
import { calendarFile } from './calendarFile'

const EVENT = {
  title: 'Aces Razedod Draft: Standard',
  start: new Date('2026-08-28T23:30:00Z'),
  end: new Date('2026-08-29T01:00:00Z'),
  notes: 'https://league.test/7',
}

/**
 * The 123 ms must not show up in DTSTAMP, which has whole seconds only.
 */
const write = (changes: object) =>
  calendarFile({ ...EVENT, ...changes }, new Date('2026-08-01T12:00:00.123Z'))

test('the file has the draft’s time in UTC', () => {
  expect(write({}).split('\r\n')).toEqual([
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//QOR Razedod//Drafts//EN',
    'BEGIN:VEVENT',
    'UID:20260828T233000Z-Aces%20Razedod%20Draft%3A%20Standard@razedod',
    'DTSTAMP:20260801T120000Z',
    'DTSTART:20260828T233000Z',
    'DTEND:20260829T010000Z',
    'SUMMARY:Aces Razedod Draft: Standard',
    'DESCRIPTION:https://league.test/7',
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ])
})

test.each([
  [
    'a title with special characters',
    { title: 'Beer; pizza, \\o/' },
    'SUMMARY:Beer\\; pizza\\, \\\\o/',
  ],
  ['a text that would end the event', { notes: 'a\nEND:VEVENT' }, 'DESCRIPTION:a\\nEND:VEVENT'],
  ['a long title of emojis', { title: '🏈'.repeat(40) }, `SUMMARY:${'🏈'.repeat(40)}`],
])('%s is written as the format requires', (_name, changes, line) => {
  const text = write(changes)
  const lines = text.split('\r\n')
  // Counted in bytes, not characters: 40 emojis of 4 bytes after "SUMMARY:" make 168, so they fold
  // into three lines.
  expect(Math.max(...lines.map((part) => Buffer.byteLength(part)))).toBeLessThanOrEqual(75)
  // Unfolds the text first, because a fold can fall inside the expected line.
  expect(text.replaceAll('\r\n ', '').split('\r\n')).toContain(line)
})

/*
 * Follows reports from LogMonitor through the real outboxes to a mocked httpRequest and compares
 * the notes that would be sent. The function given to openOutboxes plays the user's consent: with
 * true the notes go out, with false nothing may be sent.
 */
import { httpRequest } from '@/platform/network/http'
import { openOutboxes } from '@/platform/services/measurements'
import { LogMonitor, logMonitorEventTypes } from './LogMonitor'

jest.mock('@/platform/network/http', () => ({
  httpRequest: jest.fn(async () => ({ status: 200 })),
}))

const { NON_FATAL_ERROR } = logMonitorEventTypes
const cause = new Error('timed out')

/** The notes sent to each service, without their times. */
const told = async () => {
  // Lets pending promises run first, because the notes are sent after report has returned.
  await new Promise(process.nextTick)
  return jest.mocked(httpRequest).mock.calls.flatMap(([address, request]) => {
    const { notes } = JSON.parse(String(request?.body))
    const service = address.split('/').at(-1)
    return notes.map(({ time: _time, ...note }: { time: string }) => [service, note])
  })
}

/**
 * The domain is expected although report doesn't pass it on with the error: logging the line has
 * set it as an attribute beforehand.
 */
const recorded = (error: string) => [
  'crashes',
  {
    error,
    name: error,
    domain: 'app.area',
    organization: 'qor',
    crash_reason: 'non-fatal crash',
  },
]

// Clears the recorded calls but keeps the mocked reply, so each test sees only its own notes.
beforeEach(() => jest.mocked(httpRequest).mockClear())

// The last row has 35 characters after its spaces become "_", and the event's name is cut to 32.
// In the second row, " | " and "::" each shrink to one "_".
test.each([
  ['a line', { message: 'Set lineup' }, 'Set lineup', 'Set_lineup', undefined],
  [
    'a failure that is only a text',
    { message: 'splash | failure::maintenance', eventType: NON_FATAL_ERROR },
    'splash | failure::maintenance',
    'splash_failure_maintenance',
    'splash | failure::maintenance',
  ],
  [
    'a failure with its cause',
    { message: { crashlyticsMessage: 'Draft' }, error: cause, eventType: NON_FATAL_ERROR },
    'Draft',
    'Draft',
    'timed out',
  ],
  [
    'a line too long for an event',
    { message: 'the waiver claims of a whole league' },
    'the waiver claims of a whole league',
    'the_waiver_claims_of_a_whole_lea',
    undefined,
  ],
])('%s is reported', async (_name, report, line, event, error) => {
  openOutboxes(() => true)
  LogMonitor.report({ ...report, crashlyticsDomain: 'app.area' })
  const notes = await told()
  expect(notes).toContainEqual(['crashes', { line }])
  expect(notes).toContainEqual(['events', { event, details: { domain: 'app.area' } }])
  // The line and its event take the first two places. What follows is the recorded error, or
  // nothing for a plain line.
  expect(notes.slice(2)).toEqual(error ? [recorded(error)] : [])
})

test('nothing leaves the app without consent', async () => {
  openOutboxes(() => false)
  LogMonitor.report({ message: 'Draft', eventType: NON_FATAL_ERROR })
  expect(await told()).toEqual([])
})

import { crashSdk } from '@/platform/crashSdk'
import { isSDKEnabled } from '../consent/isSDKEnabled'
import { LogMonitor, logMonitorEventTypes } from './LogMonitor'

jest.mock('@/platform/crashSdk', () => ({
  crashSdk: {
    log: jest.fn(),
    logEvent: jest.fn(),
    recordError: jest.fn(),
    setAttribute: jest.fn(),
  },
}))
jest.mock('../consent/isSDKEnabled', () => ({ isSDKEnabled: jest.fn() }))

const sdk = jest.mocked(crashSdk)
const { NON_FATAL_ERROR } = logMonitorEventTypes
const cause = new Error('timed out')

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(isSDKEnabled).mockReturnValue(true)
})

test.each([
  ['a line', { message: 'Set lineup' }, 'Set lineup', 'Set_lineup', undefined],
  [
    'a failure that is only a text',
    { message: 'splash | failure::maintenance', eventType: NON_FATAL_ERROR },
    'splash | failure::maintenance',
    'splash_failure_maintenance',
    new Error('splash | failure::maintenance'),
  ],
  [
    'a failure with its cause',
    { message: { crashlyticsMessage: 'Draft' }, error: cause, eventType: NON_FATAL_ERROR },
    'Draft',
    'Draft',
    cause,
  ],
  [
    'a line too long for an event',
    { message: 'the waiver claims of a whole league' },
    'the waiver claims of a whole league',
    'the_waiver_claims_of_a_whole_lea',
    undefined,
  ],
])('%s is reported', (_name, report, line, event, error) => {
  LogMonitor.report({ ...report, crashlyticsDomain: 'app.area' })
  expect(sdk.log).toHaveBeenCalledWith(line)
  expect(sdk.logEvent).toHaveBeenCalledWith(event, { domain: 'app.area' })
  expect(sdk.recordError.mock.calls).toEqual(error ? [[error, error.message]] : [])
})

test('nothing leaves the app without consent', () => {
  jest.mocked(isSDKEnabled).mockReturnValue(false)
  LogMonitor.report({ message: 'Draft', eventType: NON_FATAL_ERROR })
  for (const operation of Object.values(sdk)) expect(operation).not.toHaveBeenCalled()
})

/*
 * Checks what the shared log records and whom it tells while its flag is off and on, with the flag
 * replaced by a spy on the shared FeatureService.
 */
import { FeatureService } from '../features/FeatureService'
import { LogDomain, LogManager } from './LogManager'

const switchLog = (isOn: boolean) =>
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(isOn)

test('while the log is off, it records only its own messages and can’t be cleared', () => {
  const listener = jest.fn()
  LogManager.subscribe(listener)
  switchLog(false)
  LogManager.log(LogDomain.DEBUG, 'lost')
  LogManager.log(LogDomain.LOG_MANAGER, 'kept')
  LogManager.clear()
  switchLog(true)
  LogManager.log(LogDomain.DEBUG, { week: 5 })
  expect(LogManager.logs.map(({ message }) => message)).toEqual(['{"week":5}', 'kept'])
  // One call for 'kept' and one for the week. The refused entry and the refused clearing tell
  // nobody.
  expect(listener).toHaveBeenCalledTimes(2)

  LogManager.unsubscribe(listener)
  LogManager.clear()
  expect(LogManager.logs).toEqual([])
  expect(listener).toHaveBeenCalledTimes(2)
})

import { LogMonitor } from '@/config/log/LogMonitor'
import { mapInjuryStatus } from './injury'

test('only an injury that no badge is known for is reported', () => {
  const report = jest.spyOn(LogMonitor, 'report').mockReturnValue()
  expect(mapInjuryStatus('Questionable')).toMatchObject({ abbr: 'Q', severity: 'CAUTION' })
  expect(mapInjuryStatus('')).toBeUndefined()
  expect(report).not.toHaveBeenCalled()

  expect(mapInjuryStatus('questionable')).toBeUndefined()
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'map injury | failure | questionable' }),
  )
})

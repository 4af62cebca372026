/*
 * Pins down which statuses have a badge, which are reported as unknown and which rule a player out
 * beyond one game.
 */
import { LogMonitor } from '@/config/log/LogMonitor'
import { isNonPlayingInjuryStatus, mapInjuryStatus } from './injury'

test('only unknown injury statuses are reported', () => {
  // Mocked so that the calls can be checked without a real report.
  const report = jest.spyOn(LogMonitor, 'report').mockReturnValue()
  expect(mapInjuryStatus('Questionable')).toMatchObject({ abbr: 'Q', severity: 'CAUTION' })
  expect(mapInjuryStatus('')).toBeUndefined()
  expect(report).not.toHaveBeenCalled()

  // The lookup is case-sensitive, so lower case counts as unknown.
  expect(mapInjuryStatus('questionable')).toBeUndefined()
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'map injury | failure | questionable' }),
  )
})

test.each([
  ['Injured Reserve', true],
  ['injured reserve', false],
  ['Out', false],
  ['Out (Definitely Will Not Play)', false],
  ['Questionable', false],
  ['', false],
])('a player with the status "%s" can’t play until it changes: %p', (status, expected) => {
  expect(isNonPlayingInjuryStatus(status)).toBe(expected)
})

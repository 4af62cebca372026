/*
 * Checks which addresses are handed to the system, and that a missing one is ignored.
 */
import { openUrl } from '@/platform/system/links'
import { openOutside } from './openOutside'

// Returns a promise, since `openOutside` calls `catch` on the result.
jest.mock('@/platform/system/links', () => ({ openUrl: jest.fn(async () => undefined) }))

test.each([
  ['https://provider.example/live', true],
  ['market://details?id=app', true],
  ['javascript:alert(1)', false],
  ['intent://scan/#Intent;end', false],
  [undefined, false],
])('the address "%s" is opened: %s', (url, isOpened) => {
  jest.mocked(openUrl).mockClear()
  openOutside(url)
  expect(openUrl).toHaveBeenCalledTimes(isOpened ? 1 : 0)
})

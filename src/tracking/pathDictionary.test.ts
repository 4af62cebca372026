/*
 * Spot-checks the generated dictionary: two paths lead to a page view, while a bare navigator and
 * a path with an extra last part have no entry.
 */
import { pathDictionary } from './pathDictionary'
import { trackingValues } from './trackingValues'

test.each([
  ['main-navigator/app-navigator/team-navigator/trades', trackingValues.view.trades],
  ['push-notifications-opt-in', expect.objectContaining({ pageDetail: 'opt in' })],
  ['main-navigator/app-navigator/team-navigator', undefined],
  ['settings-navigator/settings/x', undefined],
])('the path %s has the page view of its screen, if any', (path, view) => {
  expect(pathDictionary[path]).toEqual(view)
})

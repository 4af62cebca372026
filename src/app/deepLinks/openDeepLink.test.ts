/*
 * Tests how links survive a reload and how they uncover an app that a video covers. A map replaces
 * the browser's session storage, so opening a launch link without an address acts like a reload.
 * Links and app states are set off by hand, and the tests let pending promises settle before they
 * check the result.
 */
import { NavigationService } from '@/navigation/NavigationService'
import { SessionStorage } from '@/platform/storage/sessionStorage'
import { appStateActions } from '@/store/actionTypes/appState'
import { getStore } from '@/store/getStore'
import { heroes } from '@/video/hero/heroes'
import { type DeepLinks, linkTo } from './findDeepLink'
import { deepLinkFromPushNotification, openDeepLinkUrl, openLaunchLink } from './openDeepLink'

/**
 * setImmediate fires after the promise callbacks that are already queued, so chains of catch and
 * finally have run by then.
 */
const settle = () => new Promise(setImmediate)

/** The browser's session storage. */
const kept = new Map<string, unknown>()

beforeEach(() => {
  kept.clear()
  jest.spyOn(SessionStorage, 'get').mockImplementation((key) => kept.get(key))
  jest.spyOn(SessionStorage, 'set').mockImplementation((key, value) => {
    kept.set(key, value)
    return null
  })
  jest.spyOn(SessionStorage, 'remove').mockImplementation((key) => {
    kept.delete(key)
    return null
  })
})

test('after a reload, the later of two links continues, unless that one has ended', async () => {
  // Holds the function that ends each link's action. Until it is called, the link counts as under
  // way.
  const waiting = new Map<string, () => void>()
  const opened: string[] = []
  const deepLinks: DeepLinks = {
    teams: linkTo('/teams/{id}', async ({ id = '' }) => {
      opened.push(id)
      await new Promise<void>((end) => waiting.set(id, end))
    }),
  }
  const end = async (id: string) => {
    waiting.get(id)?.()
    await settle()
  }
  openDeepLinkUrl({ deepLinks, url: '/teams/1' })
  // The second link replaces the first in the storage. When the first ends, its address no longer
  // matches the stored one, so the second stays and is opened again: 1, 2, 2.
  openDeepLinkUrl({ deepLinks, url: '/teams/2' })
  await end('1')
  openLaunchLink(deepLinks, null)
  expect(opened).toEqual(['1', '2', '2'])

  // Ends the reopened action, which removes the stored link. The next launch has nothing to
  // continue, so the count stays at 3.
  await end('2')
  openLaunchLink(deepLinks, null)
  expect(opened).toHaveLength(3)
})

test.each([
  ['docks a film', '/teams/1', true, 'docked'],
  ['closes stories, which can’t be docked', '/teams/1', false, undefined],
  ['docks a film even if it only leads home', '/unknown', true, 'docked'],
])('a tapped notification %s', async (_name, url, dockable, size) => {
  jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  const deepLinks = { teams: linkTo('/teams/{id}', () => undefined) }
  const callbacks = { onDismiss: () => undefined, onFailed: () => undefined }
  // The owner differs in each case, so a video left from an earlier case isn't taken for this one.
  heroes.show({ ...callbacks, children: null, dockable, label: 'Video', owner: url + dockable })
  const { dispatch } = getStore()
  dispatch({ type: appStateActions.BACKGROUND })
  deepLinkFromPushNotification({ deepLinks, url })
  await settle()
  // In the background, a video can't leave the full screen.
  expect(heroes.getShown()?.size).toBe('whole')
  dispatch({ type: appStateActions.FOREGROUND })
  await settle()
  expect(heroes.getShown()?.size).toBe(size)
})

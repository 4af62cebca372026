/*
 * Feeds app states to the listener that a new store registers, and checks which actions follow.
 */
import { onAppStateChange } from '@/platform/system/appState'
import { appStateActions } from './actionTypes/appState'
import { createVuzazadStore } from './getStore'

jest.mock('@/platform/system/appState')

const { BACKGROUND, FOREGROUND } = appStateActions

test.each([
  ['once for a repeated state', ['background', 'background', 'active'], [BACKGROUND, FOREGROUND]],
  ['for the first state', ['active'], [FOREGROUND]],
  ['again after an unknown state', ['active', 'extension', 'active'], [FOREGROUND, FOREGROUND]],
])('an action is dispatched %s', (_name, appStates, heard) => {
  const { getState, subscribe } = createVuzazadStore()
  // The last call belongs to the store just created, not to a former case's.
  const tell = jest.mocked(onAppStateChange).mock.lastCall?.[0]
  const seen: string[] = []
  // Runs for each dispatched action, so even an unchanged status is recorded.
  subscribe(() => seen.push(getState().appState.status))
  for (const appState of appStates) tell?.(appState)
  expect(seen).toEqual(heard)
})

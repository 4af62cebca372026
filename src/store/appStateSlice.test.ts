import { onAppStateChange } from '@/platform/system/appState'
import { appStateActions } from './actionTypes/appState'
import { createVuzazadStore } from './getStore'

jest.mock('@/platform/system/appState')

const { BACKGROUND, FOREGROUND } = appStateActions

test.each([
  [
    'once for a change told twice',
    ['background', 'background', 'active'],
    [BACKGROUND, FOREGROUND],
  ],
  ['for the first state, whatever it is', ['active'], [FOREGROUND]],
  [
    'again after a state that has no name here',
    ['active', 'extension', 'active'],
    [FOREGROUND, FOREGROUND],
  ],
])('the slices hear %s', (_name, appStates, heard) => {
  const { getState, subscribe } = createVuzazadStore()
  const tell = jest.mocked(onAppStateChange).mock.lastCall?.[0]
  const seen: string[] = []
  subscribe(() => seen.push(getState().appState.status))
  for (const appState of appStates) tell?.(appState)
  expect(seen).toEqual(heard)
})

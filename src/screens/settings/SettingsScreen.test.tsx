/*
 * Checks that the build environment decides whether the developer card is on the settings screen.
 * The whole screen is rendered with a new store, and the card is recognized by its "DEBUG" text.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { createVuzazadStore } from '@/store/getStore'
import { SettingsScreen } from './SettingsScreen'

// Keeps the real module and wraps `appEnv` in a mock, so a test can choose the environment.
jest.mock('@/config/buildEnvironment', () => {
  const actual = jest.requireActual('@/config/buildEnvironment')
  return { ...actual, appEnv: jest.fn(actual.appEnv) }
})

test.each([
  ['hidden in a build for the store', AppEnvironments.Store, 0],
  ['shown in a build for testers', AppEnvironments.Beta, 1],
])('the developer card is %s', async (_name, environment, cards) => {
  jest.mocked(appEnv).mockReturnValue(environment)
  render(
    <Provider store={createVuzazadStore()}>
      <SettingsScreen />
    </Provider>,
  )
  // Waiting for this button proves that the screen has rendered. Without it, a count of 0 could
  // just mean that nothing is there yet.
  await screen.findByTestId('SETTINGS_SIGN_IN_BUTTON')
  expect(screen.queryAllByText('DEBUG')).toHaveLength(cards)
})

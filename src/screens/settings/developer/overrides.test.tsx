/*
 * Runs both override screens against the real services: neither screen shows anything in a store
 * build, and choices made with switches or buttons hold until a reset. `appEnv` reports a debug
 * build before each test, and the first test replaces that answer. The services are shared objects
 * that outlive a test, so the tests that need one set it up before rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ABTestService } from '@/config/abtests/ABTestService'
import { AB_TEST_TARGETS } from '@/config/abtests/abTestTargets'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURES } from '@/config/features/features'
import { abTests } from '@/platform/services/abTests'
import { settle } from '@/testing/steps'
import { ABTestsScreen } from './ABTestsScreen'
import { FeatureFlagsScreen } from './FeatureFlagsScreen'

// Only `appEnv` is replaced. The screens compare its result with the real `AppEnvironments`, which
// therefore has to stay.
jest.mock('@/config/buildEnvironment', () => ({
  ...jest.requireActual('@/config/buildEnvironment'),
  appEnv: jest.fn(),
}))

beforeEach(() => jest.mocked(appEnv).mockReturnValue(AppEnvironments.Debug))

/**
 * Works for both screens, as each labels its button `Reset`. Settling lets the queued save and the
 * read after it finish.
 */
const reset = () => {
  fireEvent.press(screen.getByLabelText('Reset'))
  return settle()
}

test('a build for the store shows neither A/B tests nor feature flags', () => {
  jest.mocked(appEnv).mockReturnValue(AppEnvironments.Store)
  render(
    <>
      <ABTestsScreen />
      <FeatureFlagsScreen />
    </>,
  )
  expect(screen.toJSON()).toBeNull()
})

test('flags are found by name, and quick changes are all kept until a reset', async () => {
  FeatureService.shared.setup({ features: FEATURES })
  render(<FeatureFlagsScreen />)
  const search = (query: string) =>
    fireEvent.changeText(screen.getByLabelText('Search for feature flags by name'), query)
  // Takes a label ending in ` on` as a switch that is on, and gives one boolean for each row
  // found.
  const flags = () =>
    screen.queryAllByRole('switch').map(({ props }) => / on$/.test(props.accessibilityLabel))

  search('DRAFT - ')
  expect(flags()).toEqual([false, false, false])
  // The switches are changed without waiting in between. As a save writes all overrides,
  // overlapping saves could lose some of the three.
  for (const flag of screen.getAllByRole('switch')) fireEvent(flag, 'valueChange', true)
  await settle()
  expect(flags()).toEqual([true, true, true])

  await reset()
  expect(flags()).toEqual([false, false, false])
  search('no such flag')
  expect(flags()).toEqual([])
  // The reset row is the header of the list, so it remains when no flag matches.
  expect(screen.getByText('Reset Feature Flags')).toBeOnTheScreen()
})

test('untitled experiences are left out, and a reset restores the assigned one', async () => {
  const own = JSON.stringify({ experienceType: 'B' })
  const nameless = JSON.stringify({ experienceType: 'new', description: 'Nameless' })
  const answer = jest.spyOn(abTests, 'retrieveLocationContent')
  const load = (content: string) => {
    answer.mockImplementation(async (asked) => {
      // Gives the same content to every location asked for.
      for (const { onAnswer } of asked) onAnswer(null, content)
    })
    ABTestService.shared.setup(AB_TEST_TARGETS)
    return ABTestService.shared.initialize()
  }
  const chosen = () => screen.queryByRole('button', { selected: true })?.props.accessibilityLabel

  await load(nameless)
  const { unmount } = render(<ABTestsScreen />)
  expect(chosen()).toBeUndefined()
  expect(screen.queryByText(/Nameless/)).toBeNull()
  // The screen reads the tests when it mounts, so it has to be rendered anew to show the second
  // load.
  unmount()

  await load(own)
  render(<ABTestsScreen />)
  expect(chosen()).toBe('Watch Button CTA')
  fireEvent.press(screen.getByRole('button', { name: 'App Default' }))
  await settle()
  expect(chosen()).toBe('App Default')
  await reset()
  expect(chosen()).toBe('Watch Button CTA')
})

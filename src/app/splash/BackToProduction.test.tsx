/*
 * Checks when the button back to production shows, and that pressing it undoes the developer's
 * setting. Each case picks a kind of build, changes one setting or none in a new store, and
 * renders the component. Cases with a button go on to press it.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_SERVER_MAINTENANCE } from '@/config/features/features'
import { showDialog } from '@/platform/views/dialog'
import { debugActions } from '@/store/actionTypes/debug'
import { updateTimeTravel } from '@/store/debugActions'
import { type AppStore, createVuzazadStore } from '@/store/getStore'
import { BackToProduction } from './BackToProduction'

// Only `appEnv` is replaced. The rest of the module stays real, so that `AppEnvironments` has the
// values that the component compares with.
jest.mock('@/config/buildEnvironment', () => ({
  ...jest.requireActual('@/config/buildEnvironment'),
  appEnv: jest.fn(),
}))

/**
 * Dispatches the finished change directly, which sets the environment in the store without going
 * through `changeEnvironment`.
 */
const chooseLocalhost = ({ dispatch }: AppStore) =>
  dispatch({ type: debugActions.SET_ENVIRONMENT_SUCCESS, payload: { environment: 'localhost' } })

const { Beta, Store } = AppEnvironments

test.each<[string, typeof Beta | typeof Store, (store: AppStore) => unknown, boolean]>([
  ['hidden in a build for the store', Store, chooseLocalhost, false],
  ['hidden without a changed setting', Beta, () => undefined, false],
  ['shown in another environment', Beta, chooseLocalhost, true],
  ['shown with a changed clock', Beta, ({ dispatch }) => dispatch(updateTimeTravel(1)), true],
  [
    'shown if maintenance was switched on',
    Beta,
    () => FeatureService.shared.toggleKey(FEATURE_SERVER_MAINTENANCE, true),
    true,
  ],
])('the way back to production is %s', async (_name, build, choose, hasWayBack) => {
  jest.mocked(appEnv).mockReturnValue(build)
  // The mock is shared by the cases, and the count of calls below has to start at zero in each.
  jest.mocked(showDialog).mockClear()
  const store = createVuzazadStore()
  // The setting is made before the render because the component reads the maintenance feature
  // while it draws. Nothing here would tell it of a later change.
  await choose(store)
  render(
    <Provider store={store}>
      <BackToProduction />
    </Provider>,
  )
  const button = screen.queryByText('Back to Production')
  expect(Boolean(button)).toBe(hasWayBack)
  // The cases in which the button is hidden end here.
  if (!button) return

  fireEvent.press(button)
  // The press starts asynchronous work, and the dialog comes at its end, so the state is checked
  // only after it.
  await waitFor(() => expect(showDialog).toHaveBeenCalledTimes(1))
  expect(store.getState().debugState).toMatchObject({ environment: 'production' })
  expect(screen.queryByText('Back to Production')).toBeNull()
})

import { act, render } from '@testing-library/react-native'
import { Component } from 'react'
import { Analytics } from '@/config/analytics/Analytics'
import { trackNavigationStateChange } from '@/tracking/pageTracking'
import { page } from '@/tracking/trackingData'
import { withPageTracking } from './withPageTracking'

const trackView = jest.spyOn(Analytics.shared, 'trackView').mockImplementation()

const show = (name: string) =>
  trackNavigationStateChange({
    currentState: { index: 0, routes: [{ key: `${name}-1`, name }] },
    pathDictionary: {},
    useRecomputedPropertiesCheck: true,
  })

test('a wrapped screen reports its own page view each time it is shown', async () => {
  const view = page('watch', 'watch', 'landing')
  class Watch extends Component {
    static readonly isLive = true
    pageTrackingData = async () => view
    override render() {
      return null
    }
  }
  const TrackedWatch = withPageTracking(Watch)
  expect(TrackedWatch).toHaveProperty('isLive', true)

  const navigation = { addListener: jest.fn(() => jest.fn()) }
  const screen = render(<TrackedWatch navigation={navigation} route={{ key: 'watch-1' }} />)
  await act(async () => undefined)
  expect(trackView.mock.calls).toEqual([[view]])

  show('watch')
  show('watch')
  await act(async () => undefined)
  expect(trackView).toHaveBeenCalledTimes(2)

  screen.unmount()
  show('elsewhere')
  show('watch')
  await act(async () => undefined)
  expect(trackView).toHaveBeenCalledTimes(2)
})

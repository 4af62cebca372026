/*
 * Renders the list with a real store and a mocked `Video`, then reads the mock's calls to see what
 * a tap would play. The layout tests fire size events by hand, since nothing is measured in a
 * test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { FlatList } from 'react-native'
import { Provider } from 'react-redux'
import { createVuzazadStore } from '@/store/getStore'
import { range } from '@/util/values'
import { Video } from '@/video/Video'
import { VideosList } from './VideosList'

// Drawing null keeps the real player out, while its properties stay on record.
jest.mock('@/video/Video', () => ({ Video: jest.fn(() => null) }))

const videos = range(1, 8).map((number) => ({
  category: undefined,
  duration: 30,
  id: `${number}`,
  imageUrl: '',
  mcpId: `film${number}`,
  title: `Scene ${number}`,
}))

const draw = (connectionType = 'wifi') => {
  const store = createVuzazadStore()
  render(
    <Provider store={store}>
      <VideosList
        adParams={{ categoryId: '2025_REG_5', section: 'video/matchup' }}
        connectionType={connectionType}
        videos={videos}
      />
    </Provider>,
  )
  return store
}

test('the list shows six videos, and a tap plays all eight, beginning with the tapped one', () => {
  draw()
  expect(screen.getAllByText(/^Scene/)).toHaveLength(6)
  fireEvent.press(screen.getByText('Scene 2'))
  // The last call holds the properties of the latest render. The list's `mcpId` arrives as `mcpID`
  // in the playlist, and the second scene has index 1.
  const { playlist, playlistVideoIndex } = jest.mocked(Video).mock.lastCall?.[0] ?? {}
  expect(playlist?.map(({ mcpID }) => mcpID)).toEqual(videos.map(({ mcpId }) => mcpId))
  expect(playlistVideoIndex).toBe(1)
})

test.each([
  ['fits, so that swipes turn the page', [400], false],
  ['is too long, so that swipes scroll it', [401], true],
  ['has become shorter, such as for another matchup, fits again', [992, 400], false],
])('a row that %s', (_row, contentWidths, isScrolled) => {
  draw()
  // Looked up anew each time, because the properties change with each size event.
  const row = () => screen.UNSAFE_getByType(FlatList)
  fireEvent(row(), 'layout', { nativeEvent: { layout: { height: 100, width: 400, x: 0, y: 0 } } })
  // The row is 400 wide, so content of 400 still fits and 401 doesn't. The pair 992, 400 shows
  // that scrolling is switched off again, not just on.
  for (const width of contentWidths) fireEvent(row(), 'contentSizeChange', width, 100)
  expect(row().props.nestedScrollEnabled).toBe(isScrolled)
})

test('without a network, a tap says so and opens no player', () => {
  // The mock is shared by the tests here, so calls recorded by earlier ones must not count.
  jest.mocked(Video).mockClear()
  const { getState } = draw('none')
  fireEvent.press(screen.getByText('Scene 2'))
  expect(Video).not.toHaveBeenCalled()
  expect(getState().flowState.alerts).toHaveLength(1)
})

/*
 * Renders whole cards and checks what users see, hear and press: the badge on the picture, the
 * stops of a screen reader and the button. The sizes of pictures are tested without rendering, by
 * calling `getThumbnailSize`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Card, type CardProps } from './Card'
import { getThumbnailSize } from './cardLayouts'

// Not a mock, because Android’s own code decides where the screen reader stops.
jest.unmock('react-native/Libraries/Image/Image')

/**
 * Each badge case spreads its own props after these, so it can override them.
 */
const FILM = { imageSrc: 'https://league.test/kick.png', video: true }

// 605 seconds are 10 minutes and 5 seconds. 3725 seconds are 62 minutes and 5 seconds, which stay
// minutes instead of turning into an hour.
test.each<[string, CardProps, string]>([
  ['the length', { runTimeSecs: 605 }, '10:05'],
  [
    'the length in minutes, even over one hour',
    { flexDirection: 'row', runTimeSecs: 3725 },
    '62:05',
  ],
  ['that it plays, even if it is live', { videoLive: true, videoPlaying: true }, 'NOW PLAYING'],
  ['that it is live, even if it has a length', { duration: '00:24', videoLive: true }, 'LIVE'],
  ['the length in a playlist', { duration: '00:24', playlist: true }, '00:24'],
])('a picture shows one badge: %s', (_name, card, badge) => {
  render(<Card {...FILM} {...card} />)
  // The pattern matches every text that isn't empty, so a second badge would make the list longer
  // and fail the test.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual([badge])
})

test('Android’s screen reader skips a card’s picture, unless it has a text of its own', () => {
  // A number stands for a bundled picture in React Native, so nothing has to be fetched.
  const { rerender } = render(<Card headlineTitle="Kick" imageSrc={7} />)
  const isStop = { accessible: true }
  expect(screen.UNSAFE_queryAllByProps(isStop)).toHaveLength(0)
  rerender(<Card headlineTitle="Kick" imageAlt="A ball in the air" imageSrc={7} />)
  // The query finds components as well as the native views they render, so one stop can count
  // several times. Only zero or not zero is meaningful.
  expect(screen.UNSAFE_queryAllByProps(isStop)).not.toHaveLength(0)
})

test('a press on a card plays it; a card without `onPress` isn’t a button', () => {
  const play = jest.fn()
  const { rerender } = render(<Card headlineTitle="Kick" onPress={play} video />)
  fireEvent.press(screen.getByRole('button', { name: 'Kick' }))
  expect(play).toHaveBeenCalledTimes(1)
  rerender(<Card headlineTitle="Kick" video />)
  expect(screen.queryByRole('button')).toBeNull()
})

// The first two sizes are fixed by the layout; the other two follow from 16:9.
test.each([
  ['a row of a playlist', { flexDirection: 'row', playlist: true }, {}, [114, 64]],
  ['a banner', { banner: true }, {}, [256, 148]],
  ['a column, by its width', {}, { width: 143 }, [143, 81]],
  ['a column, by its height', {}, { height: 90 }, [160, 90]],
] as const)('the size of the picture in %s', (_name, shape, card, size) => {
  const { height, width } = getThumbnailSize(shape, card)
  expect([width, height]).toEqual(size)
})

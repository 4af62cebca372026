/*
 * Tests when the call to action loads, searches and shows itself. The unconnected component gets
 * fake actions in its props, so no store is needed, while the real `useOffer` runs between them
 * and the screen. Each test sets what the next search finds, lets time pass, then checks the
 * screen or counts the calls. A load must finish before the first search starts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { FeatureService } from '@/config/features/FeatureService'
import { seasonMoment } from '@/loading/seasonMoment'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { pass } from '@/testing/steps'
import type { Offer } from './findOffer'
import { BaseWatchLiveCallToAction } from './WatchLiveCallToAction'

jest.mock('@/platform/system/useIsInFront')

/**
 * The fake search returns this as its wait, so passing exactly this much time brings the next
 * search.
 */
const PAUSE = 60_000
const GAME: Offer = { streamId: 'g1', streamType: 'game' }
const BRIVIO: Offer = { streamId: 'brivio', streamType: 'brivio' }

const loadGamesAndStreams = jest.fn(async () => undefined)
/**
 * The offer has three meanings: a stream, `null` for nothing live and `undefined` for not known
 * yet.
 */
const lookForOffer = jest.fn<Promise<{ offer: Offer | null | undefined; pause: number }>, []>()
const actions = { loadGamesAndStreams, lookForOffer }

const bring = (isInFront: boolean) => jest.mocked(useIsInFront).mockReturnValue(isInFront)

beforeEach(() => {
  // Clears the calls but keeps the return values, so the lines below set again what a test may
  // have changed, such as the feature being off.
  jest.clearAllMocks()
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  lookForOffer.mockResolvedValue({ offer: GAME, pause: PAUSE })
  bring(true)
})

test('the offer is updated in an open app, and reopening the app reloads the streams', async () => {
  const button = <BaseWatchLiveCallToAction {...actions} text="Watch live" />
  render(button)
  // The offer is still `undefined` and there are no children, so nothing is drawn before the first
  // search.
  expect(screen.queryByText('Watch live')).toBeNull()
  await pass(0)
  expect(screen.getByText('Watch live')).toBeOnTheScreen()

  lookForOffer.mockResolvedValue({ offer: null, pause: PAUSE })
  await pass(PAUSE)
  expect(screen.queryByText('Watch live')).toBeNull()
  // The second search used the streams already loaded: polling repeats the search, not the load.
  expect(loadGamesAndStreams).toHaveBeenCalledTimes(1)

  bring(false)
  // The mock can't cause a render by itself. A new element is made because React may skip one that
  // is the same object as before.
  screen.rerender(<BaseWatchLiveCallToAction {...actions} text="Watch live" />)
  await pass(5 * PAUSE)
  // Still the two searches from before, though five pauses went by in the background.
  expect(lookForOffer).toHaveBeenCalledTimes(2)

  bring(true)
  screen.rerender(button)
  await pass(0)
  expect(loadGamesAndStreams).toHaveBeenCalledTimes(2)
})

test('when a new week starts while the app is open, the new games are loaded', async () => {
  // The long pause rules out the timer, so a new search can come only from the new week.
  lookForOffer.mockResolvedValue({ offer: null, pause: 1000 * PAUSE })
  render(<BaseWatchLiveCallToAction {...actions} text="Watch live" />)
  await pass(0)
  lookForOffer.mockResolvedValue({ offer: GAME, pause: PAUSE })
  // The new moment loads again, which raises the load count in `useOffer`, and that starts a
  // search at once.
  act(() => seasonMoment.set(seasonMoment.get() + 1))
  await pass(0)
  expect(loadGamesAndStreams).toHaveBeenCalledTimes(2)
  expect(screen.getByText('Watch live')).toBeOnTheScreen()
})

test('the children are shown until it is known what is live', async () => {
  lookForOffer.mockResolvedValue({ offer: undefined, pause: PAUSE })
  render(
    <BaseWatchLiveCallToAction {...actions}>
      <Text>Perhaps</Text>
    </BaseWatchLiveCallToAction>,
  )
  await pass(0)
  expect(screen.getByText('Perhaps')).toBeOnTheScreen()

  // Now it is known that nothing is live, so the children go too.
  lookForOffer.mockResolvedValue({ offer: null, pause: PAUSE })
  await pass(PAUSE)
  expect(screen.toJSON()).toBeNull()
})

test('a search that ends after the button has gone isn’t followed by another', async () => {
  // The promise's callback fills this in, which lets the test end the search by hand after the
  // unmount.
  let end: ((found: { offer: Offer; pause: number }) => void) | undefined
  const search = new Promise<{ offer: Offer; pause: number }>((resolve) => {
    end = resolve
  })
  lookForOffer.mockReturnValue(search)
  render(<BaseWatchLiveCallToAction {...actions} />)
  await pass(0)
  screen.unmount()
  end?.({ offer: GAME, pause: PAUSE })
  // Had the ended search set a timer, five pauses would be enough for it to fire.
  await pass(5 * PAUSE)
  expect(lookForOffer).toHaveBeenCalledTimes(1)
})

// The last entry of a row is the text to find; `null` means that nothing at all is drawn.
test.each<[string, Offer, object, string | null]>([
  ['a game with its label', GAME, { text: 'Watch live game' }, 'Watch live game'],
  ['a “LIVE” badge, if it has no label', GAME, {}, 'LIVE'],
  [
    'the Brivio channel with its own label',
    BRIVIO,
    { brivioText: 'On Brivio', text: 'Watch' },
    'On Brivio',
  ],
  [
    'nothing for a channel if only games are wanted',
    BRIVIO,
    { brivioText: 'On Brivio', gamesOnly: true },
    null,
  ],
])('the button shows %s', async (_name, offer, wishes, text) => {
  lookForOffer.mockResolvedValue({ offer, pause: PAUSE })
  render(<BaseWatchLiveCallToAction {...actions} {...wishes} />)
  await pass(0)
  if (text) expect(screen.getByText(text)).toBeOnTheScreen()
  else expect(screen.toJSON()).toBeNull()
})

test('a press calls `onPress` with the offer', async () => {
  const onPress = jest.fn()
  render(<BaseWatchLiveCallToAction {...actions} onPress={onPress} text="Watch live" />)
  await pass(0)
  fireEvent.press(screen.getByRole('button', { name: 'Watch live' }))
  expect(onPress).toHaveBeenCalledWith(GAME)
})

test('with the feature off, nothing is shown or loaded', async () => {
  jest.mocked(FeatureService.shared.isKeyEnabled).mockReturnValue(false)
  render(<BaseWatchLiveCallToAction {...actions} text="Watch live" />)
  // Waits a whole pause, so that a delayed load or search would show up as well.
  await pass(PAUSE)
  expect(screen.toJSON()).toBeNull()
  expect(loadGamesAndStreams).not.toHaveBeenCalled()
})

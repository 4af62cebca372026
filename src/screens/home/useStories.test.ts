/*
 * Checks that stories arriving above the reader's first one stay hidden until a scroll event
 * reports the top again.
 */
import { act, renderHook } from '@testing-library/react-native'
import { shapeContentItem } from '@/domain/content/contentSlice'
import { useStories } from './useStories'

const listed = (...ids: readonly string[]) => ({
  areStoriesComplete: true,
  contentItems: ids.map((id) => shapeContentItem({ id, type: 'article' })),
  loadStories: async () => true,
  showsAll: true,
})

test('newer stories appear only once the user is back at the top', async () => {
  const { rerender, result } = renderHook(
    (source: ReturnType<typeof listed>) => useStories(source),
    {
      initialProps: listed('kick', 'catch'),
    },
  )
  await act(async () => undefined)
  const scrollTo = (y: number) =>
    act(() =>
      result.current.onScroll({
        contentOffset: { y },
        layoutMeasurement: { height: 800 },
      }),
    )
  const ids = () => result.current.items.map(({ id }) => id)
  // 2000 is more than the view's height of 800, so `kick` is remembered as the first story. After
  // the rerender it is found at index 1, and the list is cut from there.
  scrollTo(2000)
  rerender(listed('run', 'kick', 'catch'))
  expect(ids()).toEqual(['kick', 'catch'])
  scrollTo(0)
  expect(ids()).toEqual(['run', 'kick', 'catch'])
})

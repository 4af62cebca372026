/*
 * Tests how pages of a content list are merged in the store, and how a single item is shaped for
 * display.
 */
import { contentActions } from '@/store/actionTypes/content'
import type { AppAction } from '@/store/types'
import { contentReducer, getInitialContentState, shapeContentItem } from './contentSlice'

/**
 * Without `token`, the page says that nothing follows it. `params` can add a limit and an offset;
 * a missing offset means the first page.
 */
const page = (ids: readonly string[], params: object, token?: string): AppAction => ({
  type: contentActions.GET_MIXED_SUCCESS,
  payload: {
    data: { items: ids.map((id) => ({ id })), pagination: { token } },
    params: { slug: 'news', ...params },
  },
})

/**
 * Runs the actions from the initial state and sums up the list as its joined ids and whether it's
 * complete.
 */
const newsAfter = (...actions: AppAction[]) => {
  const { complete, data } =
    actions.reduce(contentReducer, getInitialContentState()).mixed.news ?? {}
  return [data?.map(({ id }) => id).join(''), complete]
}

// In the overlapping case, the reloaded page ends with a, which is found in abcd, so b, c and d
// stay after it and the list remains complete. In the last case, y isn't in the old list, so
// nothing is kept.
test.each<[string, AppAction[], [string, boolean]]>([
  ['a full page with more to come', [page(['a', 'b'], { limit: 2 }, 'next')], ['ab', false]],
  ['a full page that is the last', [page(['a', 'b'], { limit: 2 })], ['ab', true]],
  ['a short page', [page(['a'], { limit: 2 }, 'next')], ['a', true]],
  [
    'a second page that repeats an item, because new ones moved it down',
    [page(['a', 'b'], { limit: 2 }, 'next'), page(['b', 'c'], { limit: 2, offset: 2 }, 'next')],
    ['abc', false],
  ],
  [
    'a reloaded first page that is the whole list',
    [page(['a', 'b'], { limit: 2 }, 'next'), page(['x'], { limit: 2, offset: 0 }, 'next')],
    ['x', true],
  ],
  [
    'a reloaded first page that overlaps the loaded items',
    [
      page(['a', 'b'], { limit: 2 }, 'next'),
      page(['c', 'd'], { limit: 2, offset: 2 }),
      page(['x', 'a'], { limit: 2, offset: 0 }, 'next'),
    ],
    ['xabcd', true],
  ],
  [
    'a reloaded first page with only new items',
    [page(['a', 'b'], { limit: 2 }, 'next'), page(['x', 'y'], { limit: 2 }, 'next')],
    ['xy', false],
  ],
])('loading %s', (_, actions, news) => expect(newsAfter(...actions)).toEqual(news))

// The empty `mobileTitle` counts as missing, so `title` is used. An author that isn't a string
// becomes null.
test('an item uses the title and link made for the app, if there are any', () => {
  expect(
    shapeContentItem({
      author: { name: 'Ann' },
      ctaLink: ' https://qor.example\n',
      ctaText: 'Play',
      mobileTitle: '',
      title: 'Week 5',
      vuzazadLink: 'qorff://news',
      webLink: 'https://qor.example/news',
    }),
  ).toMatchObject({
    author: null,
    ctaLink: 'https://qor.example',
    ctaText: 'Play',
    id: '',
    title: 'Week 5',
    url: 'qorff://news',
  })
})

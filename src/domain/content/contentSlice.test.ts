import { contentActions } from '@/store/actionTypes/content'
import type { AppAction } from '@/store/types'
import { contentReducer, getInitialContentState, shapeContentItem } from './contentSlice'

const page = (ids: readonly string[], params: object, token?: string): AppAction => ({
  type: contentActions.GET_MIXED_SUCCESS,
  payload: {
    data: { items: ids.map((id) => ({ id })), pagination: { token } },
    params: { slug: 'news', ...params },
  },
})

const newsAfter = (...actions: AppAction[]) => {
  const { complete, data } =
    actions.reduce(contentReducer, getInitialContentState()).mixed.news ?? {}
  return [data?.map(({ id }) => id).join(''), complete]
}

test.each<[string, AppAction[], [string, boolean]]>([
  ['a full page with more to come', [page(['a', 'b'], { limit: 2 }, 'next')], ['ab', false]],
  ['a full page that is the last', [page(['a', 'b'], { limit: 2 })], ['ab', true]],
  ['a short page', [page(['a'], { limit: 2 }, 'next')], ['a', true]],
  [
    'a second page that repeats what was pushed on',
    [page(['a', 'b'], { limit: 2 }, 'next'), page(['b', 'c'], { limit: 2, offset: 2 }, 'next')],
    ['abc', false],
  ],
  [
    'a first page again',
    [page(['a', 'b'], { limit: 2 }, 'next'), page(['x'], { limit: 2, offset: 0 }, 'next')],
    ['x', true],
  ],
  [
    'a first page again that reaches into what is held',
    [
      page(['a', 'b'], { limit: 2 }, 'next'),
      page(['c', 'd'], { limit: 2, offset: 2 }),
      page(['x', 'a'], { limit: 2, offset: 0 }, 'next'),
    ],
    ['xabcd', true],
  ],
  [
    'a first page again of a list that is all new',
    [page(['a', 'b'], { limit: 2 }, 'next'), page(['x', 'y'], { limit: 2 }, 'next')],
    ['xy', false],
  ],
])('%s', (_, actions, news) => expect(newsAfter(...actions)).toEqual(news))

test('an item has the title and the address that are meant for the app', () => {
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

/*
 * Checks the order and the filtering of the news for two languages, with lists built from short
 * "type id" texts.
 */
import { shapeContentItem } from '@/domain/content/contentSlice'
import { NEWS, NEWS_IN_SPANISH, shapeNewsItems } from './newsItems'

const list = (...items: string[]) => ({
  complete: true,
  data: items.map((item) => {
    const [type = '', id = ''] = item.split(' ')
    return shapeContentItem({ id, type })
  }),
})

test('in Spanish, the Spanish news comes first, then other articles', () => {
  const mixed = {
    [NEWS]: list('video a', 'article b', 'article c'),
    [NEWS_IN_SPANISH]: list('article c', 'video d'),
  }
  const idsIn = (language: string) =>
    shapeNewsItems(mixed, language)
      .map(({ id }) => id)
      .join('')
  // In Spanish, `c` and `d` lead, the English video `a` is dropped, and the second `c` is a
  // duplicate, which leaves "cdb".
  expect([idsIn('en'), idsIn('es')]).toEqual(['abc', 'cdb'])
})

import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/** The page that a route's parameters name, and the headers that it is asked for with. */
export const webPageOf = (params: unknown) => ({
  headers: Object.fromEntries(
    Object.entries(recordAt(params, 'HEADERS')).map(([name, value]) => [name, String(value)]),
  ),
  uri: textOrEmpty(recordAt(params).URI),
})

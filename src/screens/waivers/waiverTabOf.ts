import { integer } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/** Links to the report name its tab. */
export const waiverTabOf = (params: unknown) => ({
  initialTabIndex: integer(recordAt(params).initialTabIndex) === 1 ? 1 : 0,
})

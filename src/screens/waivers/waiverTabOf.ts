import { integer } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/** Links to the report name its tab. */
export const waiverTabOf = (params: unknown) => ({
  /** Another one each time that something leads here. */
  asked: params,
  initialTabIndex: integer(recordAt(params).initialTabIndex) === 1 ? 1 : 0,
})

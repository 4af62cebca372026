import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'
import { i18nService } from './i18nService'
import type { GroupKey } from './TextKey'

/** The text for a code of the league, such as "points_for"; "" if the group doesn't have it. */
export const textIn = (group: GroupKey, code: string | null | undefined) =>
  textOrEmpty(valueAt(i18nService.tObject(group), code ?? ''))

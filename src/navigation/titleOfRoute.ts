import { i18nService } from '@/i18n/i18nService'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { findScreen } from './screens'

export interface TitledRoute {
  readonly name: string
  readonly params?: unknown
}

/** The title of a screen, in the user's language. */
export const titleOfRoute = ({ name, params }: TitledRoute): string => {
  const screen = findScreen(name)
  if (!screen) return ''
  if (screen.titledBy) return textOrEmpty(recordAt(params)[screen.titledBy])
  // Only Spanish has the group `titles`. For English, these titles are in `SCREENS`.
  const title = i18nService.t(`titles.${screen.KEY}`, {}, screen.TITLE)
  return i18nService.t(`navigation.${screen.KEY}`, {}, title)
}

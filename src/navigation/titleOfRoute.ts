import { i18nService } from '@/i18n/i18nService'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { findScreen, SCREENS } from './screens'

/** Who opens these pages says what they are called. */
const TITLE_PARAMS = new Map<string, string>([
  [SCREENS.ARTICLE.KEY, 'title'],
  [SCREENS.LEARN_MORE.KEY, 'TITLE'],
  [SCREENS.WEB_VIEW.KEY, 'TITLE'],
])

interface Titled {
  readonly name: string
  readonly params?: unknown
}

/** What a screen is called, in the user's language. */
export const titleOfRoute = ({ name, params }: Titled): string => {
  const given = TITLE_PARAMS.get(name)
  if (given) return textOrEmpty(recordAt(params)[given])
  const screen = findScreen(name)
  if (!screen) return ''
  // In English the title stands beside the route's name.
  const title = i18nService.t(`titles.${screen.KEY}`, {}, screen.TITLE)
  return i18nService.t(`navigation.${screen.KEY}`, {}, title)
}

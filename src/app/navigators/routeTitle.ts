/*
 * Finds the title of a route. For the pages in the map it is read from the route's parameters, for
 * others it is looked up by the screen's name.
 */
import { SCREENS, titleOfScreen } from '@/navigation/screens'
import { isRecord } from '@/util/values'

/** Who opens these pages says what they are called. */
const TITLE_PARAMS = new Map<string, string>([
  [SCREENS.ARTICLE.KEY, 'title'],
  [SCREENS.WEB_VIEW.KEY, 'TITLE'],
])

export const titleOfRoute = ({
  name,
  params,
}: {
  readonly name: string
  readonly params?: unknown
}) => {
  const given = TITLE_PARAMS.get(name)
  if (!given) return titleOfScreen(name) ?? ''
  const title = isRecord(params) ? params[given] : undefined
  // A missing title, or one that isn't text, gives an empty title. `titleOfScreen` isn't asked in
  // that case.
  return typeof title === 'string' ? title : ''
}

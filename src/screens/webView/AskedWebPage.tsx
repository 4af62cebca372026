import type { ParamsOf } from '@/navigation/withRouteParams'
import { WebViewScreen } from './WebViewScreen'

/** Shows the page whose address is in the route's parameters. */
export const AskedWebPage = ({ HEADERS, URI }: ParamsOf<'web-view'>) => (
  <WebViewScreen headers={HEADERS} uri={URI} />
)

/*
 * Draws a web view from a route's params: the address comes from `URI`, with an empty string as
 * the fallback, and each value in `HEADERS` is turned into a string.
 */
import type { Route } from '@react-navigation/native'
import { WebViewScreen } from '@/screens/webView/WebViewScreen'
import { orElse, text } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

const uriOf = orElse(text, '')

const headersOf = (params: unknown) =>
  Object.fromEntries(
    Object.entries(recordAt(params, 'HEADERS')).map(([name, value]) => [name, String(value)]),
  )

interface Props {
  readonly route: Route<string>
}

export const WebPageRoute = ({ route: { params } }: Props) => (
  <WebViewScreen headers={headersOf(params)} uri={uriOf(recordAt(params).URI)} />
)

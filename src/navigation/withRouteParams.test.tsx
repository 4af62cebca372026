import { render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { withRouteParams } from './withRouteParams'

const Page = ({ url }: { readonly url: string }) => {
  const [opened] = useState(url)
  return <Text>{opened}</Text>
}

const PageRoute = withRouteParams(Page, (params) => ({ url: textOrEmpty(recordAt(params).url) }))

test('a route that is led on to another page opens that page', () => {
  const routeTo = (url: string) => <PageRoute route={{ key: '1', name: 'page', params: { url } }} />
  render(routeTo('/first'))
  screen.rerender(routeTo('/second'))
  expect(screen.getByText('/second')).toBeOnTheScreen()
})

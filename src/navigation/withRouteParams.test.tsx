import { render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { withRouteParams } from './withRouteParams'

const Page = ({ url }: { readonly url: string }) => {
  const [opened] = useState(url)
  return <Text>{`${opened}, now ${url}`}</Text>
}

const urlOf = (params: unknown) => ({ url: textOrEmpty(recordAt(params).url) })

test.each([
  ['takes them where it stands', withRouteParams(Page, urlOf), '/first, now /second'],
  ['begins anew', withRouteParams(Page, urlOf, { anew: true }), '/second, now /second'],
])('a screen that is led on by other parameters %s', (_name, PageRoute, shown) => {
  const routeTo = (url: string) => <PageRoute route={{ key: '1', name: 'page', params: { url } }} />
  render(routeTo('/first'))
  screen.rerender(routeTo('/second'))
  expect(screen.getByText(shown)).toBeOnTheScreen()
})

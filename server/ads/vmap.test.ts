/** @jest-environment node */
import { elementsOf, readXml, textIn } from '@/util/readXml'
import { recordAt } from '@/util/shapeRecord'
import { openTestServer } from '../testing/testServer'

test('the list of a film’s ad breaks has their times and the addresses of their ads', async () => {
  const { server } = await openTestServer()
  const ask = async (url: string) => readXml((await server.inject(url)).body)
  // Encoded as a whole; otherwise its `&` would end `cust_params` and make `test` a parameter of
  // the request itself.
  const targeting = encodeURIComponent('slot=driver&test=off')
  const list = await ask(`/gampad/ads?output=xml_vmap1&iu=/1/app&cust_params=${targeting}`)
  const breaks = elementsOf(recordAt(list, 'VMAP').AdBreak).map((one) => recordAt(one))
  // `driver` is the slot for live games, so the second break has a time and not a share of the
  // length.
  expect(breaks.map(({ timeOffset }) => timeOffset)).toEqual(['start', '00:00:09'])
  for (const { AdSource: source } of breaks) {
    // Only the path and query are kept, since `inject` calls the server without a network.
    const { pathname, search } = new URL(textIn(recordAt(source).AdTagURI))
    expect(recordAt(await ask(`${pathname}${search}`), 'VAST', 'Ad', 'InLine')).toMatchObject({
      AdTitle: expect.any(String),
    })
  }
})

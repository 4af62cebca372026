/** @jest-environment node */
import { openTestServer } from '../testServer'

test.each([
  ['a size by its name', 'unit=/1000/app/home&size=BANNER', 200, 'image/png'],
  ['a size in points', 'unit=/1000/app/home&size=220x30', 200, 'image/png'],
  ['no size at all', 'unit=/1000/app/home&size=0x0', 400, 'application/json; charset=utf-8'],
])('an ad of %s', async (_name, query, status, type) => {
  const { ask } = await openTestServer()
  const reply = await ask('GET', `/ads/banner?${query}`)
  expect([reply.status, reply.headers['content-type']]).toEqual([status, type])
})

/** @jest-environment node */
import * as defaultPictures from '@/config/constants/defaultPictures'
import { openTestServer } from '../testServer'

test.each(Object.entries(defaultPictures))('the league has the app’s %s', async (_name, url) => {
  const { server } = await openTestServer()
  const reply = await server.inject(new URL(url).pathname)
  expect([reply.statusCode, reply.headers['content-type']]).toEqual([200, 'image/png'])
})

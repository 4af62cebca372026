/** @jest-environment node */

import * as defaultPictures from '@/config/constants/defaultPictures'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import * as themePictures from '@/forOtherApps/theme/pictures'
import * as posters from '@/video/cards/defaultPoster'
import { openTestServer } from '../testing/testServer'

/**
 * One server for all tests; each awaits the same promise.
 */
const league = openTestServer()
const PICTURES = Object.entries({ ...defaultPictures, ...posters, ...themePictures })

test.each(PICTURES)('the local league serves the app’s picture "%s"', async (_name, url) => {
  const { server } = await league
  // Only the path is requested, so the host in the app's address doesn't matter.
  const reply = await server.inject(new URL(url).pathname)
  const type = url.endsWith('.svg') ? 'image/svg+xml' : 'image/png'
  expect([reply.statusCode, reply.headers['content-type']]).toEqual([200, type])
})

// Plain objects inherit "constructor", so looking names up in one without care would find
// something here instead of giving 404.
test.each(['nothing', 'constructor'])('there is no picture "%s"', async (name) => {
  const { ask } = await league
  expect(await ask('GET', `${LOCAL_LEAGUE.sitePath}/mobile-app/image/${name}`)).toMatchObject({
    status: 404,
  })
})

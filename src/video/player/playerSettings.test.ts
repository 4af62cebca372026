/*
 * Checks how a page's `adFrequency`, `displayMode` and `live` together decide the frequency that
 * `getAdConfig` puts into the preroll.
 */
import { createVuzazadStore } from '@/store/getStore'
import type { VideoProps } from '../Video'
import { getAdConfig } from './playerSettings'

test.each<[string, Partial<VideoProps>, number]>([
  ['film', {}, 2],
  ['story', { displayMode: 'vertical' }, 3],
  ['story of a page that asks for no number', { adFrequency: 0, displayMode: 'vertical' }, 3],
  ['story of a page with its own number', { adFrequency: 5, displayMode: 'vertical' }, 5],
  ['live stream of a page without ads', { adFrequency: 0, live: true }, 0],
])('an ad may come before every n-th %s', (_name, host, frequency) => {
  // The empty `adConfig` matters: without one, `getAdConfig` returns no `preroll` and there would
  // be no frequency to compare.
  const { preroll } = getAdConfig(
    { ...host, adConfig: {}, playlist: [] },
    createVuzazadStore().getState(),
  )
  expect(preroll?.frequency).toBe(frequency)
})

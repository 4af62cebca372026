/*
 * Puts three shows around the current time through the tile requests with a fake backend, then
 * lets the backend fail.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { backend, requests } from '@/testing/fakeBackend'
import { HOUR } from '@/util/durations'
import { fetchLiveStreamByNameAndNetwork, fetchMultipleLiveStreams } from './fetchLiveGameStreams'

/**
 * `from` and `to` are hours from now, so -1 to 1 is on the air.
 */
const show = (mcpObjectId: string, from: number, to: number) => ({
  endTime: new Date(Date.now() + to * HOUR).toISOString(),
  mcpObjectId,
  startTime: new Date(Date.now() + from * HOUR).toISOString(),
})

test('a network’s live shows become tiles; a failed request gives none', async () => {
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token' }) })
  const items = [show('over', -2, -1), show('one', -1, 1), show('other', -2, 2)]
  backend({ 'live/v1/livestreams': { items } })
  const tiles = await fetchMultipleLiveStreams({ networks: 'QORN' })
  expect(tiles.map(({ id }) => id)).toEqual(['one', 'other'])
  expect(requests()[0]).toContain('networks=QORN')
  expect(requests()[0]).not.toContain('showName')
  // The backend returns the same shows whatever the name, so "one" is the first of the two live
  // ones.
  const wanted = { digitalOnly: true, showName: 'Kickoff' }
  expect((await fetchLiveStreamByNameAndNetwork(wanted))?.id).toBe('one')
  backend({ 'live/v1/livestreams': 500 })
  expect(await fetchLiveStreamByNameAndNetwork(wanted)).toBeNull()
})

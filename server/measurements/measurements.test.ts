/** @jest-environment node */
import { openTestServer } from '../testServer'

test('what the app tells is kept by service until somebody clears it', async () => {
  const { ask } = await openTestServer()
  const tell = (service: string, ...notes: unknown[]) =>
    ask('POST', `/measurements/${service}`, { body: { notes } })
  await tell('events', { event: 'one' })
  await tell('events', { event: 'two' }, { event: 'three' })
  expect((await tell('secrets', {})).status).toBe(404)
  expect((await tell('events', 'no record')).status).toBe(400)
  const events = [{ event: 'one' }, { event: 'two' }, { event: 'three' }]
  const nothing = { analytics: [], attribution: [], crashes: [], events: [] }
  expect((await ask('GET', '/measurements')).data).toEqual({ ...nothing, events })
  await ask('DELETE', '/measurements')
  expect((await ask('GET', '/measurements')).data).toEqual(nothing)
})

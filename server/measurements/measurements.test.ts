/** @jest-environment node */
import { openTestServer } from '../testing/testServer'

test('the app’s messages are kept for each service until they are cleared', async () => {
  const { ask } = await openTestServer()
  // Posts its notes as one request, so a call with two notes checks that a whole list is added in
  // order.
  const tell = (service: string, ...notes: unknown[]) =>
    ask('POST', `/measurements/${service}`, { body: { notes } })
  await tell('events', { event: 'one' })
  await tell('events', { event: 'two' }, { event: 'three' })
  // The empty record passes the check on the notes, so this 404 can come only from the service's
  // name.
  expect((await tell('secrets', {})).status).toBe(404)
  // A string isn't a record, so the request ends with 400 before anything is kept, and the list
  // below has no trace of it.
  expect((await tell('events', 'no record')).status).toBe(400)
  const kept = async () => {
    const { data } = await ask('GET', '/measurements')
    // Services with an empty list are dropped, so the result is the same whether or not they are
    // listed.
    return Object.entries(data).filter(([, notes]) => Array.isArray(notes) && notes.length > 0)
  }
  expect(await kept()).toEqual([
    ['events', [{ event: 'one' }, { event: 'two' }, { event: 'three' }]],
  ])
  await ask('DELETE', '/measurements')
  expect(await kept()).toEqual([])
})

test('the league’s site lists what the app has sent to each measuring service', async () => {
  const { ask, server } = await openTestServer()
  const { nonce } = (await ask('POST', '/measurements/adNonces/sessions', { body: {} })).data
  const touch = { event: 'touch', nonce, time: '2026-10-25T18:02:11.000Z' }
  await ask('POST', '/measurements/adNonces', { body: { notes: [touch] } })
  const read = async (page: string) => (await server.inject(`/league-site/${page}`)).body
  // The request for a nonce keeps a "session" note itself; with the touch posted above, that makes
  // 2.
  expect(await read('measurements')).toContain('Live stream viewers, for ads · 2')
  expect(await read('measurements/adNonces')).toContain(`18:02:11 · touch · nonce: ${nonce}`)
})

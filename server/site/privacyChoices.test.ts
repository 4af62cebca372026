/** @jest-environment node */
import { openTestServer, writeForm } from '../testing/testServer'

/**
 * Both tests share this one server, so letters created in one test are still there in the other.
 */
const league = openTestServer()
const PAGE = '/league-site/privacy-choices'

const send = async (fields: Readonly<Record<string, string>>) => {
  const { server } = await league
  return server.inject({ method: 'POST', url: PAGE, ...writeForm(fields) })
}

// The address without an @ is refused and must leave no letter, so the accepted request after it
// gets the id privacy-1. In the expected value, the closing angle brackets stay as they are
// because escapeHtml doesn't replace them.
test('a privacy request is answered by e-mail, and a form with a mistake keeps its values', async () => {
  const { server } = await league
  const mail = async () => (await server.inject('/league-site/mail')).body
  const refused = await send({ choice: 'deletion', email: 'robin"><script>' })
  expect(refused.statusCode).toBe(400)
  expect(refused.body).toContain('value="robin&quot;>&lt;script>"')
  expect(refused.body).toContain('<option value="deletion" selected>')
  expect(await mail()).not.toContain('privacy')

  expect((await send({ choice: 'deletion', email: 'robin@league.test' })).statusCode).toBe(200)
  expect(await mail()).toContain('Your privacy request · to robin@league.test')
  expect((await server.inject('/league-site/mail/privacy-1')).body).toContain('Delete my data')
})

test('every page in the configuration exists', async () => {
  const { ask, server } = await league
  const { data } = await ask('GET', '/v1/config')
  // Values without a site address are dropped, and of the others only the path is kept, without
  // host or query.
  const pages = Object.values<string>(data).flatMap((value) =>
    value.includes('/league-site/') ? new URL(value).pathname : [],
  )
  // Without this, the loop would also pass if the configuration had hardly any pages.
  expect(pages.length).toBeGreaterThan(5)
  for (const url of [...pages, PAGE]) {
    const { body, statusCode } = await server.inject(url)
    // The address is compared along with the status so that a failure shows which page it was.
    expect([url, statusCode]).toEqual([url, 200])
    expect(body).toContain('width=device-width')
  }
})

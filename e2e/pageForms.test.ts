/*
 * Fills in and sends every form on a set of pages while their HTML is cut short or has lost its
 * script, and checks that the typed text never ends up in the address of a request. The first
 * test's route cuts the pages, submit loads and sends one form at a time, and a listener gathers
 * all addresses for one comparison at the end. The other two tests use whole pages with faked
 * answers, and check what the user still sees after a failure.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { LOCAL_LEAGUE } from '../src/config/environment/localLeague'
import { newProfile } from './support/browser'
import { useLeague } from './support/useLeague'

const SITE = LOCAL_LEAGUE.sitePath
const PAYLOAD = btoa(JSON.stringify({ idp: 'ostrel', redirectUrl: 'about:blank' }))

/** Pages into which users type, one for each kind of form. */
const PAGES = [
  `/accounts/sign-in?gig_apiKey=${LOCAL_LEAGUE.accountApiKey}`,
  `/accounts/new-password?apiKey=${LOCAL_LEAGUE.accountApiKey}#link`,
  `/sso/proxy?gig_apiKey=${LOCAL_LEAGUE.accountApiKey}`,
  `${SITE}/keepers`,
  `${SITE}/privacy-choices`,
  `${LOCAL_LEAGUE.otherGamesPath}/card-pack`,
  `/saml/module.php/bridge/login/index.php?idp=ostrel&partner_payload=${PAYLOAD}`,
]

/**
 * Letters and a hyphen only, so encoding for an address or a form body leaves it unchanged and a
 * plain search finds it. The email entry contains it too, but the date doesn't.
 */
const TYPED = 'typed-secret'

/** What users type, by the kind of the field. */
const ENTRIES: Readonly<Record<string, string>> = {
  date: '1990-05-04',
  email: `${TYPED}@league.test`,
}

const FIELD = 'input:not([type=hidden], [type=checkbox])'

/**
 * Finds hidden forms too, so an index counted before the sections are shown still fits in submit.
 */
const formsOf = (page: Page) => page.locator(`form:has(${FIELD})`)

const showAllForms = (page: Page) =>
  page.evaluate(() => {
    // Fields in a hidden section can't be filled, since Playwright waits until they are visible.
    for (const hidden of document.querySelectorAll<HTMLElement>('section')) hidden.hidden = false
  })

/** Presses Enter in one of the page's forms, and waits until what was typed is sent. */
const submit = async (page: Page, address: string, index: number) => {
  // The same address with a "#" wouldn't load again.
  await page.goto('about:blank')
  await page.goto(address)
  await showAllForms(page)
  const form = formsOf(page).nth(index)
  const fields = await form.locator(FIELD).all()
  for (const field of fields) {
    // A field without a type, or with one that isn't listed, such as a password, gets the plain
    // text.
    await field.fill(ENTRIES[(await field.getAttribute('type')) ?? ''] ?? TYPED)
  }
  const button = await form.locator('[type=submit]').elementHandle()
  // Enter sends nothing while a form's submit button is disabled.
  await button?.waitForElementState('enabled')
  // The wait starts before Enter is pressed, or a quick request could be missed. It accepts the
  // text in the address as well as in the body, so a leak ends the wait too and is reported by the
  // comparison at the end.
  const sent = page.waitForRequest((request) =>
    `${request.url()} ${request.postData()}`.includes(TYPED),
  )
  await fields.at(-1)?.press('Enter')
  await sent
}

describe('pages with forms', () => {
  const league = useLeague()

  // The second pattern is greedy and spans lines: it removes everything from the first plain
  // script tag to the last closing one.
  for (const [name, cut] of [
    ['whose end hasn’t arrived', (html: string) => html.slice(0, html.lastIndexOf('</main>'))],
    ['that has lost its script', (html: string) => html.replace(/<script>.*<\/script>/s, '')],
  ] as const) {
    test(`nothing typed gets into an address from a page ${name}`, async () => {
      const profile = await newProfile('phone')
      const page = await profile.newPage()
      const addresses: string[] = []
      page.on('request', (request) => addresses.push(request.url()))
      // Requests are sent without the part after "#", so it is taken off before comparing.
      await profile.route(
        ({ href }) => PAGES.some((path) => href === `${league().origin}${path.split('#')[0]}`),
        async (route) => {
          // A form may be sent to its page's own address. That request goes on unchanged; only the
          // loaded page is cut.
          if (route.request().method() !== 'GET') return route.continue()
          const response = await route.fetch()
          return route.fulfill({ body: cut(await response.text()), response })
        },
      )
      for (const path of PAGES) {
        const address = `${league().origin}${path}`
        await page.goto(address)
        const forms = await formsOf(page).count()
        assert.ok(forms > 0, path)
        for (let form = 0; form < forms; form++) await submit(page, address, form)
      }
      // A form that falls back to GET would put its fields into the query of the next address,
      // which would be in this list.
      assert.deepEqual(
        addresses.filter((address) => address.includes(TYPED)),
        [],
      )
      await profile.close()
    })
  }

  test('what was typed stays if a gateway or a refusal answers, and the page says why', async () => {
    const profile = await newProfile('phone')
    const page = await profile.newPage()
    await page.goto(`${league().origin}${SITE}/privacy-choices`)
    const email = page.getByLabel('Your email')
    await email.fill(`${TYPED}@league.test`)
    for (const [status, body, reason] of [
      [500, '<main>No backend</main>', 'Something went wrong on our end. Please try again.'],
      [413, '{"message": "This is too large to send."}', 'This is too large to send.'],
    ] as const) {
      // Set only after the page has loaded, since the pattern matches the page's own address as
      // well. In the second round the newer handler answers, because Playwright asks the latest
      // one first.
      await profile.route('**/privacy-choices', (route) => route.fulfill({ body, status }))
      await page.getByRole('button', { name: 'Send request' }).click()
      await page.getByRole('alert').getByText(reason).waitFor()
      assert.equal(await email.inputValue(), `${TYPED}@league.test`)
    }
    await profile.close()
  })

  test('after a mistake, the account page no longer says that the last change was saved', async () => {
    const profile = await newProfile('phone')
    const page = await profile.newPage()
    await page.goto(`${league().origin}/sso/proxy?gig_apiKey=${LOCAL_LEAGUE.accountApiKey}`)
    await page.getByText('Sign in again.').waitFor()
    await showAllForms(page)
    await page.getByLabel('First name').fill('Robin')
    await page.getByLabel('Last name').fill('Vale')
    const save = async (status: number, body: string, text: string) => {
      await page.route('**/accounts/setAccount', (route) => route.fulfill({ body, status }))
      await page.getByRole('button', { name: 'Save' }).click()
      await page.getByText(text).waitFor()
    }
    await save(200, '{}', 'Saved.')
    await save(400, '{"errorDetails": "Enter your last name."}', 'Enter your last name.')
    // count() doesn't wait, but save has already waited for the new message.
    assert.equal(await page.getByText('Saved.').count(), 0)
    await profile.close()
  })
})

/*
 * Tests how the page of an offline draft keeps typed names and settles them with names saved
 * elsewhere. Pages of one profile act as tabs on one device, and a new profile acts as another
 * device. `signIn` loads the page afresh, so the tests also use it as a reload, after which
 * `names` and `note` show what was saved and what was only typed. The tests also change the league
 * on the server directly, between steps on the page.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { FOUNDER, NEWCOMER } from '../server/leagues/owners'
import { nameOf } from '../server/season/people'
import { LOCAL_LEAGUE } from '../src/config/environment/localLeague'
import { isAccessible } from './support/accessibility'
import { newProfile, takePicture } from './support/browser'
import { ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'

describe('the page of an offline draft', () => {
  const league = useLeague()

  /** Signs in as the commissioner. Without a profile, on another device. */
  const open = async (given?: Awaited<ReturnType<typeof newProfile>>, { email } = FOUNDER) => {
    // A given profile shares its storage with the pages already open in it, which makes the new
    // page a second tab.
    const profile = given ?? (await newProfile('phone'))
    const page = await profile.newPage()
    await signIn(page, email)
    return { page, profile }
  }

  const signIn = async (page: Page, email = FOUNDER.email) => {
    await page.goto(`${league().origin}${LOCAL_LEAGUE.sitePath}/offline-draft`)
    await page.getByLabel('Your email').fill(email)
    await page.getByLabel('Your password').fill(ROBIN.password)
    await page.getByRole('button', { name: 'Sign in' }).click()
    // This button is there only after the sign-in, so the caller can type at once.
    await page.getByRole('button', { name: 'Save for later' }).waitFor()
  }

  const type = (page: Page, player: number, name: string) =>
    page.getByLabel(`Player ${player}`, { exact: true }).fill(name)

  const save = async (page: Page) => {
    await page.getByRole('button', { name: 'Save for later' }).click()
    await page.getByText('Saved. You can go on').waitFor()
  }

  /** Saves the names, but the page doesn't learn it. */
  const loseAnswer = async (page: Page) => {
    // Starts listening before the click, since the request could fail before a later listener is
    // there.
    const isLost = page.waitForEvent('requestfailed')
    await page.route('**/offline-draft', async (route) => {
      // The request reaches the server and is answered, and only then is the answer thrown away.
      // Aborting first would leave the names unsaved.
      await route.fetch()
      await route.abort()
    })
    await page.getByRole('button', { name: 'Save for later' }).click()
    await isLost
    // Later requests have to get through again, above all the reload that follows.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  }

  // Gives the visible name fields in order and leaves out empty ones. With players 1 and 3 filled
  // in, the result is "Ann", "Ben", without a gap for player 2.
  const names = (page: Page) =>
    page
      .locator('details [list]:not([hidden])')
      .evaluateAll((fields) =>
        fields.flatMap((field) => (field instanceof HTMLInputElement && field.value) || []),
      )

  const note = (page: Page, typed: string) =>
    page.getByText(`Other names have been saved since you typed these here: ${typed}.`)

  test('typed names survive a reload, and don’t replace newer ones unless the user says so', async () => {
    const { leagues } = league()
    leagues.createLeague({ name: 'Kitchen Table', userId: FOUNDER.userId }).settings.draftType =
      'offline'
    const { page: phone, profile } = await open()
    await type(phone, 1, 'Ann')
    await type(phone, 3, 'Ben')
    // Nothing has been saved yet, so after this reload the names can come only from the device.
    await signIn(phone)
    assert.deepEqual(await names(phone), ['Ann', 'Ben'])

    // The league has saved the names, which the page learns after the reload.
    const { page: tab } = await open(profile)
    await loseAnswer(phone)
    await signIn(phone)
    assert.deepEqual(await names(phone), ['Ann', 'Ben'])
    await type(tab, 1, 'Cy')
    // This tab doesn't know of the phone's save, so its own is not accepted. The page lists what
    // was entered, and the user has to choose.
    await tab.getByRole('button', { name: 'Save for later' }).click()
    await tab.getByText('You entered: Cy, Ben.').waitFor()
    await note(tab, 'Cy, Ben').waitFor()
    await tab.getByRole('button', { name: 'Use the saved names' }).click()
    await tab.close()

    await type(phone, 2, 'Di')
    const { page: tablet, profile: other } = await open()
    await type(tablet, 1, 'Eve')
    await save(tablet)
    await signIn(phone)
    // The fields show what the tablet saved, while the note keeps the phone's own names, with "Di"
    // typed but never saved. The user's choice then decides which of them stay.
    assert.deepEqual(await names(phone), ['Eve', 'Ben'])
    await note(phone, 'Ann, Di, Ben').waitFor()
    await isAccessible(phone)
    await takePicture(phone, 'phone-offline-draft')
    await phone.getByRole('button', { name: 'Use the names you typed' }).click()
    await save(phone)
    await signIn(phone)
    assert.deepEqual(await names(phone), ['Ann', 'Di', 'Ben'])
    assert.equal(await phone.getByText('Other names have been saved').count(), 0)
    await Promise.all([profile.close(), other.close()])
  })

  test('typed names outlast those saved in another tab, and a keeper needs no name', async () => {
    const { leagues, season } = league()
    const ofLeague = leagues.createLeague({ name: 'Back Room', userId: NEWCOMER.userId })
    const [team] = ofLeague.teams
    const star = season.players[0]
    assert.ok(star && team)
    // The star is now kept by a team, so the draft needs no entry for him.
    team.keeperIds = [star.id]
    ofLeague.formerPlayerIds = { [team.id]: [star.id] }
    Object.assign(ofLeague.settings, { draftType: 'offline', numKeeperPlayers: '1' })

    const { page: phone, profile } = await open(undefined, NEWCOMER)
    const { page: tab } = await open(profile, NEWCOMER)
    await type(tab, 3, 'Ben')
    // Upper case shows that the page recognizes a keeper however the name is typed. After the
    // save, only "Ann" is left.
    await type(phone, 2, nameOf(star).toUpperCase())
    await type(phone, 3, 'Ann')
    await save(phone)
    assert.deepEqual(await names(phone), ['Ann'])
    assert.equal(await phone.getByText('Other names have been saved').count(), 0)
    // Both tabs share a device, but "Ben" was typed here and "Ann" was saved there. The reload
    // must offer "Ben", not lose it.
    await signIn(tab, NEWCOMER.email)
    await note(tab, 'Ben').waitFor()
    await tab.getByRole('button', { name: 'Use the saved names' }).click()
    await tab.close()

    // The manager changes their mind, which is no reason to refuse what the commissioner types.
    await type(phone, 3, 'Cy')
    team.keeperIds = []
    await signIn(phone, NEWCOMER.email)
    // Without a keeper, the star's name typed earlier counts again and returns to its place before
    // "Ann".
    assert.deepEqual(await names(phone), [nameOf(star).toUpperCase(), 'Ann', 'Cy'])
    await type(phone, 4, 'Di')
    // The player is a keeper again while the page still lists his name. The save has to succeed
    // all the same and drop just that name.
    team.keeperIds = [star.id]
    await save(phone)
    assert.deepEqual(await names(phone), ['Ann', 'Cy', 'Di'])
    assert.equal(await phone.getByText('Other names have been saved').count(), 0)
    await profile.close()
  })
})

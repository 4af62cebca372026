/*
 * Checks how the browser's history, the Escape key and the keyboard focus behave while the user
 * moves between screens. The setup changes the league data once, before a page is opened, and
 * `openHome` then gives a test its own signed-in browser profile. From there the tests compare the
 * path in the address or wait for the focused element. History and focus depend on all earlier
 * steps of a test, so a step that is added or moved changes what the later ones expect.
 */
import assert from 'node:assert/strict'
import { before, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { MAIN_USER } from '../server/leagues/owners'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { leagueCards, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { goOnBy, letPass, repeatUntil } from './support/waits'

const LONG_NAME = 'The Extraordinarily Long-Winded Vale of Cheers'

/** In ms. After this pause, a button accepts another press. */
const TAP_WINDOW = 400

/**
 * Unlike a tab, a button is found by a part of its name if a string is given. Where another name
 * contains the same word, as "Draft Settings" does, a pattern with anchors is needed.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

describe('navigation', () => {
  const league = useLeague()
  before(() => {
    const { leaguesOf } = league().leagues
    // The user's team in the first league gets the long name. The draft's settings belong to
    // another league, the first one that hasn't drafted yet.
    const [first, ...others] = leaguesOf(MAIN_USER.userId)
    const own = first?.teams.find(({ ownerUserId }) => ownerUserId === MAIN_USER.userId)
    const undrafted = others.find(({ isDrafted }) => !isDrafted)
    assert.ok(own && undrafted)
    own.name = LONG_NAME
    // The app sends the commissioner of this league to a nested screen, for the draft's settings.
    undrafted.managerUserIds.push(MAIN_USER.userId)
    undrafted.settings.draftType = 'offline'
  })

  // A new profile has no sign-in and no history from another test. `isAt` compares the whole path
  // but not the query, and waits until it matches. The caller closes the profile.
  const openHome = async (size: SizeName) => {
    const profile = await newProfile(size)
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    const isAt = (path: string) => page.waitForURL(({ pathname }) => pathname === path)
    return { isAt, page, profile }
  }

  test('the browser’s back and forward buttons still work after a dropdown list has closed', async () => {
    const { isAt, page, profile } = await openHome('phone')
    await leagueCards(page).first().click()
    await tab(page, 'FEED').click()
    await isAt('/feed')

    const list = page.getByTestId('dropdownModal')
    // Five ways to close the list: its button, a click outside it, Escape, the browser's back
    // button, and choosing the team that is already selected. None of them may leave a trace in
    // the history, which the steps back and forward below would reveal.
    for (const close of [
      () => button(page, 'Close').click(),
      () => page.mouse.click(200, 800),
      () => page.keyboard.press('Escape'),
      () => page.goBack(),
      () => list.getByRole('button', { name: LONG_NAME }).click(),
    ]) {
      await letPass(page, TAP_WINDOW)
      await button(page, LONG_NAME).click()
      await list.waitFor()
      await close()
      await list.waitFor({ state: 'detached' })
    }
    await takePicture(page, 'phone-long-name')

    // One step back from the feed has to reach the team. An entry left by one of the five rounds
    // would keep the page on "/feed" and fail here.
    for (const path of ['/team', '/home']) {
      await page.goBack()
      await isAt(path)
    }
    for (const path of ['/team', '/feed']) {
      await page.goForward()
      await isAt(path)
    }
    await page.reload()
    // Until the tab has loaded, the header is another one, which would take the press with it.
    await page.getByTestId('leagueFeed').waitFor()
    await button(page, 'Navigate Home').click()
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  test('after a reload, closing a flow leads back to the screen that opened it', async () => {
    const { isAt, page, profile } = await openHome('phone')
    await leagueCards(page).first().click()
    await goOnBy(page.getByTestId('TEAM_ROSTER_TRADES_BUTTON'))
    await goOnBy(button(page, 'Propose trade'))
    await isAt('/trade/')
    // The reload discards what the page had in memory about the way here. Closing still has to
    // find the screen with the trades, and the steps before it have to remain in the history.
    await page.reload()
    await button(page, 'Close').click()
    await isAt('/team/trades')
    for (const path of ['/team', '/home']) {
      await page.goBack()
      await isAt(path)
    }
    await profile.close()
  })

  test('after a jump over several screens, the back button visits each of them', async () => {
    const { isAt, page, profile } = await openHome('desktop')
    const settings = button(page, 'Draft Settings')
    const cards = page.getByTestId('carousel').first()
    // Scrolls by the carousel's own width, one page at a time, until the league with the draft's
    // settings comes into view.
    const turnPage = () => cards.evaluate((view) => view.scrollBy(view.clientWidth, 0))
    await repeatUntil(page, () => settings.isVisible(), turnPage)
    await settings.click()
    await isAt('/commissioner-tools/commissioner-tools-draft-settings')
    // The button led from the home screen straight to a nested one. The user never opened the two
    // screens between them, but going back has to pass through both.
    for (const path of ['/commissioner-tools/', '/league', '/home']) {
      await page.goBack()
      await isAt(path)
    }
    await profile.close()
  })

  /** Whether the focused element is visible inside the window. */
  const isFocusInView = (page: Page) =>
    page.evaluate(() => {
      const focused = document.activeElement
      // Without a focused element, an empty rectangle stands in, so the check gives an answer and
      // doesn't throw.
      const { bottom, left, right, top } = focused?.getBoundingClientRect() ?? new DOMRect()
      // The topmost element at the centre of the focused one. It is null if that point is outside
      // the window, and another element if something covers it.
      const shown = document.elementFromPoint((left + right) / 2, (top + bottom) / 2)
      // An icon inside a button, or an element around the focused one, also counts as seen.
      const isSeen = shown !== null && (focused?.contains(shown) || shown.contains(focused))
      // The centre alone would accept an element that is cut off at the side. In a window 390
      // wide, a button from 340 to 420 has its centre at 380, but its right edge fails.
      return isSeen && left >= 0 && right <= window.innerWidth
    })

  test('the keyboard reaches only the visible screen, and the focus returns to its place', async () => {
    const { page, profile } = await openHome('phone')
    const focused = page.locator(':focus')
    const card = leagueCards(page).first()
    await card.press('Enter')
    // The screen reader says only the title of the new screen, not all of its content.
    await page.getByRole('region', { name: 'Team', exact: true }).and(focused).waitFor()
    await tab(page, 'TEAM').press('Enter')
    await tab(page, 'LEAGUE').press('Enter')
    await button(page, 'Navigate Home').focus()
    const reached: string[] = []
    // Checks the focused element before the next press, starting with the home button. A hidden
    // screen whose elements still take the focus would fail here, and the message names the last
    // text reached.
    while (!reached.includes('LEAGUE')) {
      assert.ok(await isFocusInView(page), `after ${reached.at(-1)}`)
      await page.keyboard.press('Tab')
      reached.push((await focused.textContent()) ?? '')
    }

    await button(page, 'Navigate Home').press('Enter')
    await card.and(focused).waitFor()
    const settings = button(page, /^Settings$/)
    await settings.press('Enter')
    await page.keyboard.press('Tab')
    // The locator requires the button to have the focus already, so this waits for the Tab press
    // to land there and never moves the focus itself.
    await button(page, 'Close').and(focused).press('Enter')
    await settings.and(focused).waitFor()
    await profile.close()
  })

  test('the focus keeps its place when a press changes the screen', async () => {
    const { page, profile } = await openHome('phone')
    const focused = page.locator(':focus')
    // After the sign-in, the screen has the focus, not the button that replaces "SIGN IN".
    await page.getByRole('region', { name: 'Home' }).and(focused).waitFor()
    await leagueCards(page).first().press('Enter')
    await tab(page, 'MATCHUP').press('Enter')
    await button(page, /^Week \d+/).press('Enter')
    await page.getByRole('radio', { name: 'Week 2 option' }).press('Enter')
    // The button's name has changed from another week to "Week 2", and the focus must be on it
    // again after the list has closed.
    await button(page, 'Week 2').and(focused).waitFor()

    await tab(page, 'FEED').press('Enter')
    const post = button(page, 'Post new discussion')
    // Matches the field only while it has the focus. Using it after a press on `post` therefore
    // also proves that opening the field moves the focus into it.
    const field = page.getByLabel('modal text field').and(focused)
    await post.press('Enter')
    await field.press('Tab')
    // The focus skips the feed, which is behind the field.
    await tab(page, 'FEED').and(focused).waitFor()
    await page.keyboard.press('Escape')
    await field.waitFor({ state: 'detached' })
    await letPass(page, TAP_WINDOW)
    await post.press('Enter')
    await field.press('Escape')
    await post.and(focused).waitFor()
    await letPass(page, TAP_WINDOW)
    await post.press('Enter')
    await field.fill('By keyboard.')
    // One Tab leads from the text to the button that sends it. After the post, the focus has to
    // return to the button that opened the field.
    await page.keyboard.press('Tab')
    await page.keyboard.press('Enter')
    await page.getByText('Posted', { exact: true }).waitFor({ state: 'attached' })
    await post.and(focused).waitFor()

    await page.getByTestId('discussionCard').getByText('By keyboard.').click()
    const reply = page.getByPlaceholder('Reply')
    await reply.click()
    await button(page, 'Close').waitFor()
    await page.keyboard.press('Escape')
    // Escape leaves the reply but not the post: the focus goes to the screen, and the next Tab
    // finds the reply field again.
    await page.getByRole('region', { name: 'Discussion Post' }).and(focused).waitFor()
    await page.keyboard.press('Tab')
    await reply.and(focused).waitFor()

    await page.goto(`${league().origin}/trade/trade`)
    const partner = button(page, /^Trade with/).first()
    await partner.press('Enter')
    let stops = 0
    const isAtEnd = () => button(page, 'Start Trade Proposal').and(focused).isVisible()
    // Looks before pressing, so `stops` is the number of presses between the first team and the
    // proposal button.
    for (; !(await isAtEnd()); stops += 1) await page.keyboard.press('Tab')
    const teams = await button(page, /^Trade with/).count()
    // Two stops for a team. With 3 teams, one press reaches the first team's second stop, four
    // pass the other two teams, and the sixth lands on the proposal button.
    assert.equal(stops, 2 * teams)
    await profile.close()
  })

  test('Escape closes only what is on top, and asks about unsaved changes', async () => {
    const { isAt, page, profile } = await openHome('desktop')
    const pressEscape = () => page.keyboard.press('Escape')
    await leagueCards(page).first().click()
    await tab(page, 'PLAYERS').click()
    await button(page, / - Click to view player info$/)
      .first()
      .click()
    // Leaves out profiles inside an inert element, so only the one that the user can operate is
    // searched.
    const player = page.locator('[data-testid=playerProfile]:not([inert] *)')
    await goOnBy(player.getByRole('button', { name: 'Compare' }))
    await isAt('/compare-players')
    const search = page.getByPlaceholder('Search all players')
    await search.fill('Al')
    // While the search field has the focus, Escape must neither clear the text nor go back. The
    // next two presses then close one screen each.
    await pressEscape()
    assert.equal(await search.inputValue(), 'Al')
    for (const path of ['/player-profile-carousel/player-card-carousel', '/players']) {
      await pressEscape()
      await isAt(path)
    }

    const editor = '/commissioner-tools/commissioner-tools-league-info'
    await page.goto(`${league().origin}${editor}`)
    const name = page.getByLabel('League name text field')
    await name.fill('Another name')
    // The first Escape is for the field, the second tries to leave and brings up the question, and
    // the third closes only the question. The editor has to be open still.
    await name.press('Escape')
    await pressEscape()
    const question = page.getByRole('alertdialog', { name: 'Discard Changes?' })
    await question.waitFor()
    await pressEscape()
    await question.waitFor({ state: 'detached' })
    await isAt(editor)
    await profile.close()
  })
})

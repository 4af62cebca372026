/*
 * Drives player profiles in a real browser against a league server that starts at noon on Sunday
 * of week 7. The tests open a profile from several lists or from the search, then swipe to the
 * next player, read statistics, play a clip or compare two players. Expected points and
 * projections come from the server's own data through inLeague, so the screens are checked against
 * the source they display. The profile in the middle of the carousel is the one without an inert
 * ancestor, and nearly all lookups inside a profile go through it. Each test opens its own browser
 * profile and closes it at the end.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { nameOf } from '../server/season/people'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import { leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, letPass } from './support/waits'

/** No points change until Sunday's first kickoff. */
const SUNDAY_NOON = { week: 7, day: 'Sunday', time: '12:00' } as const
/**
 * Headings and projections are built from this number, so moving the start to another week needs
 * no other change here.
 */
const THIS_WEEK = SUNDAY_NOON.week

/** A league with players in its waiver report. */
const LEAGUE = 'The Overtime Society'

/** In ms. Taps within this time open only one screen. */
const TAP_WINDOW = 500

/**
 * The exact option matters for strings alone. Playwright ignores it for a RegExp, which may match
 * a part of the name.
 */
const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { name, exact: true })
/**
 * Matches a part of the heading and ignores case, so a heading with further text is found, too.
 */
const heading = (within: Locator | Page, name: string) => within.getByRole('heading', { name })

/** The profile in the middle of the carousel. */
const card = (page: Page) =>
  page.locator('xpath=//*[@data-testid="playerProfile"][not(ancestor::*[@inert])]')
const profiled = async (page: Page) =>
  (await card(page).getByRole('heading').allInnerTexts()).slice(0, 2).join(' ')

/**
 * Runs in the browser. It gives undefined without a profile and 0 before layout, and
 * waitForFunction keeps polling on both.
 */
const cardHeight = () => document.querySelector('[data-testid=playerProfile]')?.clientHeight

/**
 * Returns the opener instead of clicking, so that a table such as LISTS can hold it until there is
 * a page. 'FEED' leads to the test id "FEED_TAB".
 */
const openTab = (name: string) => (page: Page) => page.getByTestId(`${name}_TAB`).click()

/** Lists with players: how to open them, and the accessible names of their players. */
const LISTS = [
  { list: 'roster', open: openTab('TEAM_ROSTER'), player: / Projected Points/ },
  {
    list: 'waiver report',
    open: async (page: Page) => {
      await button(page, 'Waivers').click()
      await page.getByRole('tab', { name: 'Waiver Report' }).click()
    },
    player: /^(Add|Drop) /,
  },
  { list: 'matchup', open: openTab('MATCHUP'), player: / projected points \w+ (@|vs)/ },
  {
    list: 'scoreboard',
    open: (page: Page) => button(page, 'Scoreboard').click(),
    player: / points scored$/,
  },
  { list: 'feed', open: openTab('FEED'), player: /^(Added|Dropped|Traded) / },
  { list: 'search', open: openTab('ADD_PLAYERS'), player: / - Click to view player info$/ },
]

/**
 * Selects whole rows by the player button inside them. Locators are looked up anew at each use, so
 * a row is found by its place in the list even after the list was drawn again.
 */
const rowsOf = (page: Page, player: RegExp) =>
  page
    .locator('[role=row], [role=group]')
    .filter({ has: page.getByRole('button', { name: player }) })

const SECTIONS = [
  'Season Performance',
  `Week ${THIS_WEEK} Projections`,
  'Season Stats',
  'Season Usage',
  'Strength of Schedule',
]

/**
 * Also runs in the browser. A video counts as playing once its position has passed 0.2 seconds,
 * since one that is merely not paused may still be loading.
 */
const plays = () => {
  const video = document.querySelector('video')
  return video && !video.paused && video.currentTime > 0.2
}

describe('players’ profiles', () => {
  const league = useLeague({ seasonStart: SUNDAY_NOON })

  // Answers the consent question first, then opens the league by its name, because the user has
  // several leagues on the home screen.
  const openLeague = async (size: SizeName) => {
    const { complaints, page, profile } = await openSignedIn(league().origin, size)
    await button(page, 'No, thanks').click()
    await leagueCards(page).filter({ hasText: LEAGUE }).click()
    return { complaints, page, profile }
  }

  /** A player's points, from the server's data. */
  const inLeague = (name: string) => {
    // Looks up the league among Robin's own and the player by full name. If either is missing, the
    // assertion fails with the player's name instead of comparing with undefined.
    const { leagues, season } = league()
    const robin = leagues.people.find(({ email }) => email === ROBIN.email)
    const { id } = leagues.leaguesOf(robin?.userId ?? '').find((one) => one.name === LEAGUE) ?? {}
    const player = season.players.find((one) => nameOf(one) === name)
    assert.ok(id && player, name)
    return {
      points: (week: number) => leagues.playerPoints(id, player.id, week),
      projected: leagues.projectedPlayerPoints(id, player.id, THIS_WEEK),
    }
  }

  test('a profile opens from lists of players, and closing it returns to the same row', async () => {
    const { complaints, page, profile } = await openLeague('phone')
    // Nothing navigates back between the lists, so each opener has to work from the screen that
    // the list before it left behind.
    for (const { list, open, player } of LISTS) {
      await open(page)
      // Takes the second matching row, so a return to the top entry of the list would not pass for
      // a return to this row.
      const row = rowsOf(page, player).nth(1)
      const name = button(row, player).first()
      await name.scrollIntoViewIfNeeded()
      // The taps that opened the list must be older than the tap window, or the tap on the name
      // might open nothing.
      await letPass(page, TAP_WINDOW)
      const lines = async () => (await row.innerText()).split('\n')
      const before = await lines()
      const label = (await name.getAttribute('aria-label')) ?? ''
      await name.click()
      await card(page).getByRole('tab', { name: 'Stats' }).waitFor()
      // The profile's title is first name, then last name, so the second word is compared with the
      // label of the button that was clicked.
      const [, lastName = '-'] = (await profiled(page)).split(' ')
      assert.ok(label.includes(lastName), `${lastName} opened from the ${list} for "${label}"`)
      await heading(card(page), `Week ${THIS_WEEK} Matchup`).waitFor()
      await button(card(page), 'close').click()
      await card(page).waitFor({ state: 'detached' })
      // The profile's data may add texts to the row, such as a rank, but none may disappear.
      const now = await lines()
      // Compares in one direction: ['Ames', 'QB'] before and ['Ames', 'QB', '3rd'] now leaves an
      // empty list, while a lost 'QB' would be reported.
      assert.deepEqual(
        before.filter((line) => !now.includes(line)),
        [],
        list,
      )
      await arrives(name)
    }
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  /** Opens the first player in the search. Returns the names of the first two. */
  const openFirstFound = async (page: Page) => {
    await openTab('ADD_PLAYERS')(page)
    const players = button(page, / - Click to view player info$/)
    await players.first().waitFor()
    // "A. Ames, Al Ames - Click to view player info"
    const [first = '', second = ''] = await players.evaluateAll((all) =>
      all.map(({ ariaLabel }) => ariaLabel?.split(' - ')[0]?.split(', ').at(-1) ?? ''),
    )
    // Starts polling before the click, so it catches the first height that the profile has.
    // Started later, it could measure a card that had already grown, and the comparison below
    // would prove nothing.
    const firstHeight = page.waitForFunction(cardHeight)
    await players.first().click()
    await becomes(page, () => profiled(page), first)
    await arrives(card(page))
    const grown = 'The profile grew after it had appeared'
    assert.equal(await page.evaluate(cardHeight), await (await firstHeight).jsonValue(), grown)
    return [first, second] as const
  }

  test('a swipe leads to the next player’s profile, with news, games of two seasons and videos', async () => {
    const { complaints, page, profile } = await openLeague('phone')
    const [, next] = await openFirstFound(page)
    // The box is null while the card isn't visible. The test then stops here instead of dragging
    // from a made-up place.
    const { height, width, x, y } = (await card(page).boundingBox()) ?? assert.fail()
    // Drags to the left across 60% of the card. On a card 400 px wide at x = 0, that is from 320
    // to 80, in five moves so that the app sees a drag and not a jump.
    await page.mouse.move(x + width * 0.8, y + height / 2)
    await page.mouse.down()
    await page.mouse.move(x + width * 0.2, y + height / 2, { steps: 5 })
    await page.mouse.up()
    await becomes(page, () => profiled(page), next)
    await heading(card(page), 'Latest news').waitFor()
    await card(page).getByText('Analysis').first().waitFor()
    await takePicture(page, 'phone-profile')
    await isAccessible(page)

    const tab = (name: string) => card(page).getByRole('tab', { name })
    // The space in the pattern keeps weeks 10 and later out: "1 " begins the row of week 1, but
    // not "10 ".
    const pointsInFirstWeek = () =>
      card(page).getByRole('row', { name: /^1 / }).getByRole('cell').first().innerText()
    // The game log shows two decimals, so 12.3 is expected as "12.30".
    const points = inLeague(next).points(1).toFixed(2)
    await tab('Stats').click()
    await becomes(page, pointsInFirstWeek, points)
    await takePicture(page, 'phone-profile-stats')
    await isAccessible(page)
    const seasons = card(page).getByRole('combobox', { name: 'Game log season dropdown' })
    // The options run from the newest season back, so the second has to be exactly one year less
    // than the first.
    const [season, seasonBefore = ''] = await seasons.getByRole('option').allInnerTexts()
    assert.equal(Number(seasonBefore), Number(season) - 1)
    await seasons.selectOption(seasonBefore)
    await card(page).getByText(`${seasonBefore} Season`).waitFor()
    // Other points in week 1 show that the rows changed with the season, and not just the title
    // above them.
    assert.notEqual(await pointsInFirstWeek(), points)

    await tab('Film Room').click()
    const clip = button(card(page), /Touchdown!$/).first()
    await clip.waitFor()
    await takePicture(page, 'phone-profile-film')
    await isAccessible(page)
    await clip.click()
    await page.waitForFunction(plays)
    await page.keyboard.press('Escape')
    // Escape has to close the video alone. The clip is visible again and the profile still belongs
    // to the swiped-to player.
    await arrives(clip)
    assert.equal(await profiled(page), next)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a phone in landscape, a profile shows the week’s matchup without scrolling', async () => {
    const { page, profile } = await openLeague('phone')
    await page.setViewportSize({ height: 412, width: 915 })
    await openFirstFound(page)
    await arrives(heading(card(page), `Week ${THIS_WEEK} Matchup`))
    await takePicture(page, 'sideways-profile')
    await profile.close()
  })

  test('a player is compared with one from the user’s team, then with one from the search', async () => {
    const { complaints, page, profile } = await openLeague('tablet')
    const [first, second] = await openFirstFound(page)
    await takePicture(page, 'tablet-profile')
    // The tap that opened this profile has to be over before the tap on Compare counts.
    await letPass(page, TAP_WINDOW)
    await button(card(page), 'Compare').click()
    // Disabled checkboxes are players who can't be chosen, so the first enabled one is taken.
    const teammate = page.getByRole('checkbox', { disabled: false }).first()
    await teammate.waitFor()
    await takePicture(page, 'tablet-compare-choice')
    await isAccessible(page)
    await teammate.click()
    for (const section of SECTIONS) await heading(page, section).waitFor()
    // Number drops trailing zeros here, unlike in the game log: a projection of 12.3 is looked for
    // as "12.3", not "12.30".
    const projectionOf = (name: string) =>
      page.getByLabel(`${name} ${Number(inLeague(name).projected.toFixed(2))}`, { exact: true })
    await projectionOf(first).waitFor()
    await takePicture(page, 'tablet-comparison')
    await isAccessible(page)

    // The last Remove button belongs to the teammate, who was added second. The first player has
    // to stay, which the projections below confirm.
    await button(page, 'Remove').last().click()
    await page.getByLabel('Search all players').fill(second)
    // The whole name narrows the search, but the checkbox is found by the last word: "Al Ames"
    // gives "Ames".
    const found = second.split(' ').at(-1) ?? ''
    await page.getByRole('checkbox', { name: found, disabled: false }).click()
    await projectionOf(second).waitFor()
    await projectionOf(first).waitFor()
    await button(page, 'Close').click()
    await becomes(page, () => profiled(page), first)
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})

/*
 * Checks the team screen against the data of a running league: the lineup, the team's name and
 * logo, the choice of week and league, and the lock at kickoff. Tests act on the page of a
 * signed-in profile and compare what its cards show with what the server holds. Both sides are
 * turned into sorted lists of texts in the same form, so they can be compared directly. The
 * server's lists are snapshots, so a test asks for them again after a change, or keeps an earlier
 * one to compare with later.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { BENCH, isStarterSlot, slotOf } from '../server/leagues/rosters/slots'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { shortNameOf } from './support/names'
import { ownTeam } from './support/ownTeam'
import { openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy, letPass, showsToast } from './support/waits'

/** Only the players of Thursday's game are locked. */
const SUNDAY_NOON = { week: 7, day: 'Sunday', time: '12:00' } as const

/**
 * A string has to match the whole name. For a regular expression, Playwright ignores `exact`, so
 * it may match a part.
 */
const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { name, exact: true })
const roster = (page: Page) => page.getByTestId('TEAM_ROSTER_SCREEN')
const cards = (within: Locator | Page) => within.getByTestId('baseMyTeamPlayerCard')

/**
 * Dismisses the question that comes after the sign-in and waits for the first card, so that tests
 * start with a loaded roster. The caller has to close the profile.
 */
const openTeam = async (league: OpenLeague, size: SizeName) => {
  const { complaints, page, profile } = await openSignedIn(league.origin, size, '/team')
  await button(page, 'No, thanks').click()
  await cards(roster(page)).first().waitFor()
  return { complaints, page, profile }
}

/** Robin's team in a league, from the server's data. */
const robinsTeam = (opened: OpenLeague, name: string) => {
  const { leagues, season } = opened
  const { league, team } = ownTeam(opened, ROBIN.email, name)
  // The default is worked out at each call, so after the clock has moved on, the current week is
  // the new one.
  const places = (week = season.currentWeek()) =>
    leagues.roster(league.id, team.id, week).map(({ playerId, ...place }) => {
      const player = season.player(playerId)
      // An unknown player fails the test here instead of silently missing from the lineup.
      assert.ok(player)
      const game = season.gameOfClub(player.clubAbbreviation, week)
      return { ...place, game, name: shortNameOf(player), position: player.position }
    })
  // Without a week, undefined is passed on and the default of `places` applies. Sorting makes the
  // order of the roster irrelevant, as lineupOn sorts, too.
  const lineup = (week?: number) =>
    places(week)
      .map(({ name, slotId }) => `${slotOf(slotId)?.abbreviation} ${name}`)
      .sort()
  /** Locked players, without those who can still move to the reserve. */
  const locked = () =>
    places()
      .filter(({ isEditable, isReserveStatus }) => !isEditable && !isReserveStatus)
      .map(({ name }) => name)
      .sort()
  // The team is the league's own object, not a snapshot like the lists, so tests see a new name or
  // logo in it without asking again.
  return { lineup, locked, places, team }
}

/** The lineup on the screen, such as "QB A. Reed", without the free agents listed below it. */
const lineupOn = async (page: Page) =>
  (await cards(roster(page)).allInnerTexts())
    .flatMap((text) => {
      // The place is the first line of a card, and the name is the line before the one with club
      // and position. Lines between them are skipped: "W/R", "Probable", "A. Reed", "ABC - QB"
      // gives "W/R A. Reed". A card of another shape doesn't match and is left out.
      const [, place, name] = /^([A-Z/]+)\n(?:.*\n)*?(.+)\n\S+ - \w+\n/.exec(text) ?? []
      return place && name ? [`${place} ${name}`] : []
    })
    .sort()

/**
 * On the whole page, both the roster and the list of choices can show a player, so the last
 * matching card is taken.
 */
const changeButton = (within: Locator | Page, name: string) =>
  button(cards(within).filter({ hasText: name }).last(), 'Slot')

describe('the team, before the games', () => {
  const league = useLeague({ seasonStart: SUNDAY_NOON })

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: a lineup set by hand and the best lineup are both saved in the league`, async () => {
      const { lineup, places } = robinsTeam(league(), 'Sunday Couch Coaches')
      // The lineup at the start counts as the best one. After the change by hand, optimizing has
      // to bring back exactly this.
      const best = lineup()
      const { complaints, page, profile } = await openTeam(league(), size)
      await becomes(page, () => lineupOn(page), best)
      await takePicture(page, `${size}-team`)
      await isAccessible(page)

      // Slot 1 is the quarterback's, as the message below says, so the player to swap in must be a
      // quarterback on the bench.
      const starter = places().find(({ slotId }) => slotId === '1')
      const spare = places().find(({ position, slotId }) => position === 'QB' && slotId === BENCH)
      assert.ok(starter && spare)
      await changeButton(roster(page), starter.name).click()
      const choice = changeButton(page, spare.name)
      await arrives(choice)
      await takePicture(page, `${size}-team-change`)
      await isAccessible(page)
      // The click is passed as a running promise, so that the toast is awaited while the click is
      // still under way and a short one isn't missed.
      await showsToast(page, `${spare.name} moved to QB`, choice.click())
      // The league is asked first: by the time of the message, the move must already be saved
      // there. The screen may take a moment longer.
      assert.ok(lineup().includes(`QB ${spare.name}`))
      await becomes(page, () => lineupOn(page), lineup())

      // A locator is resolved anew at each use. At first, this is the button on the roster. Once
      // the question is open, the last match is the button that confirms it.
      const optimize = page.getByText('OPTIMIZE', { exact: true }).last()
      // The touch must not also press what it opens.
      await optimize.tap()
      const question = page.getByText('OPTIMIZE LINEUP')
      await question.waitFor()
      await takePicture(page, `${size}-team-optimize`)
      await isAccessible(page)
      await page.keyboard.press('Escape')
      // Without this, the next wait for the question could be met by the one that is still
      // closing.
      await question.waitFor({ state: 'detached' })
      await goOnBy(optimize)
      await question.waitFor()
      await showsToast(page, 'Lineup Optimized', optimize.click())
      assert.deepEqual(lineup(), best)
      await becomes(page, () => lineupOn(page), best)
      await takePicture(page, `${size}-team-optimized`)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }
})

/** A photo with a red left half and a blue right half. */
const twoColouredPhoto = async (page: Page) => {
  const address = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { height: 400, width: 800 })
    const context = canvas.getContext('2d')
    // Index 0 fills x from 0 to 400 with red, index 1 from 400 to 800 with blue.
    for (const [index, colour] of ['#f00', '#00f'].entries()) {
      if (context) context.fillStyle = colour
      context?.fillRect(index * 400, 0, 400, 400)
    }
    return canvas.toDataURL('image/png')
  })
  // A data URL has its content after the first comma. Only that part is Base64.
  const buffer = Buffer.from(address.split(',')[1] ?? '', 'base64')
  return { buffer, mimeType: 'image/png', name: 'holiday.png' }
}

/** The size of a picture, and its colours near the left and the right edge. */
const pictureAt = (page: Page, address: string) =>
  page.evaluate(async (source) => {
    // This runs in the page, so a path such as that of a logo is resolved against the app's
    // origin. A picture from another origin would make the canvas unreadable.
    const picture = Object.assign(new Image(), { src: source })
    // Before the picture is decoded, its size is unknown and nothing can be drawn.
    await picture.decode()
    const { height, width } = picture
    const canvas = Object.assign(document.createElement('canvas'), { height, width })
    const context = canvas.getContext('2d')
    context?.drawImage(picture, 0, 0)
    // Takes one pixel near each side at half height: with a width of 240, at x = 5 and x = 235. Of
    // its four values, the last is the opacity, which is cut off.
    const edges = [5, width - 5].map((x) =>
      Array.from(context?.getImageData(x, height / 2, 1, 1).data ?? []).slice(0, 3),
    )
    return { edges, height, width }
  }, address)

const RED = [255, 0, 0]

describe('the team’s name, logo and lineup', () => {
  const league = useLeague({ seasonStart: SUNDAY_NOON })
  // Lifts the faults set for slow loading even if a test fails halfway, so that none is left for
  // the next one.
  afterEach(() => league().mend())

  test('a new name, one of the app’s logos and an uploaded photo are saved in the league', async () => {
    const { team } = robinsTeam(league(), 'Sunday Couch Coaches')
    const { complaints, page, profile } = await openTeam(league(), 'phone')
    const changeLogo = async (way: string) => {
      await button(page, 'Change team logo').click()
      const choice = page.getByText(way)
      await arrives(choice)
      await choice.click()
    }
    await button(page, 'Edit Team Info').click()
    const name = page.getByLabel('Team name text field')
    // This name is refused and the form stays open, so the same field can then take a valid one.
    await name.fill('Gale of $$$')
    await button(page, 'Save').click()
    await page.getByTestId('EDIT_TEAM_SCREEN').getByText('Use only letters and numbers.').waitFor()
    await takePicture(page, 'phone-team-names')
    await isAccessible(page)
    await name.fill('Gale of Cheers')
    await showsToast(page, 'Team settings updated', button(page, 'Save').click())
    assert.equal(team.name, 'Gale of Cheers')

    await changeLogo('Browse QOR Razedod Logos')
    const category = page.getByText('Conference').first()
    await arrives(category)
    await takePicture(page, 'phone-team-logos')
    await isAccessible(page)
    await category.click()
    const logo = page.getByRole('radio').nth(1)
    await arrives(logo)
    await logo.click()
    await takePicture(page, 'phone-team-logo')
    await isAccessible(page)
    await button(page, 'Select logo').click()
    // The test has no message to wait for here, so it polls the league until the team's picture is
    // one of the app's logos.
    await becomes(page, async () => team.imageUrl.startsWith('/pictures/logos/'), true)

    // A text file has to be refused first. The photo then goes through the same menu, which must
    // still work after the refusal.
    const notes = { buffer: Buffer.from('Draft a kicker'), mimeType: 'text/plain', name: 'notes' }
    const upload = async (file: typeof notes) => {
      // Has to start listening before the click that opens the chooser, or the event could be
      // missed. It is awaited only after that click.
      const chooser = page.waitForEvent('filechooser')
      await changeLogo('Choose From Library')
      await (await chooser).setFiles(file)
    }
    await showsToast(page, /^This photo can’t be opened/, upload(notes))
    await upload(await twoColouredPhoto(page))
    const photo = page.getByTestId('photoArea')
    await arrives(photo)
    await takePicture(page, 'phone-team-photo')
    await isAccessible(page)
    // Drags the photo to the right, so that the circle only shows its left half.
    await page.mouse.move(100, 400)
    await page.mouse.down()
    // In ten steps, the page gets a series of moves, as from a real drag, not a single jump of 300
    // pixels.
    await page.mouse.move(400, 400, { steps: 10 })
    await page.mouse.up()
    await takePicture(page, 'phone-team-photo-moved')
    await button(page, 'Use Photo').click()
    await photo.waitFor({ state: 'detached' })
    await becomes(page, async () => team.imageUrl.startsWith('/pictures/uploads/'), true)
    const served = await pictureAt(page, team.imageUrl)
    // The photo of 800 by 400 is served as a square of 240. Red at both edges proves that the drag
    // decided the cut, because a square from the middle would be blue on the right.
    assert.deepEqual(served, { edges: [RED, RED], height: 240, width: 240 })

    await page.getByTestId('TEAM_ROSTER_NAVIGATOR_BACK_BUTTON').click()
    await roster(page).getByText('Gale of Cheers').waitFor()
    await roster(page).locator(`img[src*="${team.imageUrl}"]`).first().waitFor()
    await takePicture(page, 'phone-team-renamed')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a selected week or league is shown, even if another one was still loading', async () => {
    const ofFirst = robinsTeam(league(), 'Sunday Couch Coaches')
    const ofSecond = robinsTeam(league(), 'The Overtime Society')
    const { page, profile } = await openTeam(league(), 'phone')
    const chooseLeague = async ({ team }: typeof ofFirst) => {
      await goOnBy(page.getByTestId('leagueSwitcher').last())
      await goOnBy(page.getByText(team.name).last())
    }
    // Delays only the next request to this path by two seconds. Later ones are answered at once,
    // so an old answer arrives after a newer one.
    const slowLoad = () =>
      league().fault('/v2/league/team/gamecenter', 'slow', { ms: 2000, times: 1 })

    await slowLoad()
    await page.getByLabel('Week 7').selectOption({ label: 'Week 5' })
    await chooseLeague(ofSecond)
    await becomes(page, () => lineupOn(page), ofSecond.lineup())
    // Longer than the delay of 2000 ms, so the late answer has come by now. It must not replace
    // the lineup of the league chosen since.
    await letPass(page, 2500)
    assert.deepEqual(await lineupOn(page), ofSecond.lineup())
    // The change of league has brought back the current week, as the comparison above shows, so
    // the choice of a week starts from there again.
    await page.getByLabel('Week 7').selectOption({ label: 'Week 6' })
    await becomes(page, () => lineupOn(page), ofSecond.lineup(6))

    await slowLoad()
    // Three choices follow each other while the first answer is held back. The last choice has to
    // win, though the same league was already chosen before.
    await chooseLeague(ofFirst)
    await chooseLeague(ofSecond)
    await chooseLeague(ofFirst)
    await becomes(page, () => lineupOn(page), ofFirst.lineup())
    await letPass(page, 2500)
    assert.deepEqual(await lineupOn(page), ofFirst.lineup())
    await profile.close()
  })
})

/** The locked players on the screen. */
const lockedOn = async (page: Page) => {
  // The label of a locked player's element ends in " Locked", and its text starts with the name,
  // so the first line is enough. The names are sorted as in `locked`, to be comparable.
  const names = await roster(page).locator('[aria-label$=" Locked"]').allInnerTexts()
  return names.map((text) => text.split('\n')[0]).sort()
}

describe('the team, when games begin', () => {
  const league = useLeague({ seasonStart: SUNDAY_NOON })

  test('after kickoff, a player is locked and the league refuses to move them', async () => {
    // Set before the team is opened, so that the app already starts with this value.
    await league().configure({ 'player.stats.polling.interval': '2' })
    const { lineup, locked, places } = robinsTeam(league(), 'Sunday Couch Coaches')
    const { page, profile } = await openTeam(league(), 'phone')
    await becomes(page, () => lockedOn(page), locked())

    const before = lineup()
    // Needs a starter who can still be moved. With one who is already locked, the kickoff during
    // the move would change nothing.
    const starter = places().find(({ isEditable, slotId }) => isEditable && isStarterSlot(slotId))
    assert.ok(starter?.game)
    const { kickoff } = starter.game
    // The game begins before the server gets the move.
    await page.route('**/league/team/editroster**', (route) => {
      // The clock moves only when the request is on its way. The page has still offered the move
      // by then, so the refusal has to come from the league.
      league().clock.putForwardTo(kickoff)
      return route.continue()
    })
    await changeButton(roster(page), starter.name).click()
    const bench = button(page.getByTestId('keeperLeaguePostDraftPlayerCard').last(), 'Slot')
    await arrives(bench)
    await showsToast(page, 'is locked because their game has started.', bench.click())
    await takePicture(page, 'phone-team-refusal')
    // The refused move must change nothing in the league. Further down, the screen has to return
    // to the same lineup, too.
    assert.deepEqual(lineup(), before)
    assert.ok(locked().includes(starter.name))
    await becomes(page, () => lockedOn(page), locked())
    assert.deepEqual(await lineupOn(page), before)
    await takePicture(page, 'phone-team-locked')
    await isAccessible(page)
    await profile.close()
  })
})

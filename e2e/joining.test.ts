/*
 * Follows users on their way into a league: by link, letter, ID and password, directory, automatic
 * placement or by founding one. The page is used as a user would use it, and many results are then
 * checked against the server's own data through league(), so a success message alone doesn't pass.
 * WAYS_IN is a table of step sequences that a loop turns into one test per row, while the longer
 * stories are written out below it. All tests share one server, and its clock can be put forward
 * to let other members act in the meantime.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { BrowserContext, Locator, Page } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { COLLECTOR, FOUNDER, MAIN_USER, NEWCOMER } from '../server/leagues/owners'
import type { League } from '../server/leagues/types'
import type { Person } from '../server/season/types'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { ownTeam } from './support/ownTeam'
import { fillSignIn, leagueCards, openSignedIn, ROBIN, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy, repeatUntil, showsToast } from './support/waits'
import * as ways from './support/waysIn'

/**
 * Takes everything but the email from Robin's account, so it fits only people who sign in with the
 * same password.
 */
const accountOf = ({ email }: Person) => ({ ...ROBIN, email })

/**
 * Without the exact match, "Salary Cap" would also find "Remove filter Salary Cap". Hidden buttons
 * are left out, so a name has to be unique only among those in view.
 */
const button = (within: Locator | Page, name: string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })
const cards = (page: Page) => page.getByTestId('JOINABLE_LEAGUE_CARD')
const dialog = (page: Page) => page.getByRole('alertdialog')
const field = (page: Page, name: string) => page.getByLabel(`${name} text field`)
/**
 * Compares the whole path but ignores the query. A slash at the end counts: "/join-league/" and
 * "/join-league" are different places here.
 */
const isAt = (page: Page, path: string) => page.waitForURL(({ pathname }) => pathname === path)

/**
 * Relies on the league's name being the first line of text on its card.
 */
const namesOn = async (page: Page) =>
  (await cards(page).allInnerTexts()).map((text) => text.split('\n')[0])

/** Selects an option, once the list is enabled. Returns its text. */
const choose = async (page: Page, list: string, index: number) => {
  const dropdown = page.getByRole('combobox', { name: list })
  await dropdown.selectOption({ index })
  return dropdown.locator('option:checked').innerText()
}

/**
 * The first entry of a row names the test, and the others are its steps in the order in which they
 * run. Each step starts from the screen and the input that the one before it left behind, so steps
 * can't be swapped freely.
 */
const WAYS_IN: readonly (readonly [name: string, ...steps: ways.Step[]])[] = [
  ['the shared link', ways.followSharedLink, ways.signInAsGuest, ways.join],
  ['the shared link, by a signed-in user', ways.signInFromHome, ways.followSharedLink, ways.join],
  [
    'the shared link, with a new account and a reload at each step',
    ways.followSharedLink,
    ways.reload,
    ways.createAccount,
    ways.seeForm,
    ways.reload,
    ways.join,
  ],
  [
    'the shared link, opened by somebody else on the same device',
    ways.signInAsSomebodyElse,
    ways.followSharedLink,
    ways.typeTeamName,
    ways.changeAccount,
    ways.signInAsGuest,
    ways.joinAsTyped,
  ],
  [
    'the shared link, after leaving the sign-in page by its button and by the back button',
    ways.followSharedLink,
    ways.closeSignIn,
    ways.openKeptInvitation,
    ways.goBackFromSignIn,
    ways.openKeptInvitation,
    ways.signInAsGuest,
    ways.join,
  ],
  [
    'the shared link, after a failed sign-in',
    ways.followSharedLink,
    ways.failToSignIn,
    ways.signInFromHome,
    ways.join,
  ],
  [
    'the shared link, after closing the tab',
    ways.followSharedLink,
    ways.signInAsGuest,
    ways.seeForm,
    ways.reopenInNewTab,
    ways.openKeptInvitation,
    ways.join,
  ],
  [
    'a letter to a manager whose place has been taken',
    ways.followLateLetter,
    ways.signInAsGuest,
    ways.join,
  ],
  [
    'the older of two letters to co-managers',
    ways.followLetterToHelper,
    ways.signInAsGuest,
    ways.joinAsHelper,
  ],
  [
    'the league’s ID and password, with a reload after typing the ID and the team’s name',
    ways.startJoining,
    ways.signInAsGuest,
    ways.typeLeagueId,
    ways.reload,
    ways.typePassword,
    ways.typeTeamName,
    ways.reload,
    ways.joinAsTyped,
  ],
  [
    'the league’s ID, at first with a wrong password',
    ways.startJoining,
    ways.signInAsGuest,
    ways.joinAfterWrongPassword,
  ],
  [
    'the directory, with a reload',
    ways.startJoining,
    ways.signInAsGuest,
    ways.findInDirectory,
    ways.reload,
    ways.joinFromDirectory,
  ],
]

describe('joining a league', () => {
  const league = useLeague()
  afterEach(() => league().mend())

  /** Signs in and opens the first screen for joining a league. */
  const startJoining = async (size: SizeName) => {
    const opened = await openSignedIn(league().origin, size)
    await button(opened.page, 'No, thanks').click()
    await opened.page.getByRole('button', { name: 'Join a free league' }).click()
    return opened
  }

  /** Opens a commissioner's invitation on the page with the emails that the server sent. */
  const readInvitation = async (profile: BrowserContext) => {
    const letter = await profile.newPage()
    await letter.goto(`${league().origin}/league-site/mail`)
    await letter.getByRole('link', { name: 'Join First Draft Friends' }).click()
    // Cuts the label off the line, so "League ID: 42" gives "42".
    const partOf = async (name: string) =>
      (await letter.getByText(`${name}: `).innerText()).replace(`${name}: `, '')
    return {
      letter,
      leagueId: await partOf('League ID'),
      password: await partOf('League Password'),
    }
  }

  /** The fan leagues that Robin can find, in the directory's order. */
  const fanLeagues = (isWanted: (league: League) => boolean = () => true) =>
    league()
      .leagues.listed()
      .map((listed) => listed.league)
      .filter(({ settings, type }) => type === 'private' && settings.winnersLeague === '0')
      .filter(isWanted)
      .map(({ name }) => name)

  for (const [name, ...steps] of WAYS_IN) {
    test(`a way into a league: ${name}`, async () => {
      const { leagues, origin } = league()
      const { userId } = FOUNDER
      // Each way in gets a fresh league, so nobody has joined it yet and its result doesn't depend
      // on the rows before.
      const friends = leagues.createLeague({ userId, name: 'Twelve Angry Owls' })
      const profile = await newProfile('phone')
      const { page } = await openApp(profile, origin)
      // The same object goes through all the steps, so what one step changes in it is there for
      // the next.
      const visit = { friends, page, server: league() }
      // Waits for each step before it starts the next one, as they all act on the same screen.
      for (const step of steps) await step(visit)
      // Otherwise a league of the same name would still be on the server when the next row starts.
      leagues.deleteLeague({ leagueId: friends.id, userId })
      await profile.close()
    })
  }

  test('on a phone, a new user chooses the draft’s format and time, and gets a team', async () => {
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    await signIn(page, accountOf(NEWCOMER))
    await button(page, 'No, thanks').click()
    await page.getByRole('button', { name: 'Join a free league' }).click()
    await button(page, 'Salary Cap').click()
    // The texts of the chosen options are kept, because the server's draft time is compared with
    // them at the end.
    const day = await choose(page, 'Draft date dropdown', 2)
    const time = await choose(page, 'Draft time dropdown', 1)
    await isAccessible(page)
    await takePicture(page, 'phone-join-league')

    // The first attempt loses its connection. The second one, after the mending, uses the same
    // form without choosing anything again.
    await league().fault('/v2/registration/joinleague', 'dropped')
    await button(page, 'get my team').click()
    await dialog(page).getByText('Please check your connection').waitFor()
    await takePicture(page, 'phone-join-league-offline')
    await league().mend()
    await button(dialog(page), 'OK').click()
    // The action is passed on as a running promise instead of being awaited first, so the toast
    // can be looked for while the click is still being handled.
    await showsToast(page, 'You successfully joined a league', goOnBy(button(page, 'get my team')))
    await isAt(page, '/team')

    // After one failed and one successful attempt there has to be exactly one league. A second
    // entry would mean that the dropped request was carried out as well.
    const [joined, ...others] = league().leagues.leaguesOf(NEWCOMER.userId)
    assert.ok(joined)
    assert.deepEqual(others, [])
    assert.equal(joined.settings.draftFormat, 'auction')
    // Puts a space before AM or PM so that the date can be parsed: "8:30PM" becomes "8:30 PM". The
    // text is read in the time zone of the test process, so the comparison holds only if the
    // browser shows times in that zone too.
    assert.equal(joined.draftAt, Date.parse(`${day} ${time.replace(/[AP]M/, ' $&')}`))
    const { team } = ownTeam(league(), NEWCOMER.email, joined.name)
    await page.getByText(team.name).first().waitFor()
    await takePicture(page, 'phone-joined')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a tablet, an invitation opens a private league, but not with a wrong password', async () => {
    const { complaints, page, profile } = await startJoining('tablet')
    const { leagueId, letter, password } = await readInvitation(profile)
    await letter.close()
    await goOnBy(button(page, 'Received invite'))
    // Goes through both steps of the form, from the ID to the team's name. It has to begin on the
    // first step, where a refused password leads back to.
    const follow = async (typed: string) => {
      await field(page, 'League ID').fill(leagueId)
      await field(page, 'League Password').fill(typed)
      await button(page, 'Continue').click()
      await field(page, 'Team Name').fill('Late Arrivals')
    }

    // The wrong password gets past "Continue" and is refused only when the user finally joins.
    await follow('guessed')
    await button(page, 'Join free league').click()
    await page.getByText('That password isn’t right. Check it with your commissioner.').waitFor()
    // The password is cleared a moment after the refusal, so this waits for it. The ID was right
    // and has to stay.
    await becomes(page, () => field(page, 'League Password').inputValue(), '')
    assert.equal(await field(page, 'League ID').inputValue(), leagueId)
    await isAccessible(page)
    await takePicture(page, 'tablet-wrong-password')

    await follow(password)
    await page.getByText('First Draft Friends').waitFor()
    await isAccessible(page)
    await takePicture(page, 'tablet-join-summary')
    await showsToast(
      page,
      "You've successfully joined a league",
      button(page, 'Join free league').click(),
    )
    await isAt(page, '/team')
    const { team } = ownTeam(league(), ROBIN.email, 'First Draft Friends')
    // The name was typed in both rounds, and the server has to have it from the successful one.
    assert.equal(team.name, 'Late Arrivals')
    await page.getByText(team.name).first().waitFor()
    await takePicture(page, 'tablet-joined')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('fan leagues are found by scrolling, filters and name, and one that has just filled up can’t be joined', async () => {
    const { complaints, page, profile } = await startJoining('phone')
    await goOnBy(button(page, 'Fan leagues'))
    await cards(page).first().waitFor()
    await isAccessible(page)
    await takePicture(page, 'phone-fan-leagues')
    // The server's own list tells which league comes last, so reaching it shows that scrolling
    // gets through the whole directory.
    const last = cards(page).filter({ hasText: fanLeagues().at(-1) ?? '' })
    // Wheel events go to whatever is under the pointer, so the pointer has to be over the list
    // first.
    await page.getByTestId('FAN_LEAGUES_SCREEN').hover()
    await repeatUntil(
      page,
      () => last.isVisible(),
      () => page.mouse.wheel(0, 9999),
    )

    await goOnBy(button(page, 'Filters'))
    await button(page, 'Salary Cap').click()
    await page.getByRole('checkbox', { name: 'Keepers' }).click()
    // Applies the two filters to the server's data. A salary cap league whose draft is automatic
    // doesn't count as a match, although its format is "auction".
    const wanted = fanLeagues(
      ({ settings }) =>
        settings.draftFormat === 'auction' &&
        settings.draftType !== 'auto' &&
        settings.numKeeperPlayers !== '0',
    )
    // The button's name contains the number of matches, so a wrong count already fails here,
    // before the names are compared.
    const view = button(page, `View ${wanted.length} Leagues`)
    await view.waitFor()
    await isAccessible(page)
    await takePicture(page, 'phone-fan-leagues-filters')
    await view.click()
    // Compares the order as well as the names.
    await becomes(page, () => namesOn(page), wanted)
    await takePicture(page, 'phone-fan-leagues-filtered')

    // The filters come off first, so that the search by name isn't narrowed by them.
    for (const filter of ['Keepers', 'Salary Cap']) {
      await button(page, `Remove filter ${filter}`).click()
    }
    const search = page.getByLabel('Search by league name')
    await search.fill('One Seat Left')
    await search.press('Enter')
    await becomes(page, () => namesOn(page), ['One Seat Left'])
    await goOnBy(cards(page))
    await page.getByText('9 of 10 Teams').waitFor()
    // The page still says 9 of 10 when the server's clock jumps ahead and the last place is taken.
    // The user then joins on the strength of an outdated count, and the refusal has to bring the
    // new one.
    league().clock.putForward(11 * MINUTE)
    await button(page, 'Join league').click()
    await page.getByRole('alert').getByText('This league is full.').waitFor()
    await page.getByText('10 of 10 Teams').waitFor()
    await takePicture(page, 'phone-fan-league-full')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a tablet, a commissioner accepts a request to join', async () => {
    const name = 'Knock First'
    const { complaints, page, profile } = await startJoining('tablet')
    await goOnBy(button(page, 'Fan leagues'))
    await goOnBy(cards(page).filter({ hasText: name }))
    await page.getByText('6 of 10 Teams').waitFor()
    await isAccessible(page)
    await takePicture(page, 'tablet-fan-league')
    await goOnBy(button(page, 'Apply to league'))
    await field(page, 'Message to commissioner').fill('I never forget my lineup.')
    await isAccessible(page)
    await takePicture(page, 'tablet-apply')
    // The message isn't typed again after the reload, so the form is sent as the reload restored
    // it.
    await page.reload()
    await showsToast(page, 'successfully applied', button(page, 'Submit').click())
    await isAt(page, '/join-league/fan-leagues')
    // The form is closed.
    await goOnBy(button(page, 'Go back'))
    await isAt(page, '/join-league/')

    // Nothing in the browser accepts the request. The minute that passes on the server does, and
    // the app is then opened anew to find the league on home.
    league().clock.putForward(MINUTE)
    await page.goto(league().origin)
    await leagueCards(page).filter({ hasText: name }).waitFor({ state: 'attached' })
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a league can be created once its name is valid', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await button(page, 'No, thanks').click()
    await page.getByRole('button', { name: 'Create a free league' }).click()
    // The "&" is what makes this name invalid; spaces are allowed, as the corrected name shows. It
    // is typed before the reload and not again, so the error below also shows that the form kept
    // it.
    await field(page, 'League name').fill('Salt & Pepper')
    await page.reload()
    // A pasted password often ends in a space.
    await field(page, 'League password').fill('letusin ')
    await button(page, 'Create league').click()
    await page.getByText('Use only letters and numbers.').waitFor()
    await isAccessible(page)
    await takePicture(page, 'phone-create-league')
    await field(page, 'League name').fill('Salt and Pepper')
    await showsToast(
      page,
      'You successfully created your league',
      goOnBy(button(page, 'Create league')),
    )
    await isAt(page, '/league')
    await page.getByText('1 of 10 teams are filled').waitFor()
    await takePicture(page, 'phone-created')
    const founded = ownTeam(league(), ROBIN.email, 'Salt and Pepper').league
    // The password has to be stored without the space that was typed after it.
    assert.deepEqual([founded.ownerUserId, founded.password], [MAIN_USER.userId, 'letusin'])
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('the link in an invitation email leads into the app, and a user with too many teams can’t join', async () => {
    const profile = await newProfile('tablet')
    // Nobody has signed in with this profile. The link therefore leads from the letter to the
    // sign-in first and then on to the form of the invited league.
    const { letter: page } = await readInvitation(profile)
    await page.getByRole('link', { name: 'Join the league' }).click()
    await fillSignIn(page, accountOf(COLLECTOR))
    await field(page, 'Team Name').fill('One More')
    // The limit on teams is reported only at this last step, after the form has been filled in.
    await button(page, 'Join free league').click()
    await dialog(page).getByText('You are over the max teams allowed.').waitFor()
    await takePicture(page, 'tablet-too-many-teams')
    await profile.close()
  })
})

/*
 * Changes leagues through the commissioner's screens in a browser, and compares the result with
 * what the app shows and with the server's own league objects, which the tests can read directly.
 * A test usually signs in as a league's owner, opens the league's hub and goes from there through
 * the settings, saving on each screen. All tests share one server, so each finds the leagues as
 * the earlier ones left them. The founder's league is renamed, then loses teams, and is finally
 * deleted.
 */
import assert from 'node:assert/strict'
import path from 'node:path'
import { describe, test } from 'node:test'
import type { Locator, Page, Response } from 'playwright-core'
import { FOUNDER, MAIN_USER, NEWCOMER, TRADER } from '../server/leagues/owners'
import type { League, LeagueTeam } from '../server/leagues/types'
import type { Person } from '../server/season/types'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import { framedPage } from './support/framedPage'
import { HOME, leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy, holdRequests, showsToast } from './support/waits'

/**
 * Hidden buttons are left out, since a second match would make a click fail. The exact match
 * applies to strings only: a regular expression may match any part of the name.
 */
const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })
const dialog = (page: Page) => page.getByRole('alertdialog')
const field = (page: Page, name: string) => page.getByLabel(`${name} text field`)
const hub = (page: Page) => page.getByTestId('LEAGUE_STANDINGS_SCREEN')
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
/**
 * Unlike a click, check leaves a box alone that is already ticked.
 */
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).check()

const goBack = (page: Page) => button(page, 'Go back').click()

/** Saves, and waits until the app has loaded the changed league. */
const save = (page: Page) => {
  // Remembers across responses that the change was answered. Standings that arrive before it
  // return false, the PATCH itself only sets the flag, and the next standings return true. Each
  // call of save starts with a fresh flag.
  let isSaved = false
  const isReload = (response: Response) => {
    isSaved ||= /^(PATCH|PUT)$/.test(response.request().method())
    return isSaved && response.url().includes('/league/standings')
  }
  // The wait is set up before the press, or a quick answer could be missed.
  return Promise.all([page.waitForResponse(isReload), button(page, 'Save').click()])
}

describe('the commissioner’s tools', () => {
  const league = useLeague()

  const openHub = async (size: SizeName, { email }: Person, { name }: League) => {
    // Only the email differs from Robin's sign-in. The password stays the same, so the person has
    // to share it.
    const opened = await openSignedIn(league().origin, size, HOME, { ...ROBIN, email })
    const { complaints, page, profile } = opened
    await button(page, 'No, thanks').click()
    await leagueCards(page).filter({ hasText: name }).first().click()
    await goOnBy(page.getByTestId('LEAGUE_TAB'))
    await hub(page).waitFor()

    /** Presses a row or button, and waits for a control of the next screen. */
    const open = async (way: RegExp | string, control: Locator) => {
      await goOnBy(button(page, way))
      await arrives(control)
      await isAccessible(page)
      // The picture is named after the last part of the address, which is right only once the new
      // screen has arrived. On a phone, /commissioner-tools/commissioner-tools-league-info gives
      // "phone-commissioner-tools-league-info".
      await takePicture(page, `${size}-${path.basename(new URL(page.url()).pathname)}`)
    }
    return { complaints, open, page, profile }
  }

  // Hands out the first league that the person owns, as the server's own object and not a copy.
  // Tests read its settings again after saving, and look for the same object after deleting it.
  const leagueRunBy = ({ userId }: Person) => {
    const own = league().leagues.all.find(({ ownerUserId }) => ownerUserId === userId)
    assert.ok(own)
    return own
  }

  test('during the season, new rules change points, waivers, playoffs and divisions', async () => {
    const own = leagueRunBy(MAIN_USER)
    const pointsOf = () =>
      league()
        .leagues.standings(own.id)
        .map(({ points }) => points.toFixed(2))
    // A snapshot from before the change. Later calls of pointsOf ask the server for the standings
    // again, with two decimals to match the text in the app.
    const before = pointsOf()
    const { complaints, open, page, profile } = await openHub('tablet', MAIN_USER, own)
    await open('Manage League', button(page, 'League Info'))

    await open('Scoring', field(page, 'Passing Touchdowns'))
    await field(page, 'Passing Touchdowns').fill('6')
    await save(page)
    await goBack(page)

    await open('Waivers, Adds, Trades', button(page, 'Season Budget'))
    await button(page, 'Season Budget').click()
    await field(page, 'Seasonal budget').fill('150')
    await save(page)
    await goBack(page)

    await open('Playoffs & Ties', button(page, '6 Teams'))
    await button(page, '6 Teams').click()
    await save(page)
    await goBack(page)

    const divisions = page.getByRole('switch', { name: 'Divisions' })
    await open('Divisions', divisions)
    await divisions.click()
    await field(page, 'Division name').last().fill('Night Owls')
    // A plain press instead of save, because a dialog has to be answered first and save would keep
    // waiting for the reloaded league.
    await button(page, 'Save').click()
    await button(dialog(page), 'OK').click()
    await page.getByText('Divisions must have at least one team').waitFor()
    await takePicture(page, 'tablet-division-refused')
    // The new division is refused while it is empty, so a team has to move into it before saving
    // can work.
    await button(page, 'Move button').first().click()
    await page.getByRole('radio', { name: 'Night Owls' }).click()
    await save(page)
    await goBack(page)

    await button(page, 'Close').click()
    await hub(page).getByText('Division 2: Night Owls').waitFor()
    // Takes the last word of each matching label as the value: a label that ends in "Budget 150"
    // gives "150". The spaces in the pattern require the name of the figure to be a whole word
    // inside the label.
    const shown = (stat: string) =>
      hub(page)
        .getByLabel(new RegExp(` ${stat} `))
        .evaluateAll((cells) => cells.map(({ ariaLabel }) => ariaLabel?.split(' ').at(-1) ?? ''))
    // The hub lists teams by division, so both sides are sorted and only the values count. They
    // are sorted as text, which does no harm since both sides are.
    await becomes(page, async () => (await shown('Pts For')).sort(), pointsOf().sort())
    // If the new rule had changed nothing, the app and the server would still agree and the step
    // above would pass.
    assert.notDeepEqual(pointsOf(), before)
    // As a set, the budgets must all be 150. An empty table fails too, since its set would be
    // empty.
    assert.deepEqual(new Set(await shown('Budget')), new Set(['150']))
    await takePicture(page, 'tablet-new-rules')
    await button(page, 'Playoffs filter').click()
    const weeks = page.getByLabel('Select playoff week dropdown').locator('option')
    // Six teams need three rounds, with six, four and two teams left in the running, so three
    // weeks are on offer.
    await becomes(page, () => weeks.allInnerTexts(), ['Week 15', 'Week 16', 'Week 17'])
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('before its draft, a league gets a name, a date and keepers, and the app asks before it discards changes', async () => {
    const own = leagueRunBy(FOUNDER)
    const { complaints, open, page, profile } = await openHub('phone', FOUNDER, own)
    await open('Manage League', button(page, 'League Info'))

    await open('League Info', field(page, 'League name'))
    await field(page, 'League name').fill('Second Draft Pals')
    // The app's own button and the browser's "back" take different ways out of the screen, and
    // both have to ask. The edit must survive "Keep Editing", since it is saved afterwards.
    for (const leave of [() => goBack(page), () => page.goBack()]) {
      await leave()
      await dialog(page).getByText('Discard Changes?').waitFor()
      await button(dialog(page), 'Keep Editing').click()
    }
    await save(page)
    // This name is discarded below, so the hub has to show "Second Draft Pals" at the end.
    await field(page, 'League name').fill('Third Draft Pals')
    await goOnBy(button(page, 'Go back'))
    await takePicture(page, 'phone-discard-changes')
    await button(dialog(page), 'Discard Changes').click()

    await tab(page, 'Draft').click()
    const day = page.getByLabel('Draft date dropdown')
    await open('Draft Settings', day)
    await button(page, 'Autopick').click()
    // Takes the fourth entry whatever date it holds. Its text is read from the page, to be looked
    // for in the hub later.
    await day.selectOption({ index: 3 })
    const chosen = await day.locator('option:checked').innerText()
    await save(page)
    await goBack(page)

    await tab(page, 'Rosters').click()
    await open('Keeper Settings', button(page, 'More'))
    await button(page, 'More').click()
    await save(page)
    const help = page.getByRole('heading', { name: 'Draft Pick Trades' })
    await open('About Keeper Settings', help)
    const helpPage = page.url()
    await goBack(page)
    await open('Note To Managers Post a note...', field(page, 'Keeper note'))
    await field(page, 'Keeper note').fill('One each.\nNo quarterbacks.')
    await save(page)
    await goBack(page)
    await goBack(page)
    // Read only now, after the saves: taken out earlier, the variables would keep the old values.
    // Settings are kept as text, so one press of "More" has to give '1'.
    const { keeperLmNote, numKeeperPlayers } = own.settings
    assert.deepEqual([keeperLmNote, numKeeperPlayers], ['One each.\nNo quarterbacks.', '1'])

    await button(page, 'Close').click()
    await hub(page).getByRole('heading', { name: 'Second Draft Pals' }).waitFor()
    await hub(page).getByText(chosen).waitFor()
    await takePicture(page, 'phone-new-name-and-day')
    // Loads the help page by its address, without the screens that normally lead to it.
    await page.goto(helpPage)
    await help.waitFor()
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('the commissioner removes teams and a manager, and invites another manager', async () => {
    const own = leagueRunBy(FOUNDER)
    // Takes the first two teams that aren't the founder's. The filter would let a team without a
    // manager through as well, so the league needs two managed ones at the front.
    const [leaving, staying] = own.teams.filter(({ ownerUserId }) => ownerUserId !== FOUNDER.userId)
    assert.ok(leaving && staying)
    const { complaints, open, page, profile } = await openHub('tablet', FOUNDER, own)
    await open('Manage League', button(page, 'League Info'))

    await open('Teams', button(page, '12 teams'))
    // Makes room for a "Team 12", so that the removal below covers both a managed team and an
    // added one.
    await button(page, '12 teams').click()
    await save(page)
    await open('Remove Teams', page.getByRole('checkbox', { name: leaving.name }))
    await tick(page, leaving.name)
    await tick(page, 'Team 12')
    await button(page, 'Remove teams button').click()
    // The press is handed over as a running promise, so the wait for the message starts while it
    // is still under way.
    await showsToast(page, 'Teams removed', button(page, 'Remove').click())
    await goBack(page)

    const rowOf = ({ name }: LeagueTeam) => new RegExp(name)
    await open('Managers & Co-Managers', button(page, rowOf(staying)))
    // A count doesn't wait, so it means something only after the row of the other team has
    // appeared.
    assert.equal(await button(page, rowOf(leaving)).count(), 0)
    const remove = button(page, 'Remove Manager button')
    await open(rowOf(staying), remove)
    await remove.click()
    await showsToast(page, 'Team manager removed', button(dialog(page), 'Submit').click())
    await open('Invite Manager button', field(page, 'Email Address'))
    await field(page, 'Email Address').fill(TRADER.email)
    await showsToast(page, 'Invitation sent', button(page, 'Send invite button').click())
    await takePicture(page, 'tablet-team-without-manager')
    await goBack(page)
    await goBack(page)

    await button(page, 'Close').click()
    // Twelve teams less the two removed leave ten. One manager went with a team and another was
    // removed from his, which leaves two.
    await hub(page).getByText('2 of 10 teams are filled').waitFor()
    await takePicture(page, 'tablet-fewer-teams')
    await page.goto(`${league().origin}/league-site/mail`)
    await page.getByRole('link', { name: `take over ${staying.name}` }).waitFor()
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  /** A full league that drafts outside the app. */
  const createOfflineLeague = ({ userId }: Person, name: string) => {
    const { leagues } = league()
    // Four places for the four people listed below. The creator has one already and is skipped in
    // the loop, so three join and the league is full. The creator must therefore be one of the
    // four.
    const own = leagues.createLeague({ maxTeams: 4, name, userId })
    const act = { leagueId: own.id, userId }
    leagues.editSettings({ ...act, edits: new Map([['draftType', 'offline']]) })
    for (const friend of [FOUNDER, MAIN_USER, NEWCOMER, TRADER]) {
      if (friend.userId === userId) continue
      leagues.joinLeague({ ...act, password: own.password ?? '', userId: friend.userId })
    }
    return own
  }

  test('on the way from home to the draft’s settings, "back" never skips a screen', async () => {
    const own = createOfflineLeague(TRADER, 'Garden Table')
    const user = { ...ROBIN, email: TRADER.email }
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone', HOME, user)
    await button(page, 'No, thanks').click()
    await leagueCards(page).filter({ hasText: own.name }).waitFor()
    const code = '**/ScreenOfRoute-*.js'
    // From here on, requests for the code of screens are held until answer is called, so the press
    // below comes while the next screen can't be drawn yet.
    const answer = await holdRequests(page, code)
    // Home reads the code of the other screens ahead, once it has started.
    await Promise.all([page.waitForRequest(code), page.reload()])
    const settings = button(page, 'Draft Settings').first()
    await settings.click()
    // On the way to the settings, the address first changes to the league. Going back at that
    // moment has to lead home, not further.
    await page.waitForURL('**/league?leagueId=*')
    await page.goBack()
    await page.waitForURL('**/home')

    answer()
    // With the code released, the same button leads all the way to the settings. One step back
    // must then show the league's tools, the screen in between, and not home.
    await goOnBy(settings)
    await arrives(button(page, 'Offline'))
    await page.goBack()
    await arrives(button(page, 'League Info'))
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('after a draft outside the app, the commissioner enters the teams on the website', async () => {
    const { leagues } = league()
    const own = createOfflineLeague(NEWCOMER, 'Kitchen Table')
    const { complaints, open, page, profile } = await openHub('phone', NEWCOMER, own)
    await open('Manage League', button(page, 'League Info'))
    await tab(page, 'Draft').click()
    await open('Draft Settings', button(page, 'Offline'))
    await open('About Draft', button(page, 'Enter Teams'))

    await goOnBy(button(page, 'Enter Teams'))
    const website = await framedPage(page)
    // Needed twice, because the reload below asks for the sign-in again.
    const signIn = async () => {
      await website.getByLabel('Your email').fill(NEWCOMER.email)
      await website.getByLabel('Your password').fill(ROBIN.password)
      await website.getByRole('button', { name: 'Sign in' }).click()
    }
    await signIn()
    const [star] = league().season.players
    const first = website.getByLabel('Player 1', { exact: true }).first()
    // No player has this name. It still counts as an entry and is kept, and is refused only when
    // the season is to start.
    await first.fill('Nobody')
    // Runs inside the frame, so only the website reloads and the app around it stays. Nothing has
    // been saved by button yet, and the typed name must still be there.
    await first.evaluate(() => location.reload())
    await signIn()
    await website.getByText('1 of 15 players').waitFor()
    assert.equal(await first.inputValue(), 'Nobody')
    // Without a connection, saving has to show a message instead of seeming to work.
    await profile.setOffline(true)
    await website.getByRole('button', { name: 'Save for later' }).click()
    await website.getByText('We can’t reach QOR Razedod.').waitFor()
    await profile.setOffline(false)
    const start = website.getByRole('button', { name: 'Start the season' })
    await start.click()
    await website.getByText('we don’t know a player called “Nobody”').waitFor()
    await takePicture(page, 'phone-offline-draft')
    await first.fill(`${star?.firstName} ${star?.lastName}`)
    // Only one name is typed, so the website has to fill the other 14 places of that team and all
    // places of the other three.
    await website.getByLabel('Fill free spots').check()
    await start.click()
    await website.getByText('All teams have their players.').waitFor()
    // The name went into the first field of the first team, so that team must own the player from
    // the league's first week on.
    assert.equal(leagues.ownerOf(own.id, star?.id ?? '', own.calendar.startWeek), own.teams[0]?.id)

    await page.goto(league().origin)
    const card = leagueCards(page).filter({ hasText: own.name })
    // The button sits beside the card and not in it, hence the step up to the parent.
    await card.locator('..').getByRole('button', { name: 'Matchup' }).waitFor()
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('other members can read a league’s rules but not change them', async () => {
    // Needs a league that the trader belongs to but doesn't run.
    const own = league().leagues.all.find(({ name }) => name === 'The Ballot Box')
    assert.ok(own)
    const { complaints, open, page, profile } = await openHub('phone', TRADER, own)
    assert.equal(await button(page, 'Manage League').count(), 0)
    await open('League Rules', page.getByText('Roster Positions'))
    await page.getByText('League Votes').waitFor()
    assert.equal(await button(page, 'Save').count(), 0)

    // Goes straight to the address of a settings screen, past the missing button, so the screen
    // itself has to refuse.
    await page.goto(`${league().origin}/commissioner-tools/commissioner-tools-league-info`)
    const refusal = 'Only the commissioner can change league settings.'
    await page.getByRole('alert').filter({ hasText: refusal }).waitFor()
    assert.equal(await field(page, 'League name').count(), 0)
    await isAccessible(page)
    await takePicture(page, 'phone-only-the-commissioner')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  // The last test, since the league is gone after it.
  test('a league can be deleted before its draft', async () => {
    const own = leagueRunBy(FOUNDER)
    const { complaints, open, page, profile } = await openHub('phone', FOUNDER, own)
    await open('Manage League', button(page, 'League Info'))
    await open('League Info', button(page, 'Delete League'))
    await button(page, 'Delete League').click()
    await button(dialog(page), 'Delete').click()
    await page.waitForURL(({ pathname }) => pathname === '/home')
    // The list at home may show the league a moment longer, so the count is repeated until it is
    // zero.
    await becomes(page, () => leagueCards(page).filter({ hasText: own.name }).count(), 0)
    assert.ok(!league().leagues.all.includes(own))
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})

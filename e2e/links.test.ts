/*
 * Opens the app by address and checks the screen on which it ends. `linksOf` builds a table of
 * links and their targets from a league and team of the main user; `before` fills it once, and
 * three tests go through it: signed in, with the back and home buttons, and signed out. The other
 * tests take single addresses, such as those of foreign sites, unknown leagues or leagues that
 * fail to load. `arrivesAt` compares decoded addresses, so the targets are written as plain text.
 */
import assert from 'node:assert/strict'
import { before, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { MAIN_USER } from '../server/leagues/owners'
import { newProfile, openApp, takePicture } from './support/browser'
import { framedPage } from './support/framedPage'
import { fillSignIn, leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { letPass } from './support/waits'

interface Link {
  readonly link: string
  /** The address of the screen that the link opens, with its parameters. */
  readonly target: string
  /**
   * Tells the signed-out test whether it has to fill in the sign-in form before the target can
   * appear.
   */
  readonly needsAccount?: boolean
}

/**
 * Pairs each link with the address that must follow from it. Parts of a link can be missing from
 * its target: the week 4 of the two matchup links, for example, appears in neither target.
 */
const linksOf = (origin: string, leagueId: string, teamId: string): Link[] => {
  const news = `${origin}/league-site/news`
  const league = `/leagues/${leagueId}`
  const team = `${league}/teams/${teamId}`
  /** The addresses of a league's screens name the league. */
  const own = `leagueId=${leagueId}`
  const open = [
    ['/x/griffon?adb_validation_sessionid=abc', '/home?griffonSessionId=abc'],
    [`/web?url=${news}&title=News`, `/home/web-view?URI=${news}&TITLE=News`],
    ['/watch?deeplinkSelectedStream=live', '/watch/?deeplinkSelectedStream=live'],
    ['/registration/privateleaguecreate', '/create-league/'],
    ['/registration/privateleaguejoin', '/join-league/'],
  ]
  // These screens need an account. A signed-out user gets to the target only after signing in.
  const guarded = [
    [`${league}/trade`, `/trade/?${own}`],
    [`${league}/trades/9`, `/team/trades?${own}`],
    [`${league}/trades`, `/trade-machine?${own}`],
    ['/velora/lineup', '/velora-dashboard/?tab=lineup'],
    [`${league}/messages/m5`, `/feed/feed-discussion?messageId=m5&${own}`],
    [league, `/league?${own}`],
    [`${team}/roster`, `/team?${own}`],
    [`${team}/matchup?week=4`, `/game-center?${own}`],
    [`${team}/matchuprecap?week=4`, `/game-center/matchup-recap?teamId="${teamId}"&${own}`],
    [`${team}/optimize-lineup`, `/optimize-lineup?week=7&${own}`],
    ['/draftcenter/mockdrafts', '/mock-draft/'],
    [`${team}/waivers`, `/team/waivers?initialTabIndex=1&${own}`],
    // An invitation takes a member of the league to their team.
    [
      `/registration/privateleaguejoincreateteam?leagueId=${leagueId}&leaguePassword=abc`,
      `/team?${own}`,
    ],
    [`/league/${leagueId}/settings`, `/league/league-rules?${own}`],
    [`/league/${leagueId}/discussions`, `/feed?${own}`],
  ]
  // The empty defaults are there for the type `string[][]`, which doesn't promise two entries in a
  // row. The pairs above all have both.
  const rows = (links: string[][], needsAccount: boolean) =>
    links.map(([link = '', target = '']) => ({ link, target, needsAccount }))
  return [...rows(open, false), ...rows(guarded, true)]
}

/** The address without the changing `request` parameter. */
const addressOf = ({ pathname, search }: URL) =>
  decodeURIComponent(pathname + search).replace(/request="\d+"&/, '')

/** Waits until the app stays at this address, and doesn't only pass it on the way. */
const arrivesAt = async (page: Page, target: string) => {
  // `addressOf` drops `request` only if another parameter follows it:
  // `/team?request="12"&leagueId=5` is compared as `/team?leagueId=5`.
  await page.waitForURL((url) => addressOf(url) === target)
  await letPass(page, 500)
  // The address is read a second time after the pause, so a redirect that leaves the target in the
  // meantime fails here.
  assert.equal(addressOf(new URL(page.url())), target)
}

describe('links into the app', () => {
  const league = useLeague()
  // Both variables are still unset while `describe` collects the tests. That is why the tests loop
  // over `links` in their bodies, and there isn't one test for each link.
  let links: Link[]
  let teamName: string
  before(async () => {
    // Takes the second league, so that an app that simply opens the user's first league misses the
    // targets.
    const [, second] = league().leagues.leaguesOf(MAIN_USER.userId)
    const own = second?.teams.find(({ ownerUserId }) => ownerUserId === MAIN_USER.userId)
    assert.ok(second && own)
    links = linksOf(league().origin, second.id, own.id)
    teamName = own.name
  })

  test('each link opens its screen for a signed-in user', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    for (const { link, target } of links) {
      await page.goto(league().origin + link)
      await arrivesAt(page, target)
    }
    // The last link of the table leads to `/feed`, so this button and the picture belong to that
    // screen. Another link at the end of the table would change both.
    await page.getByRole('button', { name: teamName }).waitFor()
    await takePicture(page, 'phone-link-feed')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('the back button leads to the tab’s first screen, and the home button home', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // Keeps the targets with a path below one of these four tabs, such as `/team/waivers`, and
    // leaves out the tabs' first screens, such as `/team?leagueId=5`.
    const withinTabs = links.filter(({ target }) =>
      /^\/(feed|game-center|league|team)\//.test(target),
    )
    // Two targets are below `/team/` and one is below each of the other three. The exact number
    // keeps the loop from passing with too few links, and it has to change with the table.
    assert.equal(withinTabs.length, 5)
    for (const { link, target } of withinTabs) {
      await page.goto(league().origin + link)
      await arrivesAt(page, target)
      // From `/team/waivers?initialTabIndex=1&leagueId=5` come the tab `team` and the league `5`,
      // so the back button must lead to `/team?leagueId=5`. This works because `leagueId` is the
      // last parameter of these targets.
      const [, tab] = target.split('/')
      const [, leagueId] = target.split('leagueId=')
      // Playwright refuses to click when several elements match, so hidden buttons are left out
      // and the last visible one is pressed.
      await page.getByRole('button', { name: 'Go back' }).filter({ visible: true }).last().click()
      await arrivesAt(page, `/${tab}?leagueId=${leagueId}`)
      await page.getByRole('button', { name: 'Home' }).filter({ visible: true }).last().click()
      await arrivesAt(page, '/home')
    }
    await profile.close()
  })

  test('each link opens its screen for a signed-out user, if necessary after a sign-in', async () => {
    // Each link has a profile of its own, so that the sign-in for one link can't open the next
    // one.
    const open = async ({ link, target, needsAccount }: Link) => {
      const profile = await newProfile('phone')
      const { page } = await openApp(profile, league().origin, link)
      if (needsAccount) await fillSignIn(page)
      await arrivesAt(page, target)
      await profile.close()
    }
    // At most four browser profiles are open at once.
    for (let first = 0; first < links.length; first += 4) {
      // The 20 links of the table make five groups. A group starts when all four links before it
      // have arrived and closed their profiles.
      await Promise.all(links.slice(first, first + 4).map(open))
    }
  })

  test('links don’t open pages of unknown sites inside the app', async () => {
    const profile = await newProfile('phone')
    const foreign = encodeURIComponent('https://sign-in.test/')
    for (const [link, place] of [
      [`/home/web-view?TITLE=Sign%20in&URI=${foreign}`, '/home'],
      [`/home/article?title=Sign%20in&url=${foreign}`, '/home'],
      [`/settings/web-view?TITLE=Sign%20in&URI=${foreign}`, '/settings/'],
    ] as const) {
      const { page } = await openApp(profile, league().origin, link)
      await arrivesAt(page, place)
    }
    await profile.close()
  })

  test('a copied address opens its own league, but only for its members', async () => {
    const { all, leaguesOf } = league().leagues
    const own = leaguesOf(MAIN_USER.userId)
    const [first, second] = own
    // `includes` compares by identity, so this finds a foreign league only as long as `all` and
    // `leaguesOf` hand out the same objects.
    const foreign = all.find((one) => !own.includes(one))
    assert.ok(first && second && foreign)
    const nameIn = (id: string) => league().leagues.teamOf(id, MAIN_USER.userId)?.name ?? ''
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // The order counts: the second league is opened last, so the address without a league must
    // lead to it at the end. The visit to the foreign league in between must not change that.
    for (const { id } of [first, second]) {
      await page.goto(`${league().origin}/game-center?leagueId=${id}`)
      await page.getByRole('button', { exact: true, name: nameIn(id) }).waitFor()
    }
    await page.goto(`${league().origin}/game-center?leagueId=${foreign.id}`)
    await page.getByText('You don’t have a team in this league.').waitFor()
    await arrivesAt(page, '/home')
    // An old address, without a league, still opens the one that was selected before.
    await page.goto(`${league().origin}/game-center`)
    await arrivesAt(page, `/game-center?leagueId=${second.id}`)
    await profile.close()
  })

  test('guests who open an address are there after signing in', async () => {
    const [first, second] = league().leagues.leaguesOf(MAIN_USER.userId)
    assert.ok(first && second)
    // The first address names no league and gets the user's first one. The second must keep the
    // league that it names, although it isn't the first.
    const rows = [
      ['/commissioner-tools', `/commissioner-tools/?leagueId=${first.id}`],
      [`/team/trades?leagueId=${second.id}`, `/team/trades?leagueId=${second.id}`],
      ['/settings/push-notifications', '/settings/push-notifications'],
      ['/home/edit-league-order', '/home/edit-league-order'],
    ]
    for (const [address, target = ''] of rows) {
      const profile = await newProfile('phone')
      const { page } = await openApp(profile, league().origin, address)
      await framedPage(page)
      // The address keeps its league until the user has signed in.
      await page.reload()
      await framedPage(page)
      // The leagues load again by themselves.
      await league().fault('/v2/user/leagues', 'refused', { times: 1 })
      // The fault has to be set before the sign-in. With `times: 1` only one request is refused,
      // so the target can still be reached by a second one.
      await fillSignIn(page)
      await arrivesAt(page, target)
      await profile.close()
    }
  })

  test('the premium tools have advice for guests who sign in there, even if their leagues load late', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin, '/velora-dashboard')
    await framedPage(page)
    await league().fault('/v2/user/leagues', 'refused', { times: 1 })
    await fillSignIn(page)
    await page.getByText('Review waiver recommendations').waitFor()
    await profile.close()
  })

  test('a link to an unknown league leads home, with or without a sign-in', async () => {
    const profile = await newProfile('phone')
    const openLink = () => openApp(profile, league().origin, '/leagues/no-such-league')
    const { page: left } = await openLink()
    // The guest closes the sign-in and stays without an account. The same profile then opens the
    // link again, this time to sign in.
    await (await framedPage(left)).getByRole('button', { name: 'Close' }).click()
    await left.getByText('Join a League').waitFor()

    const { page } = await openLink()
    await fillSignIn(page)
    await leagueCards(page).first().waitFor()
    // Only the path is compared, so parameters left in the address don't matter here, unlike in
    // `arrivesAt`.
    assert.equal(new URL(page.url()).pathname, '/home')
    await profile.close()
  })

  test('a link says if its league can’t open because the user’s leagues can’t load', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // Without `times`, the fault isn't limited to one request as in the tests above, so loading
    // again can't replace the message before it is seen.
    await league().fault('/v2/user/leagues', 'refused')
    await page.goto(
      `${league().origin}/leagues/${league().leagues.leaguesOf(MAIN_USER.userId)[0]?.id}`,
    )
    await page.getByText('Couldn’t Open the League').waitFor()
    await league().mend()
    await profile.close()
  })

  test('the address of a trade proposal leads home if it names no team', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await page.goto(`${league().origin}/propose-trade`)
    // The pattern has to match the whole address, so `/home` with parameters wouldn't end the
    // wait.
    await page.waitForURL('**/home')
    await leagueCards(page).first().waitFor()
    await profile.close()
  })
})

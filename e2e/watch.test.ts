/*
 * Compares what the app shows during live games with what the league's server knows. Expected
 * streams, points and lineups are worked out from the season, the schedule and the rosters, so no
 * scores or game names are written down here. Tests move the league's clock to make points fall or
 * games end, and one also moves the page's clock to bring on the next poll. Where a test follows
 * the streams, it starts doing so before it opens the player. The first suite starts while games
 * are live, the second before the lineup is locked.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import { isDeepStrictEqual } from 'node:util'
import type { ElementHandle, FrameLocator, Locator, Page } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { BENCH, isStarterSlot } from '../server/leagues/rosters/slots'
import { shareLeft } from '../server/season/games'
import { nameOf } from '../server/season/people'
import type { Game } from '../server/season/types'
import { airingsOfGame, gameStreamId, isForEverybody } from '../server/videos/schedule/games'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { framedPage } from './support/framedPage'
import { shortNameOf } from './support/names'
import { ownTeam } from './support/ownTeam'
import { leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy, loseAnswer, repeatUntil } from './support/waits'
import {
  allowLocation,
  behaveLikeSafari,
  followStreams,
  untilPlayerIsRead,
  untilPlaying,
} from './support/watching'

/** The late games are live, and the night game hasn't started. */
const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const

/**
 * Playwright ignores exact for a regular expression, which may match anywhere in the name.
 * Patterns here therefore bring their own anchors or a space after a name, while plain strings
 * must match the whole name.
 */
const button = (within: FrameLocator | Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { exact: true, name })
const openTab = (page: Page, name: string) => goOnBy(page.getByTestId(`${name}_TAB`))

/** The button of a game's channel, with any score. */
const channel = (page: Page, { awayAbbreviation, homeAbbreviation }: Game) =>
  button(page, new RegExp(`^${awayAbbreviation} \\d+ at ${homeAbbreviation} \\d+, `))

describe('live games', () => {
  const league = useLeague({ seasonStart: SUNDAY })
  afterEach(() => league().mend())

  /** The live games, in the order of the channels. */
  const gamesOnAir = () => {
    const { season } = league()
    // Worked out anew on each call, so the list changes when the clock is put forward. A game at
    // halftime still counts as live.
    return season
      .gamesOfWeek(SUNDAY.week)
      .filter((game) => ['INGAME', 'HALFTIME'].includes(season.gameState(game).phase))
  }

  // Location is allowed before any player is opened, so tests that start here don't meet the
  // screen that asks for it. The offer is declined first because the tests go on to the tabs
  // behind it.
  const openLeague = async (size: SizeName) => {
    const { complaints, page, profile } = await openSignedIn(league().origin, size, '/team')
    await allowLocation(profile)
    await button(page, 'No, thanks').click()
    return { complaints, page, profile }
  }

  /** Robin's matchup in the first league, from the server's data. */
  const ownMatchup = () => {
    // Gives both sides in the order away, home, whichever of them is Robin's. The names and
    // players are fixed at the time of the call.
    const { leagues, season } = league()
    const own = ownTeam(league(), ROBIN.email, 'Sunday Couch Coaches')
    const week = season.currentWeek()
    const { awayTeamId, homeTeamId } =
      leagues
        .matchups(own.league.id, week)
        .find(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId].includes(own.team.id)) ??
      assert.fail()
    return [awayTeamId, homeTeamId].map((teamId) => ({
      name: leagues.team(own.league.id, teamId).name,
      players: leagues
        .roster(own.league.id, teamId, week)
        .flatMap(({ playerId }) => season.player(playerId) ?? []),
      // A function, so that each reading takes the points of that moment. Two decimals make it a
      // text that can be compared with the label on the page: 84.5 becomes 84.50.
      points: () => leagues.points(own.league.id, teamId, week).toFixed(2),
    }))
  }
  const counted = () => ownMatchup().map(({ points }) => points())
  const shown = (page: Page) =>
    Promise.all(
      ownMatchup().map(async ({ name }) => {
        const side = button(page, new RegExp(`projected points ${name} `)).last()
        const label = await side.getByLabel(/ Points$/).getAttribute('aria-label')
        // The number is the word before the last: a label that ends in "84.50 Points" gives 84.50.
        // A missing label gives undefined, which equals no score, so the page counts as not up to
        // date.
        return label?.split(' ').at(-2)
      }),
    )
  // Returns a function because the waiting helpers ask again and again. Both the page and the
  // server are read each time, so points that change during the wait don't leave an old
  // expectation behind.
  const isUpToDate = (page: Page) => async () => isDeepStrictEqual(await shown(page), counted())

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, a game plays beside the user’s matchup with live points`, async () => {
      const { clock, season } = league()
      const { complaints, page, profile } = await openLeague(size)
      const stream = followStreams(page)
      // Must come before fastForward is used, and before the screens are opened whose timers it
      // should move. This clock belongs to the page; the one taken from the league decides how far
      // the games are.
      await page.clock.install()
      await openTab(page, 'MATCHUP')
      await goOnBy(page.getByTestId('NAVIGATOR_WATCH_BUTTON').last())
      const [first, ...others] = gamesOnAir().filter((game) => isForEverybody(season, game))
      const other = others.find((game) => airingsOfGame(season, game).length > 1)
      // The second airing belongs to the second radio button below. The game must have more than
      // one, or there would be no choice of streams to test.
      const [, view] = other ? airingsOfGame(season, other) : []
      assert.ok(first && other && view)
      await becomes(page, stream, gameStreamId(first))
      await untilPlaying(page)
      await takePicture(page, `${size}-watch`)
      await isAccessible(page)

      await goOnBy(channel(page, other))
      await page.getByRole('radio').nth(1).waitFor()
      await takePicture(page, `${size}-watch-streams`)
      await page.getByRole('radio').nth(1).click()
      await becomes(page, stream, view.streamId)
      await untilPlaying(page)
      // The page must agree with the server before the points change. Otherwise a late first load
      // could be taken for a live update.
      await becomes(page, isUpToDate(page), true)
      const before = counted()
      // Puts the league forward a minute at a time and stops at the first change on either side.
      // Only the server's data is asked here, so the page still shows the old points when the loop
      // ends.
      while (isDeepStrictEqual(counted(), before)) clock.putForward(MINUTE)
      // Moves the app's clock forward instead of waiting for its next poll.
      await repeatUntil(page, isUpToDate(page), () => page.clock.fastForward(30_000))
      await takePicture(page, `${size}-watch-points`)
      await goOnBy(button(page, 'Go back'))
      // The matchup behind the player must catch up too, not just the points beside the video.
      await repeatUntil(page, isUpToDate(page), () => page.clock.fastForward(30_000))
      await takePicture(page, `${size}-watch-matchup`)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('the matchup keeps its scroll position while a phone shows the game in full screen', async () => {
    const { complaints, page, profile } = await openLeague('phone')
    await openTab(page, 'MATCHUP')
    await goOnBy(page.getByTestId('NAVIGATOR_WATCH_BUTTON').last())
    await untilPlaying(page)
    // The fifth player of the away team. The space after the name ends it, so a longer name with
    // the same beginning doesn't match.
    const starter = button(
      page,
      new RegExp(`${nameOf(ownMatchup()[0]?.players[4] ?? assert.fail())} `),
    )
    await starter.last().scrollIntoViewIfNeeded()
    // The distance from the top of the window changes with scrolling, so the same value later
    // means the same scroll position. Rounding evens out fractions of a pixel.
    const place = async () => Math.round((await starter.last().boundingBox())?.y ?? 0)
    const before = await place()
    const upright = page.viewportSize() ?? assert.fail()
    await page.setViewportSize({ height: upright.width, width: upright.height })
    await page.getByTestId('touch-panel').tap()
    await button(page, 'Fullscreen').click()
    await page.waitForFunction(() => document.fullscreenElement)
    // The matchup leaves the page in full screen, so its scroll position has to be restored when
    // it comes back; it can't simply stay.
    await becomes(page, () => starter.count(), 0)
    await takePicture(page, 'phone-watch-whole-screen')
    await page.evaluate(() => document.exitFullscreen())
    await starter.last().waitFor()
    // The place was measured upright, so the phone must be turned back before the two can be
    // compared.
    await page.setViewportSize(upright)
    await becomes(page, place, before)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('during games, the screen opens with the player, not with advice for other days', async () => {
    const { page, profile } = await openLeague('phone')
    await openTab(page, 'MATCHUP')
    // Looks at the page in every animation frame, since advice that flashes up briefly could slip
    // between two checks from outside. It must be running before the player is opened. The handle
    // keeps the counter in the page, where it goes on counting until it is read at the end.
    const frames = await page.evaluateHandle(() => {
      const seen = {
        withAdvice: 0,
        look() {
          if (document.body.textContent.includes('Check back on game day')) seen.withAdvice += 1
          requestAnimationFrame(seen.look)
        },
      }
      seen.look()
      return seen
    })
    await goOnBy(page.getByTestId('NAVIGATOR_WATCH_BUTTON').last())
    await untilPlaying(page)
    assert.equal(await frames.evaluate(({ withAdvice }) => withAdvice), 0)
    await profile.close()
  })

  test('a player’s game can be watched from their profile after signing in with a TV provider', async () => {
    const { season } = league()
    const { complaints, page, profile } = await openLeague('phone')
    const stream = followStreams(page)
    // The opposite choice to the other tests: a game that isn't for everybody leads to the
    // provider's sign-in.
    const game = gamesOnAir().find((one) => !isForEverybody(season, one))
    assert.ok(game)
    const player = ownMatchup()
      .flatMap(({ players }) => players)
      .find(({ clubAbbreviation }) =>
        [game.awayAbbreviation, game.homeAbbreviation].includes(clubAbbreviation),
      )
    assert.ok(player)
    await openTab(page, 'MATCHUP')
    await goOnBy(button(page, new RegExp(`${nameOf(player)} `)))
    await goOnBy(button(page, 'Watch live game'))
    await page.getByText('Sign in with your TV provider to watch this.').waitFor()
    // The right stream is already chosen while the sign-in is asked for. The same check after
    // signing in shows that the detour didn't switch games.
    assert.equal(await stream(), gameStreamId(game))
    await takePicture(page, 'phone-watch-customers')
    await isAccessible(page)
    await goOnBy(button(page, 'Sign in with provider'))

    // The frame is looked up on each call, as this runs once for each of the two providers.
    const signIn = async () => {
      const pages = await framedPage(page)
      await pages.getByLabel('Customer name').fill('Robin')
      await pages.getByLabel('Password').fill(ROBIN.password)
      await button(pages, 'Sign in').click()
    }
    await goOnBy(button(page, 'Pennybrook Basic'))
    await signIn()
    await (await framedPage(page)).getByRole('link', { name: 'Back to the app' }).click()
    await page
      .getByText('Your TV package doesn’t include football. Contact your provider to add it.')
      .waitFor()
    await takePicture(page, 'phone-provider-refusal')
    await button(page, 'OK').click()
    await goOnBy(button(page, 'Go back'))
    await goOnBy(button(page, 'Ostrel Cable'))
    // Set up before the second sign-in so that it covers the requests which that sets off. The
    // game must play all the same.
    await loseAnswer(page, '**/api/v1/authenticate*')
    await signIn()
    await untilPlaying(page)
    assert.equal(await stream(), gameStreamId(game))
    await page.getByTestId('touch-panel').tap()
    await button(page, 'TV Provider').waitFor()
    await takePicture(page, 'phone-watch-signed-in')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('without a location or a connection, the screen says what to do', async () => {
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    await goOnBy(button(page, 'Watch live'))
    await page.getByText(/^Your location permissions are currently off/).waitFor()
    await takePicture(page, 'phone-watch-no-location')
    await button(page, 'Cancel').click()
    await allowLocation(profile)
    await untilPlayerIsRead(page)
    // Loads that fail would be reported in place of the stream.
    await page.waitForLoadState('networkidle')
    await profile.setOffline(true)
    await goOnBy(button(page, 'Watch live'))
    await page.getByText('Please check your connection and try again.').waitFor()
    await takePicture(page, 'phone-watch-offline')
    await profile.setOffline(false)
    // Nothing is pressed after the connection returns, so the player has to start by itself.
    await untilPlaying(page)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('in Safari, which asks for the location on each visit, a game plays every time', async () => {
    const profile = await newProfile('phone')
    await behaveLikeSafari(profile)
    const { complaints, page } = await openApp(profile, league().origin)
    await goOnBy(button(page, 'Watch live'))
    await untilPlaying(page)
    // Loads the app afresh, so nothing that the first visit kept in the page's memory can help the
    // second one.
    await page.goto(league().origin)
    await goOnBy(button(page, 'Watch live'))
    await untilPlaying(page)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a page without https, the screen says why it can’t know the location', async () => {
    const profile = await newProfile('phone')
    // The league's own address counts as secure, since it is on this machine.
    const address = 'http://league.test'
    await profile.route(`${address}/**`, (route) =>
      route.continue({ url: route.request().url().replace(address, league().origin) }),
    )
    const { complaints, page } = await openApp(profile, address)
    await goOnBy(button(page, 'Watch live'))
    await page.getByText(/^Live video needs your location, but your browser only shares/).waitFor()
    await takePicture(page, 'phone-watch-no-https')
    await button(page, 'OK').click()
    await button(page, 'Watch live').waitFor()
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('when a game ends, another live game of its network plays', async () => {
    const { clock, season } = league()
    const profile = await newProfile('phone')
    await allowLocation(profile)
    const { complaints, page } = await openApp(profile, league().origin)
    const stream = followStreams(page)
    await goOnBy(button(page, 'Watch live'))
    const [first, ...others] = gamesOnAir().filter((game) => isForEverybody(season, game))
    assert.ok(first)
    await becomes(page, stream, gameStreamId(first))
    await untilPlaying(page)
    await takePicture(page, 'phone-watch-signed-out')

    const timeLeft = (game: Game) => shareLeft(season.gameState(game))
    // The game with the smallest share left ends first, so the clock needs the shortest way and
    // other games are still live afterwards. The first game is left out because it is already
    // playing, and choosing another tests the switch as well.
    const [ending] = others.toSorted((one, next) => timeLeft(one) - timeLeft(next))
    assert.ok(ending)
    await goOnBy(channel(page, ending))
    await becomes(page, stream, gameStreamId(ending))
    await untilPlaying(page)
    while (season.gameState(ending).phase !== 'FINAL') clock.putForward(MINUTE)
    // Looked up only after the loop, when the ended game is no longer on air. It is the first live
    // game of the network in channel order, and the player must change to it without a click.
    const next = gamesOnAir().find(({ network }) => network === ending.network)
    assert.ok(next)
    await becomes(page, stream, gameStreamId(next))
    await untilPlaying(page)
    await takePicture(page, 'phone-watch-next')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})

/** No player of Sunday's games is locked. */
const SUNDAY_NOON = { ...SUNDAY, time: '12:00' } as const

// Follows one video element from the film's screen into the dock, through a change of the lineup,
// back to full width and into the dock again until it is closed. The league starts at noon because
// a starter must still be movable to the bench.
describe('a film in the corner', () => {
  const league = useLeague({ seasonStart: SUNDAY_NOON })

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, it keeps playing while the user sets the lineup`, async () => {
      const { leagues, season } = league()
      const own = ownTeam(league(), ROBIN.email, 'Sunday Couch Coaches')
      const places = () => leagues.roster(own.league.id, own.team.id, SUNDAY_NOON.week)
      const { complaints, page, profile } = await openSignedIn(league().origin, size)
      await button(page, 'No, thanks').click()
      await leagueCards(page).first().click()
      await openTab(page, 'FEED')
      await goOnBy(page.getByRole('tab', { name: 'Razedod News' }))
      await goOnBy(
        page.getByTestId('VIDEO_CARD').filter({ hasText: 'Two minutes of kicks' }).last(),
      )
      await untilPlaying(page)
      // A handle to this very element, where a locator would look for a video again each time. If
      // a screen replaced the video with a new one, the later checks would notice.
      const picture = await page.locator('video').elementHandle()
      assert.ok(picture)
      const width = async () => (await picture.boundingBox())?.width ?? 0
      const wide = await width()
      await page.goBack()
      const dock = page.getByTestId('VIDEO_DOCK_SCREEN')
      await dock.waitFor()

      await openTab(page, 'TEAM_ROSTER')
      // Any starter that may still be moved will do. The choice is made from the server's roster,
      // and the card is then found by the short name.
      const starter = places().find(({ isEditable, slotId }) => isEditable && isStarterSlot(slotId))
      const player = season.player(starter?.playerId ?? '')
      assert.ok(player)
      const card = page.getByTestId('baseMyTeamPlayerCard').filter({ hasText: shortNameOf(player) })
      await goOnBy(button(card.last(), 'Slot'))
      const bench = button(page.getByTestId('keeperLeaguePostDraftPlayerCard').last(), 'Slot')
      await arrives(bench)
      await takePicture(page, `${size}-dock-lineup`)
      await bench.click()
      // Asks the server's roster, so the wait ends when the change has been saved there and not
      // merely shown on the page.
      const slot = async () => places().find(({ playerId }) => playerId === player.id)?.slotId
      await becomes(page, slot, BENCH)
      await takePicture(page, `${size}-dock`)
      await isAccessible(page)

      // Half of the width on the film's own screen is the limit: a film 400 pixels wide there must
      // be under 200 in the dock.
      assert.ok((await width()) < wide / 2)
      const time = await picture.evaluate((video: HTMLVideoElement) => video.currentTime)
      await goOnBy(button(dock, /^Open /))
      await becomes(page, width, wide)
      await takePicture(page, `${size}-undocked`)
      // The function takes a single argument, so the element and the time travel in one array. The
      // element must still be in the page, playing, and past the time read in the dock, which
      // rules out a restart from the beginning.
      await page.waitForFunction(
        ([video, before]) => video.isConnected && !video.paused && video.currentTime > before,
        [picture as ElementHandle<HTMLVideoElement>, time] as const,
      )
      // Going back docks the film a second time, and only now is it paused and closed. Closing
      // must take the video out of the page, not just hide it.
      await page.goBack()
      await button(dock, 'Pause').click()
      await button(dock, 'Play').waitFor()
      await goOnBy(button(dock, 'Close'))
      await page.locator('video').waitFor({ state: 'detached' })
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }
})

/*
 * Drives a browser through the matchup, scoreboard, roster and recap screens and compares the
 * points on them with those in the league server's own data. `matchupsOf` looks up the expected
 * teams, and `shows` waits until the screen agrees with them. Two tests also move the league's
 * clock, either to make points change or to reach a time when they stand still. The steps of a
 * test share one page and build on the screen, week and league that the previous step left open,
 * so their order matters.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import { isDeepStrictEqual } from 'node:util'
import type { Page } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { nameOf } from '../server/season/people'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import { leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, letPass, repeatUntil } from './support/waits'

/** The late games are live, and the night game hasn't started. */
const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const
const THIS_WEEK = SUNDAY.week
/**
 * Week 6, as SUNDAY lies in week 7. It has to be a week with a result, because the recap test
 * reads a winner and a loser from it.
 */
const LAST_WEEK = THIS_WEEK - 1

/** In ms. Taps within this time open only one screen. */
const TAP_WINDOW = 500

/**
 * With a string, the whole name has to match, including its case. Playwright ignores `exact` for a
 * regular expression, so a pattern has to bring its own anchors.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true })
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

/**
 * Waits before the tap, not after it: the step before may just have opened a screen, and a tap too
 * soon after that would do nothing.
 */
const openTab = async (page: Page, name: 'MATCHUP' | 'TEAM_ROSTER') => {
  await letPass(page, TAP_WINDOW)
  await page.getByTestId(`${name}_TAB`).click()
}

/**
 * The button carries the week that is selected now, so it is found by pattern. The same words can
 * also stand elsewhere on the page, so the last match is taken as the entry of the list.
 */
const chooseWeek = async (page: Page, week: number) => {
  await button(page, /^Week \d+/).click()
  await page.getByText(`Week ${week}`, { exact: true }).last().click()
}

/**
 * Works like `chooseWeek`: the name can appear on the page as well as in the opened list, and the
 * last match is clicked.
 */
const chooseTeam = async (page: Page, name: string) => {
  await page.getByTestId('leagueSwitcher').getByRole('button').click()
  await page.getByText(name, { exact: true }).last().click()
}

/** A team's half of a matchup card. */
const side = (page: Page, team: string) => button(page, new RegExp(`projected points ${team} `))

// The elements with a team's points.
const onCard = (page: Page, team: string) => side(page, team).getByLabel(/ Points$/)
/**
 * The roster has no card to search in, so the label itself must start with the team, as in "Vale
 * of Cheers 87.40 Points".
 */
const onRoster = (page: Page, team: string) =>
  page.getByLabel(new RegExp(`^${team} [\\d.]+ Points$`))

describe('the week’s matchups', () => {
  const league = useLeague({ seasonStart: SUNDAY })
  afterEach(() => league().mend())

  // Signs in directly on the matchup screen and answers the prompt that would otherwise stay in
  // the way. The caller has to close the returned profile.
  const openMatchups = async (size: SizeName) => {
    const { complaints, page, profile } = await openSignedIn(league().origin, size, '/game-center')
    await button(page, 'No, thanks').click()
    return { complaints, page, profile }
  }

  /** A week's matchups in one of Robin's leagues, Robin's own first, from the server's data. */
  const matchupsOf = (place: number, week: number) => {
    const { leagues, season } = league()
    const robin = leagues.people.find(({ email }) => email === ROBIN.email)
    // `place` counts from 0 in the order of the user's leagues. If there is no such league, `id`
    // is undefined and the assertion stops the test here, not later with an empty comparison.
    const { id } = leagues.leaguesOf(robin?.userId ?? '')[place] ?? {}
    assert.ok(robin && id)
    const ownId = leagues.teamOf(id, robin.userId)?.id ?? ''
    // The pairs keep the away team first. The sort compares 1 for a pair with the user's team and
    // 0 for another, so the user's pair moves to the front, and the rest stay in order because the
    // sort is stable.
    return leagues
      .matchups(id, week)
      .map(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId])
      .sort((one, next) => Number(next.includes(ownId)) - Number(one.includes(ownId)))
      .map((teamIds) =>
        teamIds.map((teamId) => {
          // One player is enough to recognize a team's card on the screen. The name is empty if
          // the roster is.
          const [first] = leagues.roster(id, teamId, week)
          const player = season.player(first?.playerId ?? '')
          return {
            name: leagues.team(id, teamId).name,
            player: player ? nameOf(player) : '',
            // A function, because live points change with the league's clock and have to be read
            // again at each comparison. Two decimals give the text on the screen: 101.5 becomes
            // "101.50".
            points: () => leagues.points(id, teamId, week).toFixed(2),
          }
        }),
      )
  }
  type Teams = ReturnType<typeof matchupsOf>[number]

  const counted = (teams: Teams) => teams.map(({ points }) => points())
  // Reads the points without waiting for them. A team that isn't on the screen gives undefined, so
  // the comparison fails and can be tried again, where a click or a wait would time out.
  const shown = async (page: Page, teams: Teams, pointsOf = onCard) => {
    const labels = teams.map(({ name }) =>
      pointsOf(page, name).evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel)),
    )
    // Takes the first label of a team and cuts the figure from its end: "Vale of Cheers 87.40
    // Points" gives "87.40".
    return (await Promise.all(labels)).map(([label]) => /[\d.]+(?= Points$)/.exec(label ?? '')?.[0])
  }
  // The expected points are counted once, when this is called. It therefore suits only moments
  // when they stand still; `follow` below counts them again at each attempt.
  const shows = (page: Page, teams: Teams, pointsOf = onCard) =>
    becomes(page, () => shown(page, teams, pointsOf), counted(teams))

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: live points are the same on the matchup, the scoreboard and the roster`, async () => {
      const { complaints, page, profile } = await openMatchups(size)
      const [own = []] = matchupsOf(0, THIS_WEEK)
      // Proves that a screen updates itself. It first brings the screen level with the server,
      // then makes the server's points change, and then waits for the screen to agree again.
      // Without the first step, the second agreement could come from the initial load.
      const follow = async (pointsOf = onCard) => {
        const isUpToDate = async () =>
          isDeepStrictEqual(await shown(page, own, pointsOf), counted(own))
        // Moves the app's clock forward instead of waiting for its next poll.
        const catchUp = () => repeatUntil(page, isUpToDate, () => page.clock.fastForward(30_000))
        await pointsOf(page, own[0]?.name ?? '')
          .first()
          .waitFor()
        await catchUp()
        const before = counted(own)
        // Goes on minute by minute until a team's points differ. It ends only if one of the two
        // teams still has a player who scores, which is why the season starts during live games.
        while (isDeepStrictEqual(counted(own), before)) league().clock.putForward(MINUTE)
        await catchUp()
      }

      // Replaces the page's timers, and has to come before `follow`, which fast-forwards them. The
      // league's clock is a separate one.
      await page.clock.install()
      await follow()
      await takePicture(page, `${size}-matchup`)
      await button(page, 'Scoreboard').click()
      await page.getByTestId('scoreboard').waitFor()
      await follow()
      await takePicture(page, `${size}-scoreboard`)
      await openTab(page, 'TEAM_ROSTER')
      await follow(onRoster)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: the user sees the other matchups, their teams and the week’s best players`, async () => {
      const { leagues, season } = league()
      const games = season.gamesOfWeek(THIS_WEEK)
      // Between the late games and the night game, no points change.
      const nightGame = games.find(({ kickoff }) => kickoff > season.now())
      // Half an hour before the next kickoff. As no points change now, `shows` can compare with
      // figures that it counted once.
      league().clock.putForwardTo((nightGame?.kickoff ?? 0) - 30 * MINUTE)
      const { complaints, page, profile } = await openMatchups(size)
      const [own = [], others = []] = matchupsOf(0, THIS_WEEK)
      const [other] = others
      assert.ok(other)
      await shows(page, own)
      await isAccessible(page)

      // This player belongs to the other matchup, so the button tells whether that matchup's card
      // is there.
      const othersPlayer = button(page, new RegExp(`${other.player} `))
      const cards = page.getByLabel('Matchups', { exact: true })
      // The wheel acts on what lies under the mouse, so the mouse has to be over the cards first.
      // Scrolling by their full width moves on by one matchup.
      await cards.hover()
      await page.mouse.wheel((await cards.boundingBox())?.width ?? 0, 0)
      await othersPlayer.waitFor()
      // While the cards move, a tap only stops them.
      await repeatUntil(
        page,
        () => heading(page, other.name).first().isVisible(),
        async () => {
          // A tap that fails is no failure of the test. Its error is dropped, and the heading of
          // the opened team decides whether to tap again.
          const tap = side(page, other.name).click({ timeout: 5000 })
          await tap.catch(() => undefined)
          await letPass(page, 1000)
        },
      )
      await shows(page, [other], onRoster)
      await takePicture(page, `${size}-opponent`)
      await page.goBack()
      await othersPlayer.waitFor()

      // Going back has just changed the screen, so the next tap has to wait like those on the
      // tabs.
      await letPass(page, TAP_WINDOW)
      await button(page, 'Scoreboard').click()
      await button(page, 'TE').click()
      const leagueId = leagues.all[0]?.id ?? ''
      // The highest points come first. Points depend on the league's scoring, so they are asked
      // for with the league's id.
      const [best] = season.players
        .filter(({ position }) => position === 'TE')
        .map((player) => ({
          name: nameOf(player),
          points: leagues.playerPoints(leagueId, player.id, THIS_WEEK),
        }))
        .sort((one, next) => next.points - one.points)
      assert.ok(best)
      const topPlayer = button(page, / points scored$/).first()
      await becomes(page, async () => (await topPlayer.ariaSnapshot()).includes(best.name), true)
      const [game] = games
      assert.ok(game)
      // The game is the first of the week's list, which is over by Sunday evening, so its button
      // has to end in "Final" and its score stays the same.
      const { awayScore, homeScore } = season.gameState(game)
      await button(
        page,
        `${game.awayAbbreviation} ${awayScore} at ${game.homeAbbreviation} ${homeScore}, Final`,
      ).waitFor()
      await isAccessible(page)

      // From the scoreboard, a tap on a team opens its matchup, and going back has to lead to the
      // scoreboard again.
      await side(page, other.name).click()
      await othersPlayer.waitFor()
      await takePicture(page, `${size}-matchup-only`)
      await page.goBack()
      await page.getByTestId('scoreboard').waitFor()
      assert.deepEqual(complaints, [])
      await profile.close()
    })

    test(`on a ${size}: last week’s recap shows which players scored the points`, async () => {
      const { complaints, page, profile } = await openMatchups(size)
      const [teams = []] = matchupsOf(0, LAST_WEEK)
      await chooseWeek(page, LAST_WEEK)
      await shows(page, teams)
      await button(page, 'View matchup recap').first().click()
      // The points are text, so they become numbers first: as text, "98.50" would rank above
      // "101.20". `toSorted` leaves `teams` in the order of the screen.
      const [winner, loser] = teams.toSorted((one, next) => +next.points() - +one.points())
      assert.ok(winner && loser)
      const story = `${winner.name} beat ${loser.name} ${winner.points()} to ${loser.points()}`
      await heading(page, story).waitFor()
      await isAccessible(page)
      await takePicture(page, `${size}-recap`)

      const bars = page.getByRole('img', { name: /^QB .* [\d.]+ points .* [\d.]+ points$/ })
      const rings = page.getByRole('img', { name: /^.* \d+% [\d.]+ points/ })
      const totals = teams.map(({ name, points }) =>
        page.getByLabel(`${name} ${points()} points`, { exact: true }),
      )
      const notes = page.getByText(/^Scored [\d.]+ points with [\d.]+ projected\.$/)
      for (const part of [bars, rings.first(), ...totals, notes.first()]) await part.waitFor()
      await notes.last().scrollIntoViewIfNeeded()
      await takePicture(page, `${size}-recap-notes`)
      // The recap was opened from the matchup. After a reload it has to load its data by itself
      // and tell the same story.
      await page.reload()
      await heading(page, story).waitFor()
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('on a small phone with large letters, all points have enough room', async () => {
    const { page, profile } = await openMatchups('phone')
    await page.setViewportSize({ height: 700, width: 277 })
    const points = page.getByLabel(/ Points$/).filter({ visible: true })
    await points.first().waitFor()
    // Points that need more room would cover the picture beside them, or be covered by it.
    const countSqueezed = () =>
      points.evaluateAll(
        (all) =>
          all.filter(({ children, parentElement }) => {
            // Compares the figures with the edges of the element around the points, with 1 px to
            // spare for rounding. If that element ends at 100, a figure that ends at 100.6 fits
            // and one that ends at 101.5 is squeezed.
            const { left = 0, right = 0 } = parentElement?.getBoundingClientRect() ?? {}
            const figures = [...children].map((figure) => figure.getBoundingClientRect())
            return figures.some((figure) => figure.left < left - 1 || figure.right > right + 1)
          }).length,
      )
    await becomes(page, countSqueezed, 0)
    await takePicture(page, 'small-phone-matchup')
    await profile.close()
  })

  test('a selected week or league is shown, even if another one was still loading', async () => {
    const { page, profile } = await openMatchups('phone')
    // Asks for one slow answer, of 1500 ms, to the next request for matchups. It has to be set
    // before the selection that is to be overtaken.
    const loadSlowly = () => league().fault('/v2/league/matchups', 'slow', { ms: 1500, times: 1 })
    const [inFirst = []] = matchupsOf(0, THIS_WEEK)
    const [inSecond = []] = matchupsOf(1, THIS_WEEK)
    const [ago = []] = matchupsOf(1, LAST_WEEK)
    await shows(page, inFirst)

    await loadSlowly()
    await chooseWeek(page, LAST_WEEK)
    await chooseTeam(page, 'Robin Goodfellows')
    await shows(page, inSecond)
    // Longer than the delay of 1500 ms. By now the late answer for the first league has come, and
    // the second check shows that it didn't replace the newer selection.
    await letPass(page, 2000)
    await shows(page, inSecond)

    await loadSlowly()
    await chooseWeek(page, 3)
    await openTab(page, 'TEAM_ROSTER')
    // The name "Week 3" also shows that the roster has taken over the week chosen on the matchup
    // tab. The way back is checked below, where the matchup shows the week chosen here.
    await page.getByRole('combobox', { name: 'Week 3' }).selectOption(`Week ${LAST_WEEK}`)
    await shows(page, ago, onRoster)
    await openTab(page, 'MATCHUP')
    await shows(page, ago)

    // Selecting another league closes the screens of the previous one.
    await button(page, 'View matchup recap').first().click()
    await heading(page, 'Matchup Recap').waitFor()
    await openTab(page, 'TEAM_ROSTER')
    await chooseTeam(page, 'Vale of Cheers')
    await openTab(page, 'MATCHUP')
    await shows(page, inFirst)
    await profile.close()
  })
})

describe('the matchups before the games', () => {
  const league = useLeague({ seasonStart: { week: 8, day: 'Tuesday', time: '20:00' } })

  test('another week or league opens with the user’s own matchup', async () => {
    // Switches off the celebration of last week's result, which would cover the tabs.
    await league().fault('/v1/animation', 'refused')
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await button(page, 'No, thanks').click()
    await leagueCards(page).first().click()
    await openTab(page, 'MATCHUP')
    // Both leagues are known by the name of the user's team, so the same name selects the league
    // and finds the user's half of the card.
    const turnTo = async (team: string) => {
      await chooseTeam(page, team)
      await arrives(side(page, team))
    }
    await turnTo('Robin Goodfellows')
    await turnTo('Vale of Cheers')
    const own = side(page, 'Vale of Cheers')
    const lookAtOthers = async () => {
      const cards = page.getByLabel('Matchups', { exact: true })
      await cards.hover()
      await page.mouse.wheel((await cards.boundingBox())?.width ?? 0, 0)
      // The user's card has left the screen when its left edge is below 0. A card that isn't there
      // counts as 0 and doesn't pass. Only after this does the next `arrives` prove that the app
      // went back to it.
      await becomes(page, async () => ((await own.boundingBox())?.x ?? 0) < 0, true)
      await letPass(page, TAP_WINDOW)
    }
    await chooseWeek(page, 7)
    // Waits until week 7 has really loaded, since the later return to it is meant to show a week
    // that the app already has.
    await button(page, 'View matchup recap').first().waitFor()
    await chooseWeek(page, 6)
    await arrives(own)
    await lookAtOthers()
    // Week 7 has been loaded before, so it shows at once.
    await chooseWeek(page, 7)
    await arrives(own)
    await lookAtOthers()
    // The cards are still turned to another matchup here, so the new league has to start with the
    // user's own one.
    await turnTo('Robin Goodfellows')
    await profile.close()
  })
})

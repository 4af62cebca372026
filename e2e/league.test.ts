/*
 * Compares the league tab with results that are worked out from the server's own data. resultsOf
 * builds the expected accessibility labels, and tells reads the labels on the screen until both
 * lists are equal. Its functions calculate anew at each call, so the same results object can be
 * used again after a commissioner has changed the rules. The first tests go through leagues at
 * different points of the season on two screen sizes, and the others change settings in the page
 * and look for them on the server.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { range } from '@/util/values'
import type { Standing } from '../server/leagues/types'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { ownTeam } from './support/ownTeam'
import { leagueCards, openSignedIn, ROBIN, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy, showsToast } from './support/waits'

const FOUNDER = { email: 'founder@league.test', password: ROBIN.password }

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })
const hub = (page: Page) => page.getByTestId('LEAGUE_STANDINGS_SCREEN')

const openHub = async (page: Page, leagueName: string) => {
  await button(page, 'No, thanks').click()
  await leagueCards(page).filter({ hasText: leagueName }).first().click()
  await goOnBy(page.getByTestId('LEAGUE_TAB'))
  await hub(page).waitFor()
}

/** Checks the accessibility labels in the league's hub, from top to bottom. */
const tells = (page: Page, label: RegExp, expected: string[]) => {
  const told = hub(page).getByLabel(label)
  const read = () => told.evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel?.trim() ?? ''))
  return becomes(page, read, expected)
}

/** Without the commissioner's tools, the league tab has one form for all rules. */
const RULES_IN_ONE_FORM = { 'features.commissioner.tools': 'false' }

describe('the league tab', () => {
  const league = useLeague()

  /** A league's results, from the server's data. */
  const resultsOf = (email: string, leagueName: string) => {
    const { leagues, season } = league()
    const { league: own, team } = ownTeam(league(), email, leagueName)
    const standings = () => leagues.standings(own.id)
    const nameOf = (teamId: string) => leagues.team(own.id, teamId).name
    // One tie anywhere in the league adds a third number to each team's record: 8-5 then becomes
    // 8-5-0, and the column's title changes with it.
    const hasTies = () => standings().some((one) => one.ties)
    const recordOf = ({ losses, ties, wins }: Standing) =>
      [wins, losses, ...(hasTies() ? [ties] : [])].join('-')

    /** Place, record and points of each team, best first. */
    const table = (by: 'place' | 'rank') =>
      standings()
        .sort((one, other) => one[by] - other[by])
        .flatMap((one) => {
          const name = nameOf(one.teamId)
          const points = `${name} Pts For ${one.points.toFixed(2)}`
          // Three labels per team, for example "Rank 1", "Owls W-L 8-5" and "Owls Pts For
          // 1234.50". The pattern in showsTable has to match these three kinds and no others.
          return [
            `Rank ${one[by]}`,
            `${name} ${hasTies() ? 'W-L-T' : 'W-L'} ${recordOf(one)}`,
            points,
          ]
        })

    /** A playoff week's matchups with the teams' seeds and, if they are over, the points. */
    const playoffs = (week: number) => {
      const seeds = new Map(standings().map(({ playoffSeed, teamId }) => [teamId, playoffSeed]))
      const isOver = (one: number) => season.week(one).isCompleted
      return leagues.matchups(own.id, week, true).flatMap(({ awayTeamId, homeTeamId, weeks }) =>
        [awayTeamId, homeTeamId].flatMap((teamId) => {
          // A matchup can lack a team, and the empty side then has no labels.
          if (!teamId) return []
          // A matchup can last several weeks. If it covers weeks 16 and 17 and only 16 is over,
          // week 16 shows its own points; once both are over, either week shows the sum of the
          // two.
          const counted = weeks.every(isOver) ? weeks : [week]
          const points = counted.reduce((sum, one) => sum + leagues.points(own.id, teamId, one), 0)
          // A week that isn't over yet shows the seeds alone.
          const shown = isOver(week) ? [`${points.toFixed(2)} Points`] : []
          return [`Seed ${seeds.get(teamId)}`, ...shown]
        }),
      )
    }

    /** The current season's entries in the lists of champions and best weeks. */
    const feats = () => {
      const { endWeek, startWeek } = own.calendar
      const [champion] = standings().sort((one, other) => one.place - other.place)
      // Lists each team's points for each week of the season and takes the highest. Of equal
      // scores, the one that was listed first wins, since sorting keeps their order.
      const [best] = own.teams
        .flatMap(({ id, name }) =>
          range(startWeek, endWeek).map((week) => {
            const points = leagues.points(own.id, id, week)
            // The lines are parts of a regular expression, with ".*" for the columns between. Team
            // names go in as they are, so they must not contain characters with a special meaning
            // there.
            return { points, line: `${name} .* ${week} ${points.toFixed(2)}` }
          }),
        )
        .sort((one, other) => other.points - one.points)
      assert.ok(best && champion)
      return [`${nameOf(champion.teamId)} .* ${recordOf(champion)}`, best.line]
    }
    return { feats, league: own, playoffs, table, team }
  }
  type Results = ReturnType<typeof resultsOf>

  const showsTable = (page: Page, { table }: Results, by: 'place' | 'rank' = 'rank') =>
    tells(page, /^Rank \d+$| (W-L|W-L-T|Pts For) /, table(by))

  const showsPlayoffs = async (page: Page, { league: own, playoffs }: Results, week: number) => {
    // The dropdown starts with the first week after the regular season. If that ends in week 14,
    // week 16 has index 16 - 14 - 1 = 1, the second option.
    const index = week - own.calendar.regularSeasonEndWeek - 1
    await page.getByLabel('Select playoff week dropdown').selectOption({ index })
    await tells(page, /^Seed \d+$| Points$/, playoffs(week))
  }

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: standings, playoffs and history match the played matchups`, async () => {
      const { complaints, page, profile } = await openSignedIn(league().origin, size, '/league')
      const switchTo = async (name: string) => {
        const results = resultsOf(ROBIN.email, name)
        const switcher = page.getByTestId('leagueSwitcher').filter({ visible: true })
        await switcher.getByRole('button').click()
        // The switcher is searched by the name of the user's team, while the heading that is
        // awaited next has the league's name.
        await page.getByText(results.team.name, { exact: true }).last().click()
        await hub(page).getByRole('heading', { name }).waitFor()
        // The tabs are links, which can also be opened in a new window.
        const link = await page.getByTestId('LEAGUE_TAB').getAttribute('href')
        assert.equal(link, `/league?leagueId=${results.league.id}`)
        return results
      }

      const inSeason = resultsOf(ROBIN.email, 'Sunday Couch Coaches')
      await button(page, 'No, thanks').click()
      await showsTable(page, inSeason)
      await isAccessible(page)
      await takePicture(page, `${size}-standings`)
      await button(page, 'Playoffs filter').click()
      await showsPlayoffs(page, inSeason, 16)

      const inPlayoffs = await switchTo('Lunch Break Legends')
      // The playoffs filter isn't pressed again, since the choice stays when the league is
      // switched. For the same reason the standings filter has to be pressed before the next table
      // is checked.
      await showsPlayoffs(page, inPlayoffs, 6)
      await isAccessible(page)
      await takePicture(page, `${size}-playoffs`)
      await button(page, 'Standings filter').click()
      await showsTable(page, inPlayoffs)

      const over = await switchTo('Early Bird Cup')
      await showsTable(page, over, 'place')
      await takePicture(page, `${size}-final-places`)
      await button(page, 'Playoffs filter').click()
      await showsPlayoffs(page, over, 6)

      await goOnBy(button(page, 'Hall of Fame'))
      // The row's name has to match from the year to the end, so a line of another season can't be
      // taken for it.
      const hasLine = (year: number, line: string) =>
        page.getByRole('row', { name: new RegExp(`^${year} ${line}$`) }).waitFor()
      const choose = (label: string) => page.getByLabel('Game dropdown').selectOption({ label })
      const year = Number(league().season.year)
      for (const feat of over.feats()) await hasLine(year, feat)
      await isAccessible(page)
      await takePicture(page, `${size}-hall-of-fame`)

      await choose(String(year - 1))
      await page.getByRole('columnheader', { name: 'Final Rank' }).waitFor()
      // The winner's name is read from last year's table, because the expected results cover only
      // the current season. It is then looked for in the all-time list.
      const winner = await page.getByRole('rowheader').first().getAttribute('aria-label')
      await takePicture(page, `${size}-past-season`)
      await choose('All-Time')
      await hasLine(year - 1, `${winner} .* \\d+-\\d+`)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('a commissioner changes the playoffs and the points for a touchdown', async () => {
    await league().configure(RULES_IN_ONE_FORM)
    const { complaints, page, profile } = await openSignedIn(league().origin, 'tablet', '/league')
    const results = resultsOf(ROBIN.email, 'Sunday Couch Coaches')
    // Keeps the table from before the changes. The comparison further down shows that the new
    // points really altered it, so the check of the screen can't pass with old numbers.
    const before = results.table('rank')
    await button(page, 'No, thanks').click()
    await goOnBy(button(page, 'Manage League'))
    await button(page, 'Playoffs').click()
    const label = 'Weeks 15 to 17, 6 teams'
    await page.getByLabel('Playoffs toggle dropdown').selectOption({ label })
    await isAccessible(page)
    await takePicture(page, 'tablet-rules')
    await showsToast(page, 'Rule Changes Saved', button(page, 'Save rule changes').click())

    await page.getByRole('tab', { name: 'Scoring' }).click()
    await button(page, 'Passing').click()
    const touchdowns = page.getByLabel('Passing Touchdowns text field')
    // This value is refused when saving, and the message has to name the field that is to blame.
    await touchdowns.fill('101')
    await showsToast(
      page,
      'Please check Passing Touchdowns.',
      button(page, 'Save rule changes').click(),
    )
    await isAccessible(page)
    await takePicture(page, 'tablet-scoring-refused')
    await touchdowns.fill('6')
    await button(page, 'Save rule changes').click()
    // The click returns before the server has saved, so this waits for the server's value. The
    // first 6 is the key of the rule and the second is the number typed above.
    await becomes(page, async () => results.league.scoring.values[6], 6)

    await goOnBy(button(page, 'Go back'))
    assert.notDeepEqual(results.table('rank'), before)
    await showsTable(page, results)
    await button(page, 'Playoffs filter').click()
    // The playoffs now begin in week 15, so this picks the first option of the dropdown.
    await showsPlayoffs(page, results, 15)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a commissioner prepares a new league for its draft', async () => {
    await league().configure(RULES_IN_ONE_FORM)
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    await signIn(page, FOUNDER)
    const { league: own } = resultsOf(FOUNDER.email, 'First Draft Friends')
    await openHub(page, own.name)
    await isAccessible(page)
    await takePicture(page, 'phone-setup')

    const invite = button(page, 'Invite friends')
    // Uses the keyboard instead of the mouse, because the focus has to return to this button once
    // the dialog is closed.
    await invite.press('Enter')
    await page.getByRole('alertdialog').getByText(`Password: ${own.password}`).waitFor()
    await takePicture(page, 'phone-invitation')
    await button(page, 'Close').press('Enter')
    // The button was disabled until the invitation was ready.
    await invite.and(page.locator(':focus')).waitFor()
    // The setting is on at first, so it is switched off and then on again. Each time the server's
    // value is awaited before the new label, which ends in the current state.
    for (const position of ['off', 'on']) {
      await page.getByLabel(/^Allow managers to invite toggle/).click()
      await becomes(page, async () => own.settings.isMembersInvite, position === 'on')
      await page.getByLabel(`Allow managers to invite toggle ${position}`).waitFor()
    }

    await goOnBy(button(page, 'Open league to QOR fans'))
    await button(page, 'Visible in League Directory: Yes').click()
    await page.getByLabel('Note to fans wanting to join text field').fill('Beginners welcome.')
    await isAccessible(page)
    await takePicture(page, 'phone-publish')
    await showsToast(page, 'League published successfully', button(page, 'Save changes').click())
    // Read only after the toast, when the server has the changes.
    const { publishNote, publishType } = own.settings
    assert.deepEqual([publishType, publishNote], ['open', 'Beginners welcome.'])

    await goOnBy(button(page, 'Manage League'))
    await button(page, 'Teams and Divisions').click()
    // Lowering the limit to 4 teams leaves no free place, which is why the hub reports a full
    // league below.
    await page.getByLabel('Max number of teams dropdown').selectOption({ label: '4 teams' })
    await button(page, 'Draft').click()
    const day = page.getByLabel('Draft date dropdown')
    await day.selectOption({ index: 0 })
    // The first date on offer depends on the server's clock, so its text is read here and looked
    // for in the hub after saving.
    const chosen = await day.locator('option:checked').innerText()
    await takePicture(page, 'phone-draft-rules')
    await showsToast(page, 'Rule Changes Saved', button(page, 'Save rule changes').click())

    await goOnBy(button(page, 'Go back'))
    await hub(page).getByText('League is full').waitFor()
    await hub(page).getByText(`${chosen} at`).waitFor()
    await takePicture(page, 'phone-ready-to-draft')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})

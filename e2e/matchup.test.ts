import assert from 'node:assert/strict'
import { isDeepStrictEqual } from 'node:util'
import { afterEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, letPass, repeatUntil } from './support/waits'

/** The late games are on. */
const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const
const THIS_WEEK = SUNDAY.week
const LAST_WEEK = THIS_WEEK - 1

/** Taps in quick succession open one screen. */
const TAP_WINDOW = 500

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', typeof name === 'string' ? { name, exact: true } : { name })

const tab = async (page: Page, name: 'MATCHUP' | 'TEAM_ROSTER') => {
  await letPass(page, TAP_WINDOW)
  await page.getByTestId(`${name}_TAB`).click()
}

const openMatchups = async ({ origin }: OpenLeague, size: SizeName) => {
  const { complaints, page, profile } = await openSignedIn(origin, size)
  await button(page, 'No, thanks').click()
  await leagueCards(page).first().click()
  await tab(page, 'MATCHUP')
  return { complaints, page, profile }
}

/** A team's side of a matchup's card. */
const side = (page: Page, team: string) => button(page, new RegExp(`projected points ${team} `))

/** Where a team's points stand. */
const onCard = (page: Page, team: string) => side(page, team).getByLabel(/ Points$/)
const onRoster = (page: Page, team: string) =>
  page.getByLabel(new RegExp(`^${team} [\\d.]+ Points$`))

const chooseWeek = async (page: Page, week: number) => {
  await button(page, /^Week \d+$/).click()
  await page.getByText(new RegExp(`^Week ${week}\\b`)).last().click()
}

describe('the week’s matchups', () => {
  const league = useLeague({ seasonStart: SUNDAY })
  afterEach(() => league().mend())

  /** Robin's matchup in his league of that place, and the league's own count of its points. */
  const robins = (place: number, week: number) => {
    const { leagues } = league()
    const robin = leagues.people.find(({ email }) => email === ROBIN.email)
    assert.ok(robin)
    const ofPlace = leagues.leaguesOf(robin.userId)[place]
    assert.ok(ofPlace)
    const { id } = ofPlace
    const own = leagues.teamOf(id, robin.userId)?.id ?? ''
    const matchups = leagues
      .matchups(id, week)
      .map(({ awayTeamId, homeTeamId }) =>
        [awayTeamId, homeTeamId].map((teamId) => ({
          name: leagues.team(id, teamId).name,
          players: leagues
            .roster(id, teamId, week)
            .flatMap(({ playerId }) => league().season.player(playerId) ?? []),
          points: () => leagues.points(id, teamId, week).toFixed(2),
          teamId,
        })),
      )
    const isOwn = (teams: (typeof matchups)[number]) => teams.some(({ teamId }) => teamId === own)
    const [ownMatchup = []] = matchups.filter(isOwn)
    return { others: matchups.filter((teams) => !isOwn(teams)), own: ownMatchup }
  }
  type Teams = ReturnType<typeof robins>['own']

  const counted = (teams: Teams) => teams.map(({ points }) => points())
  const shown = async (page: Page, teams: Teams, pointsOf = onCard) => {
    const labels = teams.map(({ name }) =>
      pointsOf(page, name).evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel)),
    )
    return (await Promise.all(labels)).map(([label]) => /[\d.]+(?= Points$)/.exec(label ?? '')?.[0])
  }

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: points move on the matchup, the scoreboard and the roster alike`, async () => {
      const { complaints, page, profile } = await openMatchups(league(), size)
      const { own } = robins(0, THIS_WEEK)
      const follow = async (pointsOf = onCard) => {
        const isUpToDate = async () =>
          isDeepStrictEqual(await shown(page, own, pointsOf), counted(own))
        await becomes(page, isUpToDate, true)
        const before = counted(own)
        while (isDeepStrictEqual(counted(own), before)) league().clock.putForward(MINUTE)
        // The app looks every half a minute; this test has no such patience.
        await repeatUntil(page, isUpToDate, () => page.clock.fastForward(30_000))
      }

      await page.clock.install()
      await follow()
      await takePicture(page, `${size}-matchup`)
      await button(page, 'Scoreboard').click()
      await page.getByTestId('scoreboard').waitFor()
      await follow()
      await takePicture(page, `${size}-scoreboard`)
      await tab(page, 'TEAM_ROSTER')
      await follow(onRoster)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }
})

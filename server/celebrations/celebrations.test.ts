/** @jest-environment node */
import assert from 'node:assert/strict'
import { HOUR, WEEK } from '@/util/durations'
import { MAIN_USER, NEWCOMER } from '../leagues/owners'
import { openTestServer } from '../testing/testServer'
import { createCelebrations } from './celebrations'

test('each user gets a finished week’s celebration until they have seen it', async () => {
  const { ask, clock, leagues, season, signIn } = await openTestServer()
  const [league] = leagues.leaguesOf(MAIN_USER.userId)
  const leagueId = league?.id ?? ''
  // Fetches a token on each call, so those used after the loop below are obtained at the clock's
  // later time.
  const pending = async (isForced = false) => {
    const query = `leagueId=${leagueId}&forceAnimation=${isForced}`
    const token = await signIn(MAIN_USER.email)
    return (await ask('GET', `/v1/animation?${query}`, { token })).data
  }

  expect(await pending()).toEqual({ status: 'none' })
  const week = season.currentWeek()
  // Steps by the hour to stop soon after the week's last game. A longer jump could land in the
  // next week's games, when nothing is pending. The week's number is read beforehand because the
  // current week may change as the clock moves.
  while (!season.week(week).isCompleted) clock.now += HOUR

  const team = leagues.teamOf(leagueId, MAIN_USER.userId)?.id ?? ''
  const game = leagues
    .matchups(leagueId, week)
    .find(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId].includes(team))
  const opponent = (game?.homeTeamId === team ? game.awayTeamId : game?.homeTeamId) ?? ''
  const hasWon = leagues.points(leagueId, team, week) > leagues.points(leagueId, opponent, week)
  const { celebrationEventType, celebrationId, status } = await pending()
  expect(status).toBe('success')
  // A loss has two event names, depending on whether a starter had no projected points. The
  // pattern has no room for "MADE_PLAYOFFS" or "LEAGUE_CHAMPION", so the test relies on a week
  // that decides no places.
  expect(celebrationEventType).toMatch(
    new RegExp(`^${hasWon ? 'WIN' : 'LOSS(_INACTIVE)?'}_WEEK_${week}$`),
  )

  const confirmation = `/v1/animationConfirm?celebration=${celebrationId}&leagueId=${leagueId}`
  await ask('POST', confirmation, { token: await signIn(MAIN_USER.email) })
  expect(await pending()).toEqual({ status: 'none' })
  // Forcing skips the check of what has been seen, so the confirmed event comes back.
  expect(await pending(true)).toMatchObject({ celebrationId })
  expect((await ask('GET', `/v1/animation?leagueId=${leagueId}`)).status).toBe(401)
})

test('a new manager hears only of weeks that they have played', async () => {
  const { clock, leagues, season } = await openTestServer({
    seasonStart: { week: 8, day: 'Tuesday', time: '12:00' },
  })
  const league = leagues.all.find(
    ({ isDrafted, ownerUserId }) => isDrafted && ownerUserId === MAIN_USER.userId,
  )
  // Picks a team other than the league owner's, because the owner removes its manager below.
  const team = league?.teams.find(({ ownerUserId }) => ownerUserId !== MAIN_USER.userId)
  assert(league && team)
  const place = { leagueId: league.id, teamId: team.id }
  const celebrations = createCelebrations(season, leagues)
  const eventFor = (userId: string) => celebrations.pending(userId, league.id, false)?.event
  // Week 8 has no finished games on its Tuesday, so the last completed week is 7.
  expect(eventFor(team.ownerUserId)).toContain('WEEK_7')

  leagues.removeManager({ ...place, managerUserId: team.ownerUserId, userId: MAIN_USER.userId })
  const password = league.password ?? ''
  leagues.joinLeague({ ...place, password, userId: NEWCOMER.userId })
  // The newcomer has the same team, but joined after week 7's first kickoff, so that week's result
  // isn't theirs.
  expect(eventFor(NEWCOMER.userId)).toBeUndefined()
  // On the next Tuesday week 8 is over, and the newcomer joined before its first kickoff.
  clock.now += WEEK
  expect(eventFor(NEWCOMER.userId)).toContain('WEEK_8')
})

test.each([
  ['in the last week', { week: 7, day: 'Sunday', time: '17:30' }, 'finished'],
  ['a week before the end', { week: 17, day: 'Tuesday', time: '12:00' }, 'playoffs'],
] as const)(
  'after a loss %s, only teams with another matchup get advice',
  async (_name, seasonStart, phase) => {
    const { leagues, season } = await openTestServer({ seasonStart })
    const league = leagues.leaguesOf(MAIN_USER.userId).find((one) => one.phase === phase)
    assert(league)
    const celebrations = createCelebrations(season, leagues)
    const next = leagues.matchups(league.id, 17).flatMap((one) => [one.homeTeamId, one.awayTeamId])
    // Forced, since the games may be under way on a Sunday at 17:30, when nothing is due
    // otherwise. Wins, titles and teams without a celebration drop out here.
    const losses = league.teams.flatMap(({ id, ownerUserId }) => {
      const { advice, event } = celebrations.pending(ownerUserId, league.id, true) ?? {}
      return event?.startsWith('LOSS')
        ? [{ hasAdvice: Boolean(advice), playsOn: next.includes(id) }]
        : []
    })
    // Makes sure that the loop below meets at least one losing team without another matchup; with
    // an empty list it would pass without checking anything.
    expect(losses.some(({ playsOn }) => !playsOn)).toBe(true)
    for (const { hasAdvice, playsOn } of losses) expect(hasAdvice).toBe(playsOn)
  },
)

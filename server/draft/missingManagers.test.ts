/*
 * Checks what becomes of leagues that lack managers when their draft is due: the draft or the
 * season's start moves, the league shrinks, or invented managers fill it. Each test gets fresh
 * leagues from `open`, changes teams or settings, and moves a clock of its own forward with
 * `passTo`. It then reads the outcome from the league's feed, calendar, phase and teams.
 */
import { DAY, HOUR, MINUTE } from '@/util/durations'
import { range } from '@/util/values'
import { createLeagues } from '../leagues/leagues'
import { CHAMPION, FOUNDER, NEWCOMER } from '../leagues/owners'
import { LAST_WEEK } from '../season/calendar'
import { createSeason } from '../season/season'
import { lettersOf } from '../site/letters'
import { outcome } from '../testing/outcome'

/**
 * Months count from 0, so 9 is October. It is 6 PM in New York, a week before the clocks change
 * there.
 */
const SUNDAY_EVENING = Date.UTC(2026, 9, 25, 22)
const { userId } = FOUNDER

/** A league with four of its ten teams, and the time of its draft. */
const open = () => {
  // An object, so that `passTo` can change the time that the season reads through its `clock`
  // function.
  const clock = { now: SUNDAY_EVENING }
  const season = createSeason({ clock: () => clock.now })
  const leagues = createLeagues(season)
  const named = (name: string) => {
    const found = leagues.all.find((one) => one.name === name)
    if (!found?.draftAt) throw new Error(`No draft in ${name}`)
    return { draftAt: found.draftAt, league: found }
  }
  const { draftAt, league } = named('First Draft Friends')
  const { id: leagueId } = league
  const password = league.password ?? ''
  return {
    ...{ clock, draftAt, league, leagues, named, season },
    join: (...friends: readonly { readonly userId: string }[]) => {
      for (const friend of friends)
        leagues.joinLeague({ leagueId, password, userId: friend.userId })
    },
    // The clock has to move before `settle`, which goes by the season's time. One call may skip
    // several weeks.
    passTo: (moment: number) => {
      clock.now = moment
      leagues.settle()
    },
    remove: (managerUserId: string) => {
      const teamId = leagues.teamOf(leagueId, managerUserId)?.id ?? ''
      leagues.removeManager({ leagueId, managerUserId, teamId, userId })
    },
    // The tests expect 'done' for an accepted size and 'maxTeams' for a refused one.
    resize: (maxTeams: string) =>
      outcome(() =>
        leagues.editSettings({ leagueId, userId, edits: new Map([['maxTeams', maxTeams]]) }),
      ),
  }
}

test.each(['live', 'auto'])(
  'a league that can’t hold its %s draft gets a new date and the reason',
  (draftType) => {
    const { draftAt, league, passTo } = open()
    league.settings = { ...league.settings, draftType }
    // Leaves three teams, one below the fewest that can draft, and an odd number as well.
    league.teams.pop()
    passTo(draftAt + MINUTE)
    expect(league.draftAt).toBeGreaterThan(draftAt)
    expect(league.feed.at(-1)).toMatchObject({
      kind: 'notice',
      body: expect.stringMatching(/^Our draft has moved to .*at least 4, and we have 3\.$/),
    })
  },
)

// 02:00 UTC is still 10 PM on the evening before in New York. The clocks go back that night, so
// the next 10 PM is 25 hours away; adding 24 hours would give 9 PM.
test('a draft at 10 PM moves to 10 PM on the next day, even if the clocks change that night', () => {
  const { league, leagues, passTo } = open()
  league.teams.pop()
  const edits = { draftDateAndTime: '2026-11-01T02:00:00.000Z', startWeek: '10' }
  leagues.editSettings({ edits: new Map(Object.entries(edits)), leagueId: league.id, userId })
  passTo(Date.parse(edits.draftDateAndTime))
  expect(league.feed.at(-1)?.body).toMatch('moved to Sunday, November 1 at 10:00 PM EST')
})

test.each([
  // The playoffs stay as the commissioner has chosen them.
  ['one week later', { playoffWeeksAndNumTeams: '15-16-4' }, 1, /, and our start to Week 9\. /],
  ['one week later, without a notice if its draft has no date', { draftDateAndTime: '' }, 1, /^$/],
  [
    'in the week that its commissioner has chosen',
    { startWeek: '9' },
    0,
    /Our draft is off for now: .* Our commissioner can choose a later start in League Info\.$/,
  ],
])(
  'a league that hasn’t drafted before its first games starts %s',
  (_name, edits, weeksLater, news) => {
    const { league, leagues, passTo, season } = open()
    league.teams.pop()
    const changes = new Map(Object.entries(edits))
    leagues.editSettings({ edits: changes, leagueId: league.id, userId })
    // The calendar from before the move. `startLater` replaces the league's calendar instead of
    // changing it, so this one keeps the old week, and the comparison below shows that nothing but
    // `startWeek` differs.
    const { calendar } = league
    passTo(season.week(calendar.startWeek).firstKickoff)
    const startWeek = calendar.startWeek + weeksLater
    expect(league.calendar).toEqual({ ...calendar, startWeek })
    const notices = league.feed.filter(({ kind }) => kind === 'notice')
    // The pattern `^$` fits only if there are no notices, since joining an empty list gives an
    // empty text.
    expect(notices.map(({ body }) => body).join(' ')).toMatch(news)
  },
)

test('a league whose managers never come isn’t told each day, and its draft is off once only the playoffs are left', () => {
  const { league, leagues, passTo, season } = open()
  league.teams.pop()
  const edits = { playoffSegmentSize: 'two', playoffWeeksAndNumTeams: '14-17-4' }
  leagues.editSettings({ edits: new Map(Object.entries(edits)), leagueId: league.id, userId })
  const notices = () => league.feed.filter(({ kind }) => kind === 'notice')
  const { calendar } = league
  passTo(season.week(calendar.startWeek + 1).firstKickoff)
  const { length: told } = notices()
  passTo(season.week(calendar.startWeek + 3).firstKickoff)
  expect(league.calendar.startWeek).toBe(calendar.startWeek + 4)
  // Two weeks bring two notices, because a draft whose league has already moved its start is
  // postponed by seven days at a time. Daily moves would have brought about fourteen.
  expect(notices()).toHaveLength(told + 2)

  passTo(season.week(LAST_WEEK).firstKickoff)
  // The playoffs begin in Week 14, so 13 is the last week to which the start can move. After that
  // no draft time is left, and the date becomes null.
  expect(league.calendar).toEqual({ ...calendar, startWeek: 13 })
  expect(league.draftAt).toBeNull()
  expect(notices().at(-1)?.body).toMatch(/^Our draft is off for now: /)
})

test('a league can draft on time even if it isn’t full', () => {
  const { draftAt, league, leagues, named, passTo } = open()
  const { league: full } = named('Second Chance Draft Club')
  const { league: publicLeague } = named('Open House League')
  const email = 'late.friend@league.test'
  // An invited friend who hasn't joined doesn't count among the four, but the letter to the
  // commissioner names their address.
  leagues.inviteManager({ email, leagueId: league.id, role: 'manager', teamId: '9', userId })
  passTo(draftAt - DAY)
  expect(league.feed.at(-1)?.body).toMatch(/^We draft on .* 4 of 10 spots are taken\. /)
  expect(lettersOf(leagues, []).find(({ id }) => id.startsWith('missing'))).toMatchObject({
    to: FOUNDER.email,
    paragraphs: expect.arrayContaining([email]),
  })

  passTo(draftAt - MINUTE)
  expect([full.phase, full.teams.length]).toEqual(['draft', 10])
  // Leagues without a commissioner are filled with invented managers. Others stay open.
  expect([publicLeague.teams.length, league.teams.length, league.maxTeams]).toEqual([12, 4, 10])

  passTo(draftAt + 3 * HOUR)
  // The limit falls from 10 to 4 only when the draft begins, as `closeLeague` then sets it to the
  // number of teams that draft.
  expect([league.teams.length, league.maxTeams]).toEqual([4, 4])
  for (const one of [full, publicLeague, league]) {
    expect(one.draftedPlayerIds).toHaveLength(one.teams.length * 15)
    expect(one.matchups.length).toBeGreaterThan(0)
    expect(one.phase).toBe('inseason')
  }
})

// With four teams, six places are free. Keeping none leaves all six to fans, keeping five leaves
// one, and keeping six leaves none, so the plain closing sentence follows. With three teams and
// seven kept places the league couldn't draft, so fans may take the places of friends.
test.each([
  [4, 0, 'QOR fans can still take the others.'],
  [4, 5, 'QOR fans can still take one of the others.'],
  [4, 6, 'Spots that are still free by then will close.'],
  [3, 7, 'QOR fans can take the spots of friends who don’t come in time.'],
])('with %i of ten places taken and %i kept for friends, the reminder says "%s"', (...row) => {
  const [taken, kept, plan] = row
  const { draftAt, league, leagues, passTo } = open()
  const { id: leagueId } = league
  // Cuts the list after the first `taken` teams: 4 changes nothing, 3 removes the last team.
  league.teams.splice(taken)
  // Stops a minute before the reminder is due, because its text is put together when it is sent
  // and has to take in the invitations below.
  passTo(draftAt - DAY - MINUTE)
  leagues.publishLeague({ isForWinners: false, leagueId, type: 'open', userId })
  // With four taken and five kept, these are places 5 to 9, and 10 stays free for fans. With none
  // kept, the range is empty.
  for (const place of range(taken + 1, taken + kept)) {
    const email = `friend${place}@league.test`
    leagues.inviteManager({ email, leagueId, role: 'manager', teamId: String(place), userId })
  }
  passTo(draftAt - DAY)
  expect(league.feed.at(-1)?.body).toMatch(`${taken} of 10 spots are taken. ${plan}`)
})

test('friends can join while others wait in the draft room, who keep their queues', () => {
  const { draftAt, join, league, leagues, passTo } = open()
  passTo(draftAt - MINUTE)
  const { drafts } = leagues
  const teamId = leagues.teamOf(league.id, userId)?.id ?? ''
  const { pass, room } = drafts.admit(league, teamId, userId)
  const wanted = room.plan.pool[20]?.player.id ?? ''
  room.changeQueue(teamId, wanted, 0)
  join(NEWCOMER, CHAMPION)
  leagues.settle()
  // The app doesn't know the new teams, so it has to load the league before it returns.
  expect([drafts.isValid(pass), drafts.enter(pass.token)]).toEqual([false, undefined])
  // The new teams need a new room, so the user is admitted again; the queue has to come along from
  // the old one.
  const next = drafts.admit(league, teamId, userId).room
  expect(next.seats.of(teamId).queue).toEqual([wanted])

  passTo(draftAt)
  // Four teams and two friends make six, an even number, so the draft starts and the four empty
  // places close.
  expect([next.phase(), next.plan.teamIds.length, league.maxTeams]).toEqual(['running', 6, 6])
})

test('removed managers don’t count, and don’t keep the league from drafting', () => {
  const { draftAt, join, league, passTo, remove, resize } = open()
  join(NEWCOMER, CHAMPION)
  remove(NEWCOMER.userId)
  // Five managed teams remain after the first removal, too many for a size of 4. Once the second
  // friend is removed, the same request is accepted, and the abandoned teams are gone.
  expect(resize('4')).toBe('maxTeams')
  remove(CHAMPION.userId)
  expect([resize('4'), league.teams.length]).toEqual(['done', 4])

  // With three managers, the server drafts for the fourth team.
  remove(league.teams.find(({ ownerUserId }) => ownerUserId !== userId)?.ownerUserId ?? '')
  // Three managed teams are an odd number, so `draftingTeams` adds the abandoned one, and four can
  // draft.
  passTo(draftAt)
  passTo(draftAt + 3 * HOUR)
  expect([league.isDrafted, league.teams.length]).toEqual([true, 4])
})

/*
 * Moves a fake clock past the last kickoff at which a demo league could still draft, and checks
 * that the league then has no draft date.
 */
import { HOUR } from '@/util/durations'
import { createLeagues } from '../leagues/leagues'
import { MAIN_USER } from '../leagues/owners'
import { createSeason } from '../season/season'

const openIn = (week: number) => {
  // An object, so that `goTo` can change the time which the season reads through its closure.
  const clock = { now: Date.UTC(2026, 11, 29, 17) }
  const start = { week, day: 'Sunday', time: '12:00' } as const
  const season = createSeason({ clock: () => clock.now, start })
  const leagues = createLeagues(season)
  const league = leagues.all.find(({ name }) => name === 'Doorstep League')
  if (!league) throw new Error('The demo league is missing')
  return { clock, league, leagues, season }
}

test('a demo league is about to draft as long as a week is left that it can play', () => {
  const late = openIn(18).leagues.all.filter(({ isDrafted }) => !isDrafted)
  // Expects one null for each undrafted league, so an empty list would pass too.
  expect(late.map(({ draftAt }) => draftAt)).toEqual(late.map(() => null))
  const { clock, league, leagues, season } = openIn(17)
  const { firstKickoff } = season.week(18)
  const goTo = (time: number) => {
    clock.now = time
    leagues.settle()
    return [league.phase, league.calendar.startWeek]
  }
  expect(goTo(firstKickoff - 2 * HOUR)).toEqual(['draft', 18])
  // Hands out a pass without seating a visitor, so the room is still empty when the draft is due.
  const { pass } = leagues.drafts.admit(league, '1', MAIN_USER.userId)
  expect(goTo(firstKickoff + HOUR)).toEqual(['predraft', 18])
  expect(league.draftAt).toBeNull()
  leagues.drafts.enter(pass.token)
  expect(league.draftAt).toBeNull()
})

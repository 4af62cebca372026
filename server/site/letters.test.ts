/*
 * Checks the letters that follow from the state of the leagues: welcomes, invitations,
 * applications and the call to choose keepers. The tests before the last share one season and one
 * set of leagues, so what they create stays there for the next, and each looks for its own letters
 * by address or subject. Their clock stands still, while the last test moves time and therefore
 * has a season of its own.
 */
import { DAY, WEEK } from '@/util/durations'
import { createLeagues } from '../leagues/leagues'
import { DRAFTER, FOUNDER, TRADER } from '../leagues/owners'
import { createSeason } from '../season/season'
import { eventLettersOf } from './eventLetters'
import { keeperLettersOf } from './keeperLetters'
import { lettersOf } from './letters'

/**
 * Months count from 0, so this is October 25, and 16:00 UTC is the noon EDT that the first case
 * expects.
 */
const MOMENT = Date.UTC(2026, 9, 25, 16)

/**
 * A day earlier, so that a draft at that moment is still ahead.
 */
const season = createSeason({ clock: () => MOMENT - DAY })
const leagues = createLeagues(season)

test.each([
  ['a live draft', 'live', MOMENT, /We draft on Sunday, October 25 at 12:00 PM EDT\./],
  ['a live draft without a date', 'live', null, /We haven’t set a draft date yet\./],
  ['an automatic draft', 'auto', MOMENT, /Our teams will be drafted automatically on Sunday, /],
  ['an offline draft', 'offline', null, /We draft outside the app\./],
])('letters say what is true for %s when they are sent', (_name, draftType, draftAt, text) => {
  const { userId } = FOUNDER
  const league = leagues.createLeague({ name: 'Pen Pals', userId })
  const { id: leagueId, password } = league
  // Has to come before the joining and the invitation, because the sentence about the draft is
  // settled at that point.
  Object.assign(league, { draftAt, settings: { ...league.settings, draftType } })
  leagues.joinLeague({ leagueId, password: password ?? '', userId: TRADER.userId, wantsMail: true })
  const guest = { email: 'friend@league.test', role: 'manager', teamId: '9' } as const
  leagues.inviteManager({ ...guest, leagueId, userId })

  // The league moves on afterwards, with another date and a finished draft. A letter that took its
  // words from the league on reading would now say something else.
  Object.assign(league, { draftAt: MOMENT + DAY, isDrafted: true })
  const letters = [...eventLettersOf(season, leagues), ...lettersOf(leagues, [])]
  for (const email of [TRADER.email, guest.email]) {
    // Earlier cases leave their leagues behind, with letters to the same two addresses, so the
    // last letter is the one of this case.
    expect(letters.findLast(({ to }) => to === email)?.paragraphs.join(' ')).toMatch(text)
  }
})

test('an application disappears with its league', () => {
  const { userId } = FOUNDER
  const { id: leagueId } = leagues.createLeague({ name: 'Short Story', userId })
  leagues.publishLeague({ isForWinners: false, leagueId, type: 'private', userId })
  leagues.applyToLeague({ leagueId, note: '', userId: TRADER.userId })
  const subjects = () => lettersOf(leagues, []).map(({ subject }) => subject)
  const subject = 'Jules Arden would like to join Short Story'
  // Shows that the letter was there, or its absence after the deletion would prove nothing.
  expect(subjects()).toContain(subject)
  leagues.deleteLeague({ leagueId, userId })
  expect(subjects()).not.toContain(subject)
})

const KEEPERS = [{ address: '/league-site/keepers', text: 'Choose your keepers' }]

test('the welcome letter links to the page for keepers if the team can keep anybody', () => {
  const { email, userId } = DRAFTER
  const renewed = leagues.all.find(({ name }) => name === 'Old Faithfuls')
  const team = renewed && leagues.teamOf(renewed.id, userId)
  if (!renewed || !team) throw new Error('The league is missing')
  // Written straight into the team, as this manager hasn't asked for e-mails. The welcome comes
  // first among a subscriber's letters, so the search by address below finds it.
  team.subscriptions = { [userId]: { draftLine: '', since: season.now() } }
  // The number of keepers is text, and "0" turns keepers off for a team that does have players
  // from last season.
  const linksFor = (numKeeperPlayers: string) => {
    renewed.settings.numKeeperPlayers = numKeeperPlayers
    return eventLettersOf(season, leagues).find(({ to }) => to === email)?.links
  }
  expect(linksFor('0')).toBeUndefined()
  expect(linksFor('2')).toEqual(KEEPERS)

  // This league allows two keepers, but its team has nobody from an earlier season, so there is
  // nothing to link to. The user now gets two welcomes, which is why this one is found by its
  // subject.
  const league = leagues.createLeague({ name: 'Brand New', userId, wantsMail: true })
  league.settings.numKeeperPlayers = '2'
  const welcome = eventLettersOf(season, leagues).find(({ subject }) => subject.includes('Brand'))
  expect(welcome).not.toHaveProperty('links')
})

test.each([
  ['without a lock date', '', /until the next draft\.$/],
  ['with a lock date', '2027-03-05', /The last day to choose them is Friday, March 5\.$/],
  ['whose keepers have locked before', '2026-12-01', undefined],
])('after its final, a league %s tells its managers once to choose keepers', (_, day, text) => {
  const clock = { now: MOMENT }
  const ofYear = createSeason({ clock: () => clock.now })
  const all = createLeagues(ofYear)
  const league = all.all.find(({ name }) => name === 'Handshake Dynasty')
  if (!league) throw new Error('No league keeps players')
  // Without a day, the league's own settings stay as they are.
  const lock = day ? { keeperLockDate: day, keeperLockType: 'other_date' } : {}
  league.settings = { ...league.settings, ...lock }
  const letters = () => keeperLettersOf(ofYear, all)
  // Before the final there is no letter, whatever the lock.
  expect(letters()).toEqual([])
  // Thirty weeks lead to May 23, 2027, well past the final. The lock is compared with the end of
  // the league's last week and not with the clock, so March 5 still gives a letter and December 1
  // doesn't.
  clock.now += 30 * WEEK
  all.settle()
  // The list must hold exactly one letter, which covers all managers of the league.
  expect(letters()).toEqual(
    text
      ? [
          expect.objectContaining({
            links: KEEPERS,
            paragraphs: expect.arrayContaining([expect.stringMatching(text)]),
            to: 'everyone in Handshake Dynasty',
          }),
        ]
      : [],
  )
})

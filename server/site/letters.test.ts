import { DAY } from '@/util/durations'
import { createLeagues } from '../leagues/leagues'
import { DRAFTER } from '../leagues/owners'
import { createSeason } from '../season/season'
import { eventLettersOf } from './eventLetters'

const MOMENT = Date.UTC(2026, 9, 25, 16)

const season = createSeason({ clock: () => MOMENT - DAY })
const leagues = createLeagues(season)

/** Welcomes the manager of a team in a league that hasn't drafted, and returns the letter. */
const welcomeTo = (settings: object, draftAt: number | null) => {
  const league = leagues.all.find(({ name }) => name === 'Old Faithfuls')
  const team = league && leagues.teamOf(league.id, DRAFTER.userId)
  if (!league || !team) throw new Error('The league is missing')
  Object.assign(league, { draftAt, settings: { ...league.settings, ...settings } })
  team.mailSince = { [DRAFTER.userId]: MOMENT - DAY }
  return eventLettersOf(season, leagues).find(({ to }) => to === DRAFTER.email)
}

test.each([
  ['a live draft', 'live', MOMENT, /We draft on Sunday, October 25 at 12:00 PM EDT\./],
  ['a live draft without a date', 'live', null, /We haven’t set a draft date yet\./],
  ['an automatic draft', 'auto', MOMENT, /Our teams will be drafted automatically on Sunday, /],
  ['an offline draft', 'offline', null, /We draft outside the app\./],
])('the welcome letter says what is true for %s', (_name, draftType, draftAt, text) => {
  expect(welcomeTo({ draftType }, draftAt)?.paragraphs.join(' ')).toMatch(text)
})

test('the welcome letter links to the page for keepers if the league has any', () => {
  const linksFor = (numKeeperPlayers: string) => welcomeTo({ numKeeperPlayers }, MOMENT)?.links
  expect(linksFor('0')).toBeUndefined()
  expect(linksFor('2')).toEqual([{ address: '/league-site/keepers', text: 'Choose your keepers' }])
})

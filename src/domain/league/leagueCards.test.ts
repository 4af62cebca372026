/*
 * Checks which cards the list of leagues shows and what is on them: the footer, the rank, the tag
 * in the playoffs and what a tap opens. `cardsOf` sends a sample reply through the real reducers
 * and then asks for the cards, so the cases can be written in the backend's terms. Each case
 * changes only what it is about. Leagues of last season and teams that wait for an automatic draft
 * have tests of their own.
 */
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import type { MatchupState } from '../matchup/types'
import { getAutopickCards, getLeagueCards } from './leagueCards'
import { reduceUserLeagues, reduceUserPreviousLeagues } from './replies'

/**
 * Week 7 of 2025 is the present for these tests. The playoffs, matchups and final places below are
 * set to fit it.
 */
const season = (isRegistrationOpen: boolean) => ({
  vuzazad: { currentSeason: '2025', currentWeek: 7, isRegistrationOpen, isSeasonStarted: true },
})

/**
 * By default the user is '1', the commissioner, with one league this season and none from the
 * last. With '2' the user still has team 1, but is a plain member.
 */
const cardsOf = ({
  league = {},
  lastSeason = [],
  userId = '1',
  isRegistrationOpen = false,
  matchupState = {},
}: {
  league?: object
  lastSeason?: object[]
  userId?: string
  isRegistrationOpen?: boolean
  matchupState?: Pick<MatchupState, 'teamMatchups'>
}) => {
  // Spread before the overrides below, so a case such as `finished` can bring teams of its own.
  const teams = { 1: sampleTeam('1', userId) }
  // One reply holds both seasons, and two reducers pick the present and the previous leagues from
  // it.
  const reply = sampleReply({
    '102024': lastSeason.map((more) => sampleLeague('3', { gameId: '102024', teams, ...more })),
    [currentGameId]: [sampleLeague('7', { teams, ...league })],
  })
  return getLeagueCards({
    canEnterDraft: true,
    canReactivate: true,
    gameState: season(isRegistrationOpen),
    leagueState: { ...reduceUserLeagues(reply), previousLeagues: reduceUserPreviousLeagues(reply) },
    matchupState,
    userId,
  })
}

/**
 * Place and rank differ on purpose: a card that showed the rank would say 5 whatever the place.
 */
const finished = (place: string) => ({
  settings: { isFinalPlacesUpdated: true },
  teams: { 1: sampleTeam('1', '1', { stats: { season: { 2025: { place, rank: '5' } } } }) },
})

/**
 * Month 7 is August, as months count from 0. The date is made in local time, so the card should
 * say 7:05 PM in whichever time zone the test runs.
 */
const draftDateTime = new Date(2026, 7, 30, 19, 5).toISOString()

test.each([
  ['in season', {}, { kind: 'leagueAndMatchup' }],
  ['drafting', { draftStatus: 'draft' }, { kind: 'enterDraft' }],
  ['with free places', { draftStatus: 'predraft', numTeams: '8' }, { kind: 'inviteFriends' }],
  [
    'with all teams, before an offline draft',
    { draftStatus: 'predraft', draftType: 'offline' },
    { kind: 'draftSettings' },
  ],
  [
    'with all teams, before a live draft',
    { draftStatus: 'predraft', draftDateTime },
    { kind: 'note', text: expect.stringMatching(/^Live Draft: Aug 30, 7:05 PM /) },
  ],
  [
    'without a draft date',
    { draftStatus: 'predraft' },
    { kind: 'note', text: 'Live Draft: Date TBD' },
  ],
  ['won by the user', finished('1'), { kind: 'trophy', icon: 'first', text: 'LEAGUE CHAMPION' }],
  ['finished third', finished('3'), { kind: 'trophy', icon: 'third', text: '3rd PLACE' }],
  [
    'finished eleventh',
    finished('11'),
    { kind: 'note', text: 'You finished in 11th place. Next year is your year!' },
  ],
])('the footer of a league’s card: %s', (_name, league, footer) => {
  // Last season has no leagues here, so the first card is that of league 7.
  expect(cardsOf({ league })[0]?.footer).toEqual(footer)
})

test('members see the kind of draft, not the commissioner’s tasks', () => {
  // To a commissioner, this league would offer a task. The member gets a note instead, and the
  // card still opens the team.
  const league = { draftStatus: 'predraft', draftType: 'offline', numTeams: '8' }
  const [card] = cardsOf({ league, userId: '2' })
  expect(card).toMatchObject({ footer: { kind: 'note', text: 'Offline Draft' }, opens: 'team' })
})

test('a card shows the team’s rank, and after the season its final place', () => {
  expect(cardsOf({})[0]).toMatchObject({
    leagueName: 'League 7',
    teamName: 'Team 1',
    rank: 3,
    isSeasonOver: false,
  })
  // The 2 is the final place, as the rank of this team is 5.
  expect(cardsOf({ league: finished('2') })[0]).toMatchObject({ rank: 2, isSeasonOver: true })
})

/**
 * The playoffs start in week 7, the current one, so the tag is due.
 */
const playoffs = { playoffsStartWeek: '7', playoffsEndWeek: '8' }

/**
 * The away team is always 9, so the user's team 1 plays only if it is the home team. That is how
 * `matchupOf('2', …)` leaves the user without a matchup.
 */
const matchupOf = (homeTeamId: string, bracketType: string) => {
  const id = { leagueId: '7', season: '2025', teamId: homeTeamId, week: 7 }
  const matchup = {
    awayTeamId: '9',
    bracketType,
    homeTeamId,
    id,
    matchupId: '1',
    matchupRecap: null,
  }
  // League and week are both 7, hence the same key twice.
  return { teamMatchups: { 7: { 7: [matchup] } } }
}

// The last two cases differ: loaded matchups without the user's team mean 'Out of Playoffs', while
// matchups that haven't loaded give no tag at all.
test.each([
  ['in the championship bracket', matchupOf('1', 'championship'), 'Playoffs'],
  ['in the consolation bracket', matchupOf('1', 'consolation'), 'Consolation'],
  ['without a matchup', matchupOf('2', 'championship'), 'Out of Playoffs'],
  ['before matchups have loaded', {}, null],
])('the card’s tag in the playoffs: %s', (_name, matchupState, tag) => {
  expect(cardsOf({ league: { settings: playoffs }, matchupState })[0]?.tag).toBe(tag)
  // The same matchups without the playoff weeks in the settings give no tag, so the bracket alone
  // isn't enough.
  expect(cardsOf({ matchupState })[0]?.tag).toBeNull()
})

test.each([
  ['the commissioner', '1', { kind: 'activate', gameId: '102024' }],
  ['a member', '2', { kind: 'remindToActivate', gameId: '102024' }],
])('during registration, last season’s league has a card for %s', (_name, userId, footer) => {
  // One league without changes, which is enough for a card while registration is open.
  const lastSeason = [{}]
  const cards = cardsOf({ lastSeason, userId, isRegistrationOpen: true })
  expect(cards).toHaveLength(2)
  expect(cards.find(({ leagueId }) => leagueId === '3')).toMatchObject({
    footer,
    isLastSeason: true,
    opens: null,
  })
  // Once registration has closed, only this season's league is left.
  expect(cardsOf({ lastSeason, userId })).toHaveLength(1)
})

// An unloaded season isn't taken for a closed registration, so the card shows until the loaded
// state says otherwise.
test.each([
  ['before the season’s state has loaded', {}, 1],
  ['during registration', season(true), 1],
  ['after registration', season(false), 0],
])('a team that waits for an automatic draft, %s', (_name, gameState, count) => {
  const autopicks = { 8: { id: '8', isReadyToDraft: false, managerUserId: '1', name: 'Owls' } }
  const cards = getAutopickCards({ gameState, leagueState: { autopicks }, userId: '1' })
  expect(cards).toHaveLength(count)
})

test('last season’s leagues that can’t be reactivated have no card', () => {
  // Each entry is a reason that is sufficient by itself: the league never got past its draft, is
  // flagged `isPreActivate`, or is public without managers.
  for (const league of [
    { draftStatus: 'predraft' },
    { isPreActivate: true },
    { leagueType: 'public', leagueManagerUserIds: [] },
  ]) {
    // The one card is this season's league. A league that could be reactivated would make it two.
    expect(cardsOf({ lastSeason: [league], isRegistrationOpen: true })).toHaveLength(1)
  }
})

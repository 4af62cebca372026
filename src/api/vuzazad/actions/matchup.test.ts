/*
 * Drives the loads of matchups, recaps and scoreboards through a store against a fake backend that
 * is keyed by endpoint. `everything` answers what a normal load needs, and cases replace single
 * answers to make one part fail. The tests compare the requests sent, the boolean that a thunk
 * resolves with and the state left behind, since these can differ: a load may store data and still
 * count as incomplete.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { getGameMatchup, getGameMatchupRecap, getGameScoreboard } from './matchup'

/**
 * Empty objects are enough, because the loads of the rules just check that these members exist.
 */
const game = { players: {}, positionCategories: {}, rosterSlots: {}, state: {}, stats: {} }
const matchups = { 11: { awayTeam: { teamId: '2' }, homeTeam: { teamId: '1' }, week: '15' } }

/**
 * One reply holds the rules, the league and its matchups, so it can answer each endpoint; every
 * load picks the members it needs.
 */
const replyOf = (settings: object = {}) =>
  sampleReply({ [currentGameId]: [{ ...sampleLeague('7', { settings }), matchups }] }, game)

const everything = (reply = replyOf()) => ({
  'game/rosterslots': reply,
  'game/stats': reply,
  'league/matchups': reply,
  'league/settings': reply,
  'league/topplayers': reply,
  'players/weekprojectedstats': reply,
  'players/weekstats': reply,
})

const ofWeek = { leagueId: '7', season: '2025', week: 15 }
const scoreboard = { ...ofWeek, playersCount: 5 }

const asked = (endpoint: string) => requests().filter((request) => request.startsWith(endpoint))

/**
 * With playoffs from week 15, `TWO` pairs weeks 15 and 16, then 17 and 18. `FINAL` leaves 15 on
 * its own and pairs 16 with 17.
 */
const TWO = { playoffSegmentSize: 'two', playoffsEndWeek: 18 }
const FINAL = { playoffSegmentSize: 'two_championship', playoffsEndWeek: 17 }

test.each([
  ['only one week if the current week is unknown', TWO, 15, undefined, ['15']],
  ['both weeks of a two-week matchup', TWO, 15, 16, ['15', '16']],
  ['both weeks if the second one is selected', TWO, 16, 16, ['16', '15']],
  ['no future week', TWO, 17, 17, ['17']],
  ['a single week before a two-week final', FINAL, 15, 17, ['15']],
  ['both weeks of the final', FINAL, 16, 17, ['16', '17']],
])('a load of matchups requests %s', async (_name, playoffs, week, currentWeek, weeks) => {
  const settings = { hasPlayoffs: true, playoffsStartWeek: 15, ...playoffs }
  backend(everything(replyOf(settings)))
  // The store starts without settings, so the matchups wait for the rules and load once. Had older
  // settings been held and then replaced, the weeks would be requested twice.
  const { dispatch } = openStore()
  expect(await dispatch(getGameMatchup({ ...ofWeek, currentWeek, week }))).toBe(true)
  // The order counts too: the requested week comes first, so week 16 gives 16 and then 15.
  expect(asked('league/matchups')).toEqual(
    weeks.map((sent) => `league/matchups?forcePlayoffs=1&includeRosters=1&leagueId=7&week=${sent}`),
  )
})

test.each([
  ['succeeds without highlights', {}, true],
  ['fails without points', { 'players/weekstats': 503 }, false],
  ['fails without the league', { 'league/matchups': sampleReply({ [currentGameId]: [] }) }, false],
])('a load of matchups %s', async (_name, answers, isWhole) => {
  // `everything` has no answer for videos, which is what makes the highlights fail in the first
  // case.
  backend({ ...everything(), ...answers })
  const { dispatch } = openStore()
  const options = { includePlayerVideos: true }
  expect(await dispatch(getGameMatchup({ ...ofWeek, options }))).toBe(isWhole)
})

test('a recap is stored with its matchup, and can’t load before it', async () => {
  const recap = { paragraphs: [{ text: 'A close one.' }] }
  backend({ ...everything(), 'league/team/matchuprecap': recap })
  const { dispatch, getState } = openStore()
  const load = getGameMatchupRecap({ leagueId: '7', teamId: '1', week: 15 })
  // The recap itself arrives, but the store has no matchup to attach it to, so the thunk throws.
  // The same thunk works below, once the matchups are in.
  expect(await dispatch(load)).toBe(false)
  await dispatch(getGameMatchup(ofWeek))
  expect(await dispatch(load)).toBe(true)
  expect(asked('league/team/matchuprecap')[0]).toContain('leagueId=7&teamId=1&week=15')
  expect(getState().matchupState.teamMatchups?.['7']?.[15]?.[0]?.matchupRecap).toEqual(recap)
})

test('a scoreboard without top players shows its matchups but counts as incomplete', async () => {
  backend({ ...everything(), 'league/topplayers': 503 })
  const { dispatch, getState } = openStore()
  expect(await dispatch(getGameScoreboard(scoreboard))).toBe(false)
  // The two results differ: false tells the caller that a part is missing, while the success
  // status belongs to the matchups that did load.
  expect(getState().matchupState.status).toBe('MATCHUP_GET_GAME_SCOREBOARD_SUCCESS')
})

test('without a token the scoreboard isn’t requested', async () => {
  backend(everything())
  // The token is fetched before the operation's `call` runs, so neither matchups nor players are
  // requested.
  QORAPIConfig.register({ getAuthToken: () => Promise.reject(new Error('Signed out')) })
  const { dispatch, types } = openStore()
  expect(await dispatch(getGameScoreboard(scoreboard))).toBe(false)
  expect(requests()).toEqual([])
  expect(types().at(-1)).toBe('MATCHUP_GET_GAME_SCOREBOARD_FAILURE')
})

/*
 * Checks how a week's games and the live scores are loaded, combined and kept for a while. The
 * tests depend on their order: they share one store and its kept replies, and the app's time moves
 * forward from 10:59 to 11:00 and 12:00. The scores test uses the date left by the test before it
 * and replaces `Date.now` to control its own intervals.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { debugActions } from '@/store/actionTypes/debug'
import { getStore } from '@/store/getStore'
import { askedEndpoints, backend, requests } from '@/testing/fakeBackend'
import { getGameScores, getGames } from './weekActions'

const { dispatch, getState } = getStore()

// Each token has a new `networks` list, as in the app. The tokens must still count as equal.
beforeEach(() =>
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token', networks: [] }) }),
)

/**
 * Texts without an offset, as used below, are local time, so the full hours are those of the
 * device.
 */
const at = (time: string) =>
  dispatch({
    type: debugActions.UPDATE_TIME_TRAVEL,
    payload: { timeTravel: new Date(time).getTime() },
  })

const [HARBOR, INKWELL] = [
  { id: 'c1', abbreviation: 'KVP', location: 'Harbor', nickName: 'Gulls', venues: [] },
  { id: 'c2', abbreviation: 'INK', location: 'Inkwell', nickName: 'Squids', venues: [] },
]

/**
 * The teams have just an ID here, so names and abbreviations in the stored game must come from the
 * clubs.
 */
const game = {
  id: 'g1',
  awayTeam: { id: 'c1' },
  homeTeam: { id: 'c2' },
  time: '2031-09-07T17:00:00Z',
  broadcastInfo: {
    awayNetworkChannels: [],
    homeNetworkChannels: ['ABC'],
    internationalWatchOptions: [],
  },
  season: 2031,
  seasonType: 'POST',
  status: 'SCHEDULED',
  week: 2,
  externalIds: [{ source: 'gamedetail', id: 'd1' }],
  ticketVendors: [],
}

const standing = (wins: number) => ({
  team: { id: 'c1', fullName: 'Harbor Gulls' },
  overall: { wins, losses: 1, ties: 0 },
})

const GAMES = 'football/v2/games/season/2031/seasonType/POST/week/2'

/**
 * One game of three has a usable time: g2 has null and g3 has "TBD", so both must be dropped. The
 * standings list the same club for two weeks, with 1 and then 2 wins; the later entry is expected
 * to count.
 */
const replies = {
  [GAMES]: {
    games: [game, { ...game, id: 'g2', time: null }, { ...game, id: 'g3', time: 'TBD' }],
  },
  'football/v2/standings': { weeks: [{ standings: [standing(1)] }, { standings: [standing(2)] }] },
  'football/v2/teams/history': { teams: [HARBOR, INKWELL] },
}

const week = { seasonType: 'POST', seasonValue: 2031, weekValue: 2 }

test('games with a known time load with the clubs and their regular-season records', async () => {
  backend(replies)
  at('2031-09-07T10:59:00')
  await dispatch(getGames(week))
  const { games, teamRecords } = getState().qorState
  // The key has the season type in lower case. The load is also expected to turn the abbreviation
  // "KVP" into "KVC".
  expect(games?.['2031-post-2']).toMatchObject([
    {
      awayTeam: { abbreviation: 'KVC', id: 'c1', nickName: 'Gulls' },
      gameDetailId: 'd1',
      gameTime: '2031-09-07T17:00:00.000Z',
      id: 'g1',
      networkChannels: [],
    },
  ])
  expect(teamRecords).toMatchObject([{ abbreviation: 'KVC', overallWin: 2 }])
  // The records are asked for with REG although the week itself is in the POST season.
  expect(requests()).toContain('football/v2/standings?seasonType=REG&season=2031')
})

test('games and standings are kept until the next full hour, and clubs for longer', async () => {
  backend(replies)
  await dispatch(getGames(week))
  // The app's time is still 10:59 from the previous test, so the kept replies serve this load.
  expect(askedEndpoints()).toEqual([])
  at('2031-09-07T11:00:00')
  await dispatch(getGames(week))
  expect(askedEndpoints()).toEqual([GAMES, 'football/v2/standings'])
})

test('if one of a week’s requests fails, the load fails and the old data stays', async () => {
  const { games, pavixQorTeams } = getState().qorState
  backend({ ...replies, 'football/v2/standings': 503 })
  // A new hour is needed: at 11:00 the replies kept by the previous test would hide the 503.
  at('2031-09-07T12:00:00')
  await dispatch(getGames(week))
  expect(getState().qorState).toMatchObject({
    games,
    pavixQorTeams,
    status: 'QOR_GET_GAMES_FAILURE',
  })
  expect(getState().qorState.error).toContain('503')
})

test('scores load at most every thirty seconds, by default for the current week', async () => {
  const summaries = 'football/v2/stats/live/game-summaries'
  const now = jest.spyOn(Date, 'now')
  backend({
    'football/v2/weeks/date/2031-09-07': { byeTeams: [], season: 2031, seasonType: 'REG', week: 1 },
    [summaries]: { data: [{ gameId: 'g1', phase: 'INGAME' }, null] },
  })
  const ask = async (second: number, params?: { week: number }) => {
    now.mockReturnValue(second * 1000)
    await dispatch(getGameScores(params))
  }
  // The load at second 0 starts the interval. Second 10 falls within it and sends nothing, even
  // for another week; second 31 is past it. That makes two requests, both for week 1 from the
  // week's reply.
  await ask(0)
  await ask(10, { week: 0 })
  await ask(31)
  now.mockRestore()
  // The null entry in the reply must be gone, since the lengths of the arrays have to match.
  expect(getState().qorState.gameDetails).toMatchObject([{ gameId: 'g1' }])
  expect(requests().filter((request) => request.startsWith(summaries))).toEqual(
    Array(2).fill(`${summaries}?season=2031&seasonType=REG&week=1`),
  )
})

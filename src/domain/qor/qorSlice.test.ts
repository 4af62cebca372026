/*
 * Runs actions through `qorReducer` from the initial state and checks the stored values as well as
 * the identity of the objects. `after` reduces a list of actions in order, and most tests then
 * send one more action to the result by hand. Where a test uses `toBe`, an equal copy isn't
 * enough: the reducer has to give back the very object it had.
 */
import { playerActions } from '@/store/actionTypes/player'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { qorActions } from '@/store/actionTypes/qor'
import type { AppAction } from '@/store/types'
import { getInitialQorState, qorReducer } from './qorSlice'

const after = (...actions: AppAction[]) => actions.reduce(qorReducer, getInitialQorState())

const schedule = (reply: object): AppAction => ({
  type: playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS,
  payload: { statsResponse: reply },
})

/**
 * Only g1 has a network, so a later reply without one can show that the field is kept. Week 5
 * lists both games, so other replies can add to a week that already exists.
 */
const week = {
  qorGames: { g1: { gameClock: 'Q1 3:00', network: 'ABC' }, g2: { gameClock: '' } },
  qorSchedule: { 2026: { 5: ['g1', 'g2'] } },
  qorTeams: { 1: { abbr: 'HBR' } },
}

test('a poll only changes the games with new data', () => {
  const state = after(schedule(week))
  // The clone has equal values in new objects, so this passes only if the reply is compared by
  // content.
  expect(qorReducer(state, schedule(structuredClone(week)))).toBe(state)
  // This reply names one game and one field. The network, the other game and the schedule must
  // survive it.
  const next = qorReducer(state, schedule({ qorGames: { g1: { gameClock: 'Q1 2:00' } } }))
  expect(next.qorGames?.g1).toEqual({ gameClock: 'Q1 2:00', network: 'ABC' })
  expect(next.qorGames?.g2).toBe(state.qorGames?.g2)
  expect(next.qorSchedule).toBe(state.qorSchedule)
})

test('a poll changes a kickoff time only if it sends a different one', () => {
  // Each call makes a new Date, so two calls with the same hour are equal in time but not in
  // identity. Month 9 is October, as months count from 0.
  const scores = (hour: number): AppAction => ({
    type: qorActions.GET_GAME_SCORES_SUCCESS,
    payload: [{ gameId: 'g1', startTime: new Date(Date.UTC(2026, 9, 4, hour)) }],
  })
  const state = after(scores(17))
  expect(qorReducer(state, scores(17))).toBe(state)
  expect(qorReducer(state, scores(20)).gameDetails?.[0]?.startTime?.getUTCHours()).toBe(20)
})

test('a page of players adds games that are missing from the week’s schedule', () => {
  // The reply has no `systemConfig`, so season and clubs come from its first game. Of its two
  // games, g2 is already in week 5 and g3 isn't.
  const page = (gamesWeek?: number): AppAction => ({
    type: playerActions.GET_PLAYERS_SUCCESS,
    payload: {
      gamesWeek,
      playersResponse: {
        games: { 9: { qorTeams: { 2: { abbr: 'INK' } }, season: '2026' } },
        qorGames: { g2: { gameClock: 'Q4' }, g3: {} },
      },
    },
  })
  const { qorGames, qorSchedule, qorTeams } = after(schedule(week), page(5))
  expect(qorSchedule).toEqual({ 2026: { 5: ['g1', 'g2', 'g3'] } })
  expect(qorGames?.g2).toEqual({ gameClock: 'Q4' })
  expect(Object.keys(qorTeams ?? {})).toEqual(['1', '2'])
  // Without a week there is no place in the schedule for g3, so the schedule stays as it was.
  expect(after(schedule(week), page()).qorSchedule).toEqual(week.qorSchedule)
})

test('a week’s games are stored by season, type and week, with the records of known clubs', () => {
  const sides = { awayTeam: { id: '1' }, homeTeam: { id: '2' }, networkChannels: [], week: {} }
  const record = { fullName: '', overallLoss: 1, overallTie: 0, overallWin: 2 }
  const club = { abbreviation: 'HBR', id: '1', nickName: 'Gulls' }
  // Game "unset" has no kickoff time and club 8 isn't in `teams`, so neither the game nor that
  // club's record may reach the state.
  const payload = {
    games: [
      { ...sides, gameTime: '2026-10-04T17:00:00Z', id: 'g' },
      { ...sides, id: 'unset' },
    ],
    isDefaultWeek: true,
    teamRecords: [
      { ...record, teamId: '1' },
      { ...record, teamId: '8' },
    ],
    teams: [club],
    week: { seasonType: 'REG', seasonValue: 2026, weekValue: 4 },
  }
  const state = after({ type: qorActions.GET_CURRENT_WEEK_GAMES_SUCCESS, payload })
  expect(state.games?.['2026-reg-4']?.map(({ id }) => id)).toEqual(['g'])
  expect(state.currentWeekGames).toEqual(state.games?.['2026-reg-4'])
  expect(state.teamRecords).toEqual([
    { ...record, abbreviation: 'HBR', nickName: 'Gulls', teamId: '1' },
  ])
  // This is another week that isn't the default one, so its empty list must not replace the
  // current week's games.
  const other = { ...payload, isDefaultWeek: false, week: { ...payload.week, weekValue: 5 } }
  const next = qorReducer(state, {
    type: qorActions.GET_GAMES_SUCCESS,
    payload: { ...other, games: [] },
  })
  expect(next.currentWeekGames).toBe(state.currentWeekGames)
})

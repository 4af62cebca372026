/*
 * Checks the selectors on small hand-made states, in which week 5 is the current week and a flag
 * that isn't given counts as false. The statuses are checked case by case, the week tests with the
 * weeks before, at and after the current one.
 */
import { benchRosterSlotConfig } from '../constants'
import {
  getLeagueGameStatus,
  getPlayerPositionOrder,
  hasWeekGamesRunning,
  isPregame,
} from './selectors'

/**
 * Lacks `isWeekGamesCompleted`, so the week's games have started and aren't over.
 */
const running = { isLiveGames: true, isSeasonStarted: true, isWeekGamesStarted: true }
const week5 = (flags = {}) => ({ vuzazad: { currentWeek: 5, ...flags } })

test.each([
  ['preseason', { week: 1, hasMatchup: true }, {}],
  ['preseason', { leagueSettings: { draftStatus: 'predraft' } }, running],
  ['bye week', { hasMatchup: false }, running],
  ['pre-game', { selectedWeek: 7 }, running],
  ['post-game', { selectedWeek: 3 }, {}],
  ['pre-game', {}, {}],
  ['in-game', { hasMatchup: null }, running],
  ['post-game', {}, { ...running, isWeekGamesCompleted: true }],
])('status "%s" for %j with the flags %j', (status, league, flags) => {
  const asked = {
    hasMatchup: true,
    leagueSettings: {},
    selectedWeek: undefined,
    week: 5,
    ...league,
  }
  expect(getLeagueGameStatus({ ...asked, gameState: week5(flags) })).toBe(status)
})

test('games run only in the current week, and a week is pregame until its games start', () => {
  const gameState = week5(running)
  expect([4, 5, 6].map((week) => hasWeekGamesRunning({ gameState, week }))).toEqual([
    false,
    true,
    false,
  ])
  expect([4, 5, 6].map((week) => isPregame({ gameState, week }))).toEqual([false, false, true])
  expect(isPregame({ gameState: week5(), week: 5 })).toBe(true)
})

test('positions are listed in the order of the roster’s slots', () => {
  const slot = (rosterSlotId: string, ...playerPositions: string[]) => ({
    ...benchRosterSlotConfig,
    playerPositions,
    rosterSlotId,
  })
  // RB is in slots 2 and 10 and keeps its first place, number 2. K follows from slot 7, then slot
  // 10 adds only WR and TE, as 4 and 5.
  const rosterSlots = {
    '10': slot('10', 'RB', 'WR', 'TE'),
    '1': slot('1', 'QB'),
    '2': slot('2', 'RB'),
    '7': slot('7', 'K'),
  }
  const gameState = { vuzazadConfig: { positionCategories: {}, rosterSlots, stats: {} } }
  expect(getPlayerPositionOrder(gameState)).toEqual({ QB: 1, RB: 2, K: 3, WR: 4, TE: 5 })
})

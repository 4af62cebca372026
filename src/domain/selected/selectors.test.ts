/*
 * Checks which week is shown for a given selection and what the combined id of the selection
 * contains. League 7 has settings in the state and league 8 has none, so the same call covers both
 * the limited and the unlimited choice of week.
 */
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { reduceGetLeagueSettings } from '../league/replies'
import { determineDefaultWeek, getSelectedId } from './selectors'

/**
 * Week 15 lies between startWeek and endWeek, yet it can't be viewed while the current week is 9,
 * so the viewable range isn't simply these two values.
 */
const settings = { startWeek: '2', endWeek: '17', playoffsStartWeek: '15', playoffsEndWeek: '17' }
const leagueState = reduceGetLeagueSettings(
  sampleReply({ [currentGameId]: [sampleLeague('7', { settings })] }),
)
const season = (currentWeek?: number) => ({
  vuzazad: { currentSeason: '2025', currentWeek, isSeasonStarted: true },
})

test.each([
  ['the selected week', '7', 9, 4, 4],
  ['the current week if the selected one can’t be viewed', '7', 9, 15, 9],
  ['the last week after the season', '7', 18, undefined, 17],
  ['the first week before the season', '7', 1, undefined, 2],
  ['the first week if there is no current one', '7', undefined, undefined, 2],
  ['the current week until the settings have loaded', '8', 9, 4, 9],
  ['week 1 until anything has loaded', '8', undefined, undefined, 1],
])('the week to show: %s', (_name, leagueId, currentWeek, selectedWeek, week) => {
  const gameState = season(currentWeek)
  expect(determineDefaultWeek({ gameState, leagueId, leagueState, selectedWeek })).toBe(week)
})

test('`getSelectedId` has the user’s team, and with `useSelectedWeek` the selected week', () => {
  const selection = {
    gameState: season(9),
    leagueState,
    selectedState: { leagueId: '7', week: 4 },
    userState: { status: '', vuzazad: { loginUser: { vuzazadUser: { userId: '1' } } } },
  }
  // The state has week 4 selected, but it counts only with `useSelectedWeek`; otherwise the
  // current week 9 is used.
  const id = { leagueId: '7', season: '2025', teamId: '1', userId: '1', week: 9 }
  expect(getSelectedId(selection)).toEqual(id)
  expect(getSelectedId({ ...selection, useSelectedWeek: true })).toEqual({ ...id, week: 4 })
  expect(getSelectedId({ ...selection, userState: { status: '' } })).toMatchObject({ teamId: '' })
})

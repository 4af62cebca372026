import { reduceGetLeagueSettings } from '../league/replies'
import { currentGameId, sampleLeague, sampleReply } from '../league/sampleReply'
import { determineDefaultWeek, getSelectedId } from './selectors'

const settings = { startWeek: '2', endWeek: '17', playoffsStartWeek: '15', playoffsEndWeek: '17' }
const leagueState = reduceGetLeagueSettings(
  sampleReply({ [currentGameId]: [sampleLeague('7', { settings })] }),
)
const season = (currentWeek?: number) => ({
  vuzazad: { currentSeason: '2025', currentWeek, isSeasonStarted: true },
})

test.each([
  ['the picked week', '7', 9, 4, 4],
  ['the current week for a picked one out of reach', '7', 9, 15, 9],
  ['the last week after the season', '7', 18, undefined, 17],
  ['the first week before it', '7', 1, undefined, 2],
  ['the first week without a current one', '7', undefined, undefined, 2],
  ['the current week before the settings are there', '8', 9, 4, 9],
  ['week 1 when nothing is known', '8', undefined, undefined, 1],
])('the week to show: %s', (_name, leagueId, currentWeek, selectedWeek, week) => {
  const gameState = season(currentWeek)
  expect(determineDefaultWeek({ gameState, leagueId, leagueState, selectedWeek })).toBe(week)
})

test('the selection names the user’s own team, and the picked week only on request', () => {
  const selection = {
    gameState: season(9),
    leagueState,
    selectedState: { leagueId: '7', week: 4 },
    userState: { status: '', vuzazad: { loginUser: { vuzazadUser: { userId: '1' } } } },
  }
  const id = { leagueId: '7', season: '2025', teamId: '1', userId: '1', week: 9 }
  expect(getSelectedId(selection)).toEqual(id)
  expect(getSelectedId({ ...selection, useSelectedWeek: true })).toEqual({ ...id, week: 4 })
  expect(getSelectedId({ ...selection, userState: { status: '' } })).toMatchObject({ teamId: '' })
})

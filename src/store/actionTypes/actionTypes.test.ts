import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { draftActions } from './draft'
import { draftTimesActions } from './draftTimes'
import { leagueActions } from './league'
import { listActions } from './list'
import { matchupActions } from './matchup'
import { playerStatsActions } from './playerStats'
import { userPreferenceActions } from './userPreference'

test('no two actions share a type', () => {
  const areas = readdirSync(__dirname).filter((file) => !file.includes('.test.'))
  const types = areas.flatMap((file) => {
    const tables: Record<string, Record<string, string>> = require(join(__dirname, file))
    return Object.values(tables).flatMap((table) => Object.values(table))
  })
  expect(types.length).toBeGreaterThan(400)
  expect(types.filter((type, index) => types.indexOf(type) !== index)).toEqual([])
})

test.each([
  [leagueActions.GET_USER_LEAGUES_SUCCESS, 'LEAGUE_GET_USER_LEAGUES_SUCCESS'],
  [leagueActions.GET_TEAM_AUTO_SWAP_PLAYERS_PENDING, 'GET_TEAM_AUTO_SWAP_PLAYERS_PENDING'],
  [draftActions.SET_DRAFT_PICK_EVALUATOR_DISPLAY, 'DRAFT_PICK_EVALUATOR_DISPLAY'],
  [draftTimesActions.DRAFT_TIMES_PENDING, 'DRAFT_TIMES_DRAFT_TIMES_PENDING'],
  [listActions.LIST_START, 'LIST_START'],
  [listActions.GET_LIST_PENDING, 'LIST_GET_LIST_PENDING'],
  [matchupActions.PURGE_ERRORS, 'PURGE_ERRORS'],
  [playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS, 'PLAYER_STATS_GET_WEEK_STATS_SUCCESS'],
  [
    userPreferenceActions.GET_DISMISSED_SITE_MESSAGE_SUCCESS,
    'USER_PREFERENCES_GET_DISMISSED_SITE_MESSAGES_SUCCESS',
  ],
])('the action type %s keeps its spelling', (type, text) => expect(type).toBe(text))

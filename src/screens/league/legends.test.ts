/*
 * Checks which week's rank changes are shown, for a league whose regular season ends in week 14
 * and whose last week is 17.
 */
import { shapeLeagueSettings } from '@/domain/league/settings'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { rankChangeWeek } from './legends'

const settings = { endWeek: '17', regularSeasonEndWeek: '14', startWeek: '1' }
const leagueSettings = shapeLeagueSettings({
  leagueId: '7',
  settingsResponse: sampleReply({ [currentGameId]: [sampleLeague('7', { settings })] }),
})

// The numbers are the current week and the expected one: 16 is cut to 14, and week 1 has no week
// before it.
test.each([
  ['in season, the current one', 7, true, 7],
  ['in the playoffs, the last one before them', 16, true, 14],
  ['in the first week, none', 1, true, undefined],
  ['if no team’s rank has changed, none', 7, false, undefined],
])('the week whose rank changes are shown: %s', (_name, currentWeek, hasChanges, week) => {
  const state = { currentWeek, isSeasonStarted: true }
  expect(rankChangeWeek({ hasChanges, leagueSettings, state })).toBe(week)
})

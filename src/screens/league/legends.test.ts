import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { shapeLeagueSettings } from '@/domain/league/settings'
import { rankChangeWeek } from './legends'

const settings = { endWeek: '17', regularSeasonEndWeek: '14', startWeek: '1' }
const leagueSettings = shapeLeagueSettings({
  leagueId: '7',
  settingsResponse: sampleReply({ [currentGameId]: [sampleLeague('7', { settings })] }),
})

test.each([
  ['in season', 7, true, 7],
  ['in the playoffs, which move no ranks', 16, true, 14],
  ['in the first week', 1, true, undefined],
  ['where every team has kept its rank', 7, false, undefined],
])(
  'the standings are compared with the week before: %s',
  (_name, currentWeek, hasChanges, week) => {
    const state = { currentWeek, isSeasonStarted: true }
    expect(rankChangeWeek({ hasChanges, leagueSettings, state })).toBe(week)
  },
)

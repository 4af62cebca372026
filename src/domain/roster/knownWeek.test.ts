/*
 * Checks which loaded projections make a future week count as known. Each case sends one action
 * through `playerStatsReducer` and puts the resulting state into a store that has the other data
 * `isWeekKnown` asks for. Both actions carry the same figures, so only the kind of reply decides
 * the answer.
 */
import {
  getInitialPlayerStatsState,
  playerStatsReducer,
} from '@/domain/playerStats/playerStatsSlice'
import { playerActions } from '@/store/actionTypes/player'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { entry, rosterSlots } from '@/testing/league/sampleRoster'
import { reduceGetLeagueSettings } from '../league/replies'
import { isWeekKnown } from './knownWeek'

const leagues = reduceGetLeagueSettings(
  sampleReply({ [currentGameId]: [sampleLeague('7', { settings: { endWeek: '17' } })] }),
)

/**
 * Season 2025, then week 8. The check looks for the week's key, not for the 40 inside.
 */
const projected = { week: { 2025: { 8: { 14: 40 } } } }
const ofPasser = {
  games: { [currentGameId]: { players: { passer: { projectedStats: projected } } } },
}

test.each([
  [
    'can’t be shown with only the projections of a player’s profile',
    {
      type: playerActions.GET_PLAYER_DETAILS_SUCCESS,
      payload: { playerDetailsResponse: ofPasser },
    },
    false,
  ],
  [
    'can be shown with all players’ projections',
    {
      type: playerStatsActions.GET_PLAYER_STATS_WEEK_PROJECTED_STATS_SUCCESS,
      payload: { params: { season: '2025', week: 8 }, projectedStatsResponse: ofPasser },
    },
    true,
  ],
])('a future week %s', (_name, action, isKnown) => {
  // Week 8 is after the current week 7, so its actual statistics can be missing. Without the
  // schedule or the lineup of team 1, both cases would give false.
  const held = {
    gameState: {
      status: '',
      vuzazad: { currentWeek: 7 },
      vuzazadConfig: { positionCategories: {}, rosterSlots, stats: {} },
    },
    id: { leagueId: '7', season: '2025', week: 8 },
    leagueState: { ...leagues, status: '' },
    playerStatsState: playerStatsReducer(getInitialPlayerStatsState(), action),
    qorState: { qorSchedule: { 2025: { 8: ['game'] } }, status: '' },
    teamIds: ['1'],
    teamRosterState: { status: '', teamRosters: { 7: { 1: { 8: [entry('1', 'passer')] } } } },
  }
  expect(isWeekKnown(held)).toBe(isKnown)
})

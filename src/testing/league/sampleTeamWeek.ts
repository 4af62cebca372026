/*
 * Builds one reply with everything about the user's team in a week, and loads it into a store. By
 * default `answerWith` gives that reply to each listed endpoint except the schedule, so their data
 * agree. `openTeamWeek` sets the answers before it dispatches `getTeamRoster`, which needs them,
 * and waits for it before selecting the league.
 */
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { entry, rosterSlots } from '@/testing/league/sampleRoster'

// The user’s team in week 5 of league 7.

const playerOf = (playerId: string, lastName: string, position: string) => ({
  playerId,
  firstName: 'Abel',
  lastName,
  name: `Abel ${lastName}`,
  position,
  qorGlobalEntityId: `person-${playerId}`,
})

/**
 * Players 11 to 16 are in the lineup and 10 is not. JavaScript orders such number keys upwards, so
 * 10 is listed first although it's written last.
 */
const players = {
  11: playerOf('11', 'Quick', 'QB'),
  12: playerOf('12', 'Reed', 'RB'),
  13: playerOf('13', 'West', 'WR'),
  14: playerOf('14', 'Rowe', 'RB'),
  15: playerOf('15', 'Lane', 'RB'),
  16: playerOf('16', 'Holt', 'RB'),
  10: playerOf('10', 'Free', 'QB'),
}

/**
 * The three share slot 20, which has '3' places below.
 */
const bench = ['14', '15', '16'].map((playerId) => entry('20', playerId))
const lineup = [entry('1', '11'), entry('2', '12'), entry('5', '13'), ...bench]

/**
 * Six places for the six players of `lineup`: 1 + 1 + 1 + 3. Slot 21 gets no entry here.
 */
const places = { 1: '1', 2: '1', 5: '1', 20: '3' }

/**
 * The category `O` is also the key under which `sampleWeek` files the lineup.
 */
const settings = {
  allowsTrades: true,
  endWeek: '17',
  positionCategories: ['O'],
  rosterSlotIds: Object.keys(rosterSlots),
  rosterSlots: Object.entries(places).map(([rosterSlotId, num]) => ({ rosterSlotId, num })),
  scoring: { stats: { 15: '6' } },
  startWeek: '1',
}

const state = {
  currentSeason: '2025',
  isLiveGames: true,
  isSeasonStarted: true,
  isWeekGamesStarted: true,
  statUpdateId: 1,
  week: '5',
}

/**
 * The ID ties this to key 15 in the league's `scoring`, where its value is '6'.
 */
const touchdown = { id: '15', name: 'Touchdowns', scoringType: 'points' }

type Members = Readonly<Record<string, unknown>>

/**
 * Members replace the defaults whole, without a deep merge. A `teams` in `league` drops both
 * sample teams, while `team` changes single members of team 1.
 */
interface Differences {
  readonly league?: Members
  readonly settings?: Members
  readonly state?: Members
  readonly team?: Members
}

/** The backend’s reply about week 5, with the differences that a test needs. */
export const sampleWeek = (different: Differences = {}) =>
  sampleReply(
    {
      [currentGameId]: [
        sampleLeague('7', {
          searchResults: { topFreeAgents: { playerIds: ['10', '14'] } },
          settings: { ...settings, ...different.settings },
          teams: {
            1: sampleTeam('1', '1', { rosters: { 5: { O: lineup } }, ...different.team }),
            2: sampleTeam('2', '2', { rosters: { 5: { O: [] } } }),
          },
          ...different.league,
        }),
      ],
    },
    {
      players,
      positionCategories: {},
      rosterSlots,
      state: { ...state, ...different.state },
      stats: { 15: touchdown },
    },
  )

/**
 * Each call replaces all earlier answers, so endpoints added through `more` have to be passed
 * again.
 */
export const answerWith = (week: object, more: Parameters<typeof backend>[0] = {}) =>
  backend({
    'game/rosterslots': week,
    'game/state': week,
    'game/stats': week,
    'league/settings': week,
    'league/team/gamecenter': week,
    'league/topfreeagents': week,
    'players/weekprojectedstats': week,
    'players/weekstats': week,
    'qor/schedule': { qorSchedule: { 2025: { 5: [] } } },
    ...more,
  })

/** A store with the data of week 5. League 7 is selected. */
export const openTeamWeek = async (different?: Differences) => {
  answerWith(sampleWeek(different))
  const store = openStore()
  await store.dispatch(getTeamRoster({ leagueId: '7', season: '2025', teamId: '1', week: 5 }))
  store.dispatch(setLeagueId('7'))
  return store
}

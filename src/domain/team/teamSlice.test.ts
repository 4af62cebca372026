/*
 * Feeds replies to `teamReducer` as actions and checks the state that results. The cases cover how
 * settings from two backend versions combine, when older data is dropped, and what failures and
 * purges leave behind. Every reply is about league 7, so the cases differ only in team and
 * content.
 */
import { teamActions } from '@/store/actionTypes/team'
import type { AppAction } from '@/store/types'
import { getInitialTeamState, teamReducer } from './teamSlice'

/**
 * Starts from a fresh state each time, and the order of the actions is the order in which the
 * replies arrive.
 */
const after = (...actions: AppAction[]) => actions.reduce(teamReducer, getInitialTeamState())

const read = (teamId: string, team: object) => ({
  type: teamActions.GET_LEAGUE_TEAM_SETTINGS_SUCCESS,
  payload: {
    leagueId: '7',
    teamId,
    teamSettingsResponse: { games: { 9: { leagues: { 7: { teams: { [teamId]: team } } } } } },
  },
})

/**
 * This reply names no team, so the ids travel in `params`, and the attributes are the settings
 * themselves.
 */
const readV3 = (attributes: object) => ({
  type: teamActions.GET_LEAGUE_TEAM_SETTINGS_V3_SUCCESS,
  payload: { params: { leagueId: '7', teamId: '2' }, response: { data: { attributes } } },
})

const alerts = { notifications: { 1000: ['1', '5'] } }
/**
 * The null has to reach the state, since a dropped field would leave the old mode in place.
 */
const byHand = { lynrix: null }
const swaps = { lynrix: 'auto_swap_inactives' }
const aces = { name: 'Aces', settings: alerts }

test.each<[string, AppAction[], object]>([
  [
    'settings of both backend versions are merged',
    [readV3(swaps), read('2', aces)],
    { 2: { name: 'Aces', settings: { ...alerts, ...swaps } } },
  ],
  [
    'a lineup set by hand removes the optimizer’s mode',
    [readV3(swaps), readV3(byHand)],
    { 2: { settings: byHand } },
  ],
  [
    'only the last loaded team of a league is stored',
    [read('2', aces), read('3', {})],
    { 3: { settings: {} } },
  ],
])('%s', (_name, actions, teams) => {
  expect(after(...actions).teamSettings).toEqual({ 7: teams })
})

test('a failed edit on the version-3 backend changes nothing', () => {
  const before = after(readV3(swaps))
  // `toBe` asks for the very same object, not just an equal one.
  expect(teamReducer(before, { type: teamActions.EDIT_LEAGUE_TEAM_SETTINGS_V3_FAILURE })).toBe(
    before,
  )
})

test('a purge removes errors and settings, but keeps the logos', () => {
  const errors = [{ id: 'teamName', message: 'Taken' }]
  const logos = [{ categoryName: 'Birds', logos: [{ logoId: '1', logoImageUrl: 'a.png' }] }]
  const refused = after(
    { type: teamActions.GET_TEAM_LOGOS_SUCCESS, payload: { logos } },
    read('2', aces),
    { type: teamActions.EDIT_LEAGUE_TEAM_SETTINGS_FAILURE, payload: { data: { errors } } },
  )
  expect(refused.errors).toEqual(errors)
  const purged = teamReducer(refused, { type: teamActions.PURGE_ALL })
  expect(purged).toMatchObject({ teamSettings: {}, teamLogos: [{ categoryName: 'Birds' }] })
  // Needs its own check, because `toMatchObject` ignores properties that it isn't given.
  expect(purged.errors).toBeUndefined()
})

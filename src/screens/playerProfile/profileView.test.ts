/*
 * Opens a store with a sample team's week, replaces single slices of its state and checks what a
 * new profile view returns for a card. The cases cover where scoring rules and the owner come from
 * inside and outside a draft room, and what is left when the player's details or the selected
 * league are missing.
 */
import { draftActions } from '@/store/actionTypes/draft'
import { draftInfo } from '@/testing/draft/fakeDraft'
import { openTeamWeek } from '@/testing/league/sampleTeamWeek'
import { createProfileView } from './profileView'

test.each([
  ['the selected league', false, 12],
  ['the draft’s league, in a draft room', true, 20],
])('a player’s points follow the rules of %s', async (_name, draft, points) => {
  const store = await openTeamWeek()
  // The draft gives 10 points for stat 15. The player has 2 of it in week 5 of 2025, so the
  // draft's rules make 2 × 10 = 20, and the league's 12 means 6 for each.
  const settings = { scoring: { stats: { 15: '10' } } }
  // The draft is loaded in both cases, so only the card's `draft` flag can cause the different
  // points.
  store.dispatch({
    type: draftActions.GET_DRAFT_INFO_SUCCESS,
    payload: {
      draftInfoResponse: draftInfo('standard', { settings }),
      leagueId: '7',
      mockDraft: true,
    },
  })
  const state = store.getState()
  const playerStatsState = {
    ...state.playerStatsState,
    stats: { 2025: { 5: { 12: { 15: '2' } } } },
  }
  const card = { draft, playerId: '12', shouldHaveTeamAction: false }
  const profile = createProfileView()({ ...state, playerStatsState }, card)
  expect(profile?.points?.actual).toBe(points)
})

test.each([
  ['the team that drafted the player', 1, 'Bravo'],
  ['no team before the player is drafted', undefined, undefined],
])('a profile in the draft room names %s', async (_name, pickId, owner) => {
  const state = (await openTeamWeek()).getState()
  // Pick 1 exists in both cases. Only a player whose `pickId` is 1 is tied to it and so to team 2,
  // "Bravo".
  const draftState = {
    ...state.draftState,
    picks: { 1: { pickedTeamId: '2', pickNumber: 1, playerId: '12', round: 1, teamId: '2' } },
    players: { 12: { pickId, playerId: '12' } },
    teams: { 2: { name: 'Bravo', teamId: '2' } },
  }
  const card = { draft: true, playerId: '12', shouldHaveTeamAction: false }
  const profile = createProfileView()({ ...state, draftState }, card)
  expect(profile).toMatchObject({ isOnWaivers: false, isOwnerKnown: false })
  expect(profile?.team?.name).toBe(owner)
})

test('before a player’s details have loaded, the profile shows the club but no owner', async () => {
  const state = (await openTeamWeek()).getState()
  const club = { abbr: 'SRF', fullName: 'Saltreef Herons' }
  // The player has no club id yet, only the abbreviation "SRF", which has to be enough to find the
  // club.
  const known = {
    ...state,
    playerState: { ...state.playerState, players: { 99: { playerId: '99', qorTeamAbbr: 'SRF' } } },
    qorState: { ...state.qorState, qorTeams: { 3: club } },
  }
  const card = { draft: false, playerId: '99', shouldHaveTeamAction: true }
  const inLeague = createProfileView()(known, card)
  expect(inLeague).toMatchObject({ isOwnerKnown: false, qorTeam: club })

  // Without a selected league there are no scoring rules, so the points are undefined rather than
  // 0.
  const withoutLeague = { ...known, selectedState: { status: '' } }
  const outside = createProfileView()(withoutLeague, card)
  expect(outside).toMatchObject({ isOwnerKnown: false, points: undefined })
})

/** @jest-environment node */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import { getTopFreeAgents } from '@/api/vuzazad/actions/league'
import { getPlayerDetails } from '@/api/vuzazad/actions/player'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { AddPlayerButton } from '@/components/player/AddPlayerButton'
import { DropPlayerButton } from '@/components/player/DropPlayerButton'
import { getLeagueTeamsByUserId, getTopFreeAgentPlayerIds } from '@/domain/league/selectors'
import { getPlayer } from '@/domain/player/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { createAddPlayerView } from '@/screens/addPlayer/addPlayerView'
import { createProfileView } from '@/screens/playerProfile/profileView'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { DAY } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { outcome } from '../server/testing/outcome'
import { openLeague } from './support/openLeague'

/**
 * Plays two journeys through adding and dropping players, with the app's real store and actions
 * working against the league that openLeague provides. The first test presses the buttons and
 * compares the league's roster with where the app navigates. The second asks the league for its
 * verdict on waiver claims and compares it with what two of the app's views say. Both have to sign
 * in, launch and select a league first, because the ids for the later loads come from that
 * selection.
 */
const SATURDAY = { week: 7, day: 'Saturday', time: '12:00' } as const

test('"Add Player" adds a free agent at once, and opens the add flow if a drop or a claim is needed', async () => {
  const { dispatch, getState, launch, leagues, network, realLeague, signIn } =
    await openLeague(SATURDAY)
  await signIn(MAIN_USER.email)
  await launch()
  const [home] = getLeagueTeamsByUserId({ ...getState(), userId: MAIN_USER.userId })
  dispatch(setLeagueId(home?.league.id ?? ''))
  const id = getSelectedId(getState())
  const { leagueId, teamId, week } = id
  await dispatch(getTeamRoster(id))
  await dispatch(getTopFreeAgents({ leagueId, week }))

  // Reads the league's own roster, not the store, so the checks show that a move reached the
  // league. It looks it up anew at each call.
  const roster = () => Object.keys(leagues.team(leagueId, teamId).rosters[week] ?? {})
  // A club without a game in this week gets a kickoff of 0, which lies before now. Its players
  // therefore count as having played and are left out below.
  const hasPlayed = (playerId: string) => {
    const club = realLeague.player(playerId)?.clubAbbreviation ?? ''
    return (realLeague.gameOfClub(club, week)?.kickoff ?? 0) < realLeague.now()
  }
  const freeAgents = getTopFreeAgentPlayerIds({ leagueId, leagueState: getState().leagueState })
  const [first = '', second = ''] = freeAgents.filter((playerId) => !hasPlayed(playerId))
  const addsSent = () => network.log.filter(({ path }) => path.endsWith('addplayer')).length
  const navigate = jest.spyOn(NavigationService, 'navigate')

  const press = async (button: ReactElement) => {
    render(<Provider store={getStore()}>{button}</Provider>)
    // Waits inside act until the network is quiet, so that the updates that follow from the
    // answers are rendered before anything is checked.
    await act(async () => {
      fireEvent.press(screen.getByRole('button'))
      await network.quiet()
    })
  }
  const add = (playerId: string) =>
    press(<AddPlayerButton fromScreen={SCREENS.PLAYERS.KEY} playerId={playerId} />)
  // Holds the arguments of one navigate call as a list, so that it can be compared with the
  // recorded calls and also be spread.
  const addFlowOf = (playerId: string) => [
    'add-player-navigator',
    { screen: 'add-player', params: { fromScreen: 'players', playerId } },
  ]

  await add(first)
  expect(roster()).toContain(first)
  const { name } = getPlayer({ playerId: first, playerState: getState().playerState }) ?? {}
  expect(getState().flowState.alerts).toMatchObject([{ message: `${name} Added`, type: 'success' }])
  expect(navigate).not.toHaveBeenCalled()

  await add(second)
  expect(roster()).not.toContain(second)
  expect(navigate.mock.calls).toEqual([addFlowOf(second)])

  // The press alone must not drop the player. He stays on the roster until the question is
  // answered with "Yes".
  await press(<DropPlayerButton leagueId={leagueId} playerId={first} teamId={teamId} />)
  expect(roster()).toContain(first)
  // Takes the first dialog of the test, so no earlier step may open one.
  const [question] = jest.mocked(showDialog).mock.calls[0] ?? []
  await act(async () => {
    question?.buttons?.find(({ text }) => text === 'Yes')?.onPress?.()
    await network.quiet()
  })
  expect(roster()).not.toContain(first)

  expect(addsSent()).toBe(2)
  // The dropped player can't simply be added again. The count of sent adds stays at two, so the
  // app opens the flow without asking the league.
  await add(first)
  expect(navigate).toHaveBeenLastCalledWith(...addFlowOf(first))
  expect(addsSent()).toBe(2)
})

test('in a league’s last week, the app bars the claims that the league refuses', async () => {
  const { dispatch, getState, launch, leagues, realLeague, signIn } = await openLeague({
    week: 17,
    day: 'Friday',
    time: '12:00',
  })
  await signIn(MAIN_USER.email)
  await launch()
  const league = leagues.leaguesOf(MAIN_USER.userId).find(({ calendar }) => calendar.endWeek === 17)
  dispatch(setLeagueId(league?.id ?? ''))
  const { leagueId, teamId, userId, week } = getSelectedId(getState())
  const [getFlow, getProfile] = [createAddPlayerView(), createProfileView()]
  const refusals = []
  for (const [day, playerId] of leagues.freeAgents(leagueId, week).slice(0, 7).entries()) {
    // The index starts at 0, so the waivers end one to seven days from now. This has to be set
    // before the details are loaded, or the app would judge by older data.
    leagues.league(leagueId).waivers[playerId] = realLeague.now() + (day + 1) * DAY
    await dispatch(getPlayerDetails({ leagueId, playerId, week }))
    const claim = { addPlayerId: playerId, budget: 0, dropPlayerId: null, leagueId, teamId, userId }
    // Asks the league directly. Nothing is awaited between this claim and the two checks, so the
    // app still judges by the details loaded before it.
    const isRefused = outcome(() => leagues.claimPlayer(claim)) === 'seasonOver'
    refusals.push(isRefused)
    const card = { draft: false, playerId, shouldHaveTeamAction: true }
    expect(getFlow(getState(), { playerId }).isBarred).toBe(isRefused)
    expect(getProfile(getState(), card)?.action === 'NO_CLAIMS').toBe(isRefused)
  }
  // Both verdicts must occur among the players. Otherwise the comparisons above would also pass if
  // the app gave one fixed answer.
  expect(new Set(refusals)).toEqual(new Set([false, true]))
})

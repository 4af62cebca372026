/** @jest-environment node */
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getPlayers } from '@/api/vuzazad/actions/playerLists'
import { editTeamRoster, getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { getPlayer } from '@/domain/player/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { setLeagueId } from '@/store/selectedSlice'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'
import { shownTeam } from './support/shown'

const SATURDAY = { week: 7, day: 'Saturday', time: '12:00' } as const

const opened = openLeague(SATURDAY).then(async (world) => {
  const { dispatch, getState, launch, network, signIn } = world
  await signIn(MAIN_USER.email)
  await launch()
  const [home] = getLeagueTeamsByUserId({ ...getState(), userId: MAIN_USER.userId })
  dispatch(setLeagueId(home?.league.id ?? ''))
  const id = getSelectedId(getState())
  await dispatch(getTeamRoster(id))

  /** Starts a load. The answer from `endpoint` is delayed until the returned function is called. */
  const send = async (load: () => Promise<boolean>, endpoint: string) => {
    const waiting: (() => void)[] = []
    const arrival = new Promise<void>((resolve) => waiting.push(resolve))
    network.travel(({ path }) => ({ arrival: path.endsWith(endpoint) ? arrival : undefined }))
    const outcome = load()
    await network.quiet()
    network.travel(() => ({}))
    return () => {
      for (const letIn of waiting) letIn()
      return outcome
    }
  }
  return { ...world, id, send }
})

test.each([
  ['roster', 'gamecenter'],
  ['matchup', 'matchups'],
])(
  'a late %s reply keeps the lineup that the user has changed since, and updates other teams',
  async (kind, endpoint) => {
    const { dispatch, getState, id, leagues, send } = await opened
    const { leagueId, teamId, week } = id
    const rival = leagues.league(leagueId).teams.find((team) => team.id !== teamId)
    if (!rival) throw new Error('There is no other team')
    const [_gone, ...left] = Object.entries(rival.rosters[week] ?? {})
    rival.rosters[week] = Object.fromEntries(left)
    const load = kind === 'roster' ? getTeamRoster(id, { fresh: true }) : getGameMatchup(id)
    const letIn = await send(() => dispatch(load), endpoint)

    const { editsFor, movesFrom, players } = shownTeam(getState(), id)
    const [edits = []] = players.flatMap((source) =>
      movesFrom(source).map((target) => editsFor(source, target)),
    )
    await dispatch(editTeamRoster({ ...id, edits }))
    expect(await letIn()).toBe(true)

    for (const ofTeam of [teamId, rival.id]) {
      const shown = shownTeam(getState(), { leagueId, teamId: ofTeam, week }).players
      const lineup = shown.map(({ slot }) => [slot.playerId, slot.rosterSlotId])
      expect(Object.fromEntries(lineup)).toEqual(leagues.team(leagueId, ofTeam).rosters[week])
    }
  },
)

test('a search shows all loaded pages for the latest text, and ignores late results for an earlier one', async () => {
  const { dispatch, getState, id, send } = await opened
  const { leagueId, week: selectedWeek } = id
  const search = (query: string, offset = 0) =>
    getPlayers({ count: 5, leagueId, offset, playerStatus: 'all', query, selectedWeek })
  const found = () => getState().playerState.filterPlayerIds ?? []

  const letIn = await send(() => dispatch(search('a')), 'players')
  await dispatch(search('an'))
  await Promise.all([dispatch(search('an', 5)), dispatch(search('an', 10))])
  await letIn()
  const names = found().map((playerId) => getPlayer({ ...getState(), playerId })?.name)
  expect(names).toHaveLength(15)
  expect(names.filter((name) => !/an/i.test(name ?? ''))).toEqual([])
})

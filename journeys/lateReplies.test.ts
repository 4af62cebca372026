/** @jest-environment node */

import { getLeagueFeed, postMessage } from '@/api/vuzazad/actions/feed'
import { getTopFreeAgents } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getPlayers } from '@/api/vuzazad/actions/playerLists'
import { addPlayer } from '@/api/vuzazad/actions/playerMoves'
import { editTeamWatchlist, getTeamWatchlist } from '@/api/vuzazad/actions/playerWatchlist'
import { editTeamRoster, getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { FEED_TYPES } from '@/domain/feed/feedTypes'
import { getFeedLeague } from '@/domain/feed/selectors'
import { getLeagueTeamsByUserId, getTopFreeAgentPlayerIds } from '@/domain/league/selectors'
import { getPlayer } from '@/domain/player/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { seasonMoment } from '@/loading/seasonMoment'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'
import { shownTeam } from './support/shown'

const SATURDAY = { week: 7, day: 'Saturday', time: '12:00' } as const

/**
 * The steps build on each other: the leagues are known after the launch, the first one is then
 * selected, and the selection yields the ids used everywhere below. The tests share this world, so
 * a lineup changed by one is the starting point of the next.
 */
const opened = openLeague(SATURDAY).then(async (world) => {
  const { dispatch, getState, launch, network, signIn } = world
  await signIn(MAIN_USER.email)
  await launch()
  const [home] = getLeagueTeamsByUserId({ ...getState(), userId: MAIN_USER.userId })
  dispatch(setLeagueId(home?.league.id ?? ''))
  // A snapshot of the selection. It keeps its week even when a test selects another one later.
  const id = getSelectedId(getState())
  await dispatch(getTeamRoster(id))

  /** Starts a load. The answer from `endpoint` is delayed until the returned function is called. */
  const send = async (load: () => Promise<boolean>, endpoint: string) => {
    const waiting: (() => void)[] = []
    // The executor runs at once, so `waiting` holds the resolver before any request can ask for
    // the promise.
    const arrival = new Promise<void>((resolve) => waiting.push(resolve))
    // Requests to other endpoints get no arrival to wait for, so they pass while the chosen one is
    // held back.
    network.travel(({ path }) => ({ arrival: path.endsWith(endpoint) ? arrival : undefined }))
    const outcome = load()
    // A load may send the delayed request only after others were answered. The hook therefore
    // stays until the network is quiet.
    await network.quiet()
    // From here on, new requests to the same endpoint are answered without delay, while the one
    // already sent still waits for its promise. This is what lets a newer answer overtake an older
    // one.
    network.travel(() => ({}))
    // Returns the load's own promise, so the caller can wait until the late answer has been dealt
    // with and see its result.
    return () => {
      for (const letIn of waiting) letIn()
      return outcome
    }
  }
  return { ...world, id, send }
})

type World = Awaited<typeof opened>

/** The lineup that the app shows, and the league's own. */
const lineupsOf = (
  { getState, id, leagues }: World,
  { teamId = id.teamId, week = id.week }: { teamId?: string; week?: number } = {},
) => {
  const { players } = shownTeam(getState(), { leagueId: id.leagueId, teamId, week })
  // Turns the slots into pairs of player and roster slot, which gives the same shape as the
  // league's roster. As objects, the two can be compared regardless of the order of players.
  const shown = players.map(({ slot }) => [slot.playerId, slot.rosterSlotId])
  return {
    held: leagues.team(id.leagueId, teamId).rosters[week],
    shown: Object.fromEntries(shown),
  }
}

/**
 * Makes the first move that the app itself allows, going through the players and their targets in
 * order. The edits are sent for the selected week. If there were no move at all, the list of edits
 * would be empty.
 */
const moveSomebody = ({ dispatch, getState, id }: World) => {
  const { editsFor, movesFrom, players } = shownTeam(getState(), id)
  const [edits = []] = players.flatMap((source) =>
    movesFrom(source).map((target) => editsFor(source, target)),
  )
  return dispatch(editTeamRoster({ ...id, edits }))
}

test.each([
  ['roster', 'gamecenter'],
  ['matchup', 'matchups'],
])(
  'a late %s reply keeps the lineup that the user has changed since, and updates other teams',
  async (kind, endpoint) => {
    const world = await opened
    const { dispatch, id, leagues, send } = world
    const { leagueId, teamId, week } = id
    const rival = leagues.league(leagueId).teams.find((team) => team.id !== teamId)
    if (!rival) throw new Error('There is no other team')
    // Removes the first player from the rival's roster directly in the league, without the app
    // being told. The late reply thus carries news about that team, and a reply that was dropped
    // as a whole would be noticed.
    const [_gone, ...left] = Object.entries(rival.rosters[week] ?? {})
    rival.rosters[week] = Object.fromEntries(left)
    // The setup has already loaded this roster, so the load is asked to be fresh in order to reach
    // the network.
    const load = kind === 'roster' ? getTeamRoster(id, { fresh: true }) : getGameMatchup(id)
    const letIn = await send(() => dispatch(load), endpoint)
    // The move is made and answered while the earlier reply is still held back.
    await moveSomebody(world)
    expect(await letIn()).toBe(true)

    // For the user's team, this means that the move is still shown; for the rival, that the
    // removal has arrived. One reply must be treated differently for the two teams.
    for (const ofTeam of [teamId, rival.id]) {
      const { held, shown } = lineupsOf(world, { teamId: ofTeam })
      expect(shown).toEqual(held)
    }
  },
)

/** Runs `load` whenever the screens in view load again, until the returned function is called. */
const keepInView = (load: () => Promise<boolean>) => seasonMoment.subscribe(load)

test('an add that ends late keeps the lineup that the user has changed since, and the team loads again', async () => {
  const world = await opened
  const { dispatch, getState, id, network, realLeague, send } = world
  const { leagueId, teamId, week } = id
  await dispatch(getTopFreeAgents(id))
  const addPlayerId = getTopFreeAgentPlayerIds({ ...getState(), leagueId }).find((playerId) => {
    const club = realLeague.player(playerId)?.clubAbbreviation ?? ''
    // A player without a club or a game this week gets a kickoff of 0, which isn't later than now,
    // so he is passed over just like one whose game has begun.
    return (realLeague.gameOfClub(club, week)?.kickoff ?? 0) > realLeague.now()
  })
  if (!addPlayerId) throw new Error('There is nobody to add')
  const add = addPlayer({ addPlayerId, leagueId, returnWeek: week, teamId })
  // An add also loads the free agents who are left.
  const letIn = await send(() => dispatch(add), 'topfreeagents')
  // The add has reached its follow-up load by now, so the move falls between the change of the
  // roster and the end of the action.
  await moveSomebody(world)
  const { shown: newest } = lineupsOf(world)
  // Subscribes before the answer is let in, because the end of the add is what makes the screens
  // in view load again.
  const leave = keepInView(() => dispatch(getTeamRoster(id)))
  await letIn()
  // Checked before the network is quiet: the end of the add mustn't bring back the lineup from
  // before the move, not even until the reload is answered.
  expect(lineupsOf(world).shown).toEqual(newest)
  await network.quiet()
  leave()
  // After the reload, the app and the league have to agree, with both the move and the added
  // player in the lineup.
  const { held, shown } = lineupsOf(world)
  expect(shown).toEqual(held)
  expect(shown).toHaveProperty(addPlayerId)
})

test('a week that the user has opened before a move was answered loads again', async () => {
  const world = await opened
  const { dispatch, id, network, send } = world
  const week = id.week + 1
  const load = () => dispatch(getTeamRoster({ ...id, week }))
  // Loads the next week before the move, so the app holds a lineup for it that may be outdated
  // afterwards.
  await load()
  const letIn = await send(() => moveSomebody(world), 'editroster')
  // The user turns to the other week while the edit is unanswered. The reload has to concern the
  // week in view then, not the one in which the move was made.
  dispatch(setWeek(week))
  const leave = keepInView(load)
  await letIn()
  await network.quiet()
  leave()
  const { held, shown } = lineupsOf(world, { week })
  expect(shown).toEqual(held)
  // Goes back to the original week, since the following tests use the same store.
  dispatch(setWeek(id.week))
})

/** Lists, each with a change that adds to it, and whether the app shows what was added. */
const ADDITIONS = {
  'a post': async ({ dispatch, getState, id: { leagueId } }: World) => ({
    add: () => dispatch(postMessage({ leagueId, messageBody: 'Good morning' })),
    endpoint: 'league/feed',
    // Asks for the first item, so a post that is in the list but not at its top doesn't count.
    isShown: () =>
      getFeedLeague({ ...getState(), leagueId })?.feedItems?.[0]?.data.body === 'Good morning',
    load: () => dispatch(getLeagueFeed({ feedType: FEED_TYPES.ALL.value, leagueId })),
  }),
  'a watched player': async ({ dispatch, getState, id: own, leagues }: World) => {
    // Takes the first free agent of the league as the player to watch.
    const [playerId = ''] = leagues.freeAgents(own.leagueId, own.week)
    return {
      add: () => dispatch(editTeamWatchlist({ ...own, add: true, playerId })),
      endpoint: 'team/watchlist',
      isShown: () => getState().playerState.watchlist?.includes(playerId),
      load: () => dispatch(getTeamWatchlist(own)),
    }
  },
}

test.each(Object.entries(ADDITIONS))(
  '%s stays, although an older list arrives later',
  async (_name, open) => {
    const world = await opened
    const { add, endpoint, isShown, load } = await open(world)
    // The list is requested before the addition is made, so its delayed answer is the older of the
    // two.
    const letIn = await world.send(load, endpoint)
    await add()
    // Proves that the addition is shown in the first place, so that a failure below can be blamed
    // on the late list.
    expect(isShown()).toBe(true)
    jest.advanceTimersByTime(20_000)
    await letIn()
    expect(isShown()).toBe(true)
  },
)

test('a post is shown although a newer change of the league was answered before it', async () => {
  const world = await opened
  const { dispatch, getState, id, send } = world
  const { leagueId } = id
  const post = () => dispatch(postMessage({ leagueId, messageBody: 'Good evening' }))
  // Here the change itself is late, not a list. The move below is sent after the post but answered
  // first, and the post must not be discarded as outdated for that.
  const letIn = await send(post, 'league/postmessage')
  await moveSomebody(world)
  await letIn()
  const { feedItems = [] } = getFeedLeague({ ...getState(), leagueId }) ?? {}
  expect(feedItems[0]?.data.body).toBe('Good evening')
})

test('a search shows all loaded pages for the latest text, and ignores late results for an earlier one', async () => {
  const { dispatch, getState, id, send } = await opened
  const { leagueId, week: selectedWeek } = id
  // An offset of 0 begins a search, and higher ones ask for further pages of 5 players.
  const search = (query: string, offset = 0) =>
    getPlayers({ count: 5, leagueId, offset, playerStatus: 'all', query, selectedWeek })
  const found = () => getState().playerState.filterPlayerIds ?? []

  const letIn = await send(() => dispatch(search('a')), 'players')
  await dispatch(search('an'))
  // Both further pages are requested at once, so neither may replace what the other has added.
  await Promise.all([dispatch(search('an', 5)), dispatch(search('an', 10))])
  await letIn()
  const names = found().map((playerId) => getPlayer({ ...getState(), playerId })?.name)
  // Three pages of 5 make 15. Results of the search for "a" would either change this number or be
  // able to bring in names without "an".
  expect(names).toHaveLength(15)
  // Ignores case, and lists a player without a name as a mismatch too, because an empty text
  // doesn't contain "an".
  expect(names.filter((name) => !/an/i.test(name ?? ''))).toEqual([])
})

/** @jest-environment node */
import { changeQueue, pauseDraft, undoPick } from '@/api/draft/commands'
import { getDraftInfo, getDraftPlayers } from '@/api/draft/loads'
import { makeMove } from '@/api/draft/moves'
import { leaveDraft, startDraft } from '@/api/draft/startDraft'
import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getCurrentPick, getIsOnClock, getPositionCategories } from '@/domain/draft/selectors'
import { getGameRosterSlots } from '@/domain/game/selectors'
import { openSocket } from '@/platform/network/webSocket'
import { moneyLeft, mostOffer } from '../server/draft/picks'
import { DRAFTER } from '../server/leagues/owners'
import { callDraftServer } from './support/draftLine'
import { openLeague } from './support/openLeague'

/**
 * Drafts whole leagues through the app's actions against the draft server, and compares what both
 * sides know at the end. One world is opened for all tests, with the app's sockets led to that
 * server. Each test enters a room, then alternates between making moves and letting fake time
 * pass. Two tests use the same league, so the later one takes up its draft as the earlier left it,
 * and their order matters.
 */
const SATURDAY = { week: 7, day: 'Saturday', time: '12:00' } as const
const { userId } = DRAFTER
const SECOND = 1000

/** A deaf line loses what the server sends. */
const line = { isDeaf: false }

const opened = openLeague(SATURDAY).then(async (world) => {
  const { launch, server, signIn } = world
  const call = callDraftServer(server)
  // The sockets have to be replaced before the app launches. Only incoming messages are filtered,
  // so what the app sends still arrives while the line is deaf.
  jest.mocked(openSocket).mockImplementation((address, events) =>
    call(address, {
      ...events,
      // The flag is read for each message, so switching it affects connections that are already
      // open.
      onMessage: (text) => {
        if (!line.isDeaf) events.onMessage(text)
      },
    }),
  )
  await signIn(DRAFTER.email)
  await launch()
  await world.dispatch(getGameRosterSlotsAndStats())
  return world
})
// Leaves the room after each test, because the store is shared and the next test enters a room of
// its own.
afterEach(async () => {
  const { dispatch, network } = await opened
  dispatch(leaveDraft())
  await network.quiet()
})
afterAll(async () => (await opened).server.close())

/** Enters the draft room of one of the user's leagues, as the app does. */
const enter = async (name: string) => {
  const { dispatch, getState, leagues, network, server } = await opened
  const league = leagues.all.find((one) => one.name === name)
  const team = league && leagues.teamOf(league.id, userId)
  if (!league || !team) throw new Error(`No team in ${name}`)
  // Reads the state anew at each call, since the store replaces its state objects with each
  // change.
  const draft = () => getState().draftState
  const ofTeam = { leagueId: league.id, teamId: team.id }

  // Has to come before startDraft, which needs the token and the season from this answer.
  await dispatch(getDraftInfo({ leagueId: league.id, mockDraft: false }))
  const { draftAuthToken = '', projectedStatSeason = '' } = draft().info ?? {}
  dispatch(
    startDraft({
      ...{ ...ofTeam, draftAuthToken, userId },
      adaptiveRankEnabled: false,
      draftClientHost: async () => 'ws://league.test',
      rosterSlots: getGameRosterSlots(getState().gameState),
      season: projectedStatSeason,
    }),
  )
  await network.quiet()
  await dispatch(getDraftPlayers(getPositionCategories(draft())))

  return {
    ...{ dispatch, draft, league, team },
    room: () => {
      const found = leagues.drafts.room(league.id)
      if (!found) throw new Error('The room is closed')
      return found
    },
    // Timers come first, then the network, so that messages sent by a timer have been handled when
    // this returns.
    pass: async (ms: number) => {
      await jest.advanceTimersByTimeAsync(ms)
      await network.quiet()
    },
    // Nothing here starts the draft again after a cut, so the app has to reconnect by itself.
    cutLines: () =>
      server.inject({ method: 'POST', url: '/faults', payload: { kind: 'cut', path: '/' } }),
  }
}

type Room = Awaited<ReturnType<typeof enter>>

/** Picks the players that the server suggests, and bids on cheap ones. */
const act = ({ dispatch, draft }: Room) => {
  const { autopickPlayerId, info, nominatedPlayerId, teamId, teams } = draft()
  const isAuction = info?.draftFormat === 'auction'
  if (getIsOnClock(draft()) && autopickPlayerId) {
    const kind = isAuction ? 'nomination' : 'pick'
    dispatch(makeMove({ kind, pickId: draft().currentPickId, playerId: autopickPlayerId }))
  }
  // A team without an offer counts as 0. Offers of 3, 7 and 0 make 7 the highest, and the user
  // then bids 8, unless the 7 is the user's own.
  const offers = Object.values(teams).map(({ currentOffer = 0 }) => currentOffer)
  const highest = Math.max(...offers)
  const own = teams[teamId]
  // Bidding stops at 15 or at the team's own limit if that is lower. An unknown team has a limit
  // of 0 and doesn't bid.
  const canRaise = highest < Math.min(15, own?.maxOfferAllowed ?? 0)
  if (nominatedPlayerId && canRaise && own?.currentOffer !== highest) {
    dispatch(makeMove({ amount: highest + 1, kind: 'offer', playerId: nominatedPlayerId }))
  }
}

const playOut = async (room: Room) => {
  // Only the league's phase ends this loop, so a draft that gets stuck runs into the test's time
  // limit.
  while (room.league.phase === 'draft') {
    act(room)
    await room.pass(2 * SECOND)
  }
}

/** The picks and the teams' budgets, as the app and the server know them. */
const boards = ({ draft, room }: Room) => {
  const { picks, teams } = draft()
  const server = room()
  // Both sides give number, team and player for each pick, so they can be compared directly. The
  // app also lists picks still to be made, which are left out. The server's are copied before
  // sorting, which leaves its own list as it is.
  return {
    app: Object.values(picks)
      .filter(({ playerId }) => playerId)
      .map(({ pickNumber, pickedTeamId, playerId }) => [pickNumber, pickedTeamId, playerId]),
    server: [...server.picks()]
      .sort((one, other) => one.number - other.number)
      .map(({ number, pickedTeamId, playerId }) => [number, pickedTeamId, playerId]),
    purses: server.plan.teamIds.map((id) => [
      teams[id]?.budgetRemaining,
      teams[id]?.maxOfferAllowed,
    ]),
    serverPurses: server.plan.teamIds.map((id) => [
      moneyLeft(server.plan, server.picks(), id),
      mostOffer(server.plan, server.picks(), id),
    ]),
  }
}

test.each([
  ['Snake River League', 150],
  ['Old Faithfuls', 150],
  ['Deep Pockets Club', 150],
])('%s drafts to the end although the connection breaks', async (name, picks) => {
  const room = await enter(name)
  const { cutLines, dispatch, draft, league, pass, team } = room
  const free = Object.values(draft().players).filter(({ pickId }) => !pickId)
  // Queues four free players at ranks 0 to 3, so the team's queue must show them in this same
  // order.
  const wanted = free.slice(20, 24).map(({ playerId }) => playerId)
  for (const [rank, playerId] of wanted.entries()) dispatch(changeQueue({ playerId, rank }))
  await pass(SECOND)
  expect(draft().teams[team.id]?.draftQueuePlayerIds).toEqual(wanted)
  expect(draft().draftStatus).toBe('predraft')

  for (let step = 1; league.phase === 'draft'; step++) {
    act(room)
    await pass(2 * SECOND)
    // Cuts the connections at steps 100, 250, 400 and so on. At two seconds a step, the first cut
    // comes after 200 seconds.
    if (step % 150 === 100) await cutLines()
  }
  const { app, purses, server, serverPurses } = boards(room)
  expect(app).toHaveLength(picks)
  expect(app).toEqual(server)
  if (name === 'Deep Pockets Club') expect(purses).toEqual(serverPurses)
  expect(draft().draftStatus).toBe('postdraft')
  // The drafted players are the team's roster.
  const own = draft().teams[team.id]?.rosterSlots?.map(({ playerId }) => playerId) ?? []
  const roster = Object.keys(team.rosters[league.calendar.startWeek] ?? {})
  expect(own.toSorted()).toEqual(roster.toSorted())
})

test('a pick that was undone before the app heard of it isn’t made again', async () => {
  const room = await enter('Marlow and Friends')
  const { cutLines, dispatch, draft, pass } = room
  // Makes no move itself, and just waits until the other teams have picked.
  while (!getIsOnClock(draft())) await pass(SECOND)
  const { autopickPlayerId: playerId = '', currentPickId: pickId } = draft()
  // Has to be set before the move, so that the server makes the pick but the app hears nothing of
  // it.
  line.isDeaf = true
  dispatch(makeMove({ kind: 'pick', pickId, playerId }))
  await pass(SECOND)
  const isPicked = () =>
    room
      .room()
      .picks()
      .some((pick) => pick.playerId === playerId)
  expect(isPicked()).toBe(true)
  room.room().undo()
  // The app still takes its move for unanswered. Cutting the line while it is deaf means that it
  // learns of the undone pick only by connecting again.
  await cutLines()
  line.isDeaf = false
  // Leaves time to reconnect, when a waiting move could be sent again. Instead the move must be
  // gone and the user on the clock once more.
  await pass(5 * SECOND)
  expect(isPicked()).toBe(false)
  expect(draft().move).toBeUndefined()
  expect(getIsOnClock(draft())).toBe(true)
})

test('the commissioner pauses the draft, and undoes picks during it and after its end', async () => {
  const room = await enter('Marlow and Friends')
  const { dispatch, draft, league, pass } = room
  while (draft().draftResultsPickIds.length < 20) {
    act(room)
    await pass(2 * SECOND)
  }
  dispatch(pauseDraft(true))
  await pass(SECOND)
  // Counted once the pause has taken effect. If 20 picks were made, 19 must remain after the undo,
  // so any pick made during the five minutes of pause would show too.
  const made = draft().draftResultsPickIds.length
  await pass(300 * SECOND)
  expect(draft()).toMatchObject({ paused: true })
  dispatch(undoPick())
  await pass(SECOND)
  expect(draft().draftResultsPickIds).toHaveLength(made - 1)
  dispatch(pauseDraft(false))
  await playOut(room)
  dispatch(undoPick())
  // Handles the undo without moving the clock, so that no time is left for the reopened pick to be
  // made again.
  await pass(0)
  // Undoing after the end opens the last of the 150 picks, and the league counts as not drafted
  // until it is made again.
  expect(getCurrentPick({ draftState: draft() })).toMatchObject({ pickNumber: 150 })
  expect(league.isDrafted).toBe(false)
  await playOut(room)
  expect(boards(room).app).toEqual(boards(room).server)
})

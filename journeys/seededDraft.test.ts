/** @jest-environment node */
import {
  changeQueue,
  makePlayerOffer,
  nominatePlayer,
  pauseDraft,
  pickPlayer,
  postChat,
  setAutopick,
  setDuration,
  undoPick,
} from '@/api/draft/commands'
import { getCurrentPick, getIsOnClock, isSalaryCapDraft } from '@/domain/draft/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import * as connectivity from '@/platform/network/connectivity'
import { openSocket } from '@/platform/network/webSocket'
import * as appState from '@/platform/system/appState'
import { playSound } from '@/platform/system/sounds'
import { type Dialog, showDialog } from '@/platform/views/dialog'
import { openDraftRoom } from '@/screens/draft/room/draftRoom'
import { moneyLeft, mostOffer, nextTurn } from '../server/draft/picks'
import { DRAFTER } from '../server/leagues/owners'
import { createRandom, type Random } from '../server/season/random'
import { callDraftServer } from './support/draftLine'
import { openLeague } from './support/openLeague'
import { createShakyLine } from './support/shakyLine'

jest.mock('@/platform/system/sounds')

const SEED = process.env.SEED ?? '1'
const SATURDAY = { week: 7, day: 'Saturday', time: '12:00' } as const
const SECOND = 1000
const MINUTE = 60 * SECOND

const ignore = () => undefined

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue(undefined)

/** Presses "Retry" in dialogs after three seconds. */
const tryAgain = ({ buttons = [] }: Dialog) => {
  // A dialog without this button stays unanswered.
  const retry = buttons.find(({ text }) => text === 'Retry')
  if (retry) setTimeout(() => retry.onPress?.(), 3 * SECOND)
}

/**
 * Both drafts share this one world, so the sign-in and the launch happen once. The server is
 * closed only after the last test.
 */
const opened = openLeague(SATURDAY).then(async (world) => {
  await world.signIn(DRAFTER.email)
  await world.launch()
  return world
})

/**
 * Set as soon as a room opens, so that the room is left even if its test fails halfway.
 */
let leave: (() => void) | undefined
afterEach(() => leave?.())
afterAll(async () => (await opened).server.close())

/** The app's listeners for the phone's state. */
interface Ears {
  front: (isInFront: boolean) => void
  network: (type: string) => void
}

/** Enters the draft room of one of the user's leagues, with a bad connection. */
const enter = async (name: string, random: Random) => {
  const { dispatch, getState, leagues, network, server } = await opened
  const league = leagues.all.find((one) => one.name === name)
  const team = league && leagues.teamOf(league.id, DRAFTER.userId)
  if (!league || !team) throw new Error(`No team in ${name}`)
  // The commissioner's steps below are meant for a manager of the league. The check keeps the user
  // from being listed twice.
  if (!league.managerUserIds.includes(DRAFTER.userId)) league.managerUserIds.push(DRAFTER.userId)

  leagues.drafts.setPace(3)
  const line = createShakyLine(callDraftServer(server), random)
  // The socket, sounds, dialogs and listeners have to be replaced before the room is opened, since
  // opening it may use them at once.
  jest.mocked(openSocket).mockImplementation(line.open)
  jest.mocked(playSound).mockReturnValue(ignore)
  jest.mocked(showDialog).mockImplementation(tryAgain)
  const ears: Ears = { front: ignore, network: ignore }
  jest.spyOn(appState, 'onForegroundChange').mockImplementation((listener) => {
    ears.front = listener
    return ignore
  })
  jest.spyOn(connectivity, 'onConnectionChange').mockImplementation((listener) => {
    ears.network = (type) => listener({ isConnected: type !== 'none', type })
    // Reports a connection as soon as the app listens, so that the room doesn't start without
    // knowing its network.
    ears.network('wifi')
    return ignore
  })

  leave = dispatch(
    openDraftRoom({ leagueId: league.id, mockDraft: false, teamId: team.id }, ignore),
  )
  /** Waits until there are no more messages. Otherwise a run couldn't be repeated exactly. */
  const settle = async () => {
    // Ends when a whole round brings no new message. With counts of 5, 7 and 7, it waits twice and
    // stops at the second 7.
    for (let heard = -1; heard !== line.heard(); ) {
      heard = line.heard()
      await network.quiet()
    }
  }
  // Time moves second by second, and the messages of one second are handled before the next
  // begins. A wait of 0 only settles, and one of 1500 ms takes two full steps.
  const pass = async (ms: number) => {
    await settle()
    for (let left = ms; left > 0; left -= SECOND) {
      await jest.advanceTimersByTimeAsync(SECOND)
      await settle()
    }
  }
  return {
    ...{ dispatch, ears, league, line, pass, random, team },
    // `draft` and `room` are functions because both states change with each step.
    draft: () => getState().draftState,
    room: () => leagues.drafts.room(league.id),
  }
}

type Room = Awaited<ReturnType<typeof enter>>

const canPick = ({ draft }: Room) => getIsOnClock(draft()) && !draft().paused

/** Picks or nominates a player. Checks that a pick that must succeed was made exactly once. */
const pick = async (room: Room) => {
  const { dispatch, draft, line, pass, random, team } = room
  const { autopickPlayerId, teams } = draft()
  // An empty queue falls back to the autopick player. The first player in the queue may already be
  // taken on the server, so only the autopick player counts as a sure pick below.
  const [queued = autopickPlayerId] = teams[team.id]?.draftQueuePlayerIds ?? []
  const playerId = random.chance(0.5) ? queued : autopickPlayerId
  if (!playerId || !canPick(room)) return
  const isAuction = isSalaryCapDraft(draft())
  // Decided before the press, because the pick changes the state it is read from.
  const isSure = line.isSound() && playerId === autopickPlayerId
  // Sometimes a double tap.
  for (let press = random.integer(1, 2); press > 0; press -= 1) {
    dispatch(isAuction ? nominatePlayer(playerId) : pickPlayer(playerId))
  }
  await pass(0)
  // In an auction a nomination only opens the bidding, so there is no pick to look for yet.
  if (!isSure || isAuction) return
  const taken = room
    .room()
    ?.picks()
    .filter((made) => made.playerId === playerId)
  // The array must have exactly one entry, so a double tap that led to two picks would fail here.
  expect(taken).toMatchObject([{ pickedTeamId: team.id }])
}

const bid = ({ dispatch, draft, team }: Room) => {
  const { nominatedPlayerId, teams } = draft()
  const highest = Math.max(...Object.values(teams).map(({ currentOffer = 0 }) => currentOffer))
  const own = teams[team.id]
  // Raises by one, up to 20 or the team's own limit. With a highest offer of 7 and a limit of 12
  // the bid is 8. At 20, or when the highest offer is already the user's, nothing is sent.
  const canRaise = highest < Math.min(20, own?.maxOfferAllowed ?? 0)
  if (nominatedPlayerId && canRaise && own?.currentOffer !== highest) {
    dispatch(makePlayerOffer({ amount: highest + 1, playerId: nominatedPlayerId }))
  }
}

const sortQueue = ({ dispatch, draft, random }: Room) => {
  const free = Object.values(draft().players).filter(({ pickId }) => !pickId)
  // With 200 or fewer free players the index can miss, and then the step does nothing.
  const player = free[random.integer(0, 200)]
  if (player) dispatch(changeQueue({ playerId: player.playerId, rank: random.integer(-1, 8) }))
}

const sleep = async ({ ears, line, pass, random }: Room) => {
  ears.front(false)
  line.hold()
  // The phone sleeps for up to five minutes while the draft goes on without it. The line is
  // released before the app is in front again, so its return meets a line that can answer.
  await pass(random.integer(1, 300) * SECOND)
  line.release()
  ears.front(true)
}

const changeNetwork = async ({ ears, line, pass, random }: Room) => {
  // The socket breaks before the phone reports that the network is gone, so the app meets both
  // signs one after the other.
  line.breakOff()
  ears.network('none')
  await pass(random.integer(1, 60) * SECOND)
  ears.network(random.pick(['cellular', 'wifi']))
}

/** Steps with their relative frequency. */
const STEPS: readonly (readonly [share: number, act: (room: Room) => unknown])[] = [
  [100, pick],
  [60, bid],
  [15, sortQueue],
  [3, ({ dispatch }) => dispatch(postChat('Who is next?'))],
  [1, ({ dispatch, random }) => dispatch(setAutopick(random.chance(0.2)))],
  [10, ({ line }) => line.hold()],
  [30, ({ line }) => line.release()],
  [2, sleep],
  [2, changeNetwork],
  // Steps of the commissioner.
  [3, ({ dispatch }) => dispatch(pauseDraft(true))],
  [3, ({ dispatch }) => dispatch(undoPick())],
  [
    2,
    ({ dispatch, random }) =>
      dispatch(setDuration({ type: 'time_per_pick', value: random.integer(10, 90) })),
  ],
]

/** The draft's state in the app and on the server. */
const compare = ({ draft, room, team }: Room) => {
  const server = room()
  if (!server) throw new Error('The room is closed')
  const { plan, seats } = server
  const { nominatedPlayerId, picks, players, teams } = draft()
  const offers = [...(server.nomination()?.offers ?? [])]
  const made = server.picks().toSorted((one, other) => one.number - other.number)
  // Writes a player and a slot in the same form as the app's rosters below, so that both sides
  // compare as plain text.
  const placesOf = (teamId: string) =>
    made
      .filter(({ pickedTeamId }) => pickedTeamId === teamId)
      .map(({ playerId, slotId }) => `${playerId} at ${slotId}`)
  // Both halves have the same keys and shapes, so a failed comparison names the part that differs.
  // Lists whose order has no meaning are sorted on both sides, while the board and the queue keep
  // theirs. Without an auction `purses` is false in both. The server has a turn only while the
  // draft is running, so at other times the app mustn't show one either.
  return {
    shown: {
      board: Object.values(picks)
        .filter(({ playerId }) => playerId)
        .map(({ pickNumber, pickedTeamId, playerId }) => [pickNumber, pickedTeamId, playerId]),
      taken: Object.values(players)
        .flatMap(({ pickId, playerId }) => (pickId ? playerId : []))
        .toSorted(),
      rosters: plan.teamIds.map((id) =>
        (teams[id]?.rosterSlots ?? [])
          .filter(({ playerId }) => playerId)
          .map(({ playerId, rosterSlotId }) => `${playerId} at ${rosterSlotId}`)
          .toSorted(),
      ),
      purses:
        plan.isAuction &&
        plan.teamIds.map((id) => [teams[id]?.budgetRemaining, teams[id]?.maxOfferAllowed]),
      queue: teams[team.id]?.draftQueuePlayerIds,
      turn: getCurrentPick({ draftState: draft() })?.teamId,
      nominated: nominatedPlayerId,
      offers: plan.teamIds.map((id) => teams[id]?.currentOffer || 0),
    },
    held: {
      board: made.map(({ number, pickedTeamId, playerId }) => [number, pickedTeamId, playerId]),
      taken: made.map(({ playerId }) => playerId).toSorted(),
      rosters: plan.teamIds.map((id) => placesOf(id).toSorted()),
      purses:
        plan.isAuction &&
        plan.teamIds.map((id) => [moneyLeft(plan, made, id), mostOffer(plan, made, id)]),
      queue: seats.of(team.id).queue,
      turn: server.phase() === 'running' ? nextTurn(plan, server.picks())?.teamId : undefined,
      nominated: server.nomination()?.candidate.player.id,
      offers: plan.teamIds.map((id) => offers.find(([teamId]) => teamId === id)?.[1] ?? 0),
    },
  }
}

test.each(['Old Faithfuls', 'Deep Pockets Club'])(
  `despite a bad connection, the app follows the draft of %s exactly; SEED=${SEED} repeats it`,
  async (name) => {
    // The name is part of the seed, so each draft has its own course and can be repeated without
    // the other.
    const room = await enter(name, createRandom(SEED, name))
    const { dispatch, draft, league, line, pass, random } = room
    const judge = () => {
      const { held, shown } = compare(room)
      expect(shown).toEqual(held)
    }
    while (league.phase === 'draft') {
      // The shares add up to 231, so a pick is tried in about 43 percent of the rounds. Releasing
      // the line has three times the share of holding it, so a held line usually doesn't stay held
      // for long.
      const [, act] = random.pickWeighted(STEPS, ([share]) => share)
      await act(room)
      await pass(random.integer(0, 4) * SECOND)
      // While the line is disturbed or the room is still loading, the app may rightly be behind,
      // so the two states are compared only outside such times.
      if (line.isSound() && draft().initialized) judge()
      // No step ends a pause. Without this line a paused draft could stand still and the loop
      // would never end.
      if (draft().paused && random.chance(0.3)) dispatch(pauseDraft(false))
    }
    // Clears the line and gives the app two minutes to catch up. The last comparison then has no
    // condition: whatever happened on the way, both sides must agree.
    line.clearUp()
    await pass(2 * MINUTE)
    judge()
    expect(draft()).toMatchObject({ draftStatus: 'postdraft', initialized: true })
    expect(draft().draftResultsPickIds).toHaveLength(150)
    // The app never left the draft room.
    expect(goBack).not.toHaveBeenCalled()
  },
)

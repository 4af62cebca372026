import { leaveDraft, startDraft } from '@/api/draft/startDraft'
import { getGameRosterSlots } from '@/domain/game/selectors'
import { draftActions } from '@/store/actionTypes/draft'
import { isQuick } from '../support/isQuick'
import { playDraft } from './playDraft'

// 20 teams with 15 places. While it is told, the room shows nothing and can't be used.
const LIMIT = 100
const ROUNDS = isQuick ? 2 : 30

type Draft = Awaited<ReturnType<typeof playDraft>>

/** Stands for the line to the draft server. */
class Line {
  static readonly CONNECTING = 0
  static readonly OPEN = 1
  static newest: Line
  readonly readyState = Line.OPEN
  onopen: (() => void) | null = null
  onmessage: ((event: { readonly data: string }) => void) | null = null
  constructor() {
    Line.newest = this
  }
  send() {}
  close() {}
}
Object.assign(globalThis, { WebSocket: Line })

const timed = (work: () => void) => {
  const start = performance.now()
  work()
  return performance.now() - start
}
const median = (numbers: readonly number[]) =>
  numbers.toSorted((one, other) => one - other)[numbers.length >> 1] ?? 0

const enter = async ({ leagueId, store, teamId }: Draft) => {
  const { gameState } = store.getState()
  store.dispatch(
    startDraft({
      ...{ leagueId, teamId },
      adaptiveRankEnabled: true,
      draftAuthToken: '',
      draftClientHost: async () => 'ws://127.0.0.1',
      rosterSlots: getGameRosterSlots(gameState),
      season: '',
      userId: '',
    }),
  )
  await new Promise(setImmediate)
}

const run = async () => {
  for (const name of ['Snake River League', 'Deep Pockets Club']) {
    const draft = await playDraft(name)
    await enter(draft)
    const { frames, players, store } = draft
    const rounds = Array.from({ length: ROUNDS }, () => ({
      told: timed(() => frames.forEach((data) => Line.newest.onmessage?.({ data }))),
      completed: timed(() => store.dispatch({ type: draftActions.GET_DRAFT_PLAYERS_SUCCESS, payload: { draftPlayersResponse: players } })),
    }))
    const { draftState } = store.getState()
    store.dispatch(leaveDraft())
    console.log(name, frames.length, draftState.draftResultsPickIds.length, Object.keys(draftState.players).length, median(rounds.map((r) => r.told)), median(rounds.map((r) => r.completed)), rounds[0])
  }
}

run().catch((error: unknown) => {
  console.error(error)
  process.exit(1)
})

/*
 * Times how long the app needs to take in a finished draft: the server's messages first, then the
 * list of players. `playDraft` prepares the store and the messages, `connect` opens the draft on a
 * fake web socket, and `judge` feeds the messages through it and compares the sum of both medians
 * with the limit. The socket's handler is shared, so the leagues take turns, and each draft is
 * left before the next one starts.
 */
import { leaveDraft, startDraft } from '@/api/draft/startDraft'
import { getGameRosterSlots } from '@/domain/game/selectors'
import { draftActions } from '@/store/actionTypes/draft'
import { isQuick } from '../support/isQuick'
import { median } from '../support/median'
import { runToEnd } from '../support/runToEnd'
import { type PlayedDraft, playDraft } from './playDraft'

// In ms. The draft room can't be used until its past messages and its players have been processed.
const LIMIT = 100
const ROUNDS = isQuick ? 2 : 30
/**
 * Twenty teams with fifteen places each, as `playDraft` sets them up.
 */
const PICKS = 300

type Hear = (event: { readonly data: string }) => void

/** Replaces the web socket to the draft server. */
class Line {
  static readonly OPEN = 1
  static hear: Hear | null = null
  readonly readyState = Line.OPEN
  set onmessage(hear: Hear | null) {
    Line.hear = hear
  }
  close() {
    this.onmessage = null
  }
}
Object.assign(globalThis, { WebSocket: Line })

const timed = (work: () => void) => {
  const start = performance.now()
  work()
  return performance.now() - start
}

const connect = async ({ leagueId, store, teamId }: PlayedDraft) => {
  const connection = startDraft({
    ...{ leagueId, teamId },
    adaptiveRankEnabled: true,
    draftAuthToken: '',
    draftClientHost: async () => 'ws://127.0.0.1',
    rosterSlots: getGameRosterSlots(store.getState().gameState),
    season: '',
    userId: '',
  })
  store.dispatch(connection)
  // The host comes from an async function, so pending promises must run before the socket has its
  // handler. `Line.hear?.` would silently drop messages sent earlier.
  await new Promise(setImmediate)
}

const judge = async (name: string) => {
  const draft = await playDraft(name)
  const { frames, players, store } = draft
  await connect(draft)
  const complete = {
    type: draftActions.GET_DRAFT_PLAYERS_SUCCESS,
    payload: { draftPlayersResponse: players },
  }
  // Each round replays the whole draft into the same store, so repeated picks must not add up: the
  // board must still have exactly 300 afterwards.
  const rounds = Array.from({ length: ROUNDS }, () => ({
    hearing: timed(() => {
      for (const data of frames) Line.hear?.({ data })
    }),
    completing: timed(() => store.dispatch(complete)),
  }))
  const { draftResultsPickIds: made, initialized, players: pool } = store.getState().draftState
  if (!initialized || made.length !== PICKS) throw new Error(`The board of ${name} isn't whole`)
  store.dispatch(leaveDraft())

  const hearing = median(rounds.map((round) => round.hearing))
  const completing = median(rounds.map((round) => round.completing))
  console.log(
    `${name}, ${made.length} picks out of ${Object.keys(pool).length} players: messages processed in ${hearing.toFixed(0)} ms, players in ${completing.toFixed(0)} ms (limit ${LIMIT} together)`,
  )
  return hearing + completing <= LIMIT
}

const run = async () => {
  const isSnakeQuick = await judge('Snake River League')
  const isAuctionQuick = await judge('Deep Pockets Club')
  if (!(isSnakeQuick && isAuctionQuick) && !isQuick) process.exitCode = 1
}

runToEnd(run)

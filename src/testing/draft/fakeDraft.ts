/*
 * Replaces `openSocket` with a version that records each socket in `sockets`, so that a test can
 * play the server. What the client sends lands, parsed, in `sent`; `say`, `answer` and `hangUp` go
 * the other way, through the handlers that the client passed in. They act on the newest socket and
 * throw if none has been opened. The other exports build frames and a backend reply for one small
 * draft, and use the same team and player IDs throughout.
 */
import { DraftWebSocket } from '@/api/draft/DraftWebSocket'
import { openSocket } from '@/platform/network/webSocket'

// A draft server that sends the frames that a test passes to `say`. In its draft, two teams pick
// two players each. Team 1 is the user’s.

type Events = Parameters<typeof openSocket>[1]
type Frame = Readonly<Record<string, unknown>>

export const sockets: { events: Events; sent: Frame[]; isOpen: boolean }[] = []

beforeEach(() => {
  // Emptied in place, because importers hold this same array.
  sockets.length = 0
  jest.mocked(openSocket).mockImplementation((_address, events) => {
    const socket = { events, sent: [] as Frame[], isOpen: false }
    sockets.push(socket)
    // Closing from the client's side changes the flag alone and doesn't call `onClose`.
    return {
      close: () => {
        socket.isOpen = false
      },
      isConnecting: () => !socket.isOpen,
      isOpen: () => socket.isOpen,
      send: (text) => socket.sent.push(JSON.parse(text)),
    }
  })
})
afterEach(() => DraftWebSocket.sharedSocket?.close())

export const newest = () => {
  const socket = sockets.at(-1)
  if (!socket) throw new Error('No socket has been opened')
  return socket
}

/**
 * The newest socket is looked up for each frame, so if one frame makes the client reconnect, the
 * next goes to the new socket.
 */
export const say = (...frames: readonly Frame[]) => {
  for (const frame of frames) newest().events.onMessage(JSON.stringify(frame))
}

export const answer = () => {
  // Set before the handler runs, so that code inside it already finds the socket open.
  newest().isOpen = true
  newest().events.onOpen()
}

export const hangUp = () => {
  newest().isOpen = false
  newest().events.onClose({ code: 1006, reason: '' })
}

const slot = (rosterSlotId: string, abbr: string) => ({
  abbr,
  name: abbr,
  playerPositions: [abbr],
  pluralDisplayName: '',
  positionCategory: '',
  rosterSlotId,
})

export const rosterSlots = { 1: slot('1', 'QB'), 20: slot('20', 'BN') }

/** The backend’s reply about the draft. */
export const draftInfo = (draftFormat = 'standard', different: Frame = {}) => ({
  systemConfig: { currentGameId: '1' },
  users: { 10: { name: 'Ann' }, 11: { name: 'Ben' } },
  games: {
    1: {
      leagues: {
        7: {
          draftStatus: 'draft',
          draftInfo: {
            draftAuthToken: 'key',
            draftFormat,
            draftServerHost: 'draft.test',
            nominationOrder: ['1', '2'],
            playerIds: ['a', 'b', 'c', 'd'],
            positionCategories: ['O'],
            projectedStatSeason: '2026',
          },
          teams: {
            1: { name: 'Atlas', ownerUserId: '10' },
            2: { name: 'Bravo', ownerUserId: '11' },
          },
          ...different,
        },
      },
    },
  },
})

/**
 * Team 1 picks first and last. `n` counts from 1 to 4, and `r` is 1 for the first two picks and 2
 * for the others.
 */
export const SNAKE = [1, 2, 2, 1].map((id, index) => ({ id, n: index + 1, r: index < 2 ? 1 : 2 }))

/** The frame that answers a login. */
export const success = (more: Frame = {}) => ({
  op: 'success',
  pick_order: SNAKE,
  players: 'a,QB,4;b,QB,3;c,QB,2;d,QB,1;',
  position_counts: [
    { abbr: 'QB', count: 1 },
    { abbr: 'BN', count: 1 },
  ],
  start_time: 1000,
  state: 'started',
  teams: [{ team_id: 1 }, { team_id: 2 }],
  ...more,
})

/**
 * Agrees with `SNAKE`: picks 1 and 2 are `QB` in round 1, picks 3 and 4 are `BN` in round 2.
 */
export const picked = (number: number, team: number, player_id: string, more: Frame = {}) => ({
  op: 'player_picked',
  number,
  player_id,
  position: number < 3 ? 'QB' : 'BN',
  round: number < 3 ? 1 : 2,
  team,
  type: 'pick',
  ...more,
})

export const HISTORY_OVER = { op: 'historyover' }

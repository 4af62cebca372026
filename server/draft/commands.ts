/*
 * Turns a message into one call on the room: the socket looks up the entry by "op", and the entry
 * reads its fields and hands them on. The team comes from the pass, not from the message, so a
 * device acts for the team it was admitted to. The entries check no rights themselves; the socket
 * does that before the lookup.
 */
import type { createFields } from '../http/fields'
import type { DraftPass } from './drafts'
import type { Room } from './room'

interface Command {
  readonly room: Room
  readonly pass: DraftPass
  readonly fields: ReturnType<typeof createFields>
}

type Answer = (command: Command) => void

/**
 * The widest range of exact integers, so it adds no limit of the draft's own.
 */
const ANY = [-Number.MAX_SAFE_INTEGER, Number.MAX_SAFE_INTEGER] as const

/** The app's messages to the draft server, by their "op". */
export const COMMANDS: Readonly<Record<string, Answer>> = {
  pick_player: ({ fields, pass, room }) =>
    room.pick(pass.teamId, fields.text('player_id'), fields.integer('number', 0, ANY)),
  nominate_player: ({ fields, pass, room }) =>
    room.nominate(pass.teamId, fields.text('player_id'), fields.integer('number', 0, ANY)),
  bid_on_player: ({ fields, pass, room }) =>
    room.bid(pass.teamId, fields.integer('auction_bid', 0, ANY), fields.maybe('player_id')),
  // `queueFrames` also reports a removed player with a qrank of -1.
  change_queue: ({ fields, pass, room }) =>
    room.changeQueue(pass.teamId, fields.text('player_id'), fields.integer('qrank', -1, ANY)),
  set_autopick: ({ fields, pass, room }) => room.setAutopick(pass.teamId, fields.flag('value')),
  chat: ({ fields, pass, room }) => room.chat(pass.teamId, fields.maybe('message') ?? ''),
}

/** Only the league's commissioner can send these. */
export const MANAGERS_COMMANDS: Readonly<Record<string, Answer>> = {
  pause: ({ fields, room }) => room.pause(fields.flag('value')),
  set_duration: ({ fields, room }) =>
    room.setDuration(fields.text('type'), fields.integer('value', 0, ANY)),
  undo_pick: ({ room }) => room.undo(),
}

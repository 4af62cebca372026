import { isRecord } from '@/util/values'
import { type MeasuringService, type Note, outboxes } from './measurements'

type Settings = Readonly<Record<string, unknown>>

/** Events of a video. "second" means that a second has been watched. */
export type Happening =
  | 'adEnd'
  | 'adStart'
  | 'buffered'
  | 'buffering'
  | 'end'
  | 'failure'
  | 'leave'
  | 'pause'
  | 'resume'
  | 'second'
  | 'seek'
  | 'start'

/** A video player, as the measuring services see it. */
export interface MeasuredPlayer {
  /** Reports the current state as events, then new events. Returns a function that stops it. */
  readonly follow: (hear: (happening: Happening, why?: string) => void) => () => void
  /** The current position, in seconds. */
  readonly time: () => number
}

/** The connection of a measuring service to a video. */
export interface MeasuringConnector {
  /** Adds data about the video. */
  readonly update: (about: Settings) => void
  /** The stream shows another program, which counts as a new session. */
  readonly stopAndStartNewSession: (about: Settings) => void
  readonly destroy: () => void
}

const WATCHING = ['start', 'pause', 'resume', 'seek', 'adStart', 'adEnd', 'end', 'leave'] as const
const QUALITY = [...WATCHING, 'buffering', 'buffered', 'failure'] as const

interface Service {
  /** Seconds of watching between two reports that the viewer is still there. */
  readonly heartbeat: number
  readonly hears: readonly Happening[]
  readonly outbox: MeasuringService
}

const SERVICES = {
  adobe: { heartbeat: 10, hears: QUALITY, outbox: 'media' },
  anvatoBeaconing: { heartbeat: Infinity, hears: ['adStart', 'adEnd'], outbox: 'adBeacons' },
  comscore: { heartbeat: 60, hears: WATCHING, outbox: 'comscore' },
  conviva: { heartbeat: 20, hears: QUALITY, outbox: 'conviva' },
  nielsen: { heartbeat: 10, hears: WATCHING, outbox: 'nielsen' },
  parsely: {
    heartbeat: Infinity,
    hears: ['start', 'pause', 'resume', 'end', 'leave'],
    outbox: 'pages',
  },
} as const satisfies Readonly<Record<string, Service>>

export type MeasuringName = keyof typeof SERVICES

/** Converts values to strings, which the services need. */
const toNote = (settings: Settings): Note =>
  Object.fromEntries(
    Object.entries(settings)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, isRecord(value) ? toNote(value) : String(value)]),
  )

/** Stops reports to Nielsen, also in later launches. An empty `url` starts them again. */
export const setNielsenUserOptOutUrl = (url: string): void => outboxes.nielsen.setCollection(!url)

let sessions = 0

/** Connects a service to a video player. `account` identifies the app to the service. */
export const connectMeasuring = (
  name: MeasuringName,
  account: Settings,
  player: MeasuredPlayer,
  about: Settings,
): MeasuringConnector => {
  const { heartbeat, hears, outbox }: Service = SERVICES[name]
  let known = about
  /** Set from the first event of a video until it ends or the user leaves it. */
  let session: string | undefined
  let watched = 0

  const tell = (event: string, more: Settings = {}) =>
    outboxes[outbox].tell(toNote({ event, position: player.time(), session, watched, ...more }))

  const open = () => {
    session = `${Date.now()}-${++sessions}`
    watched = 0
    tell('session', { about: known, account })
  }

  const hear = (happening: Happening, why?: string) => {
    if (happening === 'second') {
      watched += 1
      if (session && watched % heartbeat === 0) tell('heartbeat')
      return
    }
    if (!hears.includes(happening) || (happening === 'leave' && !session)) return
    if (!session) open()
    tell(happening, { why })
    if (happening === 'end' || happening === 'leave') session = undefined
  }

  const stopFollowing = player.follow(hear)
  return {
    update(more) {
      known = { ...known, ...more }
      if (session) tell('update', { about: more })
    },
    stopAndStartNewSession(program) {
      known = program
      if (!session) return
      hear('leave')
      hear('start')
    },
    destroy() {
      stopFollowing()
      hear('leave')
    },
  }
}

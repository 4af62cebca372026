import { isRecord } from '@/util/values'
import { type MeasuringService, type Note, outboxes } from './measurements'

type Settings = Readonly<Record<string, unknown>>

/** What becomes of a video; a "second" is one that has been watched. */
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

/** A player with a video in it, as far as the measuring services know one. */
export interface MeasuredPlayer {
  /** Tells what happens from now on, and first what has happened already; returns how to end it. */
  readonly follow: (hear: (happening: Happening, why?: string) => void) => () => void
  /** Where the video stands, in seconds. */
  readonly time: () => number
}

/** A service that follows a video by itself, until the viewer leaves that. */
export interface MeasuringConnector {
  /** More is known of the video. */
  readonly update: (about: Settings) => void
  /** The same stream shows another program, which is counted apart. */
  readonly stopAndStartNewSession: (about: Settings) => void
  readonly destroy: () => void
}

const WATCHING = ['start', 'pause', 'resume', 'seek', 'adStart', 'adEnd', 'end', 'leave'] as const
const QUALITY = [...WATCHING, 'buffering', 'buffered', 'failure'] as const

interface Service {
  /** After so many watched seconds it hears that somebody is still there. */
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

/** Services take texts, also in groups. */
const toNote = (settings: Settings): Note =>
  Object.fromEntries(
    Object.entries(settings)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, isRecord(value) ? toNote(value) : String(value)]),
  )

/** A viewer who has left the ratings on a page of theirs isn't rated, at later launches either. */
export const setNielsenUserOptOutUrl = (url: string): void => outboxes.nielsen.setCollection(!url)

let sessions = 0

/** Has a service follow what a player has loaded. `account` says to it whose player that is. */
export const connectMeasuring = (
  name: MeasuringName,
  account: Settings,
  player: MeasuredPlayer,
  about: Settings,
): MeasuringConnector => {
  const { heartbeat, hears, outbox }: Service = SERVICES[name]
  let known = about
  /** Missing until the video has begun, and after its end. */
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

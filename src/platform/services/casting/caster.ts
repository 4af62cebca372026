import { textOrEmpty } from '@/util/conversions'
import { MINUTE } from '@/util/durations'
import { generateGUID } from '@/util/guid'
import { observed } from '@/util/observed'
import { recordsOf } from '@/util/shapeRecord'
import { onForegroundChange } from '../../system/appState'
import { Calls } from './Calls'
import { CastLine } from './CastLine'
import { casting } from './casting'
import { leaveTelevisions, lineAddress } from './leaveTelevisions'
import {
  type CastCommands,
  type CastDevice,
  type CastReceiver,
  type CastStatus,
  type CastTrack,
  type CastVideo,
  type CastVolume,
  type CommandFrame,
  REPORTS,
  SESSION_OVER,
} from './messages'
import { sessionsToLeave } from './sessionsToLeave'
import { signal } from './signal'

type SessionState = 'CONNECTED' | 'CONNECTING' | 'NO_DEVICES_AVAILABLE' | 'NOT_CONNECTED'

/** The available receivers, and the one that the user has chosen. */
export interface CastSession {
  readonly devices: readonly CastDevice[]
  readonly receiver?: CastReceiver | undefined
  readonly state: SessionState
}

type Subscribe<Told> = (listener: (told: Told) => void) => () => void

/** The casting service: its session, and commands for the connected receiver. */
export interface Caster {
  /** Rejects with a message for the user. */
  readonly connect: (device: CastDevice) => Promise<void>
  /**
   * Continues a session after a restart of the app. Resolves with false if the receiver is off or
   * the session has ended, and rejects if another tab continues it, or if the user has chosen
   * another receiver or has changed in the meantime.
   */
  readonly rejoin: (receiver: CastReceiver) => Promise<boolean>
  /** Ends the session, on the receiver as soon as it can be reached. */
  readonly leave: () => void
  readonly getSession: () => CastSession
  readonly onSession: (listener: () => void) => () => void
  readonly getConnectedDevice: () => Promise<string>
  readonly getSessionState: () => Promise<string>
  readonly getVolume: () => Promise<CastVolume>
  /** Rejects if the receiver doesn't answer. Its status tells whether it can play the video. */
  readonly smartPlay: (video: CastVideo) => Promise<void>
  readonly play: () => void
  readonly pause: () => void
  /** Ends the video. The receiver stays connected, unless it doesn't answer. */
  readonly stop: () => void
  readonly seek: (milliseconds: number) => void
  readonly mute: () => void
  readonly unmute: () => void
  readonly setActiveTrack: (track: CastTrack) => void
  readonly resetActiveTrack: () => void
  readonly onMediaStatus: Subscribe<CastStatus>
  /** Searches for receivers while there is a listener or a connected receiver. */
  readonly onSessionState: Subscribe<string>
  readonly onVolume: Subscribe<CastVolume>
  /** The session ended unexpectedly. Listeners get a message for the user. */
  readonly onLost: Subscribe<string>
}

/** In ms. `getSessionState` waits no longer than this for the first list of receivers. */
const LONGEST_SEARCH = 3000
/** In ms. `rejoin` waits no longer than this for the receiver. */
const LONGEST_RETURN = 2 * MINUTE
/** In ms. A session ends if its connection is lost for longer. */
const LONGEST_GAP = 2 * MINUTE

const readDevices = (sent: unknown): CastDevice[] =>
  recordsOf(sent).map(([, { id, name }]) => ({ id: textOrEmpty(id), name: textOrEmpty(name) }))

const NOBODY: CastSession = { devices: [], state: 'NO_DEVICES_AVAILABLE' }

/** Casts to the local league's televisions. */
export class LeagueCaster implements Caster {
  private readonly session = observed(NOBODY)
  private readonly media = signal<CastStatus>()
  private readonly volumes = signal<CastVolume>()
  private readonly states = signal<string>()
  private readonly losses = signal<string>()
  private readonly calls = new Calls()
  private readonly found = signal<void>()
  /** True while waiting for the first list of receivers. */
  private isSearching = false
  /** Set while a session's connection is lost. */
  private gap: ReturnType<typeof setTimeout> | undefined
  /**
   * Commands without an answer are sent again after a lost connection, which the app may notice only
   * seconds later.
   */
  private unanswered: readonly CommandFrame[] = []
  /**
   * Number of sent videos that wait for the receiver's answer. Until it comes, the receiver's
   * reports are about the previous video.
   */
  private videosSent = 0
  private volume: CastVolume | undefined
  /** Counts sign-ins and sign-outs. */
  private userChanges = 0
  /** Tells the server that a new connection belongs to the same app. */
  private readonly client = generateGUID()
  private readonly line = new CastLine({
    address: lineAddress,
    greet: async () => ({
      app: casting.appId,
      client: this.client,
      op: 'sender',
      token: await casting.getToken(),
    }),
    onFrame: (frame) => {
      const op = textOrEmpty(frame.op)
      if (Object.hasOwn(this.frameHandlers, op)) this.frameHandlers[op]?.(frame)
    },
    onLost: () => this.bridgeGap(),
  })

  readonly getSession = this.session.get
  readonly onSession = this.session.subscribe
  readonly onLost = this.losses.subscribe
  readonly onMediaStatus = this.media.subscribe
  readonly onVolume = this.volumes.subscribe

  constructor() {
    // The app can't reconnect in the background, so the time limit restarts when it returns.
    onForegroundChange((isInFront) => {
      if (isInFront && this.gap !== undefined) this.limitGap()
    })
    casting.userChanges.subscribe(() => this.changeUser())
  }

  readonly onSessionState = (listener: (state: string) => void) => {
    const end = this.states.subscribe(listener)
    if (!this.line.isWanted) this.isSearching = true
    this.line.open()
    return () => {
      end()
      this.rest()
    }
  }

  connect({ id, name }: CastDevice): Promise<void> {
    return this.join({ id, name, session: generateGUID() })
  }

  async rejoin(receiver: CastReceiver): Promise<boolean> {
    const endSearch = this.onSessionState(() => undefined)
    const isThere = () => this.session.get().devices.some(({ id }) => id === receiver.id)
    const { userChanges } = this
    try {
      if (!isThere()) await this.untilFound(LONGEST_RETURN, isThere)
      if (this.session.get().receiver) throw new Error('The user has chosen a receiver')
      if (userChanges !== this.userChanges) throw new Error('The user has changed')
      if (!isThere()) return false
      await this.join(receiver, true)
      return true
    } catch (error) {
      if (error instanceof Error && error.message === SESSION_OVER) return false
      throw error
    } finally {
      endSearch()
    }
  }

  readonly leave = (): void => this.leaveWith()

  async getConnectedDevice(): Promise<string> {
    const { receiver } = this.session.get()
    if (receiver) return receiver.name
    throw new Error('No receiver is connected')
  }

  async getSessionState(): Promise<string> {
    if (this.isSearching) await this.untilFound(LONGEST_SEARCH)
    return this.session.get().state
  }

  async getVolume(): Promise<CastVolume> {
    if (this.volume) return this.volume
    throw new Error('The receiver hasn’t told its volume')
  }

  async smartPlay(video: CastVideo): Promise<void> {
    this.videosSent += 1
    const { receiver } = this.session.get()
    if (receiver) sessionsToLeave.remove(receiver.session)
    try {
      await this.ask('smartPlay', video)
    } finally {
      this.videosSent -= 1
    }
  }

  readonly stop = async () => {
    const { receiver } = this.session.get()
    if (!receiver) return
    const { session } = receiver
    // If the app closes before the answer, its next start leaves the receiver.
    sessionsToLeave.add(session)
    try {
      await this.ask('stop')
      sessionsToLeave.remove(session)
    } catch {
      // By now, the user may have sent another video or left.
      const isUnused = sessionsToLeave.get().includes(session)
      if (isUnused && this.session.get().receiver === receiver) this.leave()
    }
  }

  readonly play = () => this.command('play')
  readonly pause = () => this.command('pause')
  readonly seek = (milliseconds: number) => this.command('seek', milliseconds)
  readonly mute = () => this.command('mute')
  readonly unmute = () => this.command('unmute')
  readonly setActiveTrack = (track: CastTrack) => this.command('setActiveTrack', track)
  readonly resetActiveTrack = () => this.command('resetActiveTrack')

  private readonly frameHandlers: Readonly<
    Record<string, (frame: Readonly<Record<string, unknown>>) => void>
  > = {
    answer: ({ call, failure }) => this.calls.answer(Number(call), textOrEmpty(failure)),
    devices: ({ devices }) => {
      this.change({ devices: readDevices(devices) })
      this.endSearch()
      if (this.gap !== undefined) this.resume()
      // The receiver may have lost its own connection, and is back.
      else this.repeatCommands()
    },
    ended: ({ message }) => this.end(textOrEmpty(message)),
    // The server refuses the connection, for example if the user isn't signed in.
    refused: () => {
      this.line.close()
      this.end()
      this.change({ devices: [] })
      this.endSearch()
    },
    report: ({ data, name }) => {
      if (name === 'VZB_MEDIA_STATUS' && !this.videosSent) this.media.tell(REPORTS[name](data))
      if (name !== 'VZB_VOLUME_STATUS') return
      const volume = REPORTS[name](data)
      // The television can report its volume at any time. Only changes are passed on.
      if (volume.isMute === this.volume?.isMute && volume.volume === this.volume.volume) return
      this.volume = volume
      this.volumes.tell(volume)
    },
  }

  private command<Name extends keyof CastCommands>(name: Name, data?: CastCommands[Name]): void {
    // If the receiver can't be reached for so long, the session ends anyway.
    this.ask(name, data, LONGEST_GAP).catch(() => undefined)
  }

  /** Rejects if the receiver refuses the command or doesn't answer. */
  private async ask<Name extends keyof CastCommands>(
    name: Name,
    data?: CastCommands[Name],
    patience?: number,
  ): Promise<void> {
    let frame: CommandFrame | undefined
    try {
      await this.calls.ask((call) => {
        frame = { call, data, name, op: 'command' }
        this.unanswered = [...this.unanswered, frame]
        if (this.gap === undefined) this.line.send(frame)
      }, patience)
    } finally {
      this.unanswered = this.unanswered.filter((other) => other !== frame)
    }
  }

  private repeatCommands(): void {
    for (const frame of this.unanswered) this.line.send(frame)
  }

  /** Signs the user in on the receiver. Videos also play without a sign-in. */
  private async signIn(receiver: CastDevice): Promise<void> {
    const info = await casting.signInDelegate?.getSignInInfo().catch(() => undefined)
    if (info?.customData.uid && this.isWith(receiver)) this.command('signIn', info.customData)
  }

  private async join(receiver: CastReceiver, isReturn = false): Promise<void> {
    if (this.session.get().receiver) this.leave()
    this.change({ receiver, state: 'CONNECTING' })
    try {
      await this.askFor(receiver, isReturn)
    } catch (error) {
      if (this.isWith(receiver)) this.end()
      throw error
    }
    if (!this.isWith(receiver)) return
    this.signIn(receiver)
    this.change({ receiver, state: 'CONNECTED' })
  }

  private askFor({ id: device, session }: CastReceiver, isReturn = false): Promise<void> {
    return this.calls.ask((call) =>
      this.line.send({ call, device, isReturn, op: 'connect', session }),
    )
  }

  /** `message` is the reason, if the user hasn't asked for it. */
  private leaveWith(message?: string): void {
    const { receiver } = this.session.get()
    if (receiver) sessionsToLeave.add(receiver.session)
    leaveTelevisions()
    this.end(message)
  }

  /** Ends the session, and connects again as the present user if there is a listener. */
  private changeUser(): void {
    this.userChanges += 1
    this.leave()
    this.line.close()
    this.change({ devices: [] })
    if (this.states.hasListeners()) this.line.open()
  }

  private endSearch(): void {
    this.isSearching = false
    this.found.tell()
  }

  /** Waits at most `ms` for a list of receivers, or for one that is enough. */
  private untilFound(ms: number, isEnough = () => true): Promise<void> {
    return new Promise((resolve) => {
      const finish = () => {
        clearTimeout(limit)
        end()
        resolve()
      }
      const end = this.found.subscribe(() => {
        if (isEnough()) finish()
      })
      const limit = setTimeout(finish, ms)
    })
  }

  private isWith({ id }: CastDevice): boolean {
    return this.session.get().receiver?.id === id
  }

  /** Keeps the session for a while, so that commands can be sent after reconnecting. */
  private bridgeGap(): void {
    if (this.session.get().state !== 'CONNECTED') this.change({ devices: [] })
    else if (this.gap === undefined) this.limitGap()
  }

  private limitGap(): void {
    clearTimeout(this.gap)
    const { receiver } = this.session.get()
    const message = `Lost connection to ${receiver?.name}.`
    this.gap = setTimeout(() => this.leaveWith(message), LONGEST_GAP)
  }

  private async resume(): Promise<void> {
    const { receiver } = this.session.get()
    if (!receiver) return
    try {
      await this.askFor(receiver, true)
    } catch (error) {
      // A later attempt may have reconnected.
      const isStillLost = this.gap !== undefined && this.isWith(receiver)
      if (error instanceof Error && isStillLost) this.end(error.message)
      return
    }
    this.signIn(receiver)
    clearTimeout(this.gap)
    this.gap = undefined
    this.repeatCommands()
  }

  /** `message` is the reason, if the session ended unexpectedly. */
  private end(message = ''): void {
    clearTimeout(this.gap)
    this.gap = undefined
    this.unanswered = []
    this.volume = undefined
    const { receiver } = this.session.get()
    this.change({ receiver: undefined, state: 'NOT_CONNECTED' })
    if (message && receiver) this.losses.tell(message)
    this.rest()
  }

  /** Ends the search if there is no listener and no connected receiver. */
  private rest(): void {
    if (this.states.hasListeners() || this.session.get().receiver) return
    this.line.close()
    this.endSearch()
    this.session.set(NOBODY)
  }

  private change(change: Partial<CastSession>): void {
    const before = this.session.get()
    const session = { ...before, ...change }
    const isAlone = !session.receiver
    const free = session.devices.length ? 'NOT_CONNECTED' : 'NO_DEVICES_AVAILABLE'
    const state = isAlone ? free : session.state
    this.session.set({ ...session, state })
    if (state !== before.state) this.states.tell(state)
  }
}

export const caster: Caster = new LeagueCaster()

import { randomUUID } from 'node:crypto'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { type CastDevice, type CastFrame, SESSION_OVER } from '@/platform/services/casting/messages'
import type { Fields } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { SignIn } from '../identity/callers'

/** A message: `frame` is the whole message, `fields` reads single values. */
interface Heard {
  readonly fields: Fields
  readonly frame: Readonly<Record<string, unknown>>
}

type Send = (frame: CastFrame | Heard['frame']) => void

/** A connection that has identified itself as a television or an app. */
export interface CastEnd {
  readonly hear: (heard: Heard) => void
  /** Whether the app's user is still signed in. Televisions need no sign-in. */
  readonly isWelcome: () => boolean
  /** `isForGood` is false if the connection was lost and may come back. */
  readonly leave: (isForGood: boolean) => void
}

interface Sender {
  /** The app, which stays the same when its connection is lost and comes back. */
  readonly client: string
  readonly send: Send
  readonly userId: string
}

interface Television extends CastDevice {
  /** Secret by which the server recognises the television after a lost connection. */
  readonly key: string
  send: Send
  sender: Sender | undefined
  /** The latest session, unless it has been left. It goes on while its app's connection is lost. */
  session: string | undefined
  absence: ReturnType<typeof setTimeout> | undefined
}

/**
 * In ms: how long the server waits for a television whose connection is lost, and which plays what it
 * has loaded. Then the app continues the video itself.
 */
const LONGEST_ABSENCE = 30_000

const ROOMS = ['Living room', 'Kitchen', 'Bedroom', 'Den', 'Garage']

const OWN_APPS: readonly string[] = [LOCAL_LEAGUE.castingApp, LOCAL_LEAGUE.stagingCastingApp]

/** Throws if the token isn't valid, or has no user. */
type SignInBehind = (token: string) => SignIn

/** The connected televisions, and the apps that cast to them. */
export const createTelevisions = (signInBehind: SignInBehind) => {
  const senders = new Set<Sender>()
  const televisions = new Set<Television>()

  const devices = (): CastFrame => ({
    devices: [...televisions].map(({ id, name }) => ({ id, name })),
    op: 'devices',
  })
  const tellDevices = () => {
    for (const { send } of senders) send(devices())
  }

  const nextName = () => {
    const taken = [...televisions].map(({ name }) => name)
    const names = ROOMS.map((room) => `${room} TV`)
    return names.find((name) => !taken.includes(name)) ?? `TV ${televisions.size + 1}`
  }

  const turnOff = (television: Television) => {
    clearTimeout(television.absence)
    televisions.delete(television)
    television.sender?.send({ message: `${television.name} was turned off.`, op: 'ended' })
    television.sender = undefined
    tellDevices()
  }

  const openTelevision = (send: Send, key: string | undefined): CastEnd => {
    const known = [...televisions].find((one) => one.key === key)
    const television: Television = known ?? {
      absence: undefined,
      id: randomUUID(),
      key: randomUUID(),
      name: nextName(),
      send,
      sender: undefined,
      session: undefined,
    }
    clearTimeout(television.absence)
    television.send = send
    televisions.add(television)
    send({ key: television.key, name: television.name, op: 'on' })
    // The user may have left while the television's connection was lost.
    if (!television.session) send({ op: 'left' })
    tellDevices()
    return {
      isWelcome: () => true,
      hear: ({ fields, frame }) => {
        if (television.send !== send) return
        const op = fields.maybe('op') ?? ''
        if (op === 'off') turnOff(television)
        else if (['answer', 'report'].includes(op)) television.sender?.send(frame)
      },
      leave: (isForGood) => {
        if (television.send !== send || !televisions.has(television)) return
        if (isForGood) turnOff(television)
        else television.absence = setTimeout(() => turnOff(television), LONGEST_ABSENCE).unref()
      },
    }
  }

  const release = (television: Television) => {
    television.sender = undefined
    television.session = undefined
    television.send({ op: 'left' })
  }

  /** Needs no sign-in: only the device that began the session knows its id. */
  const leave = (send: Send, session: string) => {
    for (const television of televisions) if (television.session === session) release(television)
    send({ op: 'left', session })
  }

  const connect = (sender: Sender, fields: Fields) => {
    const [id, session] = [fields.text('device'), fields.text('session')]
    const isReturn = fields.flag('isReturn')
    const television = [...televisions].find((one) => one.id === id)
    if (!television) return 'This TV is off. Turn it on and try again.'
    if (isReturn && television.session !== session) return SESSION_OVER
    const { name, sender: last } = television
    if (last && last.userId !== sender.userId) return `Someone else is using ${name}.`
    // The app's own last connection may not have ended yet.
    if (last && last.client !== sender.client) {
      if (isReturn) return `You’re using ${name} from another device.`
      last.send({ message: `You’re now using ${name} from another device.`, op: 'ended' })
    }
    // Nobody inherits what an earlier session has left playing.
    if (television.session && television.session !== session) release(television)
    television.sender = sender
    television.session = session
    television.send({ op: 'connected' })
    return undefined
  }

  const openSender = (sender: Sender, { hasEnded }: SignIn): CastEnd => {
    const { send } = sender
    const own = () => [...televisions].find((television) => television.sender === sender)
    senders.add(sender)
    send(devices())
    const frameHandlers: Readonly<Record<string, (heard: Heard) => void>> = {
      command: ({ frame }) => own()?.send(frame),
      connect: ({ fields }) => {
        const call = Number(fields.text('call'))
        const last = own()
        if (last && last.id !== fields.text('device')) release(last)
        send({ call, failure: connect(sender, fields), op: 'answer' })
      },
    }
    return {
      isWelcome: () => !hasEnded(),
      hear: (heard) => {
        const op = heard.fields.maybe('op') ?? ''
        if (Object.hasOwn(frameHandlers, op)) frameHandlers[op]?.(heard)
      },
      leave: () => {
        const television = own()
        senders.delete(sender)
        if (!television) return
        if (hasEnded()) return release(television)
        // The television keeps playing when the app's connection is lost.
        television.sender = undefined
        television.send({ op: 'alone' })
      },
    }
  }

  return {
    /**
     * The first message says whether a television or an app connects. Apps need a signed-in user,
     * except for leaving a television.
     */
    enter: (send: Send, { fields }: Heard): CastEnd | undefined => {
      const op = fields.text('op')
      if (op === 'television') return openTelevision(send, fields.maybe('key'))
      if (op === 'leave') {
        leave(send, fields.text('session'))
        return undefined
      }
      if (!OWN_APPS.includes(fields.text('app'))) {
        throw new RequestError(403, 'unknownApp', 'This app can’t play on TVs.')
      }
      const signIn = signInBehind(fields.text('token'))
      const client = fields.maybe('client') ?? randomUUID()
      return openSender({ client, send, userId: signIn.userId }, signIn)
    },
  }
}

export type Televisions = ReturnType<typeof createTelevisions>

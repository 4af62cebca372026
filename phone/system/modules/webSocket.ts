import { tell } from '../line'
import { EVENTS, type Members } from './members'

/** The test's process opens the connections, and sends what happens to them as device events. */
export const webSocket: Members = {
  ...EVENTS,
  close: (code: number, reason: string, id: number) => tell('closeSocket', id, code, reason),
  connect: (url: string, protocols: readonly string[] | null, _options: object, id: number) =>
    tell('openSocket', id, url, protocols ?? []),
  send: (message: string, id: number) => tell('send', id, message),
}

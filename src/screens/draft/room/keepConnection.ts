import { DraftWebSocket } from '@/api/draft/DraftWebSocket'
import { onConnectionChange } from '@/platform/network/connectivity'
import { onForegroundChange } from '@/platform/system/appState'
import { draftActions } from '@/store/actionTypes/draft'

/** In ms. The server sends its time every few seconds: a longer silence means a lost connection. */
const LONGEST_SILENCE = 15_000

const LOSSES: readonly string[] = [draftActions.SOCKET_CLOSE, draftActions.SOCKET_ERROR]

interface Line {
  /** False once the draft is over. */
  readonly isNeeded: () => boolean
  /** Called if the server stays silent on a new connection. */
  readonly onSilence: () => void
}

/**
 * Keeps the draft room connected. It reconnects after a long silence, a change of the network or a
 * long time in the background, because a socket can be dead without an event.
 */
export const keepConnection = ({ isNeeded, onSilence }: Line) => {
  let line: DraftWebSocket | null = null
  let isAnswered = false
  let silence: ReturnType<typeof setTimeout> | undefined

  const listen = () => {
    clearTimeout(silence)
    silence = setTimeout(() => {
      if (isAnswered) renew()
      // If connecting fails, the socket reports it.
      else if (line?.isConnecting()) listen()
      else onSilence()
    }, LONGEST_SILENCE)
  }
  const renew = () => {
    if (!line || !isNeeded()) return
    isAnswered = false
    line.renew()
    listen()
  }

  let network = ''
  let leftAt = 0
  const stops = [
    onConnectionChange(({ type }) => {
      const isNew = network !== '' && network !== type
      network = type
      if (isNew) renew()
    }),
    onForegroundChange((isInFront) => {
      if (!isInFront) leftAt = Date.now()
      else if (Date.now() - leftAt > LONGEST_SILENCE || !line?.isConnected()) renew()
    }),
  ]

  return {
    /** Watches the connection that has just been opened. */
    take() {
      line = DraftWebSocket.sharedSocket
      listen()
    },
    hear(type: string) {
      if (type === draftActions.SOCKET_HISTORY_OVER) isAnswered = true
      if (LOSSES.includes(type) && !line?.isConnected()) isAnswered = false
      listen()
    },
    isConnected: () => line?.isConnected() ?? false,
    /** Closes the connection and stops watching it. */
    drop() {
      clearTimeout(silence)
      line?.close()
      line = null
    },
    /** Reconnects, unless the connection is back already. */
    repair() {
      if (!isAnswered) renew()
    },
    stop() {
      clearTimeout(silence)
      for (const stop of stops) stop()
    },
  }
}

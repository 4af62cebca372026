import { DraftWebSocket } from '@/api/draft/DraftWebSocket'
import { onConnectionChange } from '@/platform/network/connectivity'
import { onForegroundChange } from '@/platform/system/appState'
import { draftActions } from '@/store/actionTypes/draft'

/** The server reports its time every few seconds: a line that says nothing for so long is dead. */
const LONGEST_SILENCE = 15_000

const LOSSES: readonly string[] = [draftActions.SOCKET_CLOSE, draftActions.SOCKET_ERROR]

interface Line {
  /** Whether the server has more to tell. */
  readonly isNeeded: () => boolean
  /** Told when a line that was called anew stays silent. */
  readonly onSilence: () => void
}

/**
 * Looks after the room's line: whatever has gone silent is called anew, as after a change of the
 * network or a long absence, when a line may be dead and not know it.
 */
export const keepLine = ({ isNeeded, onSilence }: Line) => {
  let line: DraftWebSocket | null = null
  let isAnswered = false
  let silence: ReturnType<typeof setTimeout> | undefined

  const listen = () => {
    clearTimeout(silence)
    silence = setTimeout(() => {
      if (isAnswered) renew()
      // Whoever still calls will say himself when he gives up.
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
      // Without a network the line is dead, and may not know it.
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
    /** Takes charge of the line that has just been opened. */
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
    /** Gives it up, until another one is taken. */
    drop() {
      clearTimeout(silence)
      line?.close()
      line = null
    },
    /** Calls anew, unless the line has come back by itself. */
    repair() {
      if (!isAnswered) renew()
    },
    stop() {
      clearTimeout(silence)
      for (const stop of stops) stop()
    },
  }
}

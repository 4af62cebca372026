import type { openSocket } from '@/platform/network/webSocket'
import type { Random } from '../../server/season/random'

/** The largest number of frames before a connection breaks. */
const LONGEST_LIFE = 700
/** In seconds. The server notices a lost phone after this time at the latest. */
const LONGEST_GHOST = 60

/**
 * Simulates a bad connection for web sockets: they break at random frames, sometimes without an
 * event. After `hold`, messages wait until `release`, and then arrive all at once, as when a phone
 * wakes up.
 */
export const createShakyLine = (call: typeof openSocket, random: Random) => {
  let isFair = false
  let isHeld = false
  let heard = 0
  const waiting: (() => void)[] = []
  let isSound = () => false
  let breakOff: (() => void) | undefined

  const arrive = (event: () => void) => {
    if (isHeld) waiting.push(event)
    else event()
  }

  const open: typeof openSocket = (address, events) => {
    let framesLeft = random.integer(0, LONGEST_LIFE)
    let isLost = false
    let state: 'connecting' | 'open' | 'closed' = 'connecting'

    const end = (code: number) =>
      arrive(() => {
        if (state === 'closed') return
        state = 'closed'
        events.onClose({ code, reason: '' })
      })
    const lose = () => {
      isLost = true
      setTimeout(line.close, random.integer(0, LONGEST_GHOST) * 1000)
      if (random.chance(0.7)) end(1006)
    }
    const line = call(address, {
      onOpen: () =>
        arrive(() => {
          if (state === 'closed') return
          state = 'open'
          events.onOpen()
        }),
      onMessage: (text) => {
        heard += 1
        if (!isFair) framesLeft -= 1
        if (framesLeft < 0 && !isLost) lose()
        if (!isLost) arrive(() => state === 'open' && events.onMessage(text))
      },
      onClose: ({ code }) => {
        if (!isLost) end(code)
      },
    })
    breakOff = () => {
      isLost = true
    }
    isSound = () => state === 'open' && !isLost && !isHeld
    return {
      isConnecting: () => state === 'connecting',
      isOpen: () => state === 'open',
      // Messages on a broken connection are lost without an error.
      send: (text) => {
        if (!isLost) line.send(text)
      },
      close: () => {
        state = 'closed'
        line.close()
      },
    }
  }

  const hold = () => {
    isHeld = true
  }
  const release = () => {
    isHeld = false
    for (const event of waiting.splice(0)) event()
  }

  return {
    open,
    /** Number of frames that the server has sent, including lost ones. */
    heard: () => heard,
    hold,
    release,
    /** Breaks the connection without an event on either side. */
    breakOff: () => breakOff?.(),
    /** Whether the connection works in both directions without a delay. */
    isSound: () => isSound(),
    /** Delivers held messages. From now on, connections don't break at random. */
    clearUp: () => {
      isFair = true
      release()
    },
  }
}

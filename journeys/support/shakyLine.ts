import type { openSocket } from '@/platform/network/webSocket'
import type { Random } from '../../server/season/random'

/** A connection breaks after so many frames at the latest. */
const LONGEST_LIFE = 700
/** Until the server hears that a phone is gone, in seconds. */
const LONGEST_GHOST = 60

/**
 * The app's sockets on the road: they break at any frame, with or without a word, and while the
 * phone has no ear for them, what they bring waits and then comes all at once.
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
      // What is said into a dead line is gone, and nobody hears of it.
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
    /** How many frames have come so far. */
    heard: () => heard,
    hold,
    release,
    /** The network is gone: neither end hears of it. */
    breakOff: () => breakOff?.(),
    /** What is said now arrives, and what comes is heard at once. */
    isSound: () => isSound(),
    /** No connection that is open from now on breaks. */
    clearUp: () => {
      isFair = true
      release()
    },
  }
}

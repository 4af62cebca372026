export interface SocketEvents {
  readonly onOpen: () => void
  readonly onMessage: (text: string) => void
  /** Also called after an error. */
  readonly onClose: (end: { readonly code: number; readonly reason: string }) => void
}

// In ms. Android has no limit of its own for the server's answer.
const TIME_LIMIT = 10_000

/** The code for a connection that ended without being closed. */
const LOST = 1006

/** Opens a web socket. It doesn't reconnect by itself. */
export const openSocket = (address: string, events: SocketEvents) => {
  const socket = new WebSocket(address)
  /** Closes the connection without calling `onClose`. */
  const close = (code = 1000) => {
    clearTimeout(timer)
    // Android can't close a connection that hasn't opened yet.
    socket.onopen = () => socket.close(code)
    socket.onmessage = null
    socket.onclose = null
    socket.close(code)
  }
  const timer = setTimeout(() => {
    close()
    events.onClose({ code: LOST, reason: '' })
  }, TIME_LIMIT)
  socket.onopen = () => {
    clearTimeout(timer)
    events.onOpen()
  }
  socket.onmessage = ({ data }) => events.onMessage(typeof data === 'string' ? data : '')
  socket.onclose = ({ code, reason }) => {
    clearTimeout(timer)
    events.onClose({ code, reason })
  }

  return {
    isConnecting: () => socket.readyState === WebSocket.CONNECTING,
    isOpen: () => socket.readyState === WebSocket.OPEN,
    /** Throws if the connection isn't open, so that no text is lost silently. */
    send: (text: string) => {
      if (socket.readyState !== WebSocket.OPEN) throw new Error('The connection is not open')
      socket.send(text)
    },
    close,
  }
}

export type Socket = ReturnType<typeof openSocket>

/** An open web socket. */
interface Socket {
  readonly path: string
  readonly cut: () => void
  /** Stops all messages without closing, as when a network disappears. */
  readonly silence: () => void
}

/** Kind of fault → what it does to an open web socket. */
const FAULTS = {
  cut: (socket: Socket) => socket.cut(),
  silent: (socket: Socket) => socket.silence(),
}

type SocketFault = keyof typeof FAULTS

export const SOCKET_FAULTS = Object.keys(FAULTS)
export const isSocketFault = (kind: string): kind is SocketFault => Object.hasOwn(FAULTS, kind)

export const createSocketFaults = () => {
  const sockets = new Set<Socket>()
  return {
    /** Lets faults affect the web socket, until the returned function is called. */
    watch: (socket: Socket) => {
      sockets.add(socket)
      return () => {
        sockets.delete(socket)
      }
    },
    apply: (kind: SocketFault, isAffected: (path: string) => boolean) => {
      for (const socket of [...sockets]) if (isAffected(socket.path)) FAULTS[kind](socket)
    },
  }
}

export type SocketFaults = Pick<ReturnType<typeof createSocketFaults>, 'watch'>

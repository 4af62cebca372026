import {
  addEventListener,
  configure,
  fetch,
  type NetInfoState,
} from '@react-native-community/netinfo'

export interface Connection {
  readonly isConnected: boolean
  /** "none", "wifi", "cellular" or another kind. */
  readonly type: string
}

// Keeps the library from asking an outside server whether the internet is reachable.
configure({ reachabilityShouldRun: () => false })

const connectionOf = ({ isConnected, type }: NetInfoState): Connection => ({
  // The state is unknown for a moment after the launch, and counts as connected.
  isConnected: isConnected ?? true,
  type,
})

/** Calls the listener at once with the current state, and after each change. */
export const onConnectionChange = (listener: (connection: Connection) => void): (() => void) =>
  addEventListener((state) => listener(connectionOf(state)))

export const currentConnection = async (): Promise<Connection> => connectionOf(await fetch())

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

// Whether the league answers is for each request to find out: no outside server is asked.
configure({ reachabilityShouldRun: () => false })

const connectionOf = ({ isConnected, type }: NetInfoState): Connection => ({
  // Unknown for a moment after the launch, when nothing speaks against a network yet.
  isConnected: isConnected ?? true,
  type,
})

/** Calls the listener at once with the present state, then at every change. */
export const onConnectionChange = (listener: (connection: Connection) => void): (() => void) =>
  addEventListener((state) => listener(connectionOf(state)))

export const currentConnection = async (): Promise<Connection> => connectionOf(await fetch())

import type { Connection } from './connectivity'

// Many browsers don't tell the kind of network, so every connection counts as Wi-Fi.
const connectionNow = (): Connection =>
  navigator.onLine ? { isConnected: true, type: 'wifi' } : { isConnected: false, type: 'none' }

export const onConnectionChange = (listener: (connection: Connection) => void): (() => void) => {
  const tell = () => listener(connectionNow())
  tell()
  window.addEventListener('online', tell)
  window.addEventListener('offline', tell)
  return () => {
    window.removeEventListener('online', tell)
    window.removeEventListener('offline', tell)
  }
}

export const currentConnection = async (): Promise<Connection> => connectionNow()

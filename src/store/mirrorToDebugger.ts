import type { Middleware } from 'redux'
import { connectStoreDebugger } from '@/platform/system/storeDebugger'

/** Shows each action and the state after it in the developer's debugger. */
export const mirrorToDebugger: Middleware = ({ getState }) => {
  const connection = connectStoreDebugger()
  connection?.init(getState())
  return (next) => (action) => {
    const result = next(action)
    connection?.send(action, getState())
    return result
  }
}

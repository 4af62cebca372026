import { createContext, useContext, useId, useInsertionEffect, useState } from 'react'
import {
  compatNowPlayingInstanceId,
  type NowPlayingStoreInstance,
  NowPlayingStoreManager,
} from './NowPlayingStore'

const { shared } = NowPlayingStoreManager

/** Gives the components around a player its store. */
export const StoreOfPlayer = createContext<NowPlayingStoreInstance | null>(null)

/**
 * The store of the surrounding `StoreOfPlayer`. Without one, it's the shared store, or a new one
 * with `enableMultipleInstancesSupport`.
 */
export const useNowPlayingStore = (enableMultipleInstancesSupport = false) => {
  const around = useContext(StoreOfPlayer)
  const playerInstanceId = useId()
  const id = enableMultipleInstancesSupport ? playerInstanceId : compatNowPlayingInstanceId
  const [store] = useState(() => around ?? shared.getOrRegister(id))
  // Other effects also end when a screen is only hidden.
  useInsertionEffect(() => () => shared.unregister(playerInstanceId), [playerInstanceId])
  return store
}

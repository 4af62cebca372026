import { createContext, useContext, useId, useInsertionEffect, useState } from 'react'
import {
  compatNowPlayingInstanceId,
  type NowPlayingStoreInstance,
  NowPlayingStoreManager,
} from './NowPlayingStore'

const { shared } = NowPlayingStoreManager

/** Tells what stands around a player whose state to follow. */
export const StoreOfPlayer = createContext<NowPlayingStoreInstance | null>(null)

/** The state of the player around, or for a new one: its own, or the one that all share. */
export const useNowPlayingStore = (enableMultipleInstancesSupport = false) => {
  const around = useContext(StoreOfPlayer)
  const playerInstanceId = useId()
  const id = enableMultipleInstancesSupport ? playerInstanceId : compatNowPlayingInstanceId
  const [store] = useState(() => around ?? shared.getOrRegister(id))
  // Effects of the other kinds also end when a screen is only hidden.
  useInsertionEffect(() => () => shared.unregister(playerInstanceId), [playerInstanceId])
  return store
}

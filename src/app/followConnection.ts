import { updateConnectionType } from '@/config/preferences/actions'
import { onConnectionChange } from '@/platform/connectivity'
import { getStore } from '@/store/getStore'

/** Keeps the kind of connection in the store for as long as the app runs. */
export const followConnection = () =>
  onConnectionChange(({ type }) => {
    getStore().dispatch(updateConnectionType(type))
  })

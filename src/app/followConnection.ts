import { Analytics } from '@/config/analytics/Analytics'
import { updateConnectionType } from '@/config/preferences/actions'
import { onConnectionChange } from '@/platform/network/connectivity'
import { getStore } from '@/store/getStore'

export const networkConnectivityChanged = ({ type }: { readonly type: string }): void => {
  getStore().dispatch(updateConnectionType(type))
  Analytics.shared.logEvent('CONNECTION_TYPE', { connectionType: type })
}

/** Keeps the kind of connection in the store for as long as the app runs. */
export const followConnection = () => onConnectionChange(networkConnectivityChanged)

import { useSyncExternalStore } from 'react'
import { useFocusReturn } from '@/platform/system/keyboard'
import { AlertLayer } from './AlertLayer'
import { openAlerts } from './openAlerts'

/** Draws the alerts of `AlertModal.alert`, with the latest on top. */
export const AlertModalProvider = () => {
  const alerts = useSyncExternalStore(openAlerts.subscribe, openAlerts.all)
  useFocusReturn(alerts.length > 0)
  return alerts.map((alert) => <AlertLayer alert={alert} key={alert.id} />)
}

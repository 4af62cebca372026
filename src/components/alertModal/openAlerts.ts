import { observed } from '@/util/observed'

export interface AlertButton {
  readonly text: string
  /** Default: a primary button. */
  readonly style?: 'tertiary' | 'text' | undefined
  readonly onPress?: (() => void) | undefined
}

export interface AlertOptions {
  /** Only a button closes the alert. */
  readonly uncancelable?: boolean | undefined
  /** Called when the alert closes without one of its buttons. */
  readonly onDismiss?: (() => void) | undefined
}

export interface Alert {
  readonly title: string
  readonly message?: string | undefined
  readonly buttons: readonly AlertButton[]
  readonly options: AlertOptions
}

export interface OpenAlert extends Alert {
  readonly id: number
  /** True while the alert fades out. */
  readonly dismissed?: boolean
}

const FADE_OUT_TIME = 500

let lastId = 0
const alerts = observed<readonly OpenAlert[]>([])

/** The alerts, oldest first. They wait here until an `AlertModalProvider` draws them. */
export const openAlerts = {
  all: alerts.get,
  subscribe: alerts.subscribe,
  add: (alert: Alert): void => alerts.set([...alerts.get(), { ...alert, id: ++lastId }]),
  dismiss(id: number): void {
    alerts.set(
      alerts.get().map((alert) => (alert.id === id ? { ...alert, dismissed: true } : alert)),
    )
    setTimeout(() => alerts.set(alerts.get().filter((alert) => alert.id !== id)), FADE_OUT_TIME)
  },
}

export interface AlertButton {
  readonly text: string
  /** The primary look unless it says otherwise. */
  readonly style?: 'tertiary' | 'text' | undefined
  readonly onPress?: (() => void) | undefined
}

export interface AlertOptions {
  /** Only a button closes the alert. */
  readonly uncancelable?: boolean | undefined
  /** Told when a press beside the alert closes it. */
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
  /** It fades out. */
  readonly dismissed?: boolean
}

const FADE_OUT_TIME = 500

let lastId = 0
let alerts: readonly OpenAlert[] = []
const listeners = new Set<() => void>()

const change = (next: readonly OpenAlert[]) => {
  alerts = next
  for (const listener of listeners) listener()
}

/** The alerts in their order. They wait here while no `AlertModalProvider` draws them. */
export const openAlerts = {
  all: () => alerts,
  add: (alert: Alert): void => change([...alerts, { ...alert, id: ++lastId }]),
  dismiss(id: number): void {
    change(alerts.map((alert) => (alert.id === id ? { ...alert, dismissed: true } : alert)))
    setTimeout(() => change(alerts.filter((alert) => alert.id !== id)), FADE_OUT_TIME)
  },
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}

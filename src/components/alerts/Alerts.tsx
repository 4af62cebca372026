/*
 * Takes the alerts from the store and presents each one as a toast or a dialog, depending on the
 * screen reader. Every mount and update goes through `serveAlerts`, which starts missing timers
 * and opens missing dialogs, so it has to be harmless when repeated. `timerIds` and `told`
 * remember what has been done. An alert leaves the store when its timer ends or its action is
 * pressed, and its toast goes with it.
 */
import { Component } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { onScreenReaderChange } from '@/platform/system/screenReader'
import { showDialog } from '@/platform/views/dialog'
import { type Alert, hideAlert } from '@/store/flowSlice'
import type { RootState } from '@/store/types'
import { Button } from '../button/Button'
import { Text } from '../text/Text'
import { Announcer } from './Announcer'
import { Toast } from './Toast'

const connector = connect(({ flowState: { alerts } }: RootState) => ({ alerts }), { hideAlert })

interface State {
  readonly screenReaderEnabled: boolean
}

/**
 * Taken off an alert's timeout so that the toast is gone when the store drops it: with 3000 ms it
 * stands until 2500, slides for 500 and is then removed. It has to match the slide time in
 * `Announcer`.
 */
const SLIDE_OUT_TIME = 500

/** Shows the store's alerts as toasts, or as dialogs if a screen reader is on. */
export class BaseAlerts extends Component<ConnectedProps<typeof connector>, State> {
  override state = { screenReaderEnabled: false }

  /** Alerts that have already been shown as dialogs. */
  private readonly told = new WeakSet<Alert>()
  /**
   * Running timers by alert id. An id in this map keeps later updates from starting a second
   * countdown.
   */
  private readonly timerIds = new Map<string, ReturnType<typeof setTimeout>>()
  private stopListening?: () => void

  override componentDidMount() {
    this.stopListening = onScreenReaderChange((screenReaderEnabled) => {
      if (screenReaderEnabled !== this.state.screenReaderEnabled) {
        this.setState({ screenReaderEnabled })
      }
    })
    // The store may already hold alerts at this point, and `componentDidUpdate` doesn't run for
    // the first render.
    this.serveAlerts()
  }

  override componentDidUpdate() {
    this.serveAlerts()
  }

  override componentWillUnmount() {
    this.stopListening?.()
    for (const timer of this.timerIds.values()) clearTimeout(timer)
    // If this instance is mounted again, ids left in the map would stop `hideInTime` from starting
    // new timers.
    this.timerIds.clear()
  }

  private serveAlerts() {
    const { alerts } = this.props
    for (const alert of alerts) this.hideInTime(alert)
    // Also reached when the screen reader is turned on later, so toasts that are still in the
    // store turn into dialogs.
    if (this.state.screenReaderEnabled) for (const alert of alerts) this.openDialog(alert)
  }

  private hideInTime({ id, timeout }: Alert) {
    // An alert with no timeout or a timeout of 0 gets no timer here.
    if (!timeout || !id || this.timerIds.has(id)) return
    const hide = () => {
      this.props.hideAlert(id)
      this.timerIds.delete(id)
    }
    this.timerIds.set(id, setTimeout(hide, timeout))
  }

  private readonly onAlertPress = ({ id, action }: Alert) => {
    // The "OK" of an alert without an action changes nothing in the store. Its timer, if it has
    // one, still hides it.
    if (!action) return
    clearTimeout(this.timerIds.get(id))
    this.timerIds.delete(id)
    // Hides the alert before the action runs, so an action that shows a new alert finds this one
    // already gone.
    this.props.hideAlert(id)
    action.onPress?.()
  }

  private openDialog(alert: Alert) {
    // Compares objects, not ids: a new object with the same id would open another dialog. The set
    // is weak, so it doesn't keep hidden alerts in memory.
    if (this.told.has(alert)) return
    this.told.add(alert)
    const { type, message, action } = alert
    // An empty text falls back to "OK" as well, so the dialog's button has a label.
    const text = action?.text || 'OK'
    showDialog({
      title: type,
      message,
      buttons: [{ text, onPress: () => this.onAlertPress(alert) }],
    })
  }

  /**
   * The id as key keeps each `Announcer` with its alert when an older one disappears, so its slide
   * and its countdown go on undisturbed.
   */
  private readonly renderToast = (alert: Alert) => {
    const { id, message, timeout, type, action } = alert
    return (
      <Announcer key={id} show timeout={timeout - SLIDE_OUT_TIME}>
        <View accessibilityRole="alert" style={styles.toast}>
          <Toast success={type === 'success'} warning={type === 'warning'}>
            <Text>{message}</Text>
            {action?.text ? (
              <Button
                accessibilityLabel={action.text}
                onPress={() => this.onAlertPress(alert)}
                reverse
                text
                uppercase
              >
                {action.text}
              </Button>
            ) : null}
          </Toast>
        </View>
      </Announcer>
    )
  }

  override render() {
    return this.state.screenReaderEnabled ? null : this.props.alerts.map(this.renderToast)
  }
}

export const Alerts = connector(BaseAlerts)

const styles = StyleSheet.create({ toast: { marginHorizontal: 8, marginVertical: 16 } })

import { type AlertButton, type AlertOptions, openAlerts } from './openAlerts'

const OK: AlertButton = { text: 'OK' }

/** Opens a dialog over the screen: `AlertModal.alert('Auto-pick is on', 'Turn it off?')`. */
export const AlertModal = {
  alert(
    title: string,
    message?: string,
    buttons: readonly AlertButton[] | null = [OK],
    options: AlertOptions = {},
  ): void {
    openAlerts.add({ title, message, buttons: buttons ?? [], options })
  },
}

/*
 * Draws a working switch if notifications are allowed, and otherwise a faded one inside a button
 * that calls `request`. The inner switch takes no touches and is hidden from screen readers, so
 * the button alone is pressed and announced.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Toggle } from '@/components/toggle/Toggle'
import type { useNotificationPermission } from './useNotificationPermission'

interface Props {
  readonly accessibilityLabel: string
  readonly disabled?: boolean
  readonly onValueChange: (isOn: boolean) => void
  readonly permission: ReturnType<typeof useNotificationPermission>
  /**
   * Also shown while the switch is faded, so a stored "on" stays visible before permission is
   * given.
   */
  readonly value: boolean
}

/** The switch of a notification. Until the user has let the app notify, a press asks for that. */
export const NotificationSwitch = ({ disabled = false, permission, ...toggle }: Props) =>
  permission.isAllowed ? (
    <View style={disabled && styles.asleep}>
      <Toggle {...toggle} disabled={disabled} />
    </View>
  ) : (
    <Pressable
      accessibilityLabel={toggle.accessibilityLabel}
      accessibilityRole="button"
      disabled={permission.permission === 'denied'}
      onPress={permission.request}
    >
      <View aria-hidden pointerEvents="none" style={styles.asleep}>
        <Toggle {...toggle} disabled />
      </View>
    </Pressable>
  )

const styles = StyleSheet.create({ asleep: { opacity: 0.4 } })

import { Pressable, StyleSheet, View } from 'react-native'
import { Toggle } from '@/components/toggle/Toggle'
import type { useNotificationPermission } from './useNotificationPermission'

interface Props {
  readonly accessibilityLabel: string
  readonly disabled?: boolean
  readonly onValueChange: (isOn: boolean) => void
  readonly permission: Pick<ReturnType<typeof useNotificationPermission>, 'isAllowed' | 'request'>
  readonly value: boolean
}

/** The switch of a notification. Until the system lets the app notify, a press asks for that. */
export const NotificationSwitch = ({ disabled = false, permission, ...toggle }: Props) =>
  permission.isAllowed ? (
    <Toggle {...toggle} disabled={disabled} />
  ) : (
    <Pressable
      accessibilityLabel={toggle.accessibilityLabel}
      accessibilityRole="button"
      onPress={permission.request}
    >
      <View aria-hidden pointerEvents="none" style={styles.asleep}>
        <Toggle {...toggle} disabled />
      </View>
    </Pressable>
  )

const styles = StyleSheet.create({ asleep: { opacity: 0.4 } })

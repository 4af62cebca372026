/*
 * Draws a titled row whose switch either works or serves as a button that asks for permission. The
 * same decision drives the title and the switch, so pressing either has the same effect.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Toggle } from '@/components/toggle/Toggle'
import { ControlRow } from '../ControlRow'
import type { useNotificationPermission } from './useNotificationPermission'

interface Props {
  readonly accessibilityLabel: string
  readonly disabled?: boolean
  readonly isLast?: boolean
  readonly onValueChange: (isOn: boolean) => void
  readonly permission: ReturnType<typeof useNotificationPermission>
  readonly title: string
  readonly value: boolean
}

/**
 * A switch for a notification. Without `isAllowed` it looks off, and a press asks for the missing
 * permission.
 */
export const NotificationRow = ({
  disabled = false,
  isLast = false,
  permission: { isAllowed, permission, request },
  title,
  ...toggle
}: Props) => {
  // Once allowed, `disabled` decides. Before that only "denied" blocks a press, so a permission
  // that is undecided, or granted while `isAllowed` is still false, can be asked for.
  const isAsleep = isAllowed ? disabled : permission === 'denied'
  // A title has no position of its own, so its press sends the opposite of `value`: a switch that
  // is on sends false.
  const press = isAllowed ? () => toggle.onValueChange(!toggle.value) : request
  return (
    <ControlRow isLast={isLast} onTitlePress={isAsleep ? undefined : press} title={title}>
      {isAllowed ? (
        <View style={disabled && styles.asleep}>
          <Toggle {...toggle} disabled={disabled} />
        </View>
      ) : (
        <Pressable
          accessibilityLabel={toggle.accessibilityLabel}
          accessibilityRole="button"
          disabled={isAsleep}
          onPress={request}
        >
          <View aria-hidden pointerEvents="none" style={styles.asleep}>
            <Toggle {...toggle} disabled value={false} />
          </View>
        </Pressable>
      )}
    </ControlRow>
  )
}

const styles = StyleSheet.create({ asleep: { opacity: 0.4 } })

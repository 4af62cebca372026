import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native'
import { arrowPresses } from '@/platform/system/keyboard'
import { dragHandleStyle } from '@/platform/views/touches'
import { Button } from '../button/Button'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

export interface SortHandleProps {
  /** Whether the row is being dragged. */
  readonly active: boolean
  readonly toggleRowActive: () => void
  /** Moves the row by one place. */
  readonly onMove: (step: -1 | 1) => void
  readonly onStartReorder?: (() => void) | undefined
}

const ACTIONS = [
  { label: 'Move up', name: 'up' },
  { label: 'Move down', name: 'down' },
]

/** The handle by which a row is dragged. */
export const SortHandle = (props: SortHandleProps) => {
  const { active, onMove, onStartReorder, toggleRowActive } = props
  const pressIn = () => {
    if (!active) {
      toggleRowActive()
      onStartReorder?.()
    }
    // False leaves the press to the button.
    return false
  }
  return (
    <View
      {...arrowPresses(onMove)}
      onStartShouldSetResponderCapture={pressIn}
      style={[styles.handle, active && styles.active, dragHandleStyle]}
    >
      <Button
        accessibilityActions={ACTIONS}
        // "Sort" would sound as if it sorted the whole list.
        accessibilityLabel="Start reorder"
        debounceTime={0}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          onMove(nativeEvent.actionName === 'up' ? -1 : 1)
        }
        // `onPress` never starts a drag, because keys can press the button, too, but can't drag.
        onPress={() => active && toggleRowActive()}
        sort
      />
    </View>
  )
}

const styles = StyleSheet.create({
  handle: { borderRadius: 8 },
  active: { backgroundColor: rgba(COLORS.BLACK, 0.04) },
})

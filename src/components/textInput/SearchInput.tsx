/*
 * Draws a search field with an icon inside and a "Cancel" button beside it while the field is in
 * use or has a text. The focus of the field and that of the button share one state, `isSelected`:
 * `enter` sets it at once, and `leave` clears it through a timer that `enter` can still stop. So
 * when the focus moves from the field to the button, the button stays long enough to be pressed.
 */
import { useRef, useState } from 'react'
import {
  type BlurEvent,
  type FocusEvent,
  type TextInput as PlatformTextInput,
  StyleSheet,
  View,
} from 'react-native'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { COLORS } from '../theme/colors'
import { TextInput } from './TextInput'
import { INSET } from './textInputStyles'

interface Props {
  readonly accessibilityLabel?: string | undefined
  readonly placeholder?: string | undefined
  readonly testID?: string | undefined
  readonly value?: string | undefined
  readonly onChangeText?: ((text: string) => void) | undefined
  /** Called when the user presses the keyboard's search key. */
  readonly onSubmit?: (() => void) | undefined
  readonly onFocus?: ((event: FocusEvent) => void) | undefined
  readonly onBlur?: ((event: BlurEvent) => void) | undefined
  /** Called after "Cancel" has emptied the field. */
  readonly onDismiss?: (() => void) | undefined
}

/**
 * The text ends 16 + 24 + 8 = 48 before the field's right edge. Above and below the icon, 8 + 24 +
 * 8 = 40 is the minimum height of the field's box.
 */
const GAP = 8
const ICON_SIZE = 24

/** A search field for a list. */
export const SearchInput = ({
  accessibilityLabel,
  onBlur,
  onChangeText,
  onDismiss,
  onFocus,
  onSubmit,
  placeholder,
  testID,
  value,
}: Props) => {
  const field = useRef<PlatformTextInput>(null)
  // The pending timer of `leave`. It is a ref because a change of it needs no new drawing.
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [isSelected, setSelected] = useState(false)

  const enter = () => {
    clearTimeout(leaving.current)
    setSelected(true)
  }
  // In browsers, a press on "Cancel" first moves the focus to it. The delay keeps it visible.
  const leave = () => {
    // Keeps at most one timer pending. `enter` only knows the latest one, so an earlier one would
    // still hide the button.
    clearTimeout(leaving.current)
    leaving.current = setTimeout(() => setSelected(false))
  }
  const cancel = () => {
    // Empties the field even if the parent passes no `value`. The next line tells the parent.
    field.current?.clear()
    onChangeText?.('')
    field.current?.blur()
    // If the focus has already moved to the button, `blur` on the field reports nothing, so
    // `leave` is called here as well.
    leave()
    onDismiss?.()
  }

  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <TextInput
          accessibilityLabel={accessibilityLabel}
          autoCorrect={false}
          endInset={INSET + ICON_SIZE + GAP}
          inputRef={(made) => {
            field.current = made
          }}
          onBlur={(event) => {
            leave()
            onBlur?.(event)
          }}
          onChangeText={onChangeText}
          onFocus={(event) => {
            enter()
            onFocus?.(event)
          }}
          onSubmitEditing={onSubmit && (() => onSubmit())}
          placeholder={placeholder}
          placeholderTextColor={COLORS.SCORPION}
          returnKeyType="search"
          spellCheck={false}
          testID={testID}
          value={value}
        />
        <View style={styles.icon}>
          <Icon
            accessibilityLabel="Search icon"
            color={COLORS.SILVER}
            name={ICON_TYPES.SEARCH}
            size={ICON_SIZE}
          />
        </View>
      </View>
      {isSelected || value ? (
        <View onBlur={leave} onFocus={enter} style={styles.cancel}>
          <Button accessibilityLabel="Cancel" onPress={cancel} text uppercase>
            Cancel
          </Button>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  field: { flex: 1 },
  // Lets presses through to the field.
  icon: { pointerEvents: 'none', position: 'absolute', right: INSET, top: GAP },
  cancel: { marginLeft: GAP },
})

import { Component, type PropsWithChildren } from 'react'
import {
  type FocusEvent,
  type TextInput as PlatformTextInput,
  Pressable,
  StyleSheet,
  View,
} from 'react-native'
import { Button } from '../button/Button'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { TextInput, type TextInputProps } from './TextInput'

type PassedOn = Pick<
  TextInputProps,
  | 'autoCapitalize'
  | 'autoFocus'
  | 'multiline'
  | 'onChangeText'
  | 'placeholder'
  | 'placeholderTextColor'
>

interface Props extends PassedOn {
  readonly visible?: boolean | undefined
  /** Lays the entry bar over the children and dims them. */
  readonly overlay?: boolean | undefined
  readonly value?: string | undefined
  readonly onFocus?: ((event: FocusEvent) => void) | undefined
  readonly buttonText?: string | undefined
  readonly onSubmit?: (() => void) | undefined
  readonly disabled?: boolean | undefined
  /** Called by a press on the dimmed children. */
  readonly onHide?: (() => void) | undefined
}

const DEFAULT_BUTTON_TEXT = 'Post'

/** A screen's content above a bar that writes a message. */
export class ModalTextInput extends Component<PropsWithChildren<Props>> {
  private field: PlatformTextInput | undefined

  private readonly setInputRef = (field: PlatformTextInput) => {
    this.field = field
  }

  /** Its owners take text only while the bar lies over the content, and close the keyboard so. */
  override componentDidUpdate() {
    if (!this.props.overlay) this.field?.blur()
  }

  private renderEntryBar() {
    const {
      autoCapitalize,
      autoFocus,
      buttonText = DEFAULT_BUTTON_TEXT,
      disabled,
      multiline,
      onChangeText,
      onFocus,
      onSubmit,
      placeholder,
      placeholderTextColor,
      value = '',
    } = this.props
    return (
      <View style={styles.inputContainer}>
        <View style={styles.textInputContainer}>
          <TextInput
            accessibilityLabel="modal text field"
            autoCapitalize={autoCapitalize}
            autoFocus={autoFocus}
            inputRef={this.setInputRef}
            multiline={multiline}
            onChangeText={onChangeText}
            onFocus={onFocus}
            placeholder={placeholder}
            placeholderTextColor={placeholderTextColor}
            value={value}
          />
        </View>
        <View style={styles.buttonContainer}>
          <Button
            accessibilityLabel={buttonText || DEFAULT_BUTTON_TEXT}
            disabled={!value || disabled}
            onPress={onSubmit}
            primary
          >
            {buttonText}
          </Button>
        </View>
      </View>
    )
  }

  override render() {
    const { children, onHide, overlay = false, visible = true } = this.props
    return (
      <View style={styles.container} testID="modalTextInput">
        <View style={styles.childrenContainer}>{children}</View>
        {visible ? (
          <View style={[styles.layer, overlay && styles.overlayContainer]}>
            {overlay ? (
              <Pressable
                accessibilityLabel="Close"
                accessibilityRole="button"
                onPress={() => onHide?.()}
                style={styles.overlay}
              />
            ) : null}
            {this.renderEntryBar()}
          </View>
        ) : null}
      </View>
    )
  }
}

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  childrenContainer: { flex: 1 },
  layer: { pointerEvents: 'box-none' },
  overlayContainer: {
    height: '100%',
    justifyContent: 'flex-end',
    position: 'absolute',
    top: 0,
    width: '100%',
  },
  overlay: { backgroundColor: rgba(COLORS.BLACK, 0.5), flex: 1 },
  inputContainer: {
    backgroundColor: COLORS.ALABASTER,
    // It falls on the content above; the kit's `shadow` would fall below the bar.
    boxShadow: `0px -2px 2px ${rgba(COLORS.BLACK, 0.24)}`,
    flexDirection: 'row',
    padding: 16,
  },
  textInputContainer: { flex: 1, marginRight: 8 },
  buttonContainer: { minWidth: 64 },
})

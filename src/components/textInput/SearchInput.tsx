import { Component } from 'react'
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
  /** Called by the keyboard's search key. */
  readonly onSubmit?: (() => void) | undefined
  readonly onFocus?: ((event: FocusEvent) => void) | undefined
  readonly onBlur?: ((event: BlurEvent) => void) | undefined
  /** Called once "Cancel" has emptied and left the field. */
  readonly onDismiss?: (() => void) | undefined
}

const GAP = 8
const ICON_SIZE = 24

/** The search field over a list. */
export class SearchInput extends Component<Props, { readonly selected: boolean }> {
  override state = { selected: false }

  private field: PlatformTextInput | undefined
  private hasCancelFocus = false
  private leaving: ReturnType<typeof setTimeout> | undefined

  private readonly keepField = (field: PlatformTextInput) => {
    this.field = field
  }

  private readonly focus = (event: FocusEvent) => {
    clearTimeout(this.leaving)
    this.setState({ selected: true }, () => this.props.onFocus?.(event))
  }

  private readonly blur = (event: BlurEvent) => {
    this.leave()
    this.props.onBlur?.(event)
  }

  /** In a browser, "Cancel" takes the focus before it is pressed: it must not go at that moment. */
  private readonly leave = () => {
    clearTimeout(this.leaving)
    this.leaving = setTimeout(() => this.setState({ selected: this.hasCancelFocus }))
  }

  private readonly focusCancel = () => {
    this.hasCancelFocus = true
  }

  private readonly blurCancel = () => {
    this.hasCancelFocus = false
    this.leave()
  }

  readonly onCancelPress = () => {
    const { onChangeText, onDismiss } = this.props
    this.field?.clear()
    onChangeText?.('')
    this.field?.blur()
    this.blurCancel()
    onDismiss?.()
  }

  override render() {
    const { accessibilityLabel, onChangeText, onSubmit, placeholder, testID, value } = this.props
    return (
      <View style={styles.row}>
        <View style={styles.field}>
          <TextInput
            accessibilityLabel={accessibilityLabel}
            autoCorrect={false}
            endInset={INSET + ICON_SIZE + GAP}
            inputRef={this.keepField}
            onBlur={this.blur}
            onChangeText={onChangeText}
            onFocus={this.focus}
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
        {this.state.selected || value ? (
          <View onBlur={this.blurCancel} onFocus={this.focusCancel} style={styles.cancel}>
            <Button accessibilityLabel="Cancel" onPress={this.onCancelPress} text uppercase>
              Cancel
            </Button>
          </View>
        ) : null}
      </View>
    )
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  field: { flex: 1 },
  // A press on it reaches the field below.
  icon: { pointerEvents: 'none', position: 'absolute', right: INSET, top: GAP },
  cancel: { marginLeft: GAP },
})

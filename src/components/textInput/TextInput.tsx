import { Component } from 'react'
import {
  type BlurEvent,
  type FocusEvent,
  type TextInputProps as PlatformProps,
  TextInput as PlatformTextInput,
  type TextInputSelectionChangeEvent,
  View,
} from 'react-native'
import { allowFontScaling } from '@/config/environment/constants'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { textInputStyles as styles } from './textInputStyles'

type PassedOn = Pick<
  PlatformProps,
  | 'accessibilityLabel'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'autoFocus'
  | 'blurOnSubmit'
  | 'editable'
  | 'enablesReturnKeyAutomatically'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'numberOfLines'
  | 'onChangeText'
  | 'onContentSizeChange'
  | 'onKeyPress'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
  | 'spellCheck'
  | 'testID'
  | 'textAlign'
  | 'value'
>

interface Selection {
  readonly start: number
  readonly end?: number | undefined
}

export interface TextInputProps extends PassedOn {
  readonly label?: string | undefined
  readonly instructions?: string | undefined
  /** Stands under the field until there is an error. */
  readonly helperText?: string | undefined
  readonly errorText?: string | undefined
  /** Hides what is typed, until the eye in the field is pressed. */
  readonly secureTextEntry?: boolean | undefined
  readonly secureIconColor?: string | undefined
  readonly secureIconDisabledColor?: string | undefined
  readonly secureTextEntryAccessibilityLabel?: string | undefined
  readonly noPadding?: boolean | undefined
  /** Keeps the text clear of what its owner draws over the end of the field. */
  readonly endInset?: number | undefined
  readonly inputRef?: ((field: PlatformTextInput) => void) | undefined
  /** Gets the new selection and answers with the one that the field shall have. */
  readonly onSelectionChange?: ((selection: Selection) => Selection) | undefined
  readonly onFocus?: ((event: FocusEvent) => void) | undefined
  readonly onBlur?: ((event: BlurEvent) => void) | undefined
}

interface State {
  readonly secure: boolean
  readonly selected: boolean
  /** Only while it differs from the field's own, or it would pull the cursor back. */
  readonly selection?: Selection | undefined
}

const areSame = (one: Selection, other: Selection) =>
  one.start === other.start && (one.end ?? one.start) === (other.end ?? other.start)

/** A form's text field with what belongs to it: label, help and error. */
export class TextInput extends Component<TextInputProps, State> {
  override state: State = { secure: Boolean(this.props.secureTextEntry), selected: false }

  private readonly focus = (event: FocusEvent) => {
    this.setState({ selected: true }, () => this.props.onFocus?.(event))
  }

  private readonly blur = (event: BlurEvent) => {
    this.setState({ selected: false }, () => this.props.onBlur?.(event))
  }

  private readonly keepField = (field: PlatformTextInput | null) => {
    if (field) this.props.inputRef?.(field)
  }

  private readonly select = ({ nativeEvent }: TextInputSelectionChangeEvent) => {
    const { selection } = nativeEvent
    const wanted = this.props.onSelectionChange?.(selection) ?? selection
    this.setState({ selection: areSame(wanted, selection) ? undefined : wanted })
  }

  private readonly toggleSecure = () => this.setState(({ secure }) => ({ secure: !secure }))

  private renderEye() {
    const { secureIconColor = COLORS.CERULEAN, secureIconDisabledColor = COLORS.BOULDER } =
      this.props
    const isHiding = this.state.secure && Boolean(this.props.value)
    return (
      <View style={styles.eye}>
        <Icon
          accessibilityLabel={
            this.props.secureTextEntryAccessibilityLabel ?? 'Show or hide the text'
          }
          color={isHiding ? secureIconColor : secureIconDisabledColor}
          name={ICON_TYPES.VISIBILITY_ON}
          onPress={this.toggleSecure}
          size={24}
        />
      </View>
    )
  }

  override render() {
    const {
      endInset,
      errorText,
      helperText,
      inputRef,
      instructions,
      label,
      noPadding,
      onSelectionChange,
      secureIconColor,
      secureIconDisabledColor,
      secureTextEntry,
      secureTextEntryAccessibilityLabel,
      ...field
    } = this.props
    const { secure, selected, selection } = this.state
    const {
      accessibilityLabel = label,
      autoCapitalize = 'none',
      editable = true,
      placeholderTextColor = COLORS.BOULDER,
    } = field
    const state = [!editable && styles.textDisabled, errorText && styles.textWithError]
    return (
      <View>
        {label ? <Text style={[styles.label, state]}>{label}</Text> : null}
        {instructions ? <Text style={[styles.instructions, state]}>{instructions}</Text> : null}
        <View
          accessible
          style={[styles.box, errorText && styles.boxWithError, selected && styles.boxFocused]}
          testID="inputContainer"
        >
          <PlatformTextInput
            allowFontScaling={allowFontScaling}
            {...field}
            {...(onSelectionChange && { onSelectionChange: this.select, selection })}
            accessibilityLabel={accessibilityLabel}
            autoCapitalize={autoCapitalize}
            editable={editable}
            onBlur={this.blur}
            onFocus={this.focus}
            placeholderTextColor={placeholderTextColor}
            ref={this.keepField}
            secureTextEntry={secure}
            style={[
              styles.field,
              noPadding && styles.fieldWithoutPadding,
              field.multiline && styles.fieldWithLines,
              field.multiline && !field.numberOfLines && styles.fieldThatGrows,
              endInset !== undefined && { paddingRight: endInset },
              !editable && styles.textDisabled,
              // A browser knows it as a style alone.
              field.textAlign && { textAlign: field.textAlign },
            ]}
          />
          {secureTextEntry ? this.renderEye() : null}
        </View>
        {helperText && !errorText ? <Text style={styles.helper}>{helperText}</Text> : null}
        {errorText ? (
          <Text accessibilityRole="alert" style={styles.error}>
            {errorText}
          </Text>
        ) : null}
      </View>
    )
  }
}

/*
 * Wraps the platform's text field in a box with a label, instructions and a line for help or an
 * error. The properties in `PassedOn` go through to the platform's field, some with a default,
 * while focus, secrecy and selection are handled here first. A reported selection is stored,
 * drawn, and only then shown to `onSelectionChange`, whose answer goes back to the field if it
 * differs. The search field and the modal field in this folder build on this component and reach
 * the platform's field through `inputRef`.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react'
import {
  type BlurEvent,
  type FocusEvent,
  type TextInputProps as PlatformProps,
  TextInput as PlatformTextInput,
  type TextInputSelectionChangeEvent,
  View,
} from 'react-native'
import { allowFontScaling } from '@/config/environment/constants'
import { readAsAlert } from '@/platform/system/screenReader'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { textInputStyles as styles } from './textInputStyles'

/**
 * Properties that the platform's field gets by way of `field`. `onFocus`, `onBlur`,
 * `secureTextEntry` and `onSelectionChange` are left out, because the component has its own
 * handling for them.
 */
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
  | 'returnKeyLabel'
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
  /**
   * Also the field's name for screen readers, unless there is an `accessibilityLabel`.
   */
  readonly label?: string | undefined
  readonly instructions?: string | undefined
  /** Text below the field. An error replaces it. */
  readonly helperText?: string | undefined
  /**
   * An empty string counts as no error, so the help text stays.
   */
  readonly errorText?: string | undefined
  /** Hides the text until the user presses the eye in the field. */
  readonly secureTextEntry?: boolean | undefined
  readonly secureIconColor?: string | undefined
  /**
   * The eye's colour while the text is readable or the field is empty. The eye can be pressed
   * then, too.
   */
  readonly secureIconDisabledColor?: string | undefined
  readonly secureTextEntryAccessibilityLabel?: string | undefined
  /**
   * Removes the space at the left and right. `endInset` is applied later and still sets the right
   * side.
   */
  readonly noPadding?: boolean | undefined
  /** Space at the end of the field, for example for an icon. */
  readonly endInset?: number | undefined
  readonly inputRef?: ((field: PlatformTextInput) => void) | undefined
  /** Gets the new selection, and can return a different one. */
  readonly onSelectionChange?: ((selection: Selection) => Selection) | undefined
  readonly onFocus?: ((event: FocusEvent) => void) | undefined
  readonly onBlur?: ((event: BlurEvent) => void) | undefined
}

/**
 * A missing `end` means a cursor without a range, so { start: 4 } equals { start: 4, end: 4 }.
 */
const areSame = (one: Selection, other: Selection) =>
  one.start === other.start && (one.end ?? one.start) === (other.end ?? other.start)

/** A text field with its label, help text and error. */
export const TextInput = ({
  endInset,
  errorText,
  helperText,
  inputRef,
  instructions,
  label,
  noPadding,
  onBlur,
  onFocus,
  onSelectionChange,
  secureIconColor = COLORS.CERULEAN,
  secureIconDisabledColor = COLORS.BOULDER,
  secureTextEntry,
  secureTextEntryAccessibilityLabel = 'Show or hide the text',
  ...field
}: TextInputProps) => {
  // Takes its first value from the property. After that, only presses on the eye change it.
  const [isSecret, setSecret] = useState(Boolean(secureTextEntry))
  const [isSelected, setSelected] = useState(false)
  // The field only gets a selection that differs from its own. Otherwise the cursor jumps back.
  const [selection, setSelection] = useState<Selection>()
  // The latest selection that the field has reported. Each report brings a new object, which makes
  // the effect below run.
  const [ownSelection, setOwnSelection] = useState<Selection>()
  // As an effect event, it calls the latest `onSelectionChange` without being a dependency, so a
  // new handler alone doesn't run the effect. If the field reports 1 and the handler returns 4,
  // the field gets 4. Once it reports 4 itself, `selection` is undefined again.
  const judge = useEffectEvent((own: Selection) => {
    const wanted = onSelectionChange?.(own) ?? own
    setSelection(areSame(wanted, own) ? undefined : wanted)
  })
  // Android reports a new text and the selection in it together. `onSelectionChange` may depend on
  // that text, so it is only called once the text has been drawn.
  useLayoutEffect(() => {
    // Before the first report, there is nothing to judge.
    if (ownSelection) judge(ownSelection)
  }, [ownSelection])

  const focus = (event: FocusEvent) => {
    setSelected(true)
    onFocus?.(event)
  }
  const blur = (event: BlurEvent) => {
    setSelected(false)
    onBlur?.(event)
  }
  // Only stores the selection. Calling the handler here would be too early for a text that arrives
  // together with it.
  const select = ({ nativeEvent }: TextInputSelectionChangeEvent) =>
    setOwnSelection(nativeEvent.selection)

  // These are read from `field` but stay in it. Those with a default are therefore set again after
  // `{...field}`, since an undefined value in it would otherwise win.
  const {
    accessibilityLabel = label,
    autoCapitalize = 'none',
    editable = true,
    multiline,
    numberOfLines,
    placeholderTextColor = COLORS.BOULDER,
    textAlign,
    value,
  } = field
  // For the label and the instructions. With an error in a disabled field, the error's colour
  // wins, as it comes last.
  const look = [!editable && styles.textDisabled, errorText && styles.textWithError]
  return (
    <View aria-disabled={!editable}>
      {label ? <Text style={[styles.label, look]}>{label}</Text> : null}
      {instructions ? <Text style={[styles.instructions, look]}>{instructions}</Text> : null}
      <View
        accessible
        style={[styles.box, errorText && styles.boxWithError, isSelected && styles.boxFocused]}
        testID="inputContainer"
      >
        <PlatformTextInput
          allowFontScaling={allowFontScaling}
          {...field}
          {...(onSelectionChange && { onSelectionChange: select, selection })}
          accessibilityLabel={accessibilityLabel}
          autoCapitalize={autoCapitalize}
          editable={editable}
          onBlur={blur}
          onFocus={focus}
          placeholderTextColor={placeholderTextColor}
          ref={(made) => {
            // React also calls a ref with null when the field goes away. The check keeps null from
            // the parent, as the type of `inputRef` promises.
            if (made) inputRef?.(made)
          }}
          secureTextEntry={isSecret}
          style={[
            styles.field,
            noPadding && styles.fieldWithoutPadding,
            multiline && styles.fieldWithLines,
            multiline && !numberOfLines && styles.fieldThatGrows,
            endInset !== undefined && { paddingRight: endInset },
            !editable && styles.textDisabled,
            // Browsers only support `textAlign` as a style.
            textAlign && { textAlign },
          ]}
        />
        {secureTextEntry ? (
          <View style={styles.eye}>
            <Icon
              accessibilityLabel={secureTextEntryAccessibilityLabel}
              color={isSecret && value ? secureIconColor : secureIconDisabledColor}
              name={ICON_TYPES.VISIBILITY_ON}
              onPress={() => setSecret(!isSecret)}
              size={24}
            />
          </View>
        ) : null}
      </View>
      {helperText && !errorText ? <Text style={styles.helper}>{helperText}</Text> : null}
      {errorText ? (
        <Text {...readAsAlert} style={styles.error}>
          {errorText}
        </Text>
      ) : null}
    </View>
  )
}

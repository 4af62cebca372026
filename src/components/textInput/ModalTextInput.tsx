import { type PropsWithChildren, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import {
  type FocusEvent,
  type TextInput as PlatformTextInput,
  Pressable,
  StyleSheet,
  View,
} from 'react-native'
import { i18nService } from '@/i18n/i18nService'
import { closeOnBack } from '@/platform/system/browserHistory'
import { inert, leaveField, useFocusReturn, useWindowKeys } from '@/platform/system/keyboard'
import { Button } from '../button/Button'
import { narrowColumn } from '../card/cardColumn'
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
  /** Dims the children, and shows the field over them. */
  readonly overlay?: boolean | undefined
  readonly value?: string | undefined
  /** Maximum number of characters. A longer text shows an error and can't be sent. */
  readonly longest?: number | undefined
  readonly onFocus?: ((event: FocusEvent) => void) | undefined
  readonly buttonText?: string | undefined
  readonly onSubmit?: (() => void) | undefined
  readonly disabled?: boolean | undefined
  /** The message is being sent. */
  readonly loading?: boolean | undefined
  /** Called when the user presses the dimmed children, Escape or the back button. */
  readonly onHide?: (() => void) | undefined
}

const DEFAULT_BUTTON_TEXT = 'Post'

/** A screen's content, with a text field and a button below it. */
export const ModalTextInput = ({
  buttonText = DEFAULT_BUTTON_TEXT,
  children,
  disabled,
  loading,
  longest = Infinity,
  onHide,
  onSubmit,
  overlay = false,
  value = '',
  visible = true,
  ...passedOn
}: PropsWithChildren<Props>) => {
  const field = useRef<PlatformTextInput>(null)
  const isDrawn = useRef(false)
  // After each update without `overlay`, the field loses the focus, which closes the keyboard.
  useLayoutEffect(() => {
    if (isDrawn.current && !overlay) leaveField(field.current)
    isDrawn.current = true
  })

  const isOver = visible && overlay
  const hide = useEffectEvent(() => onHide?.())
  useEffect(() => {
    if (isOver) return closeOnBack(() => hide())
  }, [isOver])
  useWindowKeys(isOver ? { Escape: () => onHide?.() } : {})
  // Only a field with `autoFocus` takes the focus from another control, which then gets it back.
  useFocusReturn(isOver && Boolean(passedOn.autoFocus))

  const isTooLong = value.length > longest
  return (
    <View style={styles.container} testID="modalTextInput">
      <View {...inert(isOver)} aria-hidden={isOver} style={styles.children}>
        {children}
      </View>
      {visible ? (
        <View style={[styles.layer, overlay && styles.overlay]}>
          {overlay ? (
            <Pressable
              accessibilityLabel="Close"
              accessibilityRole="button"
              onPress={() => onHide?.()}
              style={styles.backdrop}
            />
          ) : null}
          <View style={styles.bar}>
            <View style={styles.entry}>
              <View style={styles.field}>
                <TextInput
                  {...passedOn}
                  accessibilityLabel="modal text field"
                  errorText={
                    isTooLong
                      ? i18nService.t('leagueFeedScreen.tooLong', { length: value.length, longest })
                      : undefined
                  }
                  inputRef={(made) => {
                    field.current = made
                  }}
                  value={value}
                />
              </View>
              <View style={styles.button}>
                <Button
                  accessibilityLabel={buttonText || DEFAULT_BUTTON_TEXT}
                  // The league refuses messages that consist of spaces.
                  disabled={!value.trim() || isTooLong || disabled}
                  loading={loading}
                  onPress={onSubmit}
                  primary
                >
                  {buttonText}
                </Button>
              </View>
            </View>
          </View>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  children: { flex: 1 },
  layer: { pointerEvents: 'box-none' },
  overlay: {
    height: '100%',
    justifyContent: 'flex-end',
    position: 'absolute',
    top: 0,
    width: '100%',
  },
  backdrop: { backgroundColor: rgba(COLORS.BLACK, 0.5), flex: 1 },
  bar: {
    backgroundColor: COLORS.ALABASTER,
    // A shadow above the bar. The kit's `shadow` falls below.
    boxShadow: `0px -2px 2px ${rgba(COLORS.BLACK, 0.24)}`,
  },
  entry: { ...narrowColumn, flexDirection: 'row', padding: 16 },
  field: { flex: 1, marginRight: 8 },
  button: { minWidth: 64 },
})

/*
 * Draws the first dialog in `openDialogs` and nothing while there is none. A press on a plain
 * button goes through `answer`, which closes the dialog by its id, and the store then supplies the
 * next one. Back and Escape take the same path with the cancel button. A button with `onAct` skips
 * `answer`, so its dialog stays open.
 */
import { useId, useState, useSyncExternalStore } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TYPEFACES } from '../system/typefaces'
import { Layer } from './layer'
import { openDialogs, type PageDialogButton } from './openDialogs'

const OK: PageDialogButton = { text: 'OK' }

/** Draws the dialogs of `showDialog`. */
export const DialogHost = () => {
  const dialog = useSyncExternalStore(openDialogs.subscribe, openDialogs.first)
  const id = useId()
  const { bottom, top } = useSafeAreaInsets()
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!dialog) return null

  const { message, title } = dialog
  // An empty list also gets the OK button, since a dialog without buttons could not be answered.
  const buttons = dialog.buttons?.length ? dialog.buttons : [OK]
  // Without a cancel button, `onClose` is undefined and `Layer` gets no way to close on back or
  // Escape.
  const cancel = buttons.find(({ style }) => style === 'cancel')
  const answer = (button: PageDialogButton) => {
    // The dialog leaves the queue before the callback runs, so an error in the callback can't keep
    // it on the screen.
    openDialogs.close(dialog.id)
    button.onPress?.()
  }

  return (
    <Layer
      // A new key lets the next dialog take the focus.
      key={dialog.id}
      accessibilityLabel={title}
      onClose={cancel && (() => answer(cancel))}
      transparent
    >
      <View style={[styles.backdrop, { paddingBottom: bottom + 24, paddingTop: top + 24 }]}>
        <View
          aria-describedby={message ? `${id}-message` : undefined}
          aria-labelledby={`${id}-title`}
          aria-modal
          role="alertdialog"
          style={styles.dialog}
        >
          <ScrollView contentContainerStyle={styles.lines} style={styles.text}>
            <Text id={`${id}-title`} role="heading" style={styles.title}>
              {title}
            </Text>
            {message ? (
              <Text id={`${id}-message`} style={styles.message}>
                {message}
              </Text>
            ) : null}
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map((button) => (
              <Button {...button} key={button.text} onAnswer={() => answer(button)} />
            ))}
          </View>
        </View>
      </View>
    </Layer>
  )
}

interface ButtonProps extends PageDialogButton {
  readonly onAnswer: () => void
}

/**
 * With `onAct`, a press runs the action and shows the text it resolves to in place of the label,
 * which `aria-live` lets screen readers announce. Otherwise the press answers the dialog. The
 * button's own `onPress` is left to `answer`.
 */
const Button = ({ onAct, onAnswer, style, text }: ButtonProps) => {
  // `text` is only the first label. The host uses it as the key, so a changed text mounts a new
  // button, and the texts in one dialog must differ.
  const [said, setSaid] = useState(text)
  return (
    <Pressable
      onPress={onAct ? () => onAct().then(setSaid) : onAnswer}
      role="button"
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text
        aria-live="polite"
        style={[styles.buttonText, style === 'destructive' && styles.warning]}
      >
        {said}
      </Text>
    </Pressable>
  )
}

const INK = '#1F1F1F'
const ACTION = '#0B57D0'
const WARNING = '#B3261E'

/**
 * `dialog` and `text` can shrink, so a long message scrolls while the buttons keep their height.
 * `text` doesn't grow, so a short message leaves no gap.
 */
const styles = StyleSheet.create({
  backdrop: {
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 24,
  },
  dialog: {
    backgroundColor: 'white',
    borderRadius: 16,
    flexShrink: 1,
    maxWidth: 420,
    padding: 24,
    width: '100%',
  },
  text: { flexGrow: 0, flexShrink: 1 },
  // The font is taller than `lineHeight`, so texts stick out a little. Without this, even a short
  // text could be scrolled, and would take the focus.
  lines: { overflow: 'hidden' },
  title: { color: INK, fontFamily: TYPEFACES.bold, fontSize: 20, lineHeight: 28 },
  message: {
    color: INK,
    fontFamily: TYPEFACES.regular,
    fontSize: 15,
    lineHeight: 22,
    marginTop: 12,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: 16 },
  button: { borderRadius: 8, minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  buttonText: { color: ACTION, fontFamily: TYPEFACES.semiBold, fontSize: 15 },
  warning: { color: WARNING },
})

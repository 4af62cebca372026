import { HeaderHeightContext } from '@react-navigation/elements'
import { type PropsWithChildren, useContext } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'

/** Keeps its content above the on-screen keyboard. */
export const KeyboardFrame = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={useContext(HeaderHeightContext) ?? 0}
    style={styles.frame}
  >
    {children}
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({ frame: { flex: 1 } })

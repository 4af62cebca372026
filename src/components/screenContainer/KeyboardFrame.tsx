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

interface BarProps {
  readonly height: number
}

/** The part of a screen below a bar. Tells each `KeyboardFrame` in it how far down it begins. */
export const BelowBar = ({ children, height }: PropsWithChildren<BarProps>) => {
  const headerHeight = useContext(HeaderHeightContext) ?? 0
  return <HeaderHeightContext value={headerHeight + height}>{children}</HeaderHeightContext>
}

const styles = StyleSheet.create({ frame: { flex: 1 } })

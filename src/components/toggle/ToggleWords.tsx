import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { pressArea } from '../button/pressArea'

interface Props {
  /** Flips the switch. Missing if it is disabled. */
  readonly onPress?: (() => void) | undefined
}

/** The text beside a switch. A tap on it flips the switch, too. */
export const ToggleWords = ({ children, onPress }: PropsWithChildren<Props>) => (
  <Pressable {...pressArea} disabled={!onPress} onPress={onPress} style={styles.words}>
    {children}
  </Pressable>
)

const styles = StyleSheet.create({
  words: { alignSelf: 'stretch', flex: 1, justifyContent: 'center' },
})

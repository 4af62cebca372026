import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { pressArea } from '../button/pressArea'

interface Props {
  /** Works the switch; without it, nobody can. */
  readonly onPress?: (() => void) | undefined
}

/** What a switch is for, in the room that it leaves in its row; a tap there works it as well. */
export const ToggleWords = ({ children, onPress }: PropsWithChildren<Props>) => (
  <Pressable {...pressArea} disabled={!onPress} onPress={onPress} style={styles.words}>
    {children}
  </Pressable>
)

const styles = StyleSheet.create({
  words: { alignSelf: 'stretch', flex: 1, justifyContent: 'center' },
})

/*
 * Provides the scrolling background and the centered column in which the settings cards are
 * stacked. The column's style is exported, so that other layouts can line up with the same width.
 * The safe area leaves out the top edge.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { ScrollView } from '@/components/scroll/lists'
import { COLORS } from '@/components/theme/colors'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'

interface Props {
  readonly testID?: string | undefined
}

export const SettingsPage = ({ children, testID }: PropsWithChildren<Props>) => (
  <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.container} testID={testID}>
    <ScrollView>
      <View style={[settingsColumn, styles.cards]}>{children}</View>
    </ScrollView>
  </SafeAreaView>
)

/**
 * Used both between the cards and around the column, so the two distances stay equal.
 */
const GAP = 8

/**
 * The padding counts toward the width, so the limit adds it for both sides: 2 * 8 = 16 more than
 * the container width, which leaves the cards that full width.
 */
export const settingsColumn = {
  alignSelf: 'center',
  maxWidth: NARROW_CONTAINER_MAX_WIDTH + 2 * GAP,
  padding: GAP,
  width: '100%',
} as const

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.WESTAR, flex: 1 },
  cards: { gap: GAP },
})

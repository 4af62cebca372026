import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { DraftAutopickBar } from '../banners/DraftAutopickBar'
import { DraftOfflineBanner } from '../banners/DraftOfflineBanner'
import { DraftToolbar } from '../toolbar/DraftToolbar'

interface Props {
  /** Which screen's toolbar it is, for the analytics; a screen without one holds it itself. */
  readonly toolbar?: `draft ${string} screen` | undefined
}

/** A tab's screen: the toolbar stays above what scrolls, and what the user must know below it. */
export const DraftTabFrame = ({ children, toolbar }: PropsWithChildren<Props>) => (
  <ScreenContainer avoidKeyboard>
    {toolbar ? <DraftToolbar analytics={{ siteSection: toolbar }} scroll /> : null}
    <View style={styles.content}>{children}</View>
    <DraftAutopickBar />
    <DraftOfflineBanner />
  </ScreenContainer>
)

const styles = StyleSheet.create({ content: { flex: 1 } })

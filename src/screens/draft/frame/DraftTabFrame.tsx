import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { DraftAutopickBar } from '../banners/DraftAutopickBar'
import { DraftOfflineBanner } from '../banners/DraftOfflineBanner'
import { DraftToolbar } from '../toolbar/DraftToolbar'

interface Props {
  /** The toolbar's name in analytics. Without it, the frame has no toolbar. */
  readonly toolbar?: `draft ${string} screen` | undefined
}

/** A tab's content, with a toolbar above and notices about autopick and the connection below. */
export const DraftTabFrame = ({ children, toolbar }: PropsWithChildren<Props>) => (
  <ScreenContainer avoidKeyboard>
    {toolbar ? <DraftToolbar analytics={{ siteSection: toolbar }} scroll /> : null}
    <View style={styles.content}>{children}</View>
    <DraftAutopickBar />
    <DraftOfflineBanner />
  </ScreenContainer>
)

const styles = StyleSheet.create({ content: { flex: 1 } })

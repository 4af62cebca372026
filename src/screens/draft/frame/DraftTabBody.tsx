import { type PropsWithChildren, type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BOTTOM_TABS_HEIGHT } from '@/components/header/bottomTabs'
import { ScrollView } from '@/components/scroll/lists'
import { useStandingFoot } from '@/components/scroll/standingFoot'
import { DraftAutopickBar } from '../banners/DraftAutopickBar'
import { DraftOfflineBanner } from '../banners/DraftOfflineBanner'
import { DraftToolbar } from '../toolbar/DraftToolbar'
import { useIsLow } from './useIsLow'

interface Props {
  /** Shown below the toolbar in a low window. */
  readonly aside?: ReactNode
  /** Height of what the screen has between this and the tabs. */
  readonly footHeight?: number
  /** The toolbar's name in analytics. Without it, there is no toolbar. */
  readonly toolbar?: `draft ${string} screen`
}

/**
 * A tab's content, with a toolbar above and notices about autopick and the connection below. In a
 * low window, these would leave no room for the content, so they are beside it.
 */
export const DraftTabBody = (props: PropsWithChildren<Props>) => {
  const { aside, children, footHeight = 0, toolbar } = props
  const isLow = useIsLow()
  const isBeside = isLow && Boolean(toolbar)
  const [noticeHeight, setNoticeHeight] = useState(0)
  const foot = footHeight + noticeHeight
  useStandingFoot(foot && BOTTOM_TABS_HEIGHT + foot)

  const notices = (
    <View onLayout={({ nativeEvent: { layout } }) => setNoticeHeight(isLow ? 0 : layout.height)}>
      <DraftAutopickBar />
      <DraftOfflineBanner />
    </View>
  )
  const above = (
    <>
      {isLow ? notices : null}
      {toolbar ? <DraftToolbar analytics={{ siteSection: toolbar }} scroll /> : null}
    </>
  )
  return (
    <View style={[styles.content, isBeside && styles.row]}>
      {isBeside ? (
        <ScrollView style={styles.side}>
          {above}
          {aside}
        </ScrollView>
      ) : (
        above
      )}
      <View style={styles.content}>{children}</View>
      {isLow ? null : notices}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  row: { flexDirection: 'row' },
  // This column is as wide as a small phone.
  side: { flexGrow: 0, maxWidth: '50%', width: 360 },
})

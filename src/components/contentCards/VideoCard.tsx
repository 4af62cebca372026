/*
 * Draws an `EditorialCard` with a badge on its picture: a video icon and, if known, the running
 * time. `EditorialCard` drops the badge when there is no picture, and the time goes with it.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { clockTime } from '@/util/clockTime'
import { Image } from '../image/Image'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { rgba } from '../theme/rgba'
import { EditorialCard, type EditorialCardProps } from './EditorialCard'

interface Props extends EditorialCardProps {
  /**
   * 65 shows as "1:05". Zero or missing leaves the icon alone in the badge.
   */
  readonly runTimeSecs?: number | undefined
}

export const VideoCard = memo(({ runTimeSecs = 0, ...card }: Props) => (
  <EditorialCard
    {...card}
    badge={
      <View style={styles.badge}>
        <Image source={require('../../../assets/images/ic_video_with_outline.png')} />
        {runTimeSecs > 0 ? (
          <Text style={styles.runTime} testID="videoLength">
            {clockTime(runTimeSecs)}
          </Text>
        ) : null}
      </View>
    }
  />
))

/**
 * The absolute position puts the badge 8 from the left and bottom edges, without adding to the
 * height of the header.
 */
const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.64),
    borderRadius: 4,
    bottom: 8,
    flexDirection: 'row',
    gap: 4,
    left: 8,
    paddingHorizontal: 4,
    position: 'absolute',
  },
  runTime: { color: COLORS.WHITE, fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, paddingRight: 4 },
})

import { type ComponentType, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { COLORS } from '@/components/theme/colors'
import { objectEqualityCheck } from '@/util/memoize'
import { ProfileBanner } from '../ProfileBanner'
import type { StatsProps } from '../profileTabProps'

type InTab = Pick<StatsProps, 'isFocused' | 'isLoading' | 'playerId' | 'showAd'>

/**
 * A tab of the profile: once the player is there, its ad and below that its content. Out of view it
 * keeps its last drawing, so that swiping between players draws no tables anew.
 */
export const profileTab = <Props extends InTab>(
  title: 'filmroom' | 'overview' | 'stats',
  Content: ComponentType<Props>,
) =>
  memo(
    (props: Props) =>
      props.isLoading ? (
        <ScreenLoading style={styles.loading} />
      ) : (
        <>
          {props.showAd ? (
            <View style={styles.ad}>
              <ProfileBanner playerId={props.playerId} title={title} />
            </View>
          ) : null}
          <Content {...props} />
        </>
      ),
    (before, now) => !now.isFocused || objectEqualityCheck(before, now),
  )

const styles = StyleSheet.create({
  loading: { backgroundColor: COLORS.TRANSPARENT, paddingTop: 16 },
  // The profile's header waits until this much has scrolled beneath it.
  ad: { height: 58, paddingTop: 8 },
})

import { type ComponentType, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { COLORS } from '@/components/theme/colors'
import { objectEqualityCheck } from '@/util/memoize'
import { ProfileBanner } from '../ProfileBanner'
import { AD_HEIGHT, AD_MARGIN } from '../profileLayout'
import type { StatsProps } from '../profileTabProps'

type InTab = Pick<StatsProps, 'isFocused' | 'isLoading' | 'playerId' | 'showAd'>

/**
 * A tab of the profile, with an ad above its content. A tab out of view isn't drawn again, so that
 * swiping between players stays fast.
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
  ad: { height: AD_HEIGHT, paddingTop: AD_MARGIN },
})

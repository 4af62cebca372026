import { StyleSheet, View } from 'react-native'
import { BasePresBy } from '@/components/presBy/PresBy'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { AD_SIZE, CUSTOM_TARGETING } from '@/config/constants/ads'
import { hasVideoSponsor } from '@/platform/services/videoSponsor'
import { isTablet } from '@/platform/system/device'
import type { PlayerPreroll } from '../ads/adConfig'
import { useNowPlayingStore } from '../nowPlaying/useNowPlayingStore'
import { useVideoState } from '../nowPlaying/useVideoState'
import type { VideoItem } from '../videoItem'

const { BACKGROUND, DEVICE_TYPE, SLOT } = CUSTOM_TARGETING

/** The sponsor's ad below a video's title. Each video loads a new one. */
export const sponsorAd = (preroll: PlayerPreroll, { category, id }: VideoItem) => ({
  adSize: AD_SIZE.BANNER,
  // The ad unit for banners has the same path without "/video".
  adUnitId: (preroll.iu ?? '').replace('/video/', '/'),
  customTargeting: {
    background: BACKGROUND.DARK,
    categoryId: preroll.categoryId,
    country: preroll.country,
    deviceType: isTablet() ? DEVICE_TYPE.TABLET : DEVICE_TYPE.PHONE,
    slot: SLOT.HERO,
    test: preroll.test ?? false,
    title: preroll.title || 'video',
    videoChannelTitle: (category ?? '').replace(/[^A-Za-z0-9 ]/g, '').replaceAll(' ', '_'),
    videoID: id ?? '',
  },
  refreshKey: id,
})

interface Props {
  readonly video: VideoItem
}

/** The sponsor of the videos, if the device and the feature flags allow one. */
export const PlaylistSponsor = ({ video }: Props) => {
  const preroll = useVideoState(useNowPlayingStore(), 'videoPlayerProps')?.adConfig?.preroll
  if (!hasVideoSponsor || !preroll?.displayAdTargeting?.enabled) return null
  return (
    <View style={styles.sponsor}>
      <BasePresBy country="US" domesticConfig={sponsorAd(preroll, video)} />
    </View>
  )
}

const styles = StyleSheet.create({
  sponsor: {
    alignItems: 'center',
    borderColor: THEME_COLORS.GREY_HEADLINE,
    borderTopWidth: 1,
    paddingVertical: 4,
  },
})

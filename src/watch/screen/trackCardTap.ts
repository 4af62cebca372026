/*
 * Reports a tap on a channel changer card to analytics: one action with the card's position and
 * thumbnail, then a second one if the card's type is brivio.
 */
import { THUMBNAIL_TYPES } from '@/api/gateway/live/streamConstants'
import { Analytics } from '@/config/analytics/Analytics'
import { trackingValues } from '@/tracking/trackingValues'
import type { ChannelChangerCard } from '../channelChangerCard'

const thumbnailOf = ({ cardType, video }: ChannelChangerCard) => {
  // Comes first, so that a game counts as a preview even if its video has a preferred image.
  if (cardType === 'game') return THUMBNAIL_TYPES.GAME_PREVIEW
  return video.preferredImage ? THUMBNAIL_TYPES.STATIC_IMAGE : THUMBNAIL_TYPES.NO_THUMBNAIL
}

/** `place` starts at 1. */
export const trackCardTap = (card: ChannelChangerCard, place: number, count: number) => {
  const { id, video } = card
  // A tap on the third of eight cards gives the link position 3:8 and the content position 3.
  Analytics.shared.trackAction({
    linkModule: 'Channel Changer Card',
    linkName: video?.title || id,
    linkPosition: `${place}:${count}`,
    linkType: 'QOR Plus Access Point',
    extraProperties: {
      carouselName: 'Channel Changer',
      contentLocation: '0',
      contentPosition: String(place),
      thumbnailName: video?.preferredImage,
      thumbnailType: thumbnailOf(card),
    },
  })
  if (card.cardType === 'brivio') {
    Analytics.shared.trackAction(trackingValues.action.brivioWatchTile)
  }
}

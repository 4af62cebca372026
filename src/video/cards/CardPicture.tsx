/*
 * Draws the picture of a card, either through the caller's own renderer or as an `Image`, and
 * centres the card's badge on top of it. `pictureOf` gives the position, corners and proportions,
 * while a renderer is told its size by `getThumbnailSize`. With nothing to draw, the component
 * returns null, so the badge goes away together with the picture.
 */
import { StyleSheet, View } from 'react-native'
import { FINE_COMPRESSION } from '@/components/image/composerUrls'
import { Image, type ImageProps } from '@/components/image/Image'
import { type BadgeProps, CardBadge } from './CardBadge'
import {
  type CardShape,
  type CardSize,
  type DrawPicture,
  getThumbnailSize,
  isRow,
  layoutOf,
  pictureOf,
} from './cardLayouts'

export interface CardPictureProps
  extends BadgeProps,
    CardShape,
    Pick<ImageProps, 'cropMode' | 'fade'> {
  readonly height?: number | undefined
  /** What screen readers say; empty if the text beside the picture says it. */
  readonly imageAlt?: string | undefined
  readonly imageGravity?: ImageProps['gravity']
  readonly imageResizeMode?: ImageProps['resizeMode']
  readonly imageSrc?: ImageProps['source']
  /** Replaces the image. */
  readonly renderThumbnailComponent?: DrawPicture | undefined
  readonly renderThumbnailData?: unknown
  readonly size?: CardSize | undefined
  readonly thumbnailBorderRadius?: number | undefined
  readonly width?: number | undefined
}

/**
 * Sizes that get a compact badge even in a column. The type includes undefined so that `includes`
 * accepts a card without a size.
 */
const SMALL: readonly (CardSize | undefined)[] = ['mini', 'miniTablet']

/** A card's picture with its badge. */
export const CardPicture = (props: CardPictureProps) => {
  const { imageSrc, renderThumbnailComponent, thumbnailBorderRadius, ...card } = props
  const { box, corners, ratio } = pictureOf(card)
  const drawn = renderThumbnailComponent?.(card.renderThumbnailData, getThumbnailSize(card, card))
  // A renderer that returns nothing doesn't fall back to `imageSrc`: such a card has no picture at
  // all.
  if (!drawn && (renderThumbnailComponent || !imageSrc)) return null
  // A `thumbnailBorderRadius` rounds all four corners and replaces those of the layout. A radius
  // of 0 counts as not set, so the layout's corners stay.
  return (
    <View
      style={[
        box,
        thumbnailBorderRadius
          ? [styles.clipped, { borderRadius: thumbnailBorderRadius }]
          : corners && [styles.clipped, corners],
      ]}
    >
      {drawn || (
        <Image
          accessibilityLabel={card.imageAlt}
          compression={FINE_COMPRESSION}
          cropMode={card.cropMode}
          fade={card.fade}
          gravity={card.imageGravity}
          resizeMode={card.imageResizeMode}
          source={imageSrc}
          style={[styles.image, { aspectRatio: ratio }]}
        />
      )}
      <View pointerEvents="none" style={styles.badge}>
        <CardBadge {...card} isCompact={isRow(layoutOf(card)) || SMALL.includes(card.size)} />
      </View>
    </View>
  )
}

/**
 * The layer of the badge covers the whole picture, which is why it takes no pointer events:
 * touches reach what lies beneath.
 */
const styles = StyleSheet.create({
  badge: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  clipped: { overflow: 'hidden' },
  image: { width: '100%' },
})

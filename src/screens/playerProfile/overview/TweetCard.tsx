/*
 * Draws a post as one pressable card: author, text, address and an optional picture. LatestNews
 * passes in the post's fields together with a handle that already starts with @ and a handler for
 * the press. Links at the end of the text are cut off once, and the shortened text serves both the
 * screen and the card's label for screen readers.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Card } from '@/components/card/Card'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { localDate } from '@/i18n/localDate'
import { newsStyles } from './newsStyles'
import { Paragraph } from './Paragraph'
import { withoutLinksAtEnd } from './postText'

interface Props {
  readonly authorHandle: string
  readonly authorName: string
  readonly content: string
  readonly authorAvatarBackground?: string
  readonly authorAvatarImageUrl?: string
  readonly imageAspectRatio?: number
  readonly imageContentType?: string
  readonly imageUrl?: string
  readonly publishedTimestamp?: Date | null
  /** Shown as text, not as a link. */
  readonly url?: string
  /** Opens the post's web page. Videos only play there. */
  readonly onPress: () => void
}

/**
 * Pictures of these types get the play glyph on top; other types, such as the default 'photo',
 * don't.
 */
const MOVING_PICTURES = ['animated_gif', 'video']

/** A post from the social network. */
export const TweetCard = (post: Props) => {
  // The defaults apply to undefined but not to null. An image without a ratio is drawn as a
  // square, and an absent url becomes an empty string, for which Paragraph renders nothing.
  const { authorName, imageAspectRatio = 1, imageContentType = 'photo', imageUrl, url = '' } = post
  const content = withoutLinksAtEnd(post.content)
  // The separator belongs to the date, so a post without one shows the bare handle with no dot
  // after it.
  const date = post.publishedTimestamp ? ` · ${localDate(post.publishedTimestamp, 'MMM d')}` : ''
  return (
    <Card accessibilityLabel={`${authorName}: ${content}`} onPress={post.onPress}>
      <View style={newsStyles.texts}>
        <View style={styles.author}>
          <Avatar
            backgroundColor={post.authorAvatarBackground ?? COLORS.TRANSPARENT}
            size={40}
            source={post.authorAvatarImageUrl}
          />
          <View style={styles.names}>
            <Paragraph strong>{authorName}</Paragraph>
            <Text style={newsStyles.detail}>{`${post.authorHandle}${date}`}</Text>
          </View>
          <Icon color={COLORS.PICTON_BLUE} name={ICON_TYPES.SHARE_TWITTER} size={40} />
        </View>
        <Paragraph>{content}</Paragraph>
        <Paragraph>{url}</Paragraph>
        {imageUrl ? (
          <View>
            <Image source={imageUrl} style={[styles.image, { aspectRatio: imageAspectRatio }]} />
            {MOVING_PICTURES.includes(imageContentType) ? (
              <View style={styles.play} testID="playGlyph">
                <Icon color={COLORS.WHITE} name={ICON_TYPES.PLAY} size={40} style={styles.glyph} />
              </View>
            ) : null}
          </View>
        ) : null}
      </View>
    </Card>
  )
}

/**
 * Width, height and line height of the glyph's disc. Half of it, 28, as the radius makes a circle,
 * and the line height centres the icon of size 40 vertically.
 */
const PLAY_GLYPH = 56

/**
 * The play layer covers the picture's box, so the glyph sits in its middle whatever the aspect
 * ratio.
 */
const styles = StyleSheet.create({
  author: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  names: { flex: 1 },
  image: { borderColor: COLORS.NOBEL, borderRadius: 16, borderWidth: 1, width: '100%' },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  glyph: {
    backgroundColor: rgba(COLORS.BLACK, 0.64),
    borderRadius: PLAY_GLYPH / 2,
    height: PLAY_GLYPH,
    lineHeight: PLAY_GLYPH,
    textAlign: 'center',
    width: PLAY_GLYPH,
  },
})

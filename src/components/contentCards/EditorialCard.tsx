/*
 * Lays out the picture, headline, date and byline shared by `ArticleCard` and `VideoCard`. Those
 * two pass their callers' props through and add their own extras, such as a byline or a badge.
 * Missing parts are left out one by one, so a card with nothing but a title still works.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { localDate } from '@/i18n/localDate'
import { useLanguage } from '@/i18n/useLanguage'
import type { DateLike } from '@/util/dates'
import { Card } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Image } from '../image/Image'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'

export interface EditorialCardProps {
  readonly title?: string | undefined
  /** The date of publication. */
  readonly date?: DateLike
  /**
   * Without it, neither the picture nor the badge is drawn.
   */
  readonly imageUrl?: string | undefined
  readonly onPress?: (() => void) | undefined
  readonly testID?: string | undefined
}

/**
 * The extras are kept apart from `EditorialCardProps`, so callers of the video card can't pass a
 * badge that it would overwrite.
 */
interface Props extends EditorialCardProps {
  /** Drawn on the picture. */
  readonly badge?: ReactNode
  /** Text after the date. */
  readonly byline?: string | undefined
  readonly headerLabel?: string | undefined
  readonly footerLabel?: string | undefined
}

/** A card with a picture, a headline and a date. */
export const EditorialCard = ({
  badge,
  byline = '',
  date,
  footerLabel,
  headerLabel,
  imageUrl,
  onPress,
  testID,
  title = '',
}: Props) => {
  useLanguage()
  // Used both for the spoken label of the card and for the visible date. A missing or invalid date
  // gives a falsy value, and the date text is then left out; 5 September 2023 gives "Tuesday, Sep
  // 5".
  const day = localDate(date, 'EEEE, MMM d')
  return (
    <Card accessibilityLabel={`${title} ${day}`} onPress={onPress} testID={testID}>
      {/* Without a picture the header is empty, and mustn't have a label. */}
      <CardItem accessibilityLabel={imageUrl && headerLabel} header padding={0}>
        {imageUrl ? (
          <>
            <Image source={imageUrl} style={styles.picture} />
            {badge}
          </>
        ) : null}
      </CardItem>
      <CardItem accessibilityLabel={footerLabel} footer padding={16}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.byline}>
          {day ? (
            <Text accessibilityLabel="Display Date" style={[styles.bylineText, styles.day]}>
              {day}
            </Text>
          ) : null}
          {byline ? <Text style={[styles.bylineText, styles.author]}>{byline}</Text> : null}
        </View>
      </CardItem>
    </Card>
  )
}

/**
 * In the byline row the day keeps its width and the author shrinks, so a long name can't squeeze
 * the date.
 */
const styles = StyleSheet.create({
  picture: { borderTopLeftRadius: 8, borderTopRightRadius: 8, height: 200, width: '100%' },
  title: { fontFamily: FONTS.QUENTA_BOLD, fontSize: 20, lineHeight: 24 },
  byline: { flexDirection: 'row', marginTop: 8 },
  bylineText: { ...LETTERING.caption, color: COLORS.SCORPION },
  author: { flexShrink: 1 },
  day: { flexShrink: 0 },
})

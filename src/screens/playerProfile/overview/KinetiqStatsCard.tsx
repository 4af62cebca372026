/*
 * Lays out a card in up to four bands: a heading with the week, a chart, the caller's paragraphs
 * and a footer. TrackingCard fills it with a note's texts. The chart's address also decides the
 * look around it: with a chart, the header gets space below and the footer turns white on black.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { newsStyles } from './newsStyles'

interface Props {
  /**
   * An empty footer is left out, together with its padding.
   */
  readonly footer: string
  /** Address of a chart; empty for none. */
  readonly imageUrl: string
  /**
   * Put after "WEEK"; when empty, the label stays blank instead of reading "WEEK" alone.
   */
  readonly week: string
}

/** The frame of a note from Kinetiq, the player tracking. */
export const KinetiqStatsCard = ({
  children,
  footer,
  imageUrl,
  week,
}: PropsWithChildren<Props>) => (
  <Card>
    <View style={[styles.header, imageUrl !== '' && styles.aboveImage]}>
      <Text style={styles.logo}>KINETIQ UPDATE</Text>
      <Text style={newsStyles.detail}>{week ? `WEEK ${week}` : ''}</Text>
    </View>
    {imageUrl ? <Image source={imageUrl} style={styles.image} /> : null}
    <View style={newsStyles.texts}>{children}</View>
    {footer ? (
      <Text style={[newsStyles.detail, styles.footer, imageUrl !== '' && styles.onBlack]}>
        {footer}
      </Text>
    ) : null}
  </Card>
)

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 16,
  },
  aboveImage: { paddingBottom: 16 },
  logo: { fontFamily: FONTS.EXO2_BLACK_ITALIC, fontSize: 16 },
  image: { aspectRatio: 1, width: '100%' },
  footer: { paddingBottom: 16, paddingHorizontal: 16 },
  onBlack: { backgroundColor: COLORS.BLACK, color: COLORS.WHITE, paddingVertical: 8 },
})

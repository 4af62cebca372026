/*
 * Draws a notification in miniature: the title in capitals and in the caller's colour, above a
 * round picture and two bars that stand in for the message. The card holds no state and handles no
 * presses, so two cards differ only by their props.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'

/**
 * Both values are required, as the card has no default colour. A title of "Trade" is drawn as
 * "TRADE".
 */
interface Props {
  readonly title: string
  readonly titleColor: string
}

/** A drawing of a notification. Bars replace its text. */
export const AlertCard = ({ title, titleColor }: Props) => (
  <View style={styles.area}>
    <Card>
      <View style={styles.content}>
        <Text style={[styles.title, { color: titleColor }]}>{title.toUpperCase()}</Text>
        <View style={styles.placeholder}>
          <View style={styles.picture} />
          <View style={styles.bars}>
            <View style={styles.bar} />
            <View style={styles.bar} />
          </View>
        </View>
      </View>
    </Card>
  </View>
)

/**
 * A radius of 12 on a square of 24 turns the picture into a disc.
 */
const styles = StyleSheet.create({
  area: { maxWidth: 288, padding: 8, width: '100%' },
  content: { paddingHorizontal: 8, paddingTop: 4 },
  title: { ...LETTERING.strongCaption, marginBottom: 8 },
  placeholder: { flexDirection: 'row', gap: 8 },
  picture: { backgroundColor: COLORS.MERCURY, borderRadius: 12, height: 24, width: 24 },
  bars: { flex: 1, maxWidth: 212, paddingTop: 2 },
  bar: { backgroundColor: COLORS.MERCURY, height: 6, marginBottom: 8 },
})

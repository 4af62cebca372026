/*
 * Offers the ways into a league in two forms, both drawn from the WAYS_IN list and both handing
 * the chosen entry to startPlaying. WaysIn explains each way on a card of its own, and MoreLeagues
 * puts them into one row of buttons. A new entry in the list therefore appears in both, and its
 * navigator must be unique, since it serves as the key.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { i18nService } from '@/i18n/i18nService'
import { startPlaying, WAYS_IN } from './startPlaying'

/** What leads to a first league, told to someone new. */
export const WaysIn = () => (
  <View style={styles.cards}>
    {WAYS_IN.map((way) => {
      // Looked up once for two uses: the visible heading and the label that a screen reader speaks
      // for the whole card.
      const label = i18nService.t(way.label)
      return (
        <View key={way.navigator} style={styles.card}>
          <Card accessibilityLabel={label} onPress={() => startPlaying(way)}>
            <CardItem padding={16}>
              <View style={styles.row}>
                <View style={styles.icon}>
                  <Icon color={COLORS.CERULEAN} name={way.icon} size={28} />
                </View>
                <View style={styles.texts}>
                  <Text style={styles.label}>{label}</Text>
                  <Text style={styles.text}>{i18nService.t(way.text)}</Text>
                </View>
                <Icon color={COLORS.SCORPION} name={ICON_TYPES.CHEVRON_RIGHT} size={24} />
              </View>
            </CardItem>
          </Card>
        </View>
      )
    })}
  </View>
)

/** The same in short, for someone who has a league. */
export const MoreLeagues = () => {
  // Only a tablet has room for the long label. The spoken label is the same on both.
  const { isTablet } = useContext(LayoutContext)
  return (
    <View style={styles.buttons}>
      {WAYS_IN.map((way) => (
        <View key={way.navigator} style={styles.button}>
          <Button
            accessibilityLabel={way.spokenLabel}
            onPress={() => startPlaying(way)}
            tertiary
            uppercase
          >
            {i18nService.t(isTablet ? way.longLabel : way.label)}
          </Button>
        </View>
      ))}
    </View>
  )
}

/**
 * Width and height of the round backdrop. Its radius is half of this, 24, which makes the square a
 * circle; the icon of 28 sits centred with 10 to spare on each side.
 */
const ICON_CIRCLE = 48

/**
 * Cards start at 320 and grow to fill their row. Two of them need 2 * 320 + 16 = 656, plus 16 of
 * padding, so below 672 they stack. The maximum of twice the narrow container keeps a third card
 * from joining the row. The buttons don't wrap: flex 1 gives each an equal share of at most 560,
 * less padding and gaps.
 */
const styles = StyleSheet.create({
  cards: {
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 16,
    maxWidth: 2 * NARROW_CONTAINER_MAX_WIDTH,
    paddingHorizontal: 8,
    paddingVertical: 16,
    width: '100%',
  },
  card: { flexBasis: 320, flexGrow: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  icon: {
    alignItems: 'center',
    backgroundColor: COLORS.POLAR,
    borderRadius: ICON_CIRCLE / 2,
    height: ICON_CIRCLE,
    justifyContent: 'center',
    width: ICON_CIRCLE,
  },
  texts: { flex: 1 },
  label: {
    color: COLORS.MIDNIGHT,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 18,
    lineHeight: 28,
  },
  text: { color: COLORS.SCORPION, lineHeight: 20 },
  buttons: {
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 8,
    maxWidth: 560,
    paddingHorizontal: 8,
    paddingTop: 16,
    width: '100%',
  },
  button: { flex: 1 },
})

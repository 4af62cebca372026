/*
 * Renders the dark banner with the back button, the logo, the title and, once it's known, the
 * number of suggested trades. The count is the only part that depends on data, so the rest shows
 * at once.
 */
import { Image, StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { fingertip } from '@/platform/views/fingertip'
import { format } from '@/util/values'

/**
 * The count is hidden only while it's `undefined`, so a loaded 0 is shown as a number.
 */
interface Props {
  /** Number of trades suggested to all users; `undefined` until loaded. */
  readonly tradesRecommended?: number | undefined
}

/**
 * The wrapper keeps the press event from being passed on to the navigation as an argument.
 */
const goBack = () => NavigationService.goBack()

/** The top of the page, with the tool's name and a back button. */
export const TradeMachineHero = ({ tradesRecommended }: Props) => (
  <View style={styles.hero}>
    <TouchableDebounce
      {...fingertip(styles.back)}
      accessibilityLabel="Go Back"
      onPress={goBack}
      style={styles.back}
    >
      <Icon color={COLORS.WHITE} name={ICON_TYPES.CHEVRON_LEFT} size={22} />
    </TouchableDebounce>
    <Image
      accessibilityLabel="Velora"
      resizeMode="contain"
      source={require('../../../../assets/images/velora-logo--reverse.png')}
      style={styles.logo}
    />
    <Text accessibilityRole="header" style={styles.title}>
      {i18nService.t('velora.tradeMachineScreen.header')}
    </Text>
    {tradesRecommended === undefined ? null : (
      <View style={styles.count}>
        <Icon color={COLORS.WHITE} name={ICON_TYPES.STATS} size={24} />
        <Text style={styles.countText}>
          {i18nService.t('velora.tradeMachineScreen.recommendedTrades', {
            tradeCount: String(format(tradesRecommended)),
          })}
        </Text>
      </View>
    )}
  </View>
)

/**
 * The height is fixed, so the content below doesn't jump when the count appears. With a title of
 * two lines, the parts take 50 + 38 + 18 + 20 + 109 + 10 = 245, and the icon of the count brings
 * that to 269 of the 290. A third line of 54.5 wouldn't fit, which matters for longer translations
 * or a larger font.
 */
const styles = StyleSheet.create({
  hero: {
    alignItems: 'center',
    backgroundColor: COLORS.MIDNIGHT,
    height: 290,
    paddingHorizontal: 17,
    paddingTop: 50,
  },
  back: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: 38,
    justifyContent: 'center',
    width: 38,
  },
  logo: { height: 18, width: 154 },
  title: {
    alignSelf: 'stretch',
    color: COLORS.WHITE,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 60,
    lineHeight: 54.5,
    marginBottom: 10,
    marginTop: 20,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  count: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  countText: { ...LETTERING.text, color: COLORS.WHITE },
})

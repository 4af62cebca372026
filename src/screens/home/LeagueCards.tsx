/*
 * Shows the user's leagues and autopicks as one list of cards, leagues first. The list is built
 * once and then takes one of two paths: on a phone it goes into a swipeable carousel, on a tablet
 * into a wrapping grid measured by cardGrid. Both paths set the container's width themselves, so
 * that title and cards line up in the centred column.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Carousel } from '@/components/carousel/Carousel'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { i18nService } from '@/i18n/i18nService'
import { AutopickCard } from './AutopickCard'
import { CARD_GAP, cardGrid } from './cardGrid'
import { HomeLeagueCard } from './HomeLeagueCard'
import type { HomeCards } from './homeCards'

/** The user's leagues: pages to swipe on a phone, side by side where there is room. */
export const LeagueCards = ({ autopicks, leagues }: HomeCards) => {
  const { isTablet, window } = useContext(LayoutContext)
  // A league and an autopick may carry the same id; the prefix keeps their keys apart. The grid
  // below reads these keys again for its wrappers.
  const cards = [
    ...leagues.map((card) => <HomeLeagueCard card={card} key={card.leagueId} />),
    ...autopicks.map((card) => <AutopickCard card={card} key={`autopick-${card.autopickId}`} />),
  ]
  const title = (
    <Text accessibilityRole="header" style={styles.title}>
      {i18nService.t('homeScreen.myLeagues').toUpperCase()}
    </Text>
  )
  if (!isTablet) {
    const width = Math.min(window.width, NARROW_CONTAINER_MAX_WIDTH)
    return (
      <View style={[styles.container, { width }]}>
        <View style={styles.phoneTitle}>{title}</View>
        <Carousel width={width}>{cards}</Carousel>
      </View>
    )
  }
  // Four cards in a window of 1280 give two columns of 440, so the container is 2 * 440 + 16 = 896
  // wide and the cards wrap into two rows.
  const { cardWidth, width } = cardGrid({ cards: cards.length, windowWidth: window.width })
  return (
    <View style={[styles.container, { width }]}>
      {title}
      <View style={styles.grid}>
        {cards.map((card) => (
          <View key={card.key} style={{ width: cardWidth }}>
            {card}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignSelf: 'center', paddingTop: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: CARD_GAP },
  phoneTitle: { paddingHorizontal: 8 },
  title: {
    color: COLORS.MIDNIGHT,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 16,
    letterSpacing: 1,
    lineHeight: 24,
    paddingBottom: 12,
  },
})

import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Carousel } from '@/components/carousel/Carousel'
import { CarouselPagination } from '@/components/carousel/CarouselPagination'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { AutopickCard } from './AutopickCard'
import type { HomeCards } from './getLeagueCardData'
import { HomeLeagueCard } from './HomeLeagueCard'

/** The user's leagues: pages to swipe on a phone, one below the other on a tablet. */
export const LeagueCards = ({ autopicks, leagues }: HomeCards) => {
  const { isTablet } = useContext(LayoutContext)
  const cards = [
    ...leagues.map((card) => <HomeLeagueCard card={card} key={card.leagueId} />),
    ...autopicks.map((card) => <AutopickCard card={card} key={`autopick-${card.autopickId}`} />),
  ]
  if (isTablet) return <View style={styles.cards}>{cards}</View>
  return (
    <Carousel
      data={cards}
      // The others are drawn once the first one stands.
      initialNumToRender={1}
      marginHorizontal={0}
      renderItem={({ item }) => item}
    >
      <CarouselPagination />
    </Carousel>
  )
}

const styles = StyleSheet.create({ cards: { gap: 16 } })

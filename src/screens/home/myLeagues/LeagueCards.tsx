/*
 * Lays out the user's league cards, followed by those for automatic drafts. The card components
 * are connected to the store for their press actions only; their data comes from the parent. One
 * list of elements serves both layouts, and its keys also tell the row of buttons the order of the
 * cards.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { RowButtons } from '@/components/button/RowButtons'
import { cardColumn } from '@/components/card/cardColumn'
import { Carousel } from '@/components/carousel/Carousel'
import { CarouselPagination } from '@/components/carousel/CarouselPagination'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { LeagueCard } from '@/components/leagueCard/LeagueCard'
import { useLanguage } from '@/i18n/useLanguage'
import { cardFooter } from './cardFooter'
import type { HomeCards } from './getLeagueCardData'
import * as leaguePresses from './leaguePresses'

/**
 * Binds all of the module's exports as actions, so the cards can pass them on without dispatching
 * themselves.
 */
const connector = connect(null, leaguePresses)

/**
 * Shared by both kinds of card, which differ in their data but get the same set of actions.
 */
interface CardProps<Card> extends ConnectedProps<typeof connector> {
  readonly card: Card
}

const BaseHomeLeagueCard = ({ card, ...presses }: CardProps<HomeCards['leagues'][number]>) => {
  // Ties the card to the language, because its footer's texts don't arrive as props.
  useLanguage()
  const { isLastSeason, isSeasonOver, leagueId, leagueName, opens, rank, tag, teamName } = card
  const open = opens === 'league' ? presses.onLeagueButtonPress : presses.onLeagueCardPress
  // After the season the rank is passed as the final place, otherwise as the current rank; the
  // card never gets both.
  return (
    <LeagueCard
      {...cardFooter(card, presses)}
      disabled={isLastSeason}
      leagueName={leagueName}
      logoImageUrl={card.logoImageUrl}
      onPress={opens ? () => open(leagueId) : undefined}
      tag={tag ?? undefined}
      teamImageUrl={card.teamImageUrl}
      teamName={teamName}
      {...(isSeasonOver ? { place: rank } : { rank })}
    />
  )
}

const HomeLeagueCard = connector(BaseHomeLeagueCard)

/** A team that is waiting for an automatic draft, and has no league yet. */
const BaseAutopickCard = ({
  card,
  onAutopickCardToggle,
}: CardProps<HomeCards['autopicks'][number]>) => {
  // A readiness of null counts as not ready for the text, so the card then asks the user to turn
  // the switch on.
  const { autopickId, isReadyToDraft, leagueName, teamName } = card
  return (
    <LeagueCard
      detailText={
        isReadyToDraft
          ? 'We’ll draft your team overnight.'
          : 'Turn this on, and we’ll draft your team overnight.'
      }
      leagueName={leagueName}
      onToggleValueChange={(isReady) => onAutopickCardToggle({ autopickId, isReady })}
      teamName={teamName}
      toggleLabelText="Ready to Draft"
      toggleValue={isReadyToDraft ?? undefined}
    />
  )
}

const AutopickCard = connector(BaseAutopickCard)

/** The user's leagues: a carousel on phones, a list on tablets. */
export const LeagueCards = ({ autopicks, leagues }: HomeCards) => {
  const { isTablet, window } = useContext(LayoutContext)
  // A single automatic draft makes every page at least 243 high instead of 203, so pages keep one
  // height while swiping.
  const page = autopicks.length > 0 ? styles.tallPage : styles.page
  // The prefix keeps an automatic draft's key apart from a league's, even if both ids were 7.
  const cards = [
    ...leagues.map((card) => <HomeLeagueCard card={card} key={card.leagueId} />),
    ...autopicks.map((card) => <AutopickCard card={card} key={`autopick-${card.autopickId}`} />),
  ]
  // The width leaves out the column's padding on both sides. If the column were at most 600 wide
  // with a padding of 16, a window of 400 would give cards of 400 - 32 = 368. The fallback for the
  // key is there because React's type allows null.
  return (
    <RowButtons order={cards.map(({ key }) => key ?? '')}>
      {isTablet ? (
        <View style={styles.cards}>{cards}</View>
      ) : (
        <Carousel
          data={cards}
          // Draws the first card before the others. `page` is as high as the tallest of them.
          initialNumToRender={1}
          marginHorizontal={0}
          maxWidth={Math.min(cardColumn.maxWidth, window.width) - 2 * cardColumn.paddingHorizontal}
          renderItem={({ item }) => <View style={page}>{item}</View>}
        >
          <CarouselPagination />
        </Carousel>
      )}
    </RowButtons>
  )
}

const styles = StyleSheet.create({
  cards: { gap: 16 },
  page: { minHeight: 203 },
  // Cards of automatic drafts have a text and a switch.
  tallPage: { minHeight: 243 },
})

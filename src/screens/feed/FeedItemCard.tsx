/*
 * Picks the card for a feed item by its `eventType` and fills it. `FeedItemCard` looks the type up
 * in `CARDS`, and the component found there hands the item and the shared `sources` to the shaping
 * functions of `cardProps` and spreads the results into a card. Cards that list players also get
 * `playerRows`, which adds the ad, the tracking value and the tap handler. A waiver item holds
 * several claims and becomes two cards.
 */
import { type ComponentType, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Age } from '@/components/age/Age'
import { Button } from '@/components/button/Button'
import { CardItem } from '@/components/card/CardItem'
import { CallToActionCard } from '@/components/feedCards/CallToActionCard'
import { DiscussionCard } from '@/components/feedCards/DiscussionCard'
import { LeagueManagerChangeCard } from '@/components/feedCards/LeagueManagerChangeCard'
import { PlayerFlowCard } from '@/components/feedCards/PlayerFlowCard'
import { TeamTransaction } from '@/components/feedCards/TeamTransaction'
import { TradeCard } from '@/components/feedCards/TradeCard'
import type { TappedPlayer } from '@/components/feedCards/types'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'
import {
  type FeedSources,
  shapeDiscussionCard,
  shapeLeagueManagerCard,
  shapePlayerFlowCard,
  shapeTeamTransaction,
  shapeTradeCard,
  shapeTradeSections,
  shapeWaiverCard,
  shapeWaiverPlayers,
} from './cardProps'
import { VIDEO_AD } from './feedAds'
import type { DisplayedItem } from './feedItems'
import type { Post } from './PostInput'

interface Props {
  readonly item: DisplayedItem
  readonly onWrite: (post: Post) => void
  readonly sources: FeedSources
}

/** Opens the player's profile, in a carousel with others on the card. */
const onPlayerTap =
  ({ playerId, players }: TappedPlayer) =>
  () =>
    openPlayerProfile({ focusedPlayer: playerId, players, fromAnalytics: trackingValues.view.feed })

/**
 * Props shared by the cards that list players. They are spread after the shaped props, so they win
 * where both have the same key. `onPlayerTap` is curried: called with a player, it opens nothing
 * yet but returns the handler that does.
 */
const playerRows = ({ hidePlayerRank }: FeedSources) => ({
  adConfig: VIDEO_AD,
  analytics: trackingValues.view.feed,
  hidePlayerRank,
  onPress: onPlayerTap,
})

const Discussion = ({ item, onWrite, sources }: Props) => {
  // An item without a `messageId` has no discussion to open, so `onPress` stays undefined. Its
  // reply button works all the same, since a reply refers to `feedItemId`.
  const { messageId } = item.data
  return (
    <DiscussionCard
      {...shapeDiscussionCard(item, sources)}
      onPress={
        messageId ? () => debouncedNavigate(SCREENS.FEED_DISCUSSION.KEY, { messageId }) : undefined
      }
      onReplyPress={() => onWrite({ parentFeedItemId: item.feedItemId })}
    />
  )
}

const Transaction = ({ item, sources }: Props) => (
  <PlayerFlowCard {...shapePlayerFlowCard(item, sources)} {...playerRows(sources)} />
)

const LeagueChange = ({ item, sources }: Props) => (
  <LeagueManagerChangeCard {...shapeLeagueManagerCard(item, sources)} />
)

/**
 * `place` is taken out of each section to serve as the React key, so it must differ between the
 * sections of one trade.
 */
const Trade = ({ item, sources }: Props) => (
  <TradeCard {...shapeTradeCard(item)}>
    <CardItem body padding={0}>
      {shapeTradeSections(item, sources).map(({ place, ...section }) => (
        <TeamTransaction {...section} {...playerRows(sources)} key={place} />
      ))}
    </CardItem>
  </TradeCard>
)

const openWaiverReport = () => debouncedNavigate(SCREENS.WAIVERS.KEY, { initialTabIndex: 1 })

/**
 * The item stands for a whole run: it gives the week, the header and the time, and its
 * `waiverItems` are the claims. `eventPlayers` is shaped once from the run, so each claim's row
 * gets the same players and not just its own.
 */
const WaiverRun = ({ item, sources }: Props) => {
  // An item may come without claims. The empty default then leaves the second card with its header
  // alone.
  const { waiverItems = [] } = item
  const { headerText, timestamp } = shapeWaiverCard(item)
  const age = <Age date={timestamp} />
  const eventPlayers = shapeWaiverPlayers(item, sources)
  return (
    <View style={styles.waiverRun}>
      <CallToActionCard headerText="Waiver Report" timestamp={age}>
        <CardItem body padding={12}>
          <Text style={styles.report}>Your Week {item.data.week} Waiver Report is ready!</Text>
          <Button accessibilityLabel="View waiver report" onPress={openWaiverReport} primary>
            VIEW WAIVER REPORT
          </Button>
        </CardItem>
      </CallToActionCard>
      <CallToActionCard headerText={headerText} timestamp={age}>
        {waiverItems.map((claim, index) => {
          // The last claim has neither a divider nor `bottom`. With three claims, indexes 0 and 1
          // get both and index 2 gets none.
          const isLast = index === waiverItems.length - 1
          return (
            <CardItem body divider={!isLast} key={claim.feedItemId} padding={0}>
              <TeamTransaction
                {...shapeTeamTransaction(claim, sources)}
                {...playerRows(sources)}
                bottom={!isLast}
                eventPlayers={eventPlayers}
              />
            </CardItem>
          )
        })}
      </CallToActionCard>
    </View>
  )
}

/**
 * The keys are values of `eventType`, and a new type is drawn once it has an entry here. The
 * components share one set of props, though `Discussion` alone uses `onWrite`.
 */
const CARDS: Readonly<Record<string, ComponentType<Props>>> = {
  message: Discussion,
  transaction: Transaction,
  transaction_commish: LeagueChange,
  trade: Trade,
  waiver: WaiverRun,
}

/** The card for a feed item. Draws nothing for types that this app doesn't know. */
export const FeedItemCard = memo((props: Props) => {
  // The type of `CARDS` promises a component for any string, but an unknown `eventType` gives
  // undefined, so the check below has to stay.
  const Card = CARDS[props.item.eventType]
  return Card ? <Card {...props} /> : null
})

const styles = StyleSheet.create({
  waiverRun: { gap: 16 },
  report: { ...LETTERING.lead, marginBottom: 16, textAlign: 'center' },
})

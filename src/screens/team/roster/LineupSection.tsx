import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import type { TeamRosterSlot } from '@/domain/roster/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { MyTeamPlayerCard } from '../playerCards/MyTeamPlayerCard'
import type { TeamRosterView } from '../teamRosterView'
import { LineupHeading } from './LineupHeading'
import { playerCardAd } from './playerCards'
import type { RosterPlace } from './rosterPlaces'

interface CardProps
  extends Pick<
    TeamRosterView,
    'adCategoryId' | 'analytics' | 'hidePlayerRank' | 'opponentView' | 'playerIds' | 'selectedId'
  > {
  readonly onChange: (id: SelectedId, rosterSlot: TeamRosterSlot) => void
  /** Everybody on the team. */
  readonly players: TeamRosterView['teamRosterCarouselPlayers']
}

interface Props extends CardProps {
  readonly places: readonly RosterPlace[]
  readonly title: string
}

/** Live points come every few seconds: only the players whom they concern are drawn anew. */
const LineupCard = memo(({ place, ...card }: CardProps & { readonly place: RosterPlace }) => {
  const { adCategoryId, analytics, onChange, players, selectedId } = card
  const { basePlayerProps, optimized, rosterSlot, slotEditable, swapped } = place
  const playerId = basePlayerProps.player?.playerId
  return (
    <MyTeamPlayerCard
      adConfig={playerCardAd(adCategoryId)}
      analytics={analytics}
      basePlayerProps={basePlayerProps}
      hidePlayerRank={card.hidePlayerRank}
      onCardPress={
        playerId
          ? () => openPlayerProfile({ focusedPlayer: playerId, fromAnalytics: analytics, players })
          : undefined
      }
      onSlotButtonPress={slotEditable ? () => onChange(selectedId, rosterSlot) : undefined}
      opponent={card.opponentView}
      optimized={optimized}
      playerIds={card.playerIds}
      swapped={swapped}
    />
  )
})

/** On a phone no more of them are in view at first. */
const FIRST_CARDS = 3

/** Starters, bench or reserve: a card for each place; nothing where the league has none. */
export const LineupSection = ({ places, title, ...card }: Props) => {
  const cards = places.map((place, index) => {
    const { playerId, rosterSlotId } = place.rosterSlot.slot
    // A player in another place is another card, which shows that he has moved.
    return <LineupCard {...card} key={`${rosterSlotId}-${playerId || index}`} place={place} />
  })
  return places.length ? (
    <View>
      <LineupHeading title={title} />
      <View style={styles.cards}>
        {cards.slice(0, FIRST_CARDS)}
        <BelowFirstView>{cards.slice(FIRST_CARDS)}</BelowFirstView>
      </View>
    </View>
  ) : null
}

const styles = StyleSheet.create({ cards: { gap: 8 } })

import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import type { TeamRosterSlot } from '@/domain/roster/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { MyTeamPlayerCard } from '../playerCards/MyTeamPlayerCard'
import type { TeamRosterView } from '../teamRosterView'
import { LineupHeading } from './LineupHeading'
import type { RosterPlace } from './rosterPlaces'

interface CardProps
  extends Pick<
    TeamRosterView,
    'adConfig' | 'analytics' | 'hidePlayerRank' | 'playerIds' | 'selectedId'
  > {
  readonly onChange: (id: SelectedId, rosterSlot: TeamRosterSlot) => void
  readonly opponentView: boolean
  /** All players of the team. */
  readonly players: TeamRosterView['teamRosterCarouselPlayers']
}

interface Props extends CardProps {
  readonly places: readonly RosterPlace[]
  readonly title: string
}

/** Memoised, so that live points only redraw the players who scored. */
const LineupCard = memo(({ place, ...card }: CardProps & { readonly place: RosterPlace }) => {
  const { analytics, onChange, players, selectedId } = card
  const { basePlayerProps, optimized, rosterSlot, slotEditable, swapped } = place
  const playerId = basePlayerProps.player?.playerId
  return (
    <MyTeamPlayerCard
      adConfig={card.adConfig}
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

/** Number of cards that are visible on a phone at first. */
const FIRST_CARDS = 3

/** The cards of the starters, bench or reserve. Hidden if the league has no such places. */
export const LineupSection = ({ places, title, ...card }: Props) => {
  const cards = places.map((place, index) => {
    const { playerId, rosterSlotId } = place.rosterSlot.slot
    // The key includes the player, so that a moved player gets a new card, which is highlighted.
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

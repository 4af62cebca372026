/*
 * Draws one row of the player search as a selectable card. `CandidateCard` builds the card's data
 * from the store's sources and reduces the lists of ids to flags for this one player. The memoized
 * `Face` then draws the row and skips the work when its properties are equal in value.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SelectablePlayerCard } from '@/components/playerCard/SelectablePlayerCard'
import { getPlayerCardProps } from '@/domain/player/cards'
import { trackingValues } from '@/tracking/trackingValues'
import { keepUnchanged } from '@/util/deepMerge'
import type { Candidate } from './candidates'
import { COMPARE_AD_CONFIG } from './compareAds'
import type { CompareSources } from './compareSources'
import { isOfPositions } from './relatedPositions'

interface Choice {
  readonly onOpen: (playerId: string) => void
  readonly onToggle: (playerId: string, wasChosen: boolean) => void
}

interface Props extends Choice {
  readonly candidate: Candidate
  readonly chosenIds: readonly string[]
  /** Ids of the positions that can be compared. Players in other positions can only be opened. */
  readonly positionIds: readonly string[]
  readonly sources: CompareSources
}

/**
 * Only the filled variant of the card's properties. `Face` can therefore spread them without
 * checking for an empty card again.
 */
type Card = Extract<ReturnType<typeof getPlayerCardProps>, { readonly empty: false }>

/** A player whom the user can select for the comparison. */
export const CandidateCard = ({ candidate, chosenIds, positionIds, sources, ...choice }: Props) => {
  // `candidate` is spread last, so its values win over sources of the same name.
  const card = getPlayerCardProps({ ...sources, ...candidate })
  // An empty card has no player to draw, and this check also lets TypeScript accept `card.player`
  // below.
  if (card.empty) return null
  return (
    <Face
      {...choice}
      canBeChosen={isOfPositions(card.player.position, positionIds)}
      card={card}
      hidePlayerRank={sources.hidePlayerRank}
      isChosen={chosenIds.includes(candidate.playerId)}
      playerId={candidate.playerId}
    />
  )
}

/**
 * Carries plain flags instead of the id lists. When `chosenIds` grows from ['12'] to ['12', '14'],
 * `isChosen` changes for player 14 alone, so the other rows can keep their drawing as long as
 * their handlers stay the same.
 */
interface FaceProps extends Choice {
  readonly canBeChosen: boolean
  readonly card: Card
  readonly hidePlayerRank: boolean
  readonly isChosen: boolean
  readonly playerId: string
}

/** Properties are compared by value, because `card` is a new object each time. */
const Face = memo(
  ({ canBeChosen, card, hidePlayerRank, isChosen, onOpen, onToggle, playerId }: FaceProps) => (
    <View style={styles.candidate}>
      <SelectablePlayerCard
        {...card}
        adConfig={COMPARE_AD_CONFIG}
        analytics={trackingValues.view.comparePlayers}
        disabled={!canBeChosen}
        hidePlayerRank={hidePlayerRank}
        onPress={() => onOpen(playerId)}
        onSelect={(wasChosen) => onToggle(playerId, wasChosen)}
        raised
        selected={isChosen}
      />
    </View>
  ),
  (before, now) => keepUnchanged(before, now) === before,
)

const styles = StyleSheet.create({ candidate: { paddingBottom: 8, paddingHorizontal: 8 } })

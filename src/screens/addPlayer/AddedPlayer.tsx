/*
 * Draws the new player's card under an "Adding" heading, without a way to select it. A known card
 * opens the profile with this player as the sole entry; an empty one is drawn from a placeholder
 * and gets no press handler.
 */
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { SelectablePlayerCard } from '@/components/playerCard/SelectablePlayerCard'
import { openRosterPlayer } from '@/components/rosterPicker/openRosterPlayer'
import type { ViewTrackingData } from '@/tracking/trackingData'
import type { AddPlayerView } from './addPlayerView'
import { AVATAR_AD } from './avatarAd'

interface Props extends Pick<AddPlayerView, 'card' | 'hidePlayerRank'> {
  /** The current screen's analytics data. */
  readonly analytics: ViewTrackingData
  readonly playerId: string
}

/**
 * Replaces the props of an empty card, so that the card still has a `player` to draw, under the
 * name 'Player'.
 */
const UNKNOWN = {
  player: { position: '', qorGlobalEntityId: '', qorTeamAbbr: '', shortName: 'Player' },
}

/** The player to add. A press opens the player's profile. */
export const AddedPlayer = ({ analytics, card, hidePlayerRank, playerId }: Props) => (
  <>
    <SectionHeader>
      <SectionHeaderSubhead>Adding</SectionHeaderSubhead>
    </SectionHeader>
    <SelectablePlayerCard
      {...(card.empty ? UNKNOWN : card)}
      adConfig={AVATAR_AD}
      analytics={analytics}
      hidePlayerRank={hidePlayerRank}
      onPress={
        card.empty ? undefined : () => openRosterPlayer(playerId, [{ card, playerId }], analytics)
      }
      selectable={false}
    />
  </>
)

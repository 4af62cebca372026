/*
 * Draws a block for each side of a trade, in the order of `sides`, with the last one marked as the
 * bottom, and opens a player's profile on a tap.
 */
import { TeamTransaction } from '@/components/feedCards/TeamTransaction'
import type { TappedPlayer } from '@/components/feedCards/types'
import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { trackingValues } from '@/tracking/trackingValues'
import type { TradeSide } from './tradesView'

const AVATAR_AD = { iuSection: 'video/myteam/trades', title: 'trades' }

const { trades: fromAnalytics } = trackingValues.view

/**
 * Works in two steps: the call with the tapped player only returns a handler, and the profile
 * opens when that handler runs. The other players are handed over too, with the tapped one in
 * focus.
 */
const openPlayer =
  ({ playerId, players }: TappedPlayer) =>
  () =>
    openPlayerProfile({ focusedPlayer: playerId, fromAnalytics, players })

interface Props {
  readonly hidePlayerRank: boolean
  readonly sides: readonly TradeSide[]
}

/** What each of the two teams gets. */
export const TradeSides = ({ hidePlayerRank, sides }: Props) =>
  sides.map(({ managerImageUrl, side, ...ofTeam }, index) => (
    <TeamTransaction
      {...ofTeam}
      adConfig={AVATAR_AD}
      analytics={fromAnalytics}
      bottom={index === sides.length - 1}
      hidePlayerRank={hidePlayerRank}
      key={side}
      managerAction="trade"
      managerImageUrl={managerImageUrl || defaultAvatarImageUrl}
      onPress={openPlayer}
    />
  ))

/*
 * Draws one card for each comparison colour, under the sponsor's ad, and fills the cards in the
 * order of the chosen ids.
 */
import { View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { ComparePlayerCard } from './ComparePlayerCard'
import { COMPARE_AD } from './compareAds'
import { COMPARE_PLAYER_COLORS } from './comparePlayerColors'
import { type CompareSources, getComparedPlayer, getOwnerName } from './compareSources'
import { compareStyles as styles } from './compareStyles'

interface Props {
  readonly onRemove: (playerId: string) => void
  readonly playerIds: readonly string[]
  readonly sources: CompareSources
}

/** The two selected players at the top of the page, or empty places for them. */
export const ChosenPlayers = ({ onRemove, playerIds, sources }: Props) => (
  <>
    <View style={styles.adPresByContainer}>
      <Bling {...COMPARE_AD} spon />
    </View>
    <View style={styles.comparePlayerCardsContainer}>
      {COMPARE_PLAYER_COLORS.map((color, side) => {
        // A side without an id is an empty place: with `playerIds` ['12'], side 0 shows player 12
        // and side 1 gets undefined.
        const playerId = playerIds[side]
        const player = playerId ? getComparedPlayer(sources, playerId) : undefined
        // The colour is the key, so a side keeps its card when its player changes. The colours
        // must differ from each other for this to work.
        return (
          <ComparePlayerCard
            color={color}
            key={color}
            onRemove={onRemove}
            player={player}
            teamName={player && getOwnerName(sources, player)}
          />
        )
      })}
    </View>
  </>
)

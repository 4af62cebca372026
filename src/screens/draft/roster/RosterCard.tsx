/*
 * Draws one place of a roster as a card: the position on the left, the player or the word Empty in
 * the middle, and the price or the number of the pick on the right. The pick decides the look of
 * the card, so a filled place is white and raised while an open one is faint and flat. A keeper
 * gets an extra footer. The card holds no state and reports a press on the player through a
 * callback.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { FAINT } from '@/components/table/tableStyles'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { KEEPER } from '@/domain/draft/auction'
import { trackingValues } from '@/tracking/trackingValues'
import type { RosterEntry } from './rosterView'

interface Props extends RosterEntry {
  readonly isSalaryCap: boolean
  /**
   * Called with the id of the pressed player. A place without a player has nothing to press, so it
   * never calls this.
   */
  readonly onPlayerPress: (playerId: string) => void
}

/** A place in the roster, with the drafted player and the pick or the price. */
export const RosterCard = (props: Props) => {
  const { isSalaryCap, onPlayerPress, pick, player, position, roundPickNumber } = props
  // A salary cap draft shows the salary, with $0 if the pick has none. Other drafts show the round
  // and the pick within it, so round 2 and number 7 give 2.7. For an open place the text has no
  // meaning, but it is rendered only where a pick exists.
  const price = isSalaryCap ? `$${pick?.salary ?? 0}` : `${pick?.round}.${roundPickNumber}`
  return (
    <Card backgroundColor={pick ? COLORS.WHITE : FAINT} raised={Boolean(pick)}>
      <CardItem backgroundColor={COLORS.TRANSPARENT} flexDirection="row" header>
        <View style={styles.position}>
          <Text style={styles.positionText}>{position}</Text>
        </View>
        <View style={styles.player}>
          {player ? (
            <PlayerInfo
              {...player}
              analytics={trackingValues.view.draftRoster}
              hidePlayerRank
              hidePlayerStories
              onPress={() => onPlayerPress(player.playerId)}
            />
          ) : (
            <Text style={styles.empty}>Empty</Text>
          )}
        </View>
        {pick ? (
          <View style={styles.pick}>
            <Text style={styles.price}>{price}</Text>
            {player?.byeWeek ? <Text style={styles.bye}>{`BYE: ${player.byeWeek}`}</Text> : null}
          </View>
        ) : null}
      </CardItem>
      {pick?.type === KEEPER ? (
        <CardItem backgroundColor={rgba(COLORS.BLACK, 0.03)} footer padding={4}>
          <Text style={styles.keeper}>KEEPER</Text>
        </CardItem>
      ) : null}
    </Card>
  )
}

/**
 * The fixed width of the position lets the players line up from card to card, and the minimum
 * height keeps an empty place from shrinking to a line of text.
 */
const styles = StyleSheet.create({
  position: { alignItems: 'center', justifyContent: 'center', marginRight: 8, width: 40 },
  positionText: { ...LETTERING.strongText, color: COLORS.TUNDORA },
  player: { flex: 1, justifyContent: 'center', minHeight: 56 },
  empty: { ...LETTERING.text, color: COLORS.TUNDORA },
  pick: { alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 8 },
  price: LETTERING.strongText,
  bye: { ...LETTERING.caption, color: COLORS.SCORPION },
  keeper: { ...LETTERING.strongCaption, color: COLORS.SCORPION, textAlign: 'center' },
})

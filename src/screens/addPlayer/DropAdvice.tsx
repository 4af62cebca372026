import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'

interface Props {
  readonly hasRoom: boolean
  /** Whether the player can't be added now. `note` has the reason. */
  readonly isBarred: boolean
  readonly isClaim: boolean
  /** Why the player can't be added, or what applies to a later week; often empty. */
  readonly note: string
}

const ROOM = 'You do not have to drop a player. \nAdd to empty spot or select player to drop.'
const NO_ROOM = 'This move will put you over the roster limit. \nSelect which player(s) to drop.'

/** Says whether the user must drop somebody for the new player. */
export const DropAdvice = ({ hasRoom, isBarred, isClaim, note }: Props) => (
  <View style={styles.band}>
    {isBarred ? null : <Text style={styles.advice}>{hasRoom ? ROOM : NO_ROOM}</Text>}
    {note ? <Text style={isBarred ? styles.advice : styles.detail}>{note}</Text> : null}
    {isClaim && !isBarred ? (
      <Text style={styles.detail}>
        Selecting multiple players will create multiple waiver claims.
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  band: { backgroundColor: rgba(COLORS.BLACK, 0.04), borderRadius: 8, gap: 8, padding: 16 },
  advice: { ...LETTERING.strongLead, textAlign: 'center' },
  detail: { ...LETTERING.caption, color: COLORS.SCORPION, textAlign: 'center' },
})

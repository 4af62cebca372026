/*
 * Draws one team of a mock draft as a row, with a spinner while the user is joining it. The
 * content is built once and then put into a plain view or a pressable one, depending on who holds
 * the team and whether the user has one already.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { MockDraftLeague } from '@/domain/draft/types'
import { isolateName } from '@/util/isolateName'

interface Props {
  /**
   * Adds the spinner; whether the row can be pressed doesn't depend on it.
   */
  readonly isJoining: boolean
  /** The user's own team, if any. */
  readonly joinedTeamId: string | undefined
  /**
   * Called for the user's own team as well as for an open one, so the parent has to tell the two
   * apart.
   */
  readonly onPress: () => void
  readonly team: MockDraftLeague['teams'][number]
}

/** A team of a mock draft. Users can press their own team or, if they have none, an open one. */
export const TeamRow = ({ isJoining, joinedTeamId, onPress, team }: Props) => {
  const { isOpen, name, teamId } = team
  const isOwn = teamId === joinedTeamId
  const takenBy = isOwn ? `${isolateName(name)} (You)` : name
  const place = (
    <>
      <Text style={styles.number}>{teamId}</Text>
      <Text numberOfLines={1} style={styles.name}>
        {isOpen ? 'Open' : takenBy}
      </Text>
      {isJoining ? (
        <ActivityIndicator accessibilityLabel="Joining" color={COLORS.CERULEAN} />
      ) : null}
    </>
  )
  // If the user has team 3, they can press row 3 but not an open row 5. If they have none, they
  // can press row 5 but not a row that is taken.
  if (!isOwn && (!isOpen || joinedTeamId)) return <View style={styles.row}>{place}</View>
  return (
    <TouchableDebounce
      accessibilityLabel={isOpen ? 'Open' : name}
      onPress={onPress}
      style={[styles.row, styles.pressable]}
    >
      {place}
    </TouchableDebounce>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: COLORS.GALLERY,
    flexDirection: 'row',
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 16,
  },
  pressable: { backgroundColor: COLORS.WHITE },
  number: { ...LETTERING.strongText, color: COLORS.SCORPION, minWidth: 20 },
  name: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT, flex: 1 },
})

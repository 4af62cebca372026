/*
 * Shows a team's name and season record at the top of its column, either as a plain heading or as
 * something to press. The presence of `onSelectionChange` alone decides between the two, and it
 * also sets how the texts are laid out. The cell keeps no choice of its own: it reports the wanted
 * state and waits for a new `isSelected`.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { pressArea } from '@/components/button/pressArea'
import { RadioButton } from '@/components/radioButton/RadioButton'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { VuzazadTeam } from '@/domain/league/types'
import { isolateName } from '@/util/isolateName'
import { recordLine } from './recordLine'

interface Props {
  readonly isSelected: boolean
  readonly onSelectionChange: ((isSelected: boolean) => void) | undefined
  readonly season: string
  readonly team: VuzazadTeam
}

/** The head of a team's column. With `onSelectionChange`, a press on it chooses the team. */
export const TeamCell = ({ isSelected, onSelectionChange, season, team }: Props) => {
  // Built once for both forms. In a choice the texts are centred under the radio button, in a
  // heading they fill the width beside the avatar.
  const texts = (
    <View style={onSelectionChange ? styles.below : styles.beside}>
      <Text numberOfLines={1} style={styles.name}>
        {team.name}
      </Text>
      <Text numberOfLines={1} style={styles.record}>
        {recordLine(team.stats.season[season])}
      </Text>
    </View>
  )
  // The plain form ignores `isSelected`. A team without an image gets no avatar, and its texts
  // start at the left edge.
  if (!onSelectionChange) {
    return (
      <View style={[styles.cell, styles.own]}>
        {team.imageUrl ? <Avatar size={24} source={team.imageUrl} /> : null}
        {texts}
      </View>
    )
  }
  // Reports the opposite of the current state, so a press on a chosen team passes false and takes
  // the choice back. The radio button uses it too, so both ways of pressing agree.
  const change = () => onSelectionChange(!isSelected)
  return (
    <Pressable {...pressArea} onPress={change} style={[styles.cell, styles.choice]}>
      <RadioButton
        accessibilityLabel={`Trade with ${isolateName(team.name ?? '')}`}
        checked={isSelected}
        onValueChange={change}
      />
      {texts}
    </Pressable>
  )
}

/**
 * The fixed height keeps the heads of both forms equally tall, so that the player rows beneath
 * them can line up.
 */
const styles = StyleSheet.create({
  cell: { height: 72, justifyContent: 'center', padding: 8 },
  own: {
    alignItems: 'center',
    borderBottomColor: COLORS.GRAY_NICKEL,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 8,
  },
  // Little padding, so that names fit into a narrow column.
  choice: { alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  beside: { flex: 1 },
  below: { alignItems: 'center', width: '100%' },
  name: { ...LETTERING.strongCaption, maxWidth: '100%' },
  record: { ...LETTERING.finePrint, color: COLORS.SCORPION },
})

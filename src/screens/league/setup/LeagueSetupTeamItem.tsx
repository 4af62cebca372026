/*
 * Draws one row of a division in the setup card: a team that can be pressed, or a placeholder for
 * a free place. The `open` flag of the row's data decides between them, and a press reports the
 * team's id and name to the parent, which decides what follows.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { PressedTeam } from '../standings/TeamCell'
import type { PredraftTeamRow } from './setupView'

interface Props {
  readonly onTeamRowPress: (team: PressedTeam) => void
  readonly team: PredraftTeamRow
}

/** A place in the league: its team, or "Open". */
export const LeagueSetupTeamItem = ({ onTeamRowPress, team }: Props) => {
  // `open` is the discriminant of the row's type. Returning here narrows `team`, so the names and
  // logo below can be read without further checks. A free place has no press handler.
  if (team.open) {
    return (
      <View style={styles.row}>
        <View style={styles.circle} />
        <Text style={styles.open}>Open</Text>
      </View>
    )
  }
  // An empty logo leads to the same grey circle as a free place, and `filter(Boolean)` keeps an
  // empty name from leaving a stray comma in the spoken label.
  const { isManager, managerNames, teamId, teamLogoUrl, teamName } = team
  return (
    <TouchableDebounce
      accessibilityLabel={[teamName, managerNames].filter(Boolean).join(', ')}
      onPress={() => onTeamRowPress({ teamId, teamName })}
      style={[styles.row, isManager && styles.own]}
    >
      {teamLogoUrl ? <Avatar size={32} source={teamLogoUrl} /> : <View style={styles.circle} />}
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {teamName}
        </Text>
        <Text numberOfLines={1} style={styles.managers}>
          {managerNames}
        </Text>
      </View>
    </TouchableDebounce>
  )
}

/**
 * The circle is 32 wide like the avatar, and both row variants share `row`, so texts line up down
 * the list.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopColor: rgba(COLORS.BLACK, 0.04),
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 16,
    height: 56,
    paddingHorizontal: 16,
  },
  own: { backgroundColor: rgba(COLORS.CERULEAN, 0.16) },
  circle: { backgroundColor: COLORS.SILVER, borderRadius: 16, height: 32, width: 32 },
  open: { ...LETTERING.text, color: COLORS.SCORPION },
  names: { flex: 1 },
  name: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  managers: { ...LETTERING.caption, color: COLORS.SCORPION },
})

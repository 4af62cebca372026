/*
 * Shows a team beside a button that opens a list of the league's divisions. The row keeps no
 * state: a choice goes to onMove, and the team appears elsewhere once the form's values change.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import type { SettingChoice } from '@/domain/game/settingChoices'
import type { VuzazadTeam } from '@/domain/league/types'
import { TeamInfo } from '../fields/TeamInfo'

interface Props {
  /**
   * Key of the division that the team is in now; the dropdown gets it as its current value.
   */
  readonly division: string
  /**
   * All divisions, including the team's own, with the key as value and the name as label.
   */
  readonly divisions: readonly SettingChoice<string>[]
  readonly isLocked: boolean
  readonly managerName: string | null | undefined
  readonly onMove: (division: string) => void
  readonly team: VuzazadTeam
}

/** A team with a button that moves it to another division. */
export const DivisionTeam = (props: Props) => {
  const { division, divisions, isLocked, managerName, onMove, team } = props
  // Used twice, in the row and above the open list, so the user still sees which team is being
  // moved.
  const info = (
    <TeamInfo managerName={managerName} teamLogoUrl={team.imageUrl} teamName={team.name ?? ''} />
  )
  return (
    <View style={styles.row}>
      <View style={styles.team}>{info}</View>
      <CustomDropdown
        accessibilityLabel="Move team"
        onChange={onMove}
        options={divisions}
        renderButton={(open) => (
          <View style={styles.button}>
            <Button accessibilityLabel="Move button" disabled={isLocked} onPress={open} text>
              Move
            </Button>
          </View>
        )}
        renderListHeader={() => <View style={styles.header}>{info}</View>}
        value={division}
      />
    </View>
  )
}

/**
 * The team takes the width that is left, and the fixed width of the button keeps the buttons of
 * all rows aligned.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 16,
  },
  team: { flex: 1 },
  button: { width: 80 },
  header: { padding: 16 },
})

/*
 * Shows one division as a section with its name, the server's reason against its teams, if any,
 * and a row for each team. Values that are the same for each row pass straight through to
 * DivisionTeam, while the team, its manager's name and its move handler are worked out here.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import type { SettingChoice } from '@/domain/game/settingChoices'
import { getUser } from '@/domain/league/selectors'
import type { LeagueUsers, Teams } from '@/domain/league/types'
import { readAsAlert } from '@/platform/system/screenReader'
import { Section } from '../fields/Section'
import { DivisionTeam } from './DivisionTeam'
import type { Division } from './divisionRules'

interface Props {
  readonly division: Division
  readonly divisions: readonly SettingChoice<string>[]
  /**
   * An empty string means that there is nothing to show.
   */
  readonly error: string
  readonly isLocked: boolean
  /**
   * Takes the team first, so that each row gets a handler that needs only the key of the new
   * division.
   */
  readonly onMoveTeam: (teamId: string) => (division: string) => void
  readonly teams: Teams
  readonly users: LeagueUsers | undefined
}

/** The teams of a division. */
export const DivisionSection = ({ division, error, onMoveTeam, teams, users, ...row }: Props) => (
  <Section title={division.name}>
    {error ? (
      <Text {...readAsAlert} style={styles.error}>
        {error}
      </Text>
    ) : null}
    {division.teamIds.map((teamId) => {
      // The ids come from the form and the teams from the league, so an id without a team is
      // skipped.
      const team = teams[teamId]
      return team ? (
        <DivisionTeam
          {...row}
          division={division.key}
          key={teamId}
          managerName={getUser({ userId: team.managerUserId, users })?.name}
          onMove={onMoveTeam(teamId)}
          team={team}
        />
      ) : null
    })}
  </Section>
)

const styles = StyleSheet.create({
  error: {
    ...LETTERING.caption,
    color: READABLE.TRINIDAD,
    paddingBottom: 8,
    paddingHorizontal: 16,
  },
})

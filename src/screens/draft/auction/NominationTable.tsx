import { StyleSheet } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Row } from '@/components/table/Row'
import { TableCell } from '@/components/table/TableCell'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import type { LiveDraftTeam } from '@/domain/draft/types'
import { TeamRows } from './TeamRows'
import { TeamTitle } from './TeamTitle'
import { tableStyles } from './tableStyles'

interface Props {
  readonly data: readonly LiveDraftTeam[]
  readonly noHeader?: boolean
  /** The team whose turn it is. */
  readonly nominatorId: string | undefined
  readonly userTeamId: string
}

export const NominationTable = ({ data, noHeader, nominatorId, userTeamId }: Props) => (
  <TeamRows
    data={data}
    header={
      noHeader ? null : (
        <TableCell alignItems="flex-start" height={40} style={styles.header}>
          <Text style={tableStyles.header}>Nomination Order</Text>
        </TableCell>
      )
    }
    renderTeam={(team, index) => (
      <Row selected={team.teamId === userTeamId}>
        <TableCell width={48}>
          <Text style={tableStyles.figure}>{index + 1}</Text>
        </TableCell>
        <TeamTitle subtitle={team.displayName && team.name} team={team} />
        <TableCell width={40}>
          {team.teamId === nominatorId ? (
            <Icon
              accessibilityLabel="Nominating now"
              color={COLORS.JADE}
              name={ICON_TYPES.CHECK_SIMPLE}
              size={24}
            />
          ) : null}
        </TableCell>
      </Row>
    )}
  />
)

const styles = StyleSheet.create({ header: { flex: 1, paddingLeft: 16 } })

/*
 * Draws the waiver order as a table with a header row and one row per team, in the order given.
 * Header cells and team cells take their widths from the same styles, which keeps the columns
 * aligned. The `budget` flag has to add or remove its column in both places, or the team names
 * would no longer stand under their heading.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Avatar } from '../avatar/Avatar'
import { Cell } from '../table/Cell'
import { Row } from '../table/Row'
import { Table } from '../table/Table'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import type { TeamWithPriority } from './waiverPriorities'

interface Props {
  /** Shows each team's remaining budget. */
  readonly budget: boolean
  /**
   * Each section's `data` is drawn as it comes, so the caller does the sorting.
   */
  readonly sections: readonly { readonly data: readonly TeamWithPriority[] }[]
}

/** The league's teams in waiver order. */
export const WaiverPriorityTable = ({ budget, sections }: Props) => (
  <Table
    keyExtractor={({ id }) => id}
    renderItem={({ index, item }) => <TeamRow budget={budget} even={index % 2 === 1} {...item} />}
    renderSectionHeader={() => (
      <Row odd>
        <HeaderCell style={styles.priority} title="Priority" />
        {budget ? <HeaderCell style={styles.budget} title="Budget" /> : null}
        <HeaderCell style={styles.team} title="Team" />
      </Row>
    )}
    sections={sections}
  />
)

interface HeaderCellProps {
  /**
   * The column's style, shared with the matching cell in `TeamRow`. A width changed for only one
   * of them would shift the columns.
   */
  readonly style: ViewStyle
  readonly title: string
}

const HeaderCell = ({ style, title }: HeaderCellProps) => (
  <Cell alignItems="flex-start" height={40} style={style}>
    <Text style={styles.header}>{title}</Text>
  </Cell>
)

/**
 * The table spreads the team's fields into these props after `budget` and `even`, so a team field
 * with one of those names would replace the flag.
 */
interface TeamRowProps extends TeamWithPriority {
  readonly budget: boolean
  /**
   * Rows are counted from one: index 0 is odd, index 1 is even.
   */
  readonly even: boolean
}

/**
 * `??` puts a dash only for a missing value, so a budget of 0 is still shown as 0. Empty parts are
 * filtered out before joining, so a team without a manager name shows just "3-1", with no
 * separator.
 */
const TeamRow = ({ budget, even, isManager, ...team }: TeamRowProps) => (
  <Row even={even} odd={!even} selected={isManager}>
    <Cell alignItems="flex-start" style={styles.priority}>
      <Text>{team.waiverPriority ?? '-'}</Text>
    </Cell>
    {budget ? (
      <Cell alignItems="flex-start" style={styles.budget}>
        <Text>{team.waiverBudgetRemaining ?? '-'}</Text>
      </Cell>
    ) : null}
    <Cell alignItems="center" flexDirection="row" justifyContent="flex-start" style={styles.team}>
      {team.imageUrl ? <Avatar size={32} source={team.imageUrl} /> : null}
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {team.name}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>
          {[team.managerName, team.record].filter(Boolean).join('  |  ')}
        </Text>
      </View>
    </Cell>
  </Row>
)

/**
 * `names` takes the space left beside the avatar. That limits the width of its texts, which
 * `numberOfLines` needs to cut them to one line.
 */
const styles = StyleSheet.create({
  priority: { paddingLeft: 16, width: 74 },
  budget: { width: 64 },
  // Takes the remaining width, so that a long name is shortened and doesn't widen the table.
  team: { flexGrow: 1, gap: 8, width: 0 },
  names: { flex: 1 },
  header: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
  name: LETTERING.strongCaption,
  detail: { ...LETTERING.finePrint, color: COLORS.SCORPION },
})

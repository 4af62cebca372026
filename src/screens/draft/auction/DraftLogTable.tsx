import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { Row } from '@/components/table/Row'
import { Table } from '@/components/table/Table'
import { TableCell } from '@/components/table/TableCell'
import { TableSeparator } from '@/components/table/TableSeparator'
import { Text } from '@/components/text/Text'
import { ownPullsStyle } from '@/platform/views/touches'
import type { AppThunk } from '@/store/types'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { isolateName } from '@/util/isolateName'
import { doesExist } from '@/util/values'
import { openDraftPlayer } from '../frame/openDraftPlayer'
import type { LogRow } from './salaryCapView'
import { tableStyles } from './tableStyles'

/** Opens a player's profile in a carousel with all sold players, the newest first. */
const openLoggedPlayer =
  (focusedPlayer: string, fromAnalytics: ViewTrackingData): AppThunk =>
  (_dispatch, getState) => {
    const { draftResultsPickIds, picks, players } = getState().draftState
    openDraftPlayer({
      focusedPlayer,
      fromAnalytics,
      players: draftResultsPickIds
        .map((id) => players[picks[id]?.playerId ?? ''])
        .filter(doesExist)
        .reverse(),
    })
  }

const connector = connect(null, { openLoggedPlayer })

interface Props extends ConnectedProps<typeof connector> {
  readonly analytics: ViewTrackingData
  /** A narrower column for the players, under a higher header. */
  readonly compact?: boolean | undefined
  readonly data: readonly LogRow[]
}

const PICK_WIDTH = 48
const AMOUNT_WIDTH = 54

const playerWidth = (compact?: boolean) => (compact ? 200 : 224)

const AMOUNTS = [
  {
    title: 'SALARY',
    style: tableStyles.strongFigure,
    textOf: ({ salary }: LogRow) => salary !== undefined && `$${salary}`,
  },
  {
    title: 'AVG.',
    style: tableStyles.figure,
    textOf: ({ average }: LogRow) => average && `$${average}`,
  },
  {
    title: 'DIFF.',
    style: tableStyles.figure,
    textOf: ({ difference }: LogRow) => difference,
  },
] as const

const Header = ({ compact }: Pick<Props, 'compact'>) => {
  const height = compact ? 40 : 32
  return (
    <Row header>
      <TableCell alignItems="flex-start" height={height} width={PICK_WIDTH}>
        <Text style={tableStyles.header}>PICK</Text>
      </TableCell>
      <TableCell
        alignItems="flex-start"
        height={height}
        style={styles.player}
        width={playerWidth(compact)}
      >
        <Text style={tableStyles.header}>PLAYER</Text>
      </TableCell>
      {AMOUNTS.map(({ title }) => (
        <TableCell alignItems="flex-end" height={height} key={title} width={AMOUNT_WIDTH}>
          <Text style={tableStyles.header}>{title}</Text>
        </TableCell>
      ))}
    </Row>
  )
}

interface RowProps extends Omit<Props, 'data'> {
  readonly row: LogRow
}

// Rows are memoised, because the list gets long and each pick adds only one.
const Line = memo(({ analytics, compact, openLoggedPlayer, row }: RowProps) => {
  const { buyer, pickNumber, player } = row
  return (
    <Row>
      <TableCell alignItems="flex-start" height={64} width={PICK_WIDTH}>
        <Text style={tableStyles.figure}>{pickNumber}</Text>
      </TableCell>
      <TableCell
        alignItems="stretch"
        height={64}
        style={styles.player}
        width={playerWidth(compact)}
      >
        <PlayerInfo
          extraText={buyer && ` - ${isolateName(buyer)}`}
          firstName={player.firstName}
          hidePlayerRank
          hidePlayerStories
          lastName={player.lastName}
          noTeamAvatar
          onPress={() => openLoggedPlayer(player.playerId, analytics)}
          position={player.position}
          qorGlobalEntityId={player.qorGlobalEntityId}
          qorTeamAbbr={player.qorTeamAbbr}
        />
      </TableCell>
      {AMOUNTS.map(({ style, title, textOf }) => (
        <TableCell alignItems="flex-end" height={64} key={title} width={AMOUNT_WIDTH}>
          <Text style={style}>{textOf(row)}</Text>
        </TableCell>
      ))}
    </Row>
  )
})

/** The sold players, with their price and the average price in all leagues. */
export const BaseDraftLogTable = ({ data, ...line }: Props) => (
  <Table
    ItemSeparatorComponent={TableSeparator}
    keyExtractor={({ pickNumber }) => String(pickNumber)}
    renderItem={({ item }) => <Line {...line} row={item} />}
    renderSectionHeader={() => <Header compact={line.compact} />}
    sections={[{ data }]}
    stickySectionHeadersEnabled
    style={ownPullsStyle}
    verticalScrollEnabled
  />
)

export const DraftLogTable = connector(BaseDraftLogTable)

// On a wide screen, the players' column takes the remaining width.
const styles = StyleSheet.create({ player: { flexGrow: 1 } })

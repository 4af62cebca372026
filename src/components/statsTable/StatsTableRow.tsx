import { Component, type ComponentProps } from 'react'
import { ValueBasedRank } from '../player/ValueBasedRank'
import { Row } from '../table/Row'
import { ADAPTIVE_RANK, type StatCell as Column, getCellsInBand } from './columnWidths'
import type { ActionOfPlayer } from './PlayerAction'
import { isPlayerChanged, PlayerColumn, type PlayerColumnProps } from './PlayerColumn'
import { StatCell } from './StatCell'
import { FIXED_COLUMN_WIDTH } from './statsTableStyles'

type AdaptiveRank = ComponentProps<typeof ValueBasedRank>

/** What the table's owner knows of one player. */
export interface StatsTablePlayer
  extends ActionOfPlayer,
    Pick<PlayerColumnProps, 'playerProps' | 'shadow'> {
  /** His figures by the ids of the columns, and how fresh his adaptive rank is. */
  readonly stats: Readonly<Record<string, number | string | null | undefined>> &
    Pick<AdaptiveRank, 'valueBasedHighlight' | 'valueBasedRankUpdatedAt'>
  readonly onPlayerButtonPress?: ((pressed: Omit<ActionOfPlayer, 'leagueId'>) => void) | undefined
  readonly onPlayerPress?: ((playerId: string) => void) | undefined
}

export interface StatsTableRowProps extends PlayerColumnProps, StatsTablePlayer {
  readonly sortStatId: string
  readonly statColumns: readonly Column[]
}

const LOOK = ['offsetX', 'sortStatId', 'statColumns', 'viewportWidth'] as const
const DECISIVE_STATS = [ADAPTIVE_RANK, 'pts'] as const

/** It draws itself anew only for what matters at once, yet its handlers know the latest. */
export class StatsTableRow extends Component<StatsTableRowProps> {
  override shouldComponentUpdate(next: StatsTableRowProps) {
    return (
      isPlayerChanged(this.props, next) ||
      LOOK.some((name) => next[name] !== this.props[name]) ||
      DECISIVE_STATS.some((statId) => next.stats[statId] !== this.props.stats[statId])
    )
  }

  private readonly pressButton = () => {
    const { onPlayerButtonPress, playerId, playerTeamId, vuzazadTeamAction, watching } = this.props
    if (!vuzazadTeamAction) return
    onPlayerButtonPress?.({ playerId, playerTeamId, vuzazadTeamAction, watching })
  }

  private readonly pressPlayer = () => this.props.onPlayerPress?.(this.props.playerId)

  private renderStat({ key, ...cell }: ReturnType<typeof getCellsInBand>[number]) {
    const { playerProps, sortStatId, stats } = this.props
    return (
      <StatCell
        {...cell}
        figure={stats[cell.statId]}
        isSorted={cell.statId === sortStatId}
        key={key}
        playerName={playerProps.player?.name ?? ''}
      >
        {cell.statId === ADAPTIVE_RANK ? (
          <ValueBasedRank
            playerProps={playerProps}
            valueBasedHighlight={stats.valueBasedHighlight}
            valueBasedRank={stats.valueBasedRank}
            valueBasedRankUpdatedAt={stats.valueBasedRankUpdatedAt}
          />
        ) : null}
      </StatCell>
    )
  }

  override render() {
    const { onPlayerPress, statColumns } = this.props
    return (
      <Row even={this.props.even} role="row">
        <PlayerColumn
          {...this.props}
          onButtonPress={this.pressButton}
          onPress={onPlayerPress && this.pressPlayer}
        />
        {getCellsInBand(statColumns, FIXED_COLUMN_WIDTH, this.props).map((cell) =>
          this.renderStat(cell),
        )}
      </Row>
    )
  }
}

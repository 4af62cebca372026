/*
 * Draws one player's row: the player column, then a cell for each stat column that the current
 * scroll band touches. `shouldComponentUpdate` skips redraws that would change nothing important.
 * The press handlers are fixed class fields that read `this.props` when called, and React updates
 * those props even if a redraw is refused, so a skipped row doesn't act on old data.
 */
import { Component, type ComponentProps } from 'react'
import { ValueBasedRank } from '../player/ValueBasedRank'
import { Row } from '../table/Row'
import { ADAPTIVE_RANK, getColumnsInBand, type PlacedColumn, type StatColumn } from './columnWidths'
import type { ActionOfPlayer } from './PlayerAction'
import { isPlayerChanged, PlayerColumn, type PlayerColumnProps } from './PlayerColumn'
import { StatCell, type StatFigure } from './StatCell'
import { statsTableRowStyles as styles } from './statsTableStyles'

type AdaptiveRank = ComponentProps<typeof ValueBasedRank>

/** The data of one player. */
export interface StatsTablePlayer
  extends ActionOfPlayer,
    Pick<PlayerColumnProps, 'playerProps' | 'shadow'> {
  /** Column id → figure. The other two fields are for the adaptive rank. */
  readonly stats: Readonly<Record<string, StatFigure>> &
    Pick<AdaptiveRank, 'valueBasedHighlight' | 'valueBasedRankUpdatedAt'>
  readonly onPlayerButtonPress?: ((pressed: Omit<ActionOfPlayer, 'leagueId'>) => void) | undefined
  /**
   * If this is missing, the player column gets no press handler at all.
   */
  readonly onPlayerPress?: ((playerId: string) => void) | undefined
}

export interface StatsTableRowProps extends PlayerColumnProps, StatsTablePlayer {
  readonly sortStatId: string
  readonly columns: readonly StatColumn[]
}

/**
 * Compared by identity, so `columns` must remain the same array while nothing in it changes, or
 * every row redraws.
 */
const LOOK = ['columns', 'offsetX', 'sortStatId', 'viewportWidth'] as const

/** A row. It is only redrawn for important changes, but its handlers always use the latest data. */
export class StatsTableRow extends Component<StatsTableRowProps> {
  override shouldComponentUpdate(next: StatsTableRowProps) {
    // Figures are compared for all columns, including those scrolled out of view.
    return (
      isPlayerChanged(this.props, next) ||
      LOOK.some((name) => next[name] !== this.props[name]) ||
      next.columns.some(({ statId }) => next.stats[statId] !== this.props.stats[statId])
    )
  }

  private readonly pressButton = () => {
    const { onPlayerButtonPress, playerId, playerTeamId, vuzazadTeamAction, watching } = this.props
    // A player without an action has nothing to report, so the press ends here.
    if (!vuzazadTeamAction) return
    onPlayerButtonPress?.({ playerId, playerTeamId, vuzazadTeamAction, watching })
  }

  private readonly pressPlayer = () => this.props.onPlayerPress?.(this.props.playerId)

  /**
   * `key` is taken out because React wants it passed explicitly and not spread with the other
   * props.
   */
  private renderStat({ key, ...column }: PlacedColumn) {
    const { playerProps, sortStatId, stats } = this.props
    return (
      <StatCell
        {...column}
        figure={stats[column.statId]}
        isSorted={column.statId === sortStatId}
        key={key}
        playerName={playerProps.player?.name ?? ''}
      >
        {column.statId === ADAPTIVE_RANK ? (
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
    // `this.props` below also supplies `offsetX` and `viewportWidth`. Cells are placed by their
    // `left`, so the columns left out don't shift the others.
    const { columnSize, columns, onPlayerPress } = this.props
    return (
      <Row even={this.props.even} role="row" style={styles.row}>
        <PlayerColumn
          {...this.props}
          onButtonPress={this.pressButton}
          onPress={onPlayerPress && this.pressPlayer}
        />
        {getColumnsInBand(columns, columnSize.width, this.props).map((column) =>
          this.renderStat(column),
        )}
      </Row>
    )
  }
}

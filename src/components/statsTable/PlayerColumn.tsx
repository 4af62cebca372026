import { Component, type ComponentProps } from 'react'
import { View } from 'react-native'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import { keepUnchanged } from '@/util/deepMerge'
import { ConcernedContext } from '../button/concernedButtons'
import { TablePlayer } from '../player/TablePlayer'
import { FixedColumn } from '../table/FixedColumn'
import { columnAt } from './columnAria'
import { type ActionOfPlayer, PlayerAction } from './PlayerAction'
import { type PlayerColumnSize, statsTableRowStyles as styles } from './statsTableStyles'

type PlayerCell = ComponentProps<typeof TablePlayer>

export interface PlayerColumnProps
  extends ActionOfPlayer,
    Pick<PlayerCell, 'analytics' | 'hidePlayerRank'> {
  readonly columnSize: PlayerColumnSize
  readonly even: boolean
  readonly playerIds: readonly string[]
  readonly playerProps: PlayerCell
  /** How far the table has scrolled since the column became fixed. */
  readonly scrollOffset: AnimatedNumber
  readonly shadow?: boolean | undefined
  // The left edge and the width of the figures that are drawn.
  readonly offsetX: number
  readonly viewportWidth: number
}

interface Handlers {
  readonly onButtonPress: () => void
  readonly onPress: (() => void) | undefined
}

/**
 * A change to one of these, or to the player and their game, redraws the column at once. Others show
 * at the next redraw.
 */
const DECISIVE = [
  'columnSize',
  'even',
  'isClaimed',
  'leagueId',
  'playerId',
  'playerTeamId',
  'shadow',
  'vuzazadTeamAction',
  'watching',
] as const

export const isPlayerChanged = (before: PlayerColumnProps, now: PlayerColumnProps): boolean =>
  DECISIVE.some((name) => before[name] !== now[name]) ||
  keepUnchanged(before.playerProps, now.playerProps) !== before.playerProps

/** The first cell of a row: a button and the player. */
export class PlayerColumn extends Component<PlayerColumnProps & Handlers> {
  /** Skips updates that only move the figures. */
  override shouldComponentUpdate(next: PlayerColumnProps) {
    const { offsetX, viewportWidth } = this.props
    const isStill = next.offsetX === offsetX && next.viewportWidth === viewportWidth
    return isStill || isPlayerChanged(this.props, next)
  }

  override render() {
    const { columnSize, even, onButtonPress, playerProps, scrollOffset, shadow } = this.props
    const { hasPictures, travel, width } = columnSize
    return (
      <FixedColumn even={even} offset={travel} scrollOffset={scrollOffset} shadow={shadow}>
        <View
          aria-label={playerProps.player?.name ?? ''}
          role="rowheader"
          style={[styles.player, { width }]}
          {...columnAt(0)}
        >
          <ConcernedContext value={playerProps.player?.name ?? ''}>
            <PlayerAction {...this.props} onPress={onButtonPress} />
          </ConcernedContext>
          <TablePlayer
            {...playerProps}
            analytics={this.props.analytics}
            avatarGroupIds={this.props.playerIds}
            disabled={false}
            hidePicture={!hasPictures}
            hidePlayerRank={this.props.hidePlayerRank}
            onPress={this.props.onPress}
          />
        </View>
      </FixedColumn>
    )
  }
}

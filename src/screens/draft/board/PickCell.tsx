/*
 * Draws one pick as a card and switches its content on whether `player` is set. Before that,
 * `PickTurn` shows whose turn it is or how far away the user's pick is; afterwards `DraftedPlayer`
 * takes over and makes the content pressable. Both branches start with the same title.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Cell, type CellProps } from '@/components/table/Cell'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { KEEPER } from '@/domain/draft/auction'
import { isolateName } from '@/util/isolateName'
import { CELL_HEIGHT, CELL_WIDTH, GAP, LARGE_TEXT } from './boardSizes'
import type { BoardPick } from './boardView'
import { DraftedPlayer } from './DraftedPlayer'
import { PickTurn } from './PickTurn'

interface Props extends BoardPick, Pick<CellProps, 'height' | 'width'> {
  /** Smaller letters, as on the board. */
  readonly compact?: boolean
  readonly onPlayerPress: (playerId: string) => void
  /** For the button on the user's own pick, while it is the current one. */
  readonly onSelectedButtonPress: () => void
}

/** A cell of the board: a pick and, once it is made, the drafted player. */
export const PickCell = memo((props: Props) => {
  // `pick` keeps all the other props, `compact` and `onSelectedButtonPress` included, since
  // `PickTurn` needs them too.
  const { height = CELL_HEIGHT, onPlayerPress, player, width = CELL_WIDTH, ...pick } = props
  // The eighth pick of a draft with four teams reads "2.4 (8)", unless the order is custom.
  const title = (
    <Text numberOfLines={1} style={[styles.title, !pick.compact && LARGE_TEXT]}>
      {`${pick.round}.${pick.pickNumber} (${isolateName(pick.pickAltText)})`}
    </Text>
  )
  // The colour goes as soon as the player is known, even if `onclock` is still set.
  const turn = pick.onclock && !player && (pick.selected ? styles.ownTurn : styles.turn)
  return (
    <View style={[styles.box, player && styles.made]}>
      <Cell
        height={height}
        justifyContent="flex-start"
        selected={pick.selected}
        style={[styles.cell, turn]}
        width={width}
      >
        {player ? (
          <DraftedPlayer
            compact={pick.compact}
            isKeeper={pick.pickType === KEEPER}
            onPress={onPlayerPress}
            player={player}
          >
            {title}
          </DraftedPlayer>
        ) : (
          <>
            {title}
            <PickTurn {...pick} />
          </>
        )}
      </Cell>
    </View>
  )
})

/**
 * With the margin, a cell of default width takes 76 + 2 * 2 = 80, which is `COLUMN_WIDTH`; the
 * board's scroll positions are worked out from that. `overflow` cuts the cell's colours off at the
 * rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: COLORS.CARARRA,
    borderRadius: 8,
    boxShadow: `0px 1px 2px ${rgba(COLORS.BLACK, 0.24)}`,
    margin: GAP,
    overflow: 'hidden',
  },
  made: { backgroundColor: COLORS.WHITE },
  cell: { paddingHorizontal: 0 },
  turn: { backgroundColor: rgba(COLORS.FUN_GREEN, 0.16) },
  ownTurn: { backgroundColor: COLORS.SPRING_GREEN },
  title: {
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 10,
    lineHeight: 14,
    maxWidth: '100%',
    paddingHorizontal: 4,
    paddingTop: 2,
  },
})

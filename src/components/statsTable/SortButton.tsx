/*
 * Draws one column title of the stats table as a button that hands its `statId` to `onSort` when
 * pressed. The sorted column is highlighted and carries an arrow, except while a new order loads:
 * then a spinner takes the place of both arrow and title. The accessibility label still names the
 * button meanwhile, from `title` or, if that is empty, from `statId`.
 */
import { memo } from 'react'
import { ActivityIndicator, Pressable } from 'react-native'
import { cellLook } from '../table/Cell'
import { SortArrow } from '../table/SortArrow'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { ADAPTIVE_RANK } from './columnWidths'
import { HEADER_ROW_HEIGHT, statsTableStyles as styles } from './statsTableStyles'

interface Props {
  readonly statId: string
  readonly title: string
  readonly width: number
  /** The table is sorted by this column, or will be once the new order has loaded. */
  readonly isSorted: boolean
  readonly isSorting: boolean | undefined
  readonly onSort: (statId: string) => void
}

/** The title of a column. A press sorts the table by it. */
export const SortButton = memo((props: Props) => {
  const { isSorted, isSorting, onSort, statId, title, width } = props
  // `isSorting` holds for the whole table, so it is joined with `isSorted` to keep the spinner out
  // of the other columns.
  const isAwaited = isSorted && isSorting
  return (
    <Pressable
      accessibilityLabel={title || statId}
      accessibilityRole="button"
      accessibilityState={{ busy: isAwaited, selected: isSorted }}
      onPress={() => onSort(statId)}
      style={cellLook({
        flexDirection: 'row',
        height: HEADER_ROW_HEIGHT,
        justifyContent: statId === ADAPTIVE_RANK ? 'center' : 'flex-end',
        selected: isSorted,
        width,
      })}
    >
      {isSorted && !isAwaited ? <SortArrow order="desc" /> : null}
      {isAwaited ? (
        <ActivityIndicator aria-hidden color={COLORS.SCORPION} size="small" />
      ) : (
        <Text numberOfLines={1} style={styles.headerText}>
          {title}
        </Text>
      )}
    </Pressable>
  )
})

import { Pressable, StyleSheet, View } from 'react-native'
import { cellLook } from '@/components/table/Cell'
import { SortArrow } from '@/components/table/SortArrow'
import { HeaderText } from './HeaderText'
import type { StandingsOrderStat } from './standingsColumns'
import type { StandingsOrder } from './standingsOrder'

interface Props {
  readonly align?: 'center' | 'flex-end' | undefined
  readonly onSort: (stat: StandingsOrderStat) => void
  readonly order: StandingsOrder
  readonly stat: StandingsOrderStat
  readonly title: string
  readonly width: number
}

/**
 * A column's title. A press sorts the table by the column. If the table is already sorted by it, a
 * press reverses the order.
 */
export const SortHeader = ({ align = 'flex-end', onSort, order, stat, title, width }: Props) => {
  const isSorted = order.orderStat === stat
  const isAscending = order.order === 1
  return (
    <View
      aria-sort={isSorted ? (isAscending ? 'ascending' : 'descending') : undefined}
      role="columnheader"
    >
      <Pressable
        accessibilityLabel={title}
        accessibilityRole="button"
        accessibilityState={{ selected: isSorted }}
        onPress={() => onSort(stat)}
        style={cellLook({
          flexDirection: 'row',
          justifyContent: align,
          selected: isSorted,
          // Leaves space for the arrow beside a centred title.
          style: align === 'center' && styles.tight,
          width,
        })}
      >
        {isSorted ? <SortArrow order={isAscending ? 'asc' : 'desc'} /> : null}
        <HeaderText title={title} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({ tight: { paddingHorizontal: 2 } })

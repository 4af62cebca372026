/*
 * Shows the sort direction of a column as an arrow, up for ascending and down for descending.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { COLORS } from '../theme/colors'

interface Props {
  /** The direction in which the column sorts the table. */
  readonly order: 'asc' | 'desc'
}

/**
 * Needs an entry for each value of `order`, which is the key.
 */
const ARROWS = { asc: ICON_TYPES.CHEVRON_UP, desc: ICON_TYPES.CHEVRON_DOWN }

export const SortArrow = ({ order }: Props) => <Icon name={ARROWS[order]} style={styles.arrow} />

const styles = StyleSheet.create({
  arrow: { color: COLORS.SCORPION, lineHeight: 16, marginRight: 4 },
})

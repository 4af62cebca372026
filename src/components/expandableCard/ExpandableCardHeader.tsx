/*
 * Lays out the top row of a card: the content takes the free width, and a chevron at the end
 * points up if the card is open. If `expanded` is left out, the chevron points down, as for a
 * closed card.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'

export interface ExpandableCardHeaderProps {
  /** Filled in by `ExpandableCard`. */
  readonly expanded?: boolean | undefined
}

export const ExpandableCardHeader = ({
  children,
  expanded,
}: PropsWithChildren<ExpandableCardHeaderProps>) => (
  <View style={styles.header} testID="expandableCardHeader">
    <View style={styles.content}>{children}</View>
    <Icon name={expanded ? ICON_TYPES.CHEVRON_UP : ICON_TYPES.CHEVRON_DOWN} size={24} />
  </View>
)

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', paddingRight: 8 },
  content: { flex: 1 },
})

import { StyleSheet, View } from 'react-native'
import { FixedColumn } from '@/components/table/FixedColumn'
import { Row } from '@/components/table/Row'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'

interface Props {
  readonly children: string
  /** How far the table has scrolled sideways. */
  readonly offsetX: AnimatedNumber
}

/** The line between the teams that the playoffs take and those that they don't. */
export const OutOfPlayoffs = ({ children, offsetX }: Props) => (
  <Row role="row">
    <FixedColumn scrollOffset={offsetX} shadow={false}>
      <View role="cell" style={styles.cell}>
        <Text style={styles.text}>{children}</Text>
      </View>
    </FixedColumn>
  </Row>
)

const styles = StyleSheet.create({
  cell: { paddingHorizontal: 8, paddingVertical: 4 },
  text: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
})

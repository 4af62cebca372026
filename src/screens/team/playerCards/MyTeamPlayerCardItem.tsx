import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { CardItem, type CardItemProps } from '@/components/card/CardItem'
import { COLORS } from '@/components/theme/colors'

/** A section of a player's card, with its content in a row. */
export const MyTeamPlayerCardItem = ({
  backgroundColor = COLORS.TRANSPARENT,
  children,
  ...section
}: PropsWithChildren<CardItemProps>) => (
  <CardItem {...section} backgroundColor={backgroundColor}>
    <View style={styles.row}>{children}</View>
  </CardItem>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', width: '100%' },
})

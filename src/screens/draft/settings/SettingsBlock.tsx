/*
 * Frames a group of settings or rules with a titled header and puts the given children on a white
 * background below it, so that the blocks of the draft settings share one look.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { COLORS } from '@/components/theme/colors'

interface Props {
  readonly title: string
}

export const SettingsBlock = ({ children, title }: PropsWithChildren<Props>) => (
  <View>
    <SectionHeader paddingHorizontal={16}>
      <SectionHeaderTitle uppercase={false}>{title}</SectionHeaderTitle>
    </SectionHeader>
    <View style={styles.block}>{children}</View>
  </View>
)

const styles = StyleSheet.create({ block: { backgroundColor: COLORS.WHITE } })

import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { SectionTitle } from '../SectionTitle'

interface Props {
  readonly title: string
}

/** One subject of the league's page, on white under its title. */
export const InformationSection = ({ children, title }: PropsWithChildren<Props>) => (
  <>
    <SectionTitle indented>{title}</SectionTitle>
    <View style={styles.block}>{children}</View>
  </>
)

const styles = StyleSheet.create({ block: { backgroundColor: COLORS.WHITE } })

/*
 * Draws the common frame of the recap's charts: a titled section around whatever is passed as
 * children, and a legend that names the two teams. The legend gives a team its colour by its place
 * in the tuple, away first, so charts that use `SIDE_COLORS` must keep that order or their bars
 * contradict the legend.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { BothTeams } from './matchupRecap'

/** Colours of the away team and the home team in all charts. */
export const SIDE_COLORS = [COLORS.CERULEAN, COLORS.ROSE_OF_SHARON] as const

interface Props {
  readonly description?: string
  readonly title: string
}

/**
 * The header role lets screen readers jump between sections. An absent or empty description adds
 * no element, and so none of its bottom margin.
 */
export const RecapSection = ({ children, description, title }: PropsWithChildren<Props>) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {description ? <Text style={styles.description}>{description}</Text> : null}
    {children}
  </View>
)

/** The legend of a chart. */
export const ChartKey = ({ teams }: { readonly teams: BothTeams }) => (
  <View style={styles.key}>
    {teams.map(({ id, name }, side) => (
      <View key={id} style={styles.entry}>
        <View style={[styles.square, { backgroundColor: SIDE_COLORS[side] }]} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  section: { padding: 16 },
  title: LETTERING.heading,
  description: { ...LETTERING.text, color: COLORS.SCORPION, marginBottom: 8 },
  key: { flexDirection: 'row', gap: 16, justifyContent: 'center', marginTop: 16 },
  entry: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 8 },
  square: { height: 12, width: 12 },
  name: { ...LETTERING.caption, flexShrink: 1 },
})

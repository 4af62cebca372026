/*
 * Shows the active filters of a directory query as a wrapping row of pills. The query is turned
 * into pairs of a text and the change that drops that filter, and a press hands this change to the
 * caller, which has to search with it. Nothing is kept here, so a pill goes away when a new
 * `query` without it comes in.
 */
import { StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { DirectoryQuery } from './directoryQuery'
import { getActiveFilters } from './getActiveFilters'

interface Props {
  /** Called with the change that removes the pressed filter. */
  readonly onPress: (without: DirectoryQuery) => void
  readonly query: DirectoryQuery
}

/** The active filters. A press removes one. */
export const ActiveFilters = ({ onPress, query }: Props) => {
  // Each `text` is also the key of its pill, so two active filters must not share a text.
  const filters = getActiveFilters(query)
  // Without filters there is no row at all, so a parent that spaces its children with `gap` gets
  // no blank line.
  if (!filters.length) return null
  return (
    <View style={styles.row}>
      {filters.map(({ text, without }) => (
        <FilterPill key={text} onPress={() => onPress(without)} text={text} />
      ))}
    </View>
  )
}

interface PillProps {
  readonly onPress: () => void
  readonly text: string
}

/**
 * The whole pill takes the press, not just the cross. The label names the effect, for example
 * "Remove filter PPR".
 */
const FilterPill = ({ onPress, text }: PillProps) => (
  <TouchableDebounce
    accessibilityLabel={`Remove filter ${text}`}
    onPress={onPress}
    style={styles.pill}
  >
    <Text style={styles.text}>{text}</Text>
    <View style={styles.badge}>
      <Icon color={COLORS.WHITE} name={ICON_TYPES.VUZAZAD_CLOSE} size={18} />
    </View>
  </TouchableDebounce>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: {
    alignItems: 'center',
    backgroundColor: COLORS.MERCURY,
    borderRadius: 20,
    flexDirection: 'row',
    gap: 8,
    height: 40,
    paddingLeft: 16,
    paddingRight: 8,
  },
  text: { ...LETTERING.label, color: COLORS.MINE_SHAFT },
  badge: { backgroundColor: COLORS.BOULDER, borderRadius: 12, padding: 3 },
})

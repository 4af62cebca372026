/*
 * Draws a card with a switch for each entry of `POINT_TYPES` and reports a flip through
 * `onValueChange`. It keeps no state of its own: a switch shows what `values` holds, so the parent
 * has to store the new value there and pass it back.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { RuleCard } from '../RuleCard'
import type { ScoringValues } from './scoringForm'

interface Props {
  readonly isEditable: boolean
  /**
   * `key` is the `key` of an entry in `POINT_TYPES`, under which `values` is read as well.
   */
  readonly onValueChange: (key: string, value: boolean) => void
  /**
   * A switch is on only for exactly `true`, so a missing value shows as off.
   */
  readonly values: ScoringValues
}

/**
 * Each `key` also identifies its element in the list for React, so it must be unique.
 */
const POINT_TYPES = [
  {
    key: 'fractionalPts',
    label: 'fractional points toggle',
    text: 'Ties become less likely, player scoring more nuanced and exciting, narrow matchup wins possible.',
    title: 'Use Fractional Pts',
  },
  {
    key: 'negativePts',
    label: 'Use negative points toggle',
    text: 'Players to be penalized for comitting errors, like a Quarterback throwing an interception.',
    title: 'Use Negative Pts',
  },
]

/** Switches for fractional and negative points. */
export const PointTypes = ({ isEditable, onValueChange, values }: Props) => (
  <RuleCard title="Point Types Allowed">
    {POINT_TYPES.map(({ key, label, text, title }) => (
      <View key={key} style={styles.type}>
        <View style={styles.line}>
          <ToggleWithWords
            accessibilityLabel={label}
            disabled={!isEditable}
            onValueChange={(value) => onValueChange(key, value)}
            value={values[key] === true}
          >
            <Text style={styles.title}>{title}</Text>
          </ToggleWithWords>
        </View>
        <Text sentences style={styles.text}>
          {text}
        </Text>
      </View>
    ))}
  </RuleCard>
)

const styles = StyleSheet.create({
  type: { gap: 8 },
  line: { alignItems: 'center', flexDirection: 'row' },
  title: LETTERING.label,
  text: { ...LETTERING.text, color: COLORS.SCORPION },
})

/*
 * Draws the card of one group: its title, its texts and a row for each statistic that has a name.
 * Values, errors and reported changes share the keys that `statKey` makes from the ids, so a row
 * finds its value and its error under the same key. In an editable card a row is a
 * `RuleGroupRule`, which passes typed text up through `onValueChange`; otherwise it's a plain
 * `RuleValue`. The card holds no state, so what it shows follows from its props.
 */
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { GameConfig } from '@/domain/game/types'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { RuleCard } from '../RuleCard'
import { RuleValue } from '../RuleValue'
import { RuleGroupRule } from './RuleGroupRule'
import { fieldText, unitOf } from './scoringField'
import { type ScoringValues, statKey } from './scoringForm'
import type { ScoringRuleGroup } from './scoringRuleGroups'

interface Props {
  /** Reasons for refused values, with the same keys as `values`. */
  readonly errors: unknown
  readonly group: ScoringRuleGroup
  readonly isEditable: boolean
  /**
   * Goes unchanged to the memoized `RuleGroupRule`, so a new function at each render would make
   * every field render again.
   */
  readonly onValueChange: (key: string, value: string) => void
  readonly stats: GameConfig['stats'] | undefined
  readonly values: ScoringValues
}

/** The points for one group of statistics, such as passing. */
export const RuleGroup = ({ errors, group, isEditable, onValueChange, stats, values }: Props) => (
  <RuleCard title={group.header}>
    <Text style={styles.text}>{group.description}</Text>
    {group.instruction ? <Text style={styles.instruction}>{group.instruction}</Text> : null}
    {group.sections.map(({ stats: statIds, text }) => (
      <Fragment key={text ?? ''}>
        {text ? <Text style={[styles.text, styles.divider]}>{text}</Text> : null}
        {statIds.map((statId) => {
          const key = statKey(statId)
          // Without `stats` no statistic has a name, and the card keeps its texts but has no rows.
          const name = stats?.[statId]?.name
          // Not every season has all statistics.
          if (!name) return null
          // Turns a loaded number into text. A loaded 0 becomes an empty text, just like a missing
          // value, and reads "- points"; a typed "0" is a text that isn't empty, so it stays and
          // reads "0 points".
          const value = String(values[key] || '')
          return isEditable ? (
            <RuleGroupRule
              error={textOrEmpty(recordAt(errors)[key])}
              key={key}
              name={name}
              onValueChange={onValueChange}
              statId={statId}
              value={value}
            />
          ) : (
            <RuleValue
              key={key}
              name={name}
              value={fieldText({ isFocused: false, unit: unitOf(statId, value), value })}
            />
          )
        })}
      </Fragment>
    ))}
  </RuleCard>
)

const styles = StyleSheet.create({
  text: LETTERING.text,
  instruction: { ...LETTERING.finePrint, color: COLORS.SCORPION },
  divider: {
    borderTopColor: COLORS.MERCURY,
    borderTopWidth: 1,
    marginTop: 8,
    paddingTop: 24,
  },
})

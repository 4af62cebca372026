/*
 * Shows a checkbox for each rule that `getRuleFilters` offers the user. The rule itself supplies
 * the values for ticked and unticked, so a press sends a change of one field, for instance
 * `filterPpr: 1`, and the next press sends `filterPpr: null`.
 */
import { Checkbox } from '@/components/checkbox/Checkbox'
import { i18nService } from '@/i18n/i18nService'
import type { DirectoryQuery } from '../directoryQuery'
import { FilterRow } from './FilterRow'
import { FilterSection } from './FilterSection'
import { getRuleFilters, isTicked } from './ruleFilters'
import { trackFilter } from './trackFilter'

interface Props {
  readonly isForWinner: boolean
  readonly onChange: (change: DirectoryQuery) => void
  readonly query: DirectoryQuery
}

/** Checkboxes for rules that the league should have. */
export const RuleChoices = ({ isForWinner, onChange, query }: Props) => (
  <FilterSection title={i18nService.t('fanLeaguesScreen.leagueSettings')}>
    {getRuleFilters(isForWinner).map((rule) => {
      const title = rule.titleKey ? i18nService.t(rule.titleKey) : rule.title
      const isChecked = isTicked(rule, query)
      const toggle = () => {
        // `isChecked` is the state before the press, so unticking a rule is tracked as "No" and
        // sends its `off` value. The untranslated title keeps the tracked name independent of the
        // user's language.
        trackFilter(rule.title, isChecked ? 'No' : 'Yes')
        onChange({ [rule.field]: isChecked ? rule.off : rule.on })
      }
      return (
        <FilterRow
          description={i18nService.t(rule.description)}
          key={rule.field}
          onPress={toggle}
          title={title}
        >
          <Checkbox
            accessibilityLabel={title}
            checked={isChecked}
            onValueChange={toggle}
            testID={rule.testID}
          />
        </FilterRow>
      )
    })}
  </FilterSection>
)

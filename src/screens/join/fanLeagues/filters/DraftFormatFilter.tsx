/*
 * Lists the draft formats as radio buttons and checks the one that `isDraftFormat` finds in the
 * query. A press is tracked and then handed to `onChange` as a change of format and type. The
 * component keeps no state, so the row shows as chosen once the parent passes the new `query`.
 */
import { RadioButton } from '@/components/radioButton/RadioButton'
import { i18nService } from '@/i18n/i18nService'
import type { DirectoryQuery } from '../directoryQuery'
import { chooseDraftFormat, DRAFT_FORMATS, isDraftFormat } from './draftFormats'
import { FilterRow } from './FilterRow'
import { FilterSection } from './FilterSection'
import { trackFilter } from './trackFilter'

interface Props {
  readonly onChange: (change: DirectoryQuery) => void
  readonly query: DirectoryQuery
}

export const DraftFormatFilter = ({ onChange, query }: Props) => (
  <FilterSection title={i18nService.t('joinLeagueScreen.draftFormat')}>
    {DRAFT_FORMATS.map((format) => {
      const title = i18nService.t(format.title)
      // Shared by the row and its radio button, so that a press on either does the same.
      const choose = () => {
        trackFilter(format.linkName, 'Toggle')
        // Needs the current `query`, since "Standard" keeps the type "offline" of an undecided
        // day.
        onChange(chooseDraftFormat(format, query))
      }
      return (
        <FilterRow
          description={format.description && i18nService.t(format.description)}
          key={format.linkName}
          onPress={choose}
          title={title}
        >
          <RadioButton
            accessibilityLabel={title}
            checked={isDraftFormat(format, query)}
            onValueChange={choose}
            testID={format.testID}
          />
        </FilterRow>
      )
    })}
  </FilterSection>
)

/*
 * Lets the user pick a draft day for fan leagues from a dropdown. The days are loaded into the
 * store, and the functions in `draftDays` translate between the dropdown's single value and the
 * two query fields for date and type. A choice goes to `onChange`, and the dropdown shows it once
 * `query` holds it.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { leagueDirectoryDraftDates } from '@/api/vuzazad/actions/registration'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import type { RootState } from '@/store/types'
import type { DirectoryQuery } from '../directoryQuery'
import { chooseDraftDay, getDraftDay, getDraftDayOptions } from './draftDays'
import { FilterSection } from './FilterSection'

const connector = connect(
  ({ leagueState }: RootState) => ({ days: leagueState.joinableLeagueDraftDates }),
  { leagueDirectoryDraftDates },
)

interface Props extends ConnectedProps<typeof connector> {
  readonly enabled: boolean
  readonly isFocused: boolean
  readonly onChange: (change: DirectoryQuery) => void
  readonly query: DirectoryQuery
}

const BaseDraftDayFilter = ({ days, enabled, isFocused, onChange, query, ...props }: Props) => {
  const { reload, status } = useLoadOnce(isFocused, () =>
    props.leagueDirectoryDraftDates({ leagueType: 'private' }),
  )
  // Either a date such as "2026-09-05", "offline" for an undecided day, or an empty text for no
  // choice, which selects the first option of the dropdown.
  const chosen = getDraftDay(query)
  // Before the load ends, the store may still have the days of public leagues.
  const options = getDraftDayOptions(chosen, status === 'loaded' ? days : undefined)
  // After a failed load the dropdown isn't locked by the load any more, but it offers only the
  // empty choice and the chosen day, if there is one. The empty choice clears both date and type,
  // so it also ends an automatic draft.
  return (
    <FilterSection title={i18nService.t('joinLeagueScreen.draftDate')}>
      <View style={styles.field}>
        <Dropdown
          accessibilityLabel="Filter draft date dropdown"
          enabled={enabled && status !== 'loading'}
          onValueChange={(day) => onChange(chooseDraftDay(day))}
          selectedValue={chosen}
          testID="FILTER_DRAFT_DATE_DROPDOWN"
        >
          <Dropdown.Option label={i18nService.t('joinLeagueScreen.chooseDraftDate')} value="" />
          {options.map((option) => (
            <Dropdown.Option key={option.value} {...option} />
          ))}
        </Dropdown>
      </View>
      {status === 'failed' ? (
        <LoadFailure onPress={reload} text="Couldn’t load draft dates" />
      ) : null}
    </FilterSection>
  )
}

export const DraftDayFilter = connector(BaseDraftDayFilter)

const styles = StyleSheet.create({ field: { paddingHorizontal: 16, paddingVertical: 8 } })

/*
 * Draws the filter controls above the player list: a name field, carousels for the type of
 * statistics and the position, and dropdowns for status and period. It keeps no filter state. The
 * present values come in through `filters`, and each choice goes out as a partial change, which
 * the parent applies and passes back. The type of statistics and the period depend on each other,
 * so these two are changed together. On low windows, some controls disappear during a search.
 */
import { memo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { FilterCarousel } from '@/components/filterCarousel/FilterCarousel'
import { playerFilterCardStyles as cardStyles } from '@/components/statsTable/statsTableStyles'
import { SearchInput } from '@/components/textInput/SearchInput'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { isTablet } from '@/platform/system/device'
import {
  getPositions,
  getStatsTypes,
  getStatuses,
  getTimeFilters,
  type SeasonOfFilters,
} from './filterOptions'
import type { PlayerSearchFilters } from './playerFilters'

interface Props extends SeasonOfFilters {
  readonly filters: PlayerSearchFilters
  readonly isSearching: boolean
  readonly positionIds: readonly string[]
  /** The teams whose rosters can be listed. */
  readonly teams: Parameters<typeof getStatuses>[0]
  /**
   * Receives only the fields that change, so the receiver has to merge them with the other
   * filters.
   */
  readonly onFiltersChange: (change: Partial<PlayerSearchFilters>) => void
  readonly onSearchFocus: () => void
  /** Called by the name field's "Cancel". */
  readonly onSearchBlur: () => void
}

/** Lets the user choose which players are listed, and with which statistics. */
export const PlayerFilterCard = memo((props: Props) => {
  const { filters, isSearching, onFiltersChange } = props
  // Follows the window, so turning the device can bring filters back. During a search a height of
  // 667 is brief and 800 is not. The name field and the positions stay in both cases.
  const { height } = useWindowDimensions()
  useLanguage()
  // Above a small phone's keyboard, there is no room for all filters.
  const isBrief = isSearching && height < ROOMY

  // Makes the handler for one filter, named by its key in `filters`.
  const choose = (name: keyof PlayerSearchFilters) => (value: string) => {
    // Choosing the present value again does nothing, which avoids a needless change. With position
    // QB, `choose('position')('QB')` is silent, while `'RB'` sends `{ position: 'RB' }`.
    if (value !== filters[name]) onFiltersChange({ [name]: value })
  }
  // Each type of statistics offers its own periods, so the old period may not exist for the new
  // type. Both go out in one change, so the search never sees a mismatched pair.
  const chooseStatsType = (statsType: string) => {
    if (statsType === filters.statsType) return
    // Takes the period that is marked for the new type. Going from `stats` to `projectedStats` in
    // week 5 turns `season-2024` into `week-5`. If none is marked, as when the current week lies
    // outside the league's weeks, the old period is kept.
    const period = getTimeFilters(statsType, props).find(({ selected }) => selected)
    onFiltersChange({ statsType, timeType: period?.value ?? filters.timeType })
  }
  // `name` serves as the filter key, the source of the selected value and the React key, so it
  // must be a field of `PlayerSearchFilters`. The periods are those of the present type of
  // statistics.
  const dropdowns = [
    { label: 'Player Status dropdown', name: 'playerStatus', options: getStatuses(props.teams) },
    {
      label: 'Week dropdown',
      name: 'timeType',
      options: getTimeFilters(filters.statsType, props),
    },
  ] as const
  return (
    <Card>
      <CardItem padding={0}>
        <View style={styles.rows}>
          <View
            style={
              isTablet()
                ? [cardStyles.searchAndTypesOnTablet, styles.inset]
                : [cardStyles.searchAndTypes, styles.stacked]
            }
          >
            <View style={isTablet() ? cardStyles.searchOnTablet : styles.inset}>
              <SearchInput
                accessibilityLabel="Search for players by name"
                onChangeText={choose('playerName')}
                onDismiss={props.onSearchBlur}
                onFocus={props.onSearchFocus}
                placeholder={i18nService.t('playerFilter.searchByName')}
                value={filters.playerName}
              />
            </View>
            {isBrief ? null : (
              <FilterCarousel
                onOptionPress={chooseStatsType}
                options={getStatsTypes()}
                paddingHorizontal={isTablet() ? 0 : INSET}
                selectedOption={filters.statsType}
              />
            )}
          </View>
          <FilterCarousel
            onOptionPress={choose('position')}
            options={getPositions(props.positionIds)}
            paddingHorizontal={INSET}
            selectedOption={filters.position}
          />
          {isBrief ? null : (
            <View style={[cardStyles.dropdowns, styles.inset]}>
              {dropdowns.map(({ label, name, options }) => (
                <View key={name} style={cardStyles.dropdown}>
                  <Dropdown
                    accessibilityLabel={label}
                    onValueChange={choose(name)}
                    selectedValue={filters[name]}
                    tertiary
                  >
                    {options.map((option) => (
                      <Dropdown.Option
                        key={option.value}
                        label={option.label}
                        value={option.value}
                      />
                    ))}
                  </Dropdown>
                </View>
              ))}
            </View>
          )}
        </View>
      </CardItem>
    </Card>
  )
})

/**
 * The horizontal space at the card's edges. On tablets the carousel for statistics uses 0 instead,
 * because the view around it already has this padding.
 */
const INSET = 16
/** A window of this height has room for all filters and the keyboard. */
const ROOMY = 800

const styles = StyleSheet.create({
  rows: { gap: 12, paddingVertical: INSET },
  stacked: { gap: 12 },
  inset: { paddingHorizontal: INSET },
})

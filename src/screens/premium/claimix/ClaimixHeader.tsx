/*
 * Draws the dropdowns above a list of suggested players, then the heading of the list's first
 * section. It holds no state: each dropdown shows a value from `tool.filters`, and a choice goes
 * back through `tool.change` as an object with just the field that changed. The tab decides which
 * controls appear, so the lineup has no position filter and shows a caption where the other tab
 * has its sort order.
 */
import { StyleSheet, View } from 'react-native'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { getDurations, getPositions, getSorts, getStatuses, getWeeks } from './claimixFilters'
import type { ClaimixView } from './claimixView'
import { SectionHeading } from './SectionHeading'
import type { ClaimixTab } from './suggestedSections'
import type { Claimix } from './useClaimix'

interface Props {
  readonly tab: ClaimixTab
  /** Name of the first lineup slot. */
  readonly title: string | undefined
  /**
   * The narrow type keeps the header independent of the load status and the lists, which the page
   * handles.
   */
  readonly tool: Pick<Claimix, 'change' | 'filters'>
  readonly view: Pick<ClaimixView, 'positionIds' | 'weeks'>
}

/** The filters, and the heading of the list's first section. */
export const ClaimixHeader = ({ tab, title, tool, view }: Props) => {
  const { change, filters } = tool
  // The lineup takes its durations from `getWeeks`, the other tab from `getDurations`. Both tabs
  // share one `filters.duration`, so `ClaimixScreen` puts a longer period back to the current week
  // when the lineup opens. Without that, this dropdown could hold a value that isn't among its
  // options.
  const isLineup = tab === 'lineup'
  return (
    <>
      <View style={styles.filters}>
        <View style={styles.filter}>
          <CustomDropdown
            accessibilityLabel="Duration"
            onChange={(duration) => change({ duration })}
            options={isLineup ? getWeeks(view.weeks) : getDurations(view.weeks)}
            secondary
            value={filters.duration}
          />
        </View>
        {isLineup ? null : (
          <View style={styles.filter}>
            <CustomDropdown
              accessibilityLabel="Player Position"
              onChange={(positionId) => change({ positionId })}
              options={getPositions(view.positionIds)}
              secondary
              value={filters.positionId}
            />
          </View>
        )}
        <View style={styles.filter}>
          <CustomDropdown
            accessibilityLabel="Player Status"
            onChange={(playerStatus) => change({ playerStatus })}
            options={getStatuses()}
            secondary
            value={filters.playerStatus}
          />
        </View>
      </View>
      {isLineup ? (
        <SectionHeading title={title}>
          <Text style={styles.caption}>{i18nService.t('velora.claimix.projectedPoints')}</Text>
        </SectionHeading>
      ) : (
        <SectionHeading title={i18nService.t('velora.claimix.bestAvailable')}>
          <CustomDropdown
            accessibilityLabel="Sort by"
            filter
            onChange={(sort) => change({ sort })}
            options={getSorts()}
            value={filters.sort}
          />
        </SectionHeading>
      )}
    </>
  )
}

/**
 * `flexGrow` shares out the spare width of a line, so the lineup's two filters fill it just as
 * three do.
 */
const styles = StyleSheet.create({
  // On narrow phones and in languages with long words, three filters need two lines.
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 16,
  },
  filter: { flexGrow: 1 },
  caption: { ...LETTERING.caption, color: COLORS.SCORPION },
})

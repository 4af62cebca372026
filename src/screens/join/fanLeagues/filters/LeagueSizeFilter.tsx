/*
 * Lets the user limit the number of teams with a range slider below a scale of sizes. The limits
 * are read from `query`, and when a slide ends, both go to `onChange` in one change, so no search
 * starts during the drag.
 */
import { StyleSheet, View } from 'react-native'
import { RangeSlider } from '@/components/rangeSlider/RangeSlider'
import { THUMB } from '@/components/rangeSlider/SliderThumb'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { i18nService } from '@/i18n/i18nService'
import type { DirectoryQuery } from '../directoryQuery'
import { FilterSection } from './FilterSection'

interface Props {
  readonly disabled: boolean
  readonly onChange: (change: DirectoryQuery) => void
  readonly query: DirectoryQuery
}

/**
 * The sizes must stay evenly spaced, since the marks are spread evenly, and their distance has to
 * match the slider's `step` of 2.
 */
const SIZES = [4, 6, 8, 10, 12, 14, 16, 18, 20]
export const leagueSizeLimits = { MIN: Math.min(...SIZES), MAX: Math.max(...SIZES) }

export const LeagueSizeFilter = ({ disabled, onChange, query }: Props) => {
  // A missing or empty field counts as the end of the scale: `Number('')` is 0 and
  // `Number(undefined)` is NaN, both falsy, so `low` becomes 4. A text such as "8" becomes the
  // number 8, which the strict comparison with `size` needs.
  const low = Number(query.filterMinTeams) || leagueSizeLimits.MIN
  const high = Number(query.filterMaxTeams) || leagueSizeLimits.MAX
  return (
    <FilterSection title={i18nService.t('joinLeagueScreen.leagueSize')}>
      <View style={styles.field}>
        <View style={styles.scale}>
          {SIZES.map((size) => (
            <View key={size} style={styles.mark}>
              <Text style={[styles.size, (size === low || size === high) && styles.limit]}>
                {size}
              </Text>
              <View style={styles.tick} />
            </View>
          ))}
        </View>
        <RangeSlider
          disabled={disabled}
          high={high}
          highLabel="Most teams"
          low={low}
          lowLabel="Fewest teams"
          max={leagueSizeLimits.MAX}
          min={leagueSizeLimits.MIN}
          onSlideEnd={(filterMinTeams, filterMaxTeams) =>
            onChange({ filterMaxTeams, filterMinTeams })
          }
          step={2}
        />
      </View>
    </FilterSection>
  )
}

/**
 * Width of a mark. The first mark's centre lies (THUMB - 24) / 2 + 12 = THUMB / 2 from the edge,
 * which is the centre of a thumb that touches this edge.
 */
const MARK = 24

const styles = StyleSheet.create({
  field: { paddingHorizontal: 16 },
  // Aligns each number with the slider's thumb.
  scale: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: (THUMB - MARK) / 2,
  },
  mark: { alignItems: 'center', width: MARK },
  size: { ...LETTERING.text, color: COLORS.SCORPION },
  limit: { ...LETTERING.strongText, color: READABLE.CERULEAN },
  tick: { backgroundColor: COLORS.SILVER, height: 4, width: 1 },
})

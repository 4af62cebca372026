/*
 * Stacks three titled sections: champions, highest team scores and highest player scores. All
 * tables read from the same `feats` of the view and are told the current season. The time range is
 * owned by the parent: a press is reported upwards, and the new value comes back as a prop that
 * swaps the team table.
 */
import type { PropsWithChildren } from 'react'
import { Card } from '@/components/card/Card'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { i18nService } from '@/i18n/i18nService'
import { Choice } from './Choice'
import type { HallOfFameView } from './hallOfFameView'
import {
  BestPlayerWeeksTable,
  BestTeamSeasonsTable,
  BestTeamWeeksTable,
  ChampionsTable,
} from './seasonTables'

export type TimeRange = 'WEEK' | 'SEASON'

interface Props {
  readonly onTimeRangePress: (timeRange: TimeRange) => void
  /**
   * Affects only the team section; the player section has a table for weeks and none for seasons.
   */
  readonly timeRange: TimeRange
  readonly view: HallOfFameView
}

/** Champions and highest scores of all seasons. */
export const AllTime = ({ onTimeRangePress, timeRange, view }: Props) => {
  // `hidePlayerRank` is passed on to the player table alone.
  const { currentSeason, feats, hidePlayerRank } = view
  return (
    <>
      <Section title={i18nService.t('hallOfFameScreen.vuzazadSolstarChampions')}>
        <ChampionsTable currentSeason={currentSeason} feats={feats.champions} />
      </Section>
      <Section title={i18nService.t('hallOfFameScreen.mostTeamPoints')}>
        <Choice
          onPress={onTimeRangePress}
          options={[
            { label: i18nService.t('global.week').toUpperCase(), name: 'Week', value: 'WEEK' },
            {
              label: i18nService.t('global.season').toUpperCase(),
              name: 'Season',
              value: 'SEASON',
            },
          ]}
          selected={timeRange}
        />
        {timeRange === 'WEEK' ? (
          <BestTeamWeeksTable currentSeason={currentSeason} feats={feats.bestTeamWeeks} />
        ) : (
          <BestTeamSeasonsTable currentSeason={currentSeason} feats={feats.bestTeamSeasons} />
        )}
      </Section>
      <Section title={i18nService.t('hallOfFameScreen.mostPlayerPoints')}>
        <BestPlayerWeeksTable
          currentSeason={currentSeason}
          feats={feats.bestPlayerWeeks}
          hidePlayerRank={hidePlayerRank}
        />
      </Section>
    </>
  )
}

/**
 * Heading and card are siblings in a fragment, so the spacing between them comes from whatever
 * container the sections are placed in. In `BaseHallOfFameScreen` that is a column with a gap of
 * 8.
 */
const Section = ({ children, title }: PropsWithChildren<{ readonly title: string }>) => (
  <>
    <SectionHeader paddingHorizontal={8}>
      <SectionHeaderTitle>{title}</SectionHeaderTitle>
    </SectionHeader>
    <Card>{children}</Card>
  </>
)

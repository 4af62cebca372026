/*
 * Draws one past season as a card: a choice between two kinds of standings, the champion if there
 * is one, and the table. It holds no state: a pressed choice goes up through
 * `onStandingsTypePress` and comes back as `standingsType`, which also decides whether the table
 * is drawn as final. The other season flags are fixed, because the season shown here is over.
 */
import { Card } from '@/components/card/Card'
import { i18nService } from '@/i18n/i18nService'
import { Champion } from '../standings/Champion'
import { StandingsTable } from '../standings/StandingsTable'
import { Choice } from './Choice'
import type { getStandingsData } from './hallOfFameView'

export type StandingsType = 'Final' | 'Regular Season'

interface Props {
  /**
   * `getStandingsData` gives `undefined` until the standings are loaded, so the parent has to deal
   * with that case before it renders this card.
   */
  readonly data: NonNullable<ReturnType<typeof getStandingsData>>
  readonly loginUserId: string
  readonly onStandingsTypePress: (standingsType: StandingsType) => void
  readonly season: string
  readonly standingsType: StandingsType
}

/** A past season's standings: after the playoffs, or after the regular season. */
export const PastSeason = (props: Props) => {
  const { data, loginUserId, onStandingsTypePress, season, standingsType } = props
  // `champion` is undefined if no team has place 1. The table is shown all the same.
  const { champion, table } = data
  return (
    <Card>
      <Choice
        onPress={onStandingsTypePress}
        options={[
          { label: i18nService.t('hallOfFameScreen.final'), name: 'Final', value: 'Final' },
          {
            label: i18nService.t('hallOfFameScreen.regularSeason'),
            name: 'Regular season',
            value: 'Regular Season',
          },
        ]}
        selected={standingsType}
      />
      {champion ? <Champion {...champion} season={season} /> : null}
      <StandingsTable
        {...table}
        final={standingsType === 'Final'}
        isFirstWeekCompleted
        isInSeason={false}
        isOffseason
        isPlayoffs={false}
        isPreseason={false}
        loginUserId={loginUserId}
        margins={16}
      />
    </Card>
  )
}

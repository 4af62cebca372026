import { memo } from 'react'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { i18nService } from '@/i18n/i18nService'
import { trackingValues } from '@/tracking/trackingValues'
import type { AlmanacTeam, BestPlayerWeek, BestTeamSeason, BestTeamWeek, Champion } from './almanac'
import { SeasonTable, type SeasonTableProps } from './SeasonTable'
import { TeamInfo } from './TeamInfo'

// What the columns have in common; their titles follow the language.

const team = () => ({
  title: i18nService.t('hallOfFameScreen.team'),
  show: (feat: AlmanacTeam) => <TeamInfo {...feat} />,
})
const week = () => ({
  title: i18nService.t('global.week'),
  show: (feat: Pick<BestTeamWeek, 'week'>) => feat.week,
  width: 52,
})
const points = () => ({
  title: i18nService.t('units.points'),
  show: (feat: Pick<BestTeamSeason, 'pts'>) => feat.pts,
  width: 64,
})
const record = () => ({
  title: i18nService.t('hallOfFameScreen.record'),
  show: (feat: Champion) => feat.teamRecord,
  width: 64,
})

export const ChampionsTable = memo((props: SeasonTableProps<Champion>) => (
  <SeasonTable {...props} columns={[team(), record()]} />
))

export const BestTeamWeeksTable = memo((props: SeasonTableProps<BestTeamWeek>) => (
  <SeasonTable {...props} columns={[team(), week(), points()]} />
))

export const BestTeamSeasonsTable = memo((props: SeasonTableProps<BestTeamSeason>) => (
  <SeasonTable {...props} columns={[team(), points()]} />
))

interface PlayerProps extends SeasonTableProps<BestPlayerWeek> {
  readonly hidePlayerRank: boolean
}

export const BestPlayerWeeksTable = memo(({ hidePlayerRank, ...props }: PlayerProps) => {
  const player = {
    title: i18nService.t('hallOfFameScreen.player'),
    show: (feat: BestPlayerWeek) => (
      <PlayerInfo
        analytics={trackingValues.view.hallOfFame}
        firstName={feat.playerFirstName}
        hidePlayerRank={hidePlayerRank}
        lastName={feat.playerLastName}
        noTeamAvatar
        position={feat.playerPosition}
        qorGlobalEntityId={feat.qorGlobalEntityId}
        qorTeamAbbr={feat.playerTeamAbbr}
        vuzazadTeamName={feat.teamName ?? undefined}
      />
    ),
  }
  return <SeasonTable {...props} columns={[player, week(), points()]} />
})

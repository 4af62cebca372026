import { memo } from 'react'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { trackingValues } from '@/tracking/trackingValues'
import type { AlmanacTeam, BestPlayerWeek, BestTeamSeason, BestTeamWeek, Champion } from './almanac'
import { SeasonTable, type SeasonTableProps } from './SeasonTable'
import { TeamInfo } from './TeamInfo'

const TEAM = {
  title: 'hallOfFameScreen.team',
  show: (feat: AlmanacTeam) => <TeamInfo {...feat} />,
} as const
const WEEK = {
  title: 'global.week',
  show: (feat: Pick<BestTeamWeek, 'week'>) => feat.week,
  width: 52,
} as const
const POINTS = {
  title: 'units.points',
  show: (feat: Pick<BestTeamSeason, 'pts'>) => feat.pts,
  width: 64,
} as const
const RECORD = {
  title: 'hallOfFameScreen.record',
  show: (feat: Champion) => feat.teamRecord,
  width: 64,
} as const

export const ChampionsTable = memo((props: SeasonTableProps<Champion>) => (
  <SeasonTable {...props} columns={[TEAM, RECORD]} />
))

export const BestTeamWeeksTable = memo((props: SeasonTableProps<BestTeamWeek>) => (
  <SeasonTable {...props} columns={[TEAM, WEEK, POINTS]} />
))

export const BestTeamSeasonsTable = memo((props: SeasonTableProps<BestTeamSeason>) => (
  <SeasonTable {...props} columns={[TEAM, POINTS]} />
))

interface PlayerProps extends SeasonTableProps<BestPlayerWeek> {
  readonly hidePlayerRank: boolean
}

export const BestPlayerWeeksTable = memo(({ hidePlayerRank, ...props }: PlayerProps) => {
  const player = {
    title: 'hallOfFameScreen.player',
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
  } as const
  return <SeasonTable {...props} columns={[player, WEEK, POINTS]} />
})

/*
 * Builds the hall of fame's four tables from a small set of shared columns. Each table picks its
 * columns and leaves rows, order and missing entries to `SeasonTable`, which calls a column's
 * `show` with the feat of the row's season. The tables are wrapped in `memo`, so they are drawn
 * again when a prop changes, not whenever their parent is.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import { trackingValues } from '@/tracking/trackingValues'
import type { AlmanacTeam, BestPlayerWeek, BestTeamSeason, BestTeamWeek, Champion } from './almanac'
import { SeasonTable, type SeasonTableProps } from './SeasonTable'

/** A team, with the name and manager that it had in the row's season. */
const TeamInfo = ({ teamImageUrl, teamManagerName, teamName }: AlmanacTeam) => (
  <View style={styles.teamInfo}>
    <Avatar size={32} source={teamImageUrl || defaultAvatarImageUrl} />
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.team}>
        {teamName}
      </Text>
      {teamManagerName ? (
        <Text numberOfLines={1} style={styles.manager}>
          {teamManagerName}
        </Text>
      ) : null}
    </View>
  </View>
)

/**
 * Has no width, so the team gets the space beside the other columns. `as const` keeps the title a
 * literal, which the type `TextKey` needs.
 */
const TEAM = {
  title: 'hallOfFameScreen.team',
  show: (feat: AlmanacTeam) => <TeamInfo {...feat} />,
} as const
/**
 * `show` asks for nothing but a week, so the column fits both the team weeks and the player weeks.
 */
const WEEK = {
  title: 'global.week',
  show: (feat: Pick<BestTeamWeek, 'week'>) => feat.week,
  width: 52,
} as const
const POINTS = {
  title: 'units.points',
  // A score of 0 appears as 0, and a missing one as a dash.
  show: (feat: Pick<BestTeamSeason, 'pts'>) => feat.pts,
  width: 64,
} as const
/**
 * A record is text, but the width aligns it to the right, as with the numbers.
 */
const RECORD = {
  title: 'hallOfFameScreen.record',
  show: (feat: Champion) => feat.teamRecord,
  width: 64,
} as const

export const ChampionsTable = memo((props: SeasonTableProps<Champion>) => (
  <SeasonTable {...props} columns={[TEAM, RECORD]} />
))

/**
 * The year, week and points take 44 + 52 + 64 = 160. On a table 360 wide, with 8 of padding on
 * both sides, 184 is left for the team.
 */
export const BestTeamWeeksTable = memo((props: SeasonTableProps<BestTeamWeek>) => (
  <SeasonTable {...props} columns={[TEAM, WEEK, POINTS]} />
))

/**
 * A season's total belongs to no week: `BestTeamSeason` has no such field, and the types would
 * reject the week column here.
 */
export const BestTeamSeasonsTable = memo((props: SeasonTableProps<BestTeamSeason>) => (
  <SeasonTable {...props} columns={[TEAM, POINTS]} />
))

interface PlayerProps extends SeasonTableProps<BestPlayerWeek> {
  readonly hidePlayerRank: boolean
}

/**
 * `hidePlayerRank` is taken out of the props because it is meant for the player's cell, not for
 * `SeasonTable`.
 */
export const BestPlayerWeeksTable = memo(({ hidePlayerRank, ...props }: PlayerProps) => {
  // Made inside the component, unlike the other columns, because its `show` needs
  // `hidePlayerRank`.
  const player = {
    title: 'hallOfFameScreen.player',
    // Returns an element, which the table puts into the cell without a `Text` around it. The
    // vuzazad team may be null in the almanac, and is passed on as undefined then.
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

const styles = StyleSheet.create({
  teamInfo: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  names: { flex: 1 },
  team: LETTERING.strongCaption,
  manager: { ...LETTERING.finePrint, color: COLORS.SCORPION },
})

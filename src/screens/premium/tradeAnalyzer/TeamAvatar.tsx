/*
 * Shows a team's picture with its rank, name, record and streak. `TeamAvatar` needs just a team id
 * and reads the rest from the store, for the selected league and the current season.
 * `BaseTeamAvatar` draws the values it is given and passes any further props on to the avatar.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { shallowEqual, useSelector } from 'react-redux'
import { Avatar } from '@/components/avatar/Avatar'
import { SeasonRank } from '@/components/player/SeasonRank'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import { getCurrentSeason } from '@/domain/game/selectors'
import { getScoreboardTeamProps } from '@/domain/matchup/scoreboardTeam'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'

interface Props extends Omit<ComponentProps<typeof Avatar>, 'source'> {
  /**
   * An empty string brings up the default picture.
   */
  readonly imageUrl: string
  readonly name?: string | undefined
  /**
   * Without a rank, both the badge and the line with the record are left out.
   */
  readonly rank?: number | null | undefined
  /** Wins, losses and any ties, for example "6-3-1". */
  readonly record?: string | undefined
  /**
   * Shares a line with the record, as in "6-3-1 Streak: W2". Without a streak, the record isn't
   * shown either.
   */
  readonly streak?: string | null | undefined
}

/** A team's picture, name, rank and record. */
export const BaseTeamAvatar = ({
  imageUrl,
  name,
  rank,
  record,
  size = 56,
  streak,
  ...avatar
}: Props) => (
  <View style={styles.column}>
    <Avatar {...avatar} size={size} source={imageUrl || defaultAvatarImageUrlLarge}>
      {rank ? <SeasonRank rank={rank} /> : null}
    </Avatar>
    {name ? (
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    ) : null}
    {rank && streak ? <Text style={styles.record}>{`${record} Streak: ${streak}`}</Text> : null}
  </View>
)

const teamOf = ({ gameState, leagueState, selectedState }: RootState, teamId: string) => {
  const { imageUrl, rank, streak, teamName, userRecord } = getScoreboardTeamProps({
    leagueId: getSelectedLeagueId(selectedState),
    leagueState,
    season: getCurrentSeason(gameState),
    teamId,
  })
  // Renames the fields to the props of `BaseTeamAvatar`, so that the result can be spread into it.
  return { imageUrl, name: teamName, rank, record: userRecord, streak }
}

/**
 * `teamOf` builds a new object on each call. `shallowEqual` compares the fields instead, without
 * which every change in the store would render the avatar again.
 */
export const TeamAvatar = ({ teamId }: { readonly teamId: string }) => (
  <BaseTeamAvatar {...useSelector((state: RootState) => teamOf(state, teamId), shallowEqual)} />
)

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  name: { ...LETTERING.strongLead, color: COLORS.BLACK },
  record: { ...LETTERING.caption, color: COLORS.BLACK },
})

/*
 * Draws one league as a card, with the team's picture, the team name above the league name, and a
 * drag handle. The row doesn't handle the drag itself: props that it has no use for go on to
 * `SortHandle`.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { SortHandle, type SortHandleProps } from '@/components/sortableList/SortHandle'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { shadow } from '@/components/theme/shadow'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'

type Name = string | null | undefined

interface Props extends SortHandleProps {
  readonly leagueName: Name
  readonly teamName: Name
  /**
   * Null, undefined and an empty string all lead to the default picture, because the row tests
   * with `||`.
   */
  readonly teamImageUrl: Name
}

/** A league with a handle to drag it. */
export const LeagueRow = ({ leagueName, teamImageUrl, teamName, ...handle }: Props) => (
  <View style={styles.row} testID="leagueRow">
    <View style={styles.avatar}>
      <Avatar size={32} source={teamImageUrl || defaultAvatarImageUrlLarge} />
    </View>
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.team}>
        {teamName}
      </Text>
      <Text numberOfLines={1} style={styles.league}>
        {leagueName}
      </Text>
    </View>
    <SortHandle {...handle} />
  </View>
)

/**
 * Margins don't collapse in React Native, so neighbouring rows are 4 + 4 = 8 apart. `flex: 1`
 * gives the names the width that avatar and handle leave, so a long name is cut off instead of
 * pushing the handle out.
 */
const styles = StyleSheet.create({
  row: {
    ...shadow({ offset: { height: 1, width: 0 }, opacity: 0.16, radius: 2 }),
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    flexDirection: 'row',
    gap: 12,
    marginBottom: 4,
    marginHorizontal: 8,
    marginTop: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  // Centres the avatar, which has a margin of 4 at the bottom.
  avatar: { paddingTop: 4 },
  names: { flex: 1 },
  team: LETTERING.strongText,
  league: { ...LETTERING.caption, color: COLORS.SCORPION },
})

/*
 * Draws a team's picture with its name and, below that, its manager. An empty picture address
 * counts as a missing one and gives the default picture, and without a manager the second line is
 * left out, so the name stands alone in the middle.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import type { AlmanacTeam } from './almanac'

/** A team as it was called then, and who managed it. */
export const TeamInfo = ({ teamImageUrl, teamManagerName, teamName }: AlmanacTeam) => (
  <View style={styles.container}>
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
 * `flex: 1` limits the names to the room beside the picture, so that a long name is cut off
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  names: { flex: 1 },
  team: LETTERING.strongCaption,
  manager: { ...LETTERING.finePrint, color: COLORS.SCORPION },
})

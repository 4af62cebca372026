/*
 * Shows who a team is in one compact row, with substitutes for a missing logo or manager.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'

interface Props {
  /**
   * Null, undefined and an empty name all appear as '-'.
   */
  readonly managerName: string | null | undefined
  /**
   * An empty address also falls back to the default picture, because `||` is used and not `??`.
   */
  readonly teamLogoUrl?: string | null | undefined
  readonly teamName: string
}

/** A team's logo and name, with its manager's name. */
export const TeamInfo = ({ managerName, teamLogoUrl, teamName }: Props) => (
  <View style={styles.row}>
    <Avatar size={32} source={teamLogoUrl || defaultAvatarImageUrlLarge} />
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.team}>
        {teamName}
      </Text>
      <Text numberOfLines={1} style={styles.manager}>
        {managerName || '-'}
      </Text>
    </View>
  </View>
)

/**
 * The row and the names may both shrink, so a long name is cut off within its single line instead
 * of widening the row.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 12 },
  names: { flexShrink: 1 },
  team: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  manager: { ...LETTERING.caption, color: COLORS.SCORPION },
})

import { memo } from 'react'
import { View } from 'react-native'
import { Avatar } from '../avatar/Avatar'
import type { ImageProps } from '../image/Image'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { teamHeaderStyles as styles } from './feedCardStyles'

interface Props {
  readonly avatarImageUrl?: ImageProps['source']
  readonly managerName?: string | undefined
  readonly teamName?: string | undefined
  /** Follows the team's name, such as "receives". */
  readonly managerAction?: string | undefined
  /** Of the disc behind the team's picture. */
  readonly avatarBackground?: string | undefined
  /** Of a picture that doesn't fill its disc. */
  readonly avatarImageSize?: number | undefined
}

/** Whose team it is, and what it did. */
export const TeamHeader = memo(
  ({
    avatarBackground = COLORS.TRANSPARENT,
    avatarImageSize,
    avatarImageUrl,
    managerAction,
    managerName,
    teamName,
  }: Props) => (
    <View style={styles.header} testID="teamHeader">
      <Avatar
        backgroundColor={avatarBackground}
        imageSize={avatarImageSize}
        size={32}
        source={avatarImageUrl}
      />
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.managerName} testID="managerName">
          {managerName}
        </Text>
        <View style={styles.team}>
          <Text numberOfLines={1} style={styles.teamName} testID="teamName">
            {teamName}
          </Text>
          {managerAction ? (
            <Text style={styles.action} testID="managerAction">{` ${managerAction}`}</Text>
          ) : null}
        </View>
      </View>
    </View>
  ),
)

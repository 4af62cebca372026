/*
 * Draws a team's picture beside two lines, with the manager's name above the team's name and an
 * optional action. The layout context says whether the screen is narrow, and that changes how the
 * second line may wrap.
 */
import { memo, useContext } from 'react'
import { View } from 'react-native'
import { Avatar } from '../avatar/Avatar'
import type { ImageProps } from '../image/Image'
import { LayoutContext } from '../layout/LayoutProvider'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { teamHeaderStyles as styles } from './feedCardStyles'

interface Props {
  /**
   * Passed to the avatar as it is, even when absent; the disc behind it is transparent unless the
   * caller sets `avatarBackground`.
   */
  readonly avatarImageUrl?: ImageProps['source']
  readonly managerName?: string | undefined
  readonly teamName?: string | undefined
  /** Text after the team's name, such as "receives". */
  readonly managerAction?: string | undefined
  /** Colour of the disc behind the team's picture. */
  readonly avatarBackground?: string | undefined
  /** Size of a picture that is smaller than its disc. */
  readonly avatarImageSize?: number | undefined
}

/** A team with its manager, and what it did. */
export const TeamHeader = memo(
  ({
    avatarBackground = COLORS.TRANSPARENT,
    avatarImageSize,
    avatarImageUrl,
    managerAction,
    managerName,
    teamName,
  }: Props) => {
    // On a wide layout the team's name keeps to one line, and the action brings its own leading
    // space, as in " receives". On a narrow one the name may take two lines and the action may
    // wrap below it; `columnGap` then separates them, so the space is dropped and a wrapped action
    // isn't indented.
    const { narrowWidth } = useContext(LayoutContext).formFactor
    return (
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
          <View style={[styles.team, narrowWidth && styles.narrowTeam]}>
            <Text numberOfLines={narrowWidth ? 2 : 1} style={styles.teamName} testID="teamName">
              {teamName}
            </Text>
            {managerAction ? (
              <Text style={styles.action} testID="managerAction">
                {narrowWidth ? managerAction : ` ${managerAction}`}
              </Text>
            ) : null}
          </View>
        </View>
      </View>
    )
  },
)

/*
 * Builds a card from the avatar with its badge and tag, the names, and a footer. Avatar and names
 * lie in an area that reacts to presses if `onPress` is set. The footer joins them there unless
 * `holdsControls` reports buttons or a switch; then it follows the area in a group named after the
 * team. A `place` is preferred to `rank` in both the label and the badge, and it marks the badge
 * and the footer as final.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import { Avatar } from '../avatar/Avatar'
import { ConcernedContext, namedGroup } from '../button/concernedButtons'
import { TouchableDebounce, type TouchableDebounceProps } from '../button/TouchableDebounce'
import { Card } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Image } from '../image/Image'
import { Text } from '../text/Text'
import { holdsControls, LeagueCardFooter, type LeagueCardFooterProps } from './LeagueCardFooter'
import { Rank } from './Rank'
import { styles } from './styles'

/**
 * The card is memoized with a shallow comparison, so a handler that is created anew at each render
 * makes the card render again.
 */
export interface LeagueCardProps extends LeagueCardFooterProps {
  readonly teamName?: string | undefined
  readonly leagueName?: string | undefined
  /**
   * Without it the league's name stands alone, as there is no default logo.
   */
  readonly logoImageUrl?: string | undefined
  /**
   * An empty string counts as missing and gives the default avatar.
   */
  readonly teamImageUrl?: string | undefined
  /**
   * 0 counts as no rank: it is left out of the label and gives no badge.
   */
  readonly rank?: number | undefined
  /** The final place after the season. Replaces `rank`. */
  readonly place?: number | undefined
  /** The team's status in the playoffs, such as "Consolation". */
  readonly tag?: string | undefined
  /** Greys out the names. Buttons stay active. */
  readonly disabled?: boolean | undefined
  /**
   * Presses on the footer count too, as long as the footer holds no controls.
   */
  readonly onPress?: (() => void) | undefined
}

/** The card of a league on home: the user's team, its rank and the next step. */
export const LeagueCard = memo((props: LeagueCardProps) => {
  const { detailText, disabled, imageUrl, leagueName = '', logoImageUrl, onPress } = props
  const { place, rank, tag, teamImageUrl, teamName = '', toggleLabelText, trophyText } = props
  const footer = (
    <CardItem footer>
      <LeagueCardFooter {...props} isFinal={Boolean(place)} />
    </CardItem>
  )
  // A button can't contain buttons, so a footer with buttons is outside of the pressable area.
  const hasControls = holdsControls(props)
  // The label skips what is missing. Team "A" in league "B" with `place` 3, `rank` 5 and neither
  // tag nor detail reads "Team A in league B, Place 3". If both numbers are 0, "Team A in league
  // B" is left.
  return (
    <Card>
      <TeamArea
        accessibilityHint={`Navigates to ${teamName} team roster`}
        accessibilityLabel={[
          `Team ${teamName} in league ${leagueName}`,
          place ? `Place ${place}` : rank && `Rank ${rank}`,
          tag,
          detailText,
        ]
          .filter(Boolean)
          .join(', ')}
        onPress={onPress}
        testID="leagueCard"
      >
        <CardItem header>
          <View style={styles.avatar}>
            <Avatar
              accessibilityLabel={`${teamName} Avatar`}
              size={64}
              source={teamImageUrl || defaultAvatarImageUrlLarge}
            >
              <Rank final={Boolean(place)} rank={place || rank} />
            </Avatar>
          </View>
          {tag ? (
            <View style={styles.tag}>
              <Text style={styles.tagText}>{tag}</Text>
            </View>
          ) : null}
        </CardItem>
        <CardItem
          body
          divider={Boolean(imageUrl || detailText || toggleLabelText || trophyText)}
          padding={2}
        >
          <Text numberOfLines={1} style={[styles.teamName, disabled && styles.disabledTeamName]}>
            {teamName}
          </Text>
          <View style={styles.league}>
            {logoImageUrl ? <Image source={logoImageUrl} style={styles.leagueLogo} /> : null}
            <Text
              numberOfLines={1}
              style={[styles.leagueName, disabled && styles.disabledLeagueName]}
            >
              {leagueName}
            </Text>
          </View>
        </CardItem>
        {hasControls ? null : footer}
      </TeamArea>
      {hasControls ? (
        <ConcernedContext value={teamName}>
          <View {...namedGroup(teamName)}>{footer}</View>
        </ConcernedContext>
      ) : null}
    </Card>
  )
})

/** The part of the card that opens the team, if there is an `onPress`. */
const TeamArea = ({ onPress, ...area }: TouchableDebounceProps) =>
  onPress ? <TouchableDebounce {...area} onPress={onPress} /> : <View {...area} role="group" />

/*
 * Shows a change as a card with a title and time in the header, and a team with the change's
 * description in the footer. The kind of picture decides how the team's avatar is drawn. The
 * component is memoised, so it renders again only when a prop differs in a shallow comparison.
 */
import { memo } from 'react'
import type { DateLike } from '@/util/dates'
import { Age } from '../age/Age'
import { CardItem } from '../card/CardItem'
import type { ImageProps } from '../image/Image'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { BaseFeedCard } from './BaseFeedCard'
import { avatarBackground, leagueManagerChangeCardStyles as styles } from './feedCardStyles'
import { TeamHeader } from './TeamHeader'

interface Props {
  /**
   * The default title replaces only `undefined`; an empty string stays empty.
   */
  readonly headerText?: string | undefined
  readonly managerName?: string | undefined
  readonly teamName?: string | undefined
  /**
   * A string, or no picture, gets the usual avatar background. Another kind of source is drawn at
   * size 24 on a dark disc, which `TeamHeader` makes 32 wide.
   */
  readonly imageUrl?: ImageProps['source']
  readonly timestamp?: DateLike
  /** The description of the change. */
  readonly transactionText?: string | undefined
}

/** The game's logo is white, so it gets a dark disc. All other pictures have an address. */
const discOf = (imageUrl: Props['imageUrl']) =>
  imageUrl && typeof imageUrl !== 'string'
    ? { avatarBackground: COLORS.MIDNIGHT_BLUE, avatarImageSize: 24 }
    : { avatarBackground }

/** A change to the league, or news from the game. */
export const LeagueManagerChangeCard = memo(
  ({
    headerText = 'Commissioner Change',
    imageUrl,
    managerName,
    teamName,
    timestamp,
    transactionText,
  }: Props) => (
    <BaseFeedCard testID="leagueManagerChangeCard">
      <CardItem flexDirection="row" header>
        <Text style={styles.headerText}>{headerText}</Text>
        <Text style={styles.time}>
          <Age date={timestamp} />
        </Text>
      </CardItem>
      <CardItem footer padding={12}>
        <TeamHeader
          {...discOf(imageUrl)}
          avatarImageUrl={imageUrl}
          managerName={managerName}
          teamName={teamName}
        />
        <Text style={styles.transaction}>{transactionText}</Text>
      </CardItem>
    </BaseFeedCard>
  ),
)

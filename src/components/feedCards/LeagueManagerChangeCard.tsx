import { memo } from 'react'
import { CardItem } from '../card/CardItem'
import type { ImageProps } from '../image/Image'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { BaseFeedCard } from './BaseFeedCard'
import { avatarBackground, leagueManagerChangeCardStyles as styles } from './feedCardStyles'
import { TeamHeader } from './TeamHeader'

interface Props {
  readonly headerText?: string | undefined
  readonly managerName?: string | undefined
  readonly teamName?: string | undefined
  readonly imageUrl?: ImageProps['source']
  readonly timestamp?: string | undefined
  /** What was changed, in full. */
  readonly transactionText?: string | undefined
}

/** The app's own picture, unlike those with an address, is white and not made for a circle. */
const discOf = (imageUrl: Props['imageUrl']) =>
  imageUrl && typeof imageUrl !== 'string'
    ? { avatarBackground: COLORS.MIDNIGHT_BLUE, avatarImageSize: 24 }
    : { avatarBackground }

/** A setting of the league that its commissioner changed, or what the game has to tell the league. */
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
        <Text style={styles.time}>{timestamp}</Text>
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

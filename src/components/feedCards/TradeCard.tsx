/*
 * Frames a trade with a header row and an empty footer, and leaves everything between them to the
 * caller. The header's text gives way to the time, which keeps its width.
 */
import type { PropsWithChildren } from 'react'
import type { DateLike } from '@/util/dates'
import { Age } from '../age/Age'
import { CardItem } from '../card/CardItem'
import { Icon } from '../icons/Icon'
import { Text } from '../text/Text'
import { BaseFeedCard } from './BaseFeedCard'
import { tradeCardStyles as styles } from './feedCardStyles'

interface Props {
  /**
   * Spread on the `Icon`, where the size and style set afterwards win. Without it, the header
   * starts with the text.
   */
  readonly headerIcon?: { readonly name: string; readonly color: string } | undefined
  readonly headerText?: string | undefined
  /**
   * The age is rendered even when this is absent, unlike the icon.
   */
  readonly timestamp?: DateLike
}

/** The card of a trade. Its children are the teams' sides and any buttons. */
export const TradeCard = ({
  children,
  headerIcon,
  headerText,
  timestamp,
}: PropsWithChildren<Props>) => (
  <BaseFeedCard testID="tradeCard">
    <CardItem flexDirection="row" header>
      {headerIcon ? <Icon {...headerIcon} size={24} style={styles.headerIcon} /> : null}
      <Text
        // Managers' names in the text can be long.
        numberOfLines={2}
        style={styles.headerText}
      >
        {headerText}
      </Text>
      <Text numberOfLines={1} style={styles.time}>
        <Age date={timestamp} />
      </Text>
    </CardItem>
    {children}
    <CardItem footer />
  </BaseFeedCard>
)

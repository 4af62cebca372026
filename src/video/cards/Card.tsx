import { memo, type PropsWithChildren } from 'react'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { BaseCard, type BaseCardProps } from './BaseCard'
import { CardPicture, type CardPictureProps } from './CardPicture'
import { CardWords, type CardWordsProps } from './CardWords'

export interface CardProps
  extends Omit<BaseCardProps, 'flexDirection'>,
    CardPictureProps,
    CardWordsProps {}

/** A card for a video or an article, with its picture and title. */
export const Card = memo(({ children, ...card }: PropsWithChildren<CardProps>) => (
  <BaseCard
    {...card}
    // A playlist is next to the player, which is dark in both themes.
    backgroundColor={card.backgroundColor ?? (card.playlist ? THEME_COLORS.BLACK : undefined)}
  >
    <CardPicture {...card} />
    <CardWords {...card}>{children}</CardWords>
  </BaseCard>
))

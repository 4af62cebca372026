import { Children, cloneElement, isValidElement, type PropsWithChildren } from 'react'
import { Card, type CardProps } from '@/components/card/Card'
import type { CardItemProps } from '@/components/card/CardItem'
import { COLORS } from '@/components/theme/colors'
import { type CardState, getCardColor, getFooterColor } from './matchupCardLook'

const sectionColor = (card: CardState, { body, footer, header }: CardItemProps) => {
  if (header || body) return COLORS.TRANSPARENT
  return footer ? getFooterColor(card) : undefined
}

/** The background of a player's card in a matchup. Its colour depends on the card's state. */
export const BaseMatchupPlayerCard = ({
  children,
  ...card
}: PropsWithChildren<CardProps & CardState>) => (
  <Card {...card} backgroundColor={getCardColor(card)} borderRadius={8}>
    {Children.toArray(children).map((section) => {
      if (!isValidElement<CardItemProps>(section)) return section
      const backgroundColor = sectionColor(card, section.props)
      return backgroundColor ? cloneElement(section, { backgroundColor }) : section
    })}
  </Card>
)

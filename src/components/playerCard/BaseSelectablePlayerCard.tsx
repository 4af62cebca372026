/*
 * Paints the sections of a card: a header or body gets the card's colour, a footer a faint black
 * tint. It does so by copying the child element with a new `backgroundColor`, which replaces the
 * child's own.
 */
import { Children, cloneElement, isValidElement, type PropsWithChildren } from 'react'
import { Card, type CardProps } from '../card/Card'
import type { CardItemProps } from '../card/CardItem'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

const FOOTER_COLOR = rgba(COLORS.BLACK, 0.04)

/**
 * A section marked as both header and footer counts as a header. One with no mark gets undefined
 * and stays as it is.
 */
const colorOf = ({ body, footer, header }: CardItemProps, cardColor: string) => {
  if (header || body) return cardColor
  return footer ? FOOTER_COLOR : undefined
}

/** The frame of a player's card, which sets the colours of its sections. */
export const BaseSelectablePlayerCard = ({
  children,
  raised = false,
  backgroundColor = raised ? COLORS.WHITE : COLORS.ALABASTER,
  ...card
}: PropsWithChildren<CardProps>) => (
  <Card
    {...card}
    backgroundColor={backgroundColor}
    raised={raised}
    testID="baseSelectablePlayerCard"
  >
    {Children.toArray(children).map((section) => {
      if (!isValidElement<CardItemProps>(section)) return section
      const color = colorOf(section.props, backgroundColor)
      return color ? cloneElement(section, { backgroundColor: color }) : section
    })}
  </Card>
)

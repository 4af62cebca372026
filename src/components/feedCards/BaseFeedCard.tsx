import { Children, cloneElement, isValidElement, type PropsWithChildren } from 'react'
import { Card, type CardProps } from '../card/Card'
import type { CardItemProps } from '../card/CardItem'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

const LOOKS = {
  body: { backgroundColor: COLORS.WHITE },
  divider: { backgroundColor: rgba(COLORS.BLACK, 0.04), padding: 1 },
  footer: { backgroundColor: COLORS.WHITE },
  header: { backgroundColor: rgba(COLORS.BLACK, 0.03), padding: 12 },
}

type Role = keyof typeof LOOKS

/** If a section has several roles, the first one here counts. */
const ROLES: readonly Role[] = ['body', 'divider', 'footer', 'header']

export const getChildStyleProps = (role: Role) => LOOKS[role]

/** The frame of the feed's cards, which the screens for trades and waivers also use. */
export const BaseFeedCard = ({
  backgroundColor = COLORS.WHITE,
  children,
  ...card
}: PropsWithChildren<CardProps>) => (
  <Card {...card} backgroundColor={backgroundColor}>
    {Children.toArray(children).map((section) => {
      if (!isValidElement<CardItemProps>(section)) return section
      const role = ROLES.find((name) => section.props[name])
      return role ? cloneElement(section, getChildStyleProps(role)) : section
    })}
  </Card>
)

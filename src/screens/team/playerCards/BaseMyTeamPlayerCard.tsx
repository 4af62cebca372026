import { Children, cloneElement, isValidElement, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { Card, type CardProps } from '@/components/card/Card'
import type { CardItemProps } from '@/components/card/CardItem'
import { type CardState, getFrame, getHighlight, getSectionColor, getTint } from './cardLook'

/** The background of a place in the lineup. Its colours depend on the state of the place. */
export const BaseMyTeamPlayerCard = ({
  children,
  testID = 'baseMyTeamPlayerCard',
  ...card
}: PropsWithChildren<CardProps & CardState>) => (
  <Card {...getFrame(card)} {...card} testID={testID}>
    <View style={{ backgroundColor: getTint(card) }}>
      <View style={{ backgroundColor: getHighlight(card) }}>
        {Children.toArray(children).map((section) => {
          if (!isValidElement<CardItemProps>(section)) return section
          const { body, footer, header } = section.props
          if (!body && !footer && !header) return section
          return cloneElement(section, {
            backgroundColor: getSectionColor(card, section.props),
            padding: 0,
          })
        })}
      </View>
    </View>
  </Card>
)

import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { Card, type CardProps } from '@/components/card/Card'
import { type CardState, getFrame, getHighlight, getTint } from './cardLook'

/** The background of a place in the lineup. Its colours depend on the state of the place. */
export const BaseMyTeamPlayerCard = ({
  children,
  testID = 'baseMyTeamPlayerCard',
  ...card
}: PropsWithChildren<CardProps & CardState>) => {
  const tint = getTint(card)
  const content = <View style={{ backgroundColor: getHighlight(card) }}>{children}</View>
  return (
    <Card {...getFrame(card)} {...card} testID={testID}>
      {tint ? <View style={{ backgroundColor: tint }}>{content}</View> : content}
    </Card>
  )
}

import type { PropsWithChildren } from 'react'
import { CardItem as BaseCardItem, type CardItemProps } from '../base/CardItem'
import { COLORS } from '../theme/colors'

export const CardItem = ({
  backgroundColor = COLORS.WHITE,
  ...props
}: PropsWithChildren<CardItemProps>) => (
  <BaseCardItem backgroundColor={backgroundColor} {...props} />
)

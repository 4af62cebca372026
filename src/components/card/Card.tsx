import type { PropsWithChildren } from 'react'
import { Card as BaseCard, type CardProps } from '../base/Card'
import { COLORS } from '../theme/colors'

export const Card = ({
  selectedBorderColor = COLORS.CERULEAN,
  ...props
}: PropsWithChildren<CardProps>) => (
  <BaseCard selectedBorderColor={selectedBorderColor} {...props} />
)

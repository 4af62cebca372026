import type { PropsWithChildren } from 'react'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { ToggleWords } from '@/components/toggle/ToggleWords'

interface Props {
  readonly title: string
  /** Rounds the upper corners, for the first row of a list that isn't in a card. */
  readonly isFirst?: boolean
  readonly isLast?: boolean
  /** The control gets half of the row's width. */
  readonly isHalf?: boolean
  /** For switches, so that a tap on the title also changes them. */
  readonly onTitlePress?: (() => void) | undefined
}

/** A row with a control or a value at its end. */
export const ControlRow = ({
  children,
  isFirst = false,
  isHalf = false,
  isLast = false,
  onTitlePress,
  title,
}: PropsWithChildren<Props>) => (
  <ListItem bottom={isLast} bottomRaised={isLast} divider={!isLast} top={isFirst}>
    {onTitlePress ? (
      <ToggleWords onPress={onTitlePress}>
        <ListItemTitle>{title}</ListItemTitle>
      </ToggleWords>
    ) : (
      <ListItemLeft flex>
        <ListItemTitle>{title}</ListItemTitle>
      </ListItemLeft>
    )}
    <ListItemRight width={isHalf ? '50%' : undefined}>{children}</ListItemRight>
  </ListItem>
)

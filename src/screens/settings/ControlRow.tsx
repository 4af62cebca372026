import type { PropsWithChildren } from 'react'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { ToggleWords } from '@/components/toggle/ToggleWords'

interface Props {
  readonly title: string
  /** Of a list that stands without a card. */
  readonly isFirst?: boolean
  readonly isLast?: boolean
  /** Gives the control half of the row. */
  readonly isHalf?: boolean
  /** Of a switch: a tap on the title works it as well. */
  readonly onTitlePress?: (() => void) | undefined
}

/** A row with a control at its end, such as a switch, or with a value. */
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
